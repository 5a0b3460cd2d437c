/*
 * Links the numbers in Cups, which hold the rules, with the glasses and clouds on the screen. Add
 * builds both below their places, OnCreated wires taps and drops, and nothing answers a touch
 * until RevealCups has let the glasses rise. A tap on a second glass and a drop on a cloud both
 * end in BeginColorPouringSequence, which changes Cups at once and lets the animation follow, so
 * Cups may be ahead of what is seen. SpawnedCups, Clouds and Cups.Glasses share one index, which
 * has to stay the same even when the glasses change places.
 */
namespace Activities.ColorCups;

/// <summary>Knows which glass is chosen, and who pours into whom.</summary>
public sealed class CupsController : Component
{
    private const float RevealDuration = 0.65f;
    private const float RevealScaleDuration = 0.9f;
    private const float RevealDelayFactor = 0.1f; // from one glass to the next
    private const float RevealWaitFactor = 0.4f;
    private const float PunchScaleFactor = 0.3f;
    private const float PunchVibrato = 2;
    private const float LineUpSeconds = 0.6f;
    private const float InRow = 2.06f; // from glass to glass
    private const int RowOrder = 20;

    /// <summary>
    /// Half of 3.6 is 1.8 to either side, more than half the 2.06 between glasses in a single row,
    /// so neighbouring areas overlap there.
    /// </summary>
    private static readonly Vector2 reach = new(3.6f, 6.3f); // around a glass: whoever holds another one there means it

    private static readonly DrawingName[] lids = [Art.Games.ColorCups.LidCork, Art.Games.ColorCups.LidStar, Art.Games.ColorCups.LidHeart, Art.Games.ColorCups.LidCherry];

    /// <summary>
    /// Its head is the next pour. NextPour only peeks; BeginColorPouringSequence takes the head
    /// away when just that pour is made, and empties the queue at any other, as the rest would no
    /// longer fit the glasses.
    /// </summary>
    private readonly Queue<Pour> plan = new(); // the rest of a solution, as long as the child follows it
    /// <summary>
    /// Emptied by HandleCupDeselected when the glass reports it, not by DeselectCup itself.
    /// </summary>
    private ColorSortingCup? currentSelectedCup;

    public required Cups Cups { get; init; }

    public required IReadOnlyList<ColorSortingCup> SpawnedCups { get; init; }

    /// <summary>What carries each glass.</summary>
    public required IReadOnlyList<Node> Clouds { get; init; }

    public event Action<ColorSortingCup>? OnCupFilled;

    /// <summary>
    /// Passes the giver, when Cups has already changed but the animation has not begun.
    /// </summary>
    public event Action<ColorSortingCup>? OnPouring;

    /// <summary>
    /// Passes the receiver, after each completed fill and before OnCupFilled.
    /// </summary>
    public event Action<ColorSortingCup>? OnPoured;

    /// <summary>An empty glass was tapped while another was chosen: it wants that one to be carried over.</summary>
    public event Action<Pour>? OnPourWanted;

    /// <summary>
    /// The dealer makes as many colours as a glass has layers, so one number serves for both: four
    /// layers, four colours.
    /// </summary>
    public int ColorsToSortCount => Cups.LayersCount;

    public bool IsRevealed { get; private set; }

    /// <param name="colors">For the numbers in the glasses.</param>
    public static CupsController Add(Node parent, Node clouds, Cups cups, LevelsLayout layout, IReadOnlyList<LiquidColor> colors, DrawingName cloud)
    {
        var glasses = new ColorSortingCup[cups.Glasses.Count];
        var carriers = new Node[glasses.Length];
        for (var i = 0; i < glasses.Length; i++)
        {
            var foot = layout.SpawnPoints[i] - new Vector3(0, ColorCupsScene.HiddenBelow, 0);
            // Taken from the place where the glass will stand, not from the hidden foot. A foot at
            // -2 gives 40, one at 1.5 gives 5.
            var order = OrderAt(layout.SpawnPoints[i].Y);
            carriers[i] = ColorCupsScene.AddCloud(clouds, foot, layout.Scale, cloud, order);
            // Colours count from 1 but the list from 0, hence the minus one.
            glasses[i] = CreateCup(parent, i, foot, layout.Scale, order, cups.LayersCount, [.. cups.Glasses[i].Select(color => colors[color - 1])]);
            carriers[i].Part("Shadow").Add(new CloudShadow { Of = glasses[i].Node });
        }
        return parent.Add(new CupsController { Cups = cups, SpawnedCups = glasses, Clouds = carriers });
    }

    /// <summary>What would be clever now; null while glasses are in the air.</summary>
    public Pour? NextPour()
    {
        if (SpawnedCups.Any(cup => cup.InPouringSequence))
            return null;
        // A solution is searched only when no plan is left. A solved game gives an empty one and a
        // failed search gives null; both leave the queue empty, so the answer is null and the next
        // call searches again.
        if (plan.Count == 0)
        {
            foreach (var pour in CupsSolver.Solve(Cups) ?? [])
                plan.Enqueue(pour);
        }
        return plan.TryPeek(out var next) ? next : null;
    }

    /// <summary>
    /// Glasses start 0.065 seconds apart in random order. After the last start 0.325 seconds pass,
    /// half of its rise, before the sparkles go through them by index, 0.09 seconds apart.
    /// </summary>
    public IEnumerator<Wait?> RevealCups()
    {
        foreach (var i in Enumerable.Range(0, SpawnedCups.Count).ToList().Shuffled())
        {
            // Glass and cloud hang under different parents, so both must be moved by the same
            // amount to stay together.
            foreach (var node in (Node[])[SpawnedCups[i].Node, Clouds[i]])
                node.MoveYTo(node.Y + ColorCupsScene.HiddenBelow, RevealDuration, Ease.OutBack).Play();
            yield return Wait.Seconds(RevealDuration * RevealDelayFactor);
        }
        yield return Wait.Seconds(RevealDuration * RevealWaitFactor);
        foreach (var cup in SpawnedCups)
        {
            ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, cup.Node.WorldPosition + new Vector3(0, 1.5f, 0));
            cup.Node.PunchScale(new(PunchScaleFactor, PunchScaleFactor, 0), RevealScaleDuration, PunchVibrato).Play();
            yield return Wait.Seconds(RevealScaleDuration * RevealDelayFactor);
        }
        EnableCupsInteraction();
        // Set before the last wait: whoever watches it can go on sooner than one who waits for the
        // whole routine.
        IsRevealed = true;
        Mark(null, null);
        yield return Wait.Seconds(RevealScaleDuration); // a hand that shows the way takes a copy of a glass: not of a swollen one
    }

    /// <summary>Two rows become one, and above it is room for friends.</summary>
    public void LineUp()
    {
        // Homes less than 1 apart in height count as one row already, and nothing moves.
        var lowest = SpawnedCups.Min(static cup => cup.Home.Y);
        if (SpawnedCups.Max(static cup => cup.Home.Y) - lowest < 1)
            return;
        DeselectCup();
        foreach (var (place, cup) in SpawnedCups.OrderBy(static cup => cup.Home.X).Index())
        {
            // Centred on zero: four glasses get -3.09, -1.03, 1.03 and 3.09. The 2f matters, as
            // whole numbers would make 3 / 2 into 1 and shift an even row sideways.
            var foot = new Vector3((place - (SpawnedCups.Count - 1) / 2f) * InRow, lowest, 0);
            cup.MoveHome(foot);
            // By the glass's own index, not by its place in the row. The drop area sits on the
            // cloud and so comes along.
            Clouds[cup.Index].MoveWorldTo(foot, LineUpSeconds, Ease.OutSine).Play();
        }
    }

    public void DeselectCup() => currentSelectedCup?.Deselect();

    protected override void OnCreated()
    {
        foreach (var (cup, cloud) in SpawnedCups.Zip(Clouds))
        {
            cup.OnSelect += HandleCupSelected;
            cup.OnDeselect += HandleCupDeselected;
            cup.OnRelease += HandleCupReleased;
            cup.OnFillComplete += HandleCupFilled;
            cup.OnEmptyTapped += HandleEmptyTapped;
            cup.IsInteractive = false;
            // On the cloud, not on the glass: that moves, and would hide behind the one that is held.
            cloud.Add(new BoxCollider { Size = reach, Offset = new(0, 1.5f), CatchesTouches = false });
            // Accepted and refused are both decided by CanPour. A glass over its own cloud is
            // refused too, since TryPour allows no pour into itself.
            cloud.Add(new DropTarget
            {
                Accepts = thing => thing is ColorSortingCup held && CanPour(held, cup),
                Entered = (_, isAccepted) => HandleCupTargeted(isAccepted ? cup : null),
                Left = _ => HandleCupTargeted(null),
                Dropped = held => BeginColorPouringSequence((ColorSortingCup)held, cup),
                Refused = held => HandleCupRefused((ColorSortingCup)held, cup),
            });
        }
    }

    /// <summary>The lower a glass stands, the nearer it is.</summary>
    public static int OrderAt(float foot) => (int)(-foot * 10) + RowOrder;

    private static ColorSortingCup CreateCup(Node parent, int index, Vector3 foot, float scale, int order, int layersCount, IReadOnlyList<LiquidColor> layers)
    {
        var cup = ColorSortingCup.Add(parent, index, foot, scale, layersCount, lids[index % lids.Length]);
        cup.SetOrder(order);
        cup.Liquid.Layers.AddRange(layers);
        // Layers alone show nothing: the liquid is drawn only up to this amount, which starts at
        // zero.
        cup.Liquid.CurrentFillAmount = layers.Count;
        return cup;
    }

    /// <summary>All have arrived.</summary>
    private void EnableCupsInteraction()
    {
        foreach (var cup in SpawnedCups)
        {
            cup.CacheInitPosition();
            cup.IsInteractive = true;
        }
    }

    private void HandleCupSelected(ColorSortingCup cup)
    {
        // With another glass chosen, this tap first means a pour into the tapped one. Only if that
        // can't be done does the choice pass to it.
        if (currentSelectedCup != null && currentSelectedCup != cup && BeginColorPouringSequence(currentSelectedCup, cup))
            return;
        // Must come before the field is set, or it would put down the new glass and leave the old
        // one up.
        DeselectCup();
        currentSelectedCup = cup;
        AudioController.TryPlaySound(SoundClip.Find("sounds/ColorCups/SelectCup"));
        cup.Lift(isChosen: true);
        Mark(cup, null);
    }

    private void HandleCupDeselected(ColorSortingCup cup)
    {
        // A glass that isn't the chosen one may be put down too, as on release; that must not
        // clear the choice.
        if (cup != currentSelectedCup)
            return;
        currentSelectedCup = null;
        Mark(null, null);
    }

    private void HandleCupReleased(ColorSortingCup cup) => cup.Deselect();

    private void HandleEmptyTapped(ColorSortingCup cup)
    {
        // With none chosen, the next pour of the plan may name the giver, but only if it leads to
        // this very glass. If the plan says 2 into 5, a tap on 5 asks for 2, and a tap on another
        // empty one just hums.
        var giver = currentSelectedCup ?? (NextPour() is { } next && next.To == cup.Index ? SpawnedCups[next.From] : null);
        if (giver == null || !CanPour(giver, cup))
        {
            cup.Hum();
            return;
        }
        Mark(currentSelectedCup, cup);
        cup.AskFor(giver);
        // Only announces the pour; Cups stays as it is until the pour is really begun. CanPour has
        // just found that there is one, so Value can't fail.
        OnPourWanted?.Invoke(Cups.TryPour(giver.Index, cup.Index)!.Value);
    }

    private void HandleCupTargeted(ColorSortingCup? target) => Mark(currentSelectedCup, target);

    // Let go over its own cloud it only goes home.
    private void HandleCupRefused(ColorSortingCup held, ColorSortingCup target)
    {
        if (held != target && !held.IsEmpty)
            target.Wobble(pushedBy: held);
    }

    /// <summary>
    /// The glasses must be ready and the rules must allow it. TryPour asks for room, not for a
    /// matching colour: three equal layers over room for two give a pour of two.
    /// </summary>
    private bool CanPour(ColorSortingCup from, ColorSortingCup to) =>
        from.CanPourColor && to.CanAddColor && Cups.TryPour(from.Index, to.Index) != null;

    /// <summary>
    /// Returns false and changes nothing if the pour isn't possible.
    /// </summary>
    private bool BeginColorPouringSequence(ColorSortingCup from, ColorSortingCup to)
    {
        if (!CanPour(from, to))
            return false;
        // Read before Apply, after which the same question would have another answer. The
        // animation below uses this count as well.
        var pour = Cups.TryPour(from.Index, to.Index)!.Value;
        if (plan.TryPeek(out var next) && next == pour)
            plan.Dequeue();
        else
            plan.Clear();
        // Done before anything moves, so that the next tap is judged by how the glasses will be.
        Cups.Apply(pour);
        DeselectCup();
        to.LetGo(); // whoever pulls it gets it filled first, where it stands
        to.IsInteractive = false;
        OnPouring?.Invoke(from);
        from.PrepareForPouring(to, () =>
        {
            var color = from.PourTopColor(to, pour.Count, from.ReturnToInitial);
            to.FillColor(color, pour.Count);
        });
        return true;
    }

    private void HandleCupFilled(ColorSortingCup cup)
    {
        // Takes away the target's outline but keeps a choice made during the pour.
        Mark(currentSelectedCup, null);
        OnPoured?.Invoke(cup);
        if (Cups.IsFinished(cup.Index))
        {
            cup.CloseTheLid();
            OnCupFilled?.Invoke(cup);
        }
        else if (Cups.OnlyEmptyOnesTake())
            SpawnedCups.First(static cup => cup.IsEmpty).Glitter();
    }

    /// <summary>
    /// Sets every glass anew, so whatever isn't passed loses its outline; two nulls clear them all.
    /// </summary>
    private void Mark(ColorSortingCup? chosen, ColorSortingCup? target)
    {
        foreach (var cup in SpawnedCups)
            cup.SetOutline(isChosen: cup == chosen, isTarget: cup == target);
    }
}
