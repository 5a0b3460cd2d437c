namespace Activities.ColorCups;

/// <summary>Knows which glass is chosen, and who pours into whom.</summary>
public sealed class CupsController : Component
{
    private const float RevealSeconds = 0.65f;
    private const float RevealDelay = 0.07f;
    private const float SwellSeconds = 0.9f;
    private const float LineUpSeconds = 0.6f;
    private const float InRow = 2.06f; // from glass to glass
    private const float ReachX = 2.2f;
    private const float ReachY = 2.6f;

    private readonly Queue<Pour> plan = new(); // the rest of a solution, as long as the child follows it
    private ColorSortingCup? currentSelectedCup;
    private ColorSortingCup? currentTargetedCup;

    public required Cups Cups { get; init; }

    public required IReadOnlyList<ColorSortingCup> SpawnedCups { get; init; }

    /// <summary>What carries each glass.</summary>
    public required IReadOnlyList<Node> Clouds { get; init; }

    public event Action<ColorSortingCup>? OnCupFilled;

    public event Action<ColorSortingCup>? OnPouring;

    public event Action<ColorSortingCup>? OnPoured;

    public event Action? OnPourRefused;

    /// <summary>An empty glass was tapped while another was chosen: it wants that one to be carried over.</summary>
    public event Action<Pour>? OnPourWanted;

    public int ColorsToSortCount => Cups.LayersCount;

    public bool IsRevealed { get; private set; }

    /// <summary>What would be clever now; null while glasses are in the air.</summary>
    public Pour? NextPour()
    {
        if (SpawnedCups.Any(cup => cup.InPouringSequence))
            return null;
        if (plan.Count == 0)
        {
            foreach (var pour in CupsSolver.Solve(Cups) ?? [])
                plan.Enqueue(pour);
        }
        return plan.TryPeek(out var next) ? next : null;
    }

    public IEnumerator<Wait?> Reveal()
    {
        foreach (var i in Enumerable.Range(0, SpawnedCups.Count).ToList().Shuffled())
        {
            foreach (var node in (Node[])[SpawnedCups[i].Node, Clouds[i]])
                node.MoveYTo(node.Y + ColorCupsScene.HiddenBelow, RevealSeconds, Ease.OutBack).Play();
            yield return Wait.Seconds(RevealDelay);
        }
        yield return Wait.Seconds(RevealSeconds);
        foreach (var cup in SpawnedCups)
        {
            cup.CacheInitPosition();
            ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, cup.Node.WorldPosition + new Vector3(0, 1.5f, 0));
            cup.Node.PunchScale(new(0.08f, 0.08f, 0), SwellSeconds, 2).Play();
            cup.IsInteractive = true;
            yield return Wait.Seconds(RevealDelay);
        }
        IsRevealed = true;
        Mark(null, null);
    }

    /// <summary>Two rows become one, and above it is room for friends.</summary>
    public void LineUp()
    {
        var lowest = SpawnedCups.Min(static cup => cup.Home.Y);
        if (SpawnedCups.Max(static cup => cup.Home.Y) - lowest < 1)
            return;
        DeselectCup();
        foreach (var (place, cup) in SpawnedCups.OrderBy(static cup => cup.Home.X).Index())
        {
            var foot = new Vector3((place - (SpawnedCups.Count - 1) / 2f) * InRow, lowest, 0);
            cup.MoveHome(foot);
            Clouds[cup.Index].MoveWorldTo(foot, LineUpSeconds, Ease.OutSine).Play();
        }
    }

    public void DeselectCup()
    {
        Mark(null, null);
        currentSelectedCup?.Lift(isChosen: false);
        currentSelectedCup = currentTargetedCup = null;
    }

    protected override void OnCreated()
    {
        foreach (var cup in SpawnedCups)
        {
            cup.OnSelect += HandleCupSelected;
            cup.OnRelease += HandleCupReleased;
            cup.OnCarried += HandleCupCarried;
            cup.OnEmptyTapped += HandleEmptyTapped;
            cup.IsInteractive = false;
        }
    }

    private void HandleCupSelected(ColorSortingCup cup)
    {
        if (currentSelectedCup != null && currentSelectedCup != cup)
        {
            if (TryBeginPour(currentSelectedCup, cup))
                return;
            cup.Wobble();
            OnPourRefused?.Invoke();
        }
        DeselectCup();
        currentSelectedCup = cup;
        AudioController.TryPlaySound(SoundClip.Find("sounds/ColorCups/SelectCup"));
        cup.Lift(isChosen: true);
        Mark(cup, null);
    }

    private void HandleEmptyTapped(ColorSortingCup cup)
    {
        var giver = currentSelectedCup ?? (NextPour() is { } next && next.To == cup.Index ? SpawnedCups[next.From] : null);
        if (giver == null || !CanPour(giver, cup))
        {
            cup.Hum();
            return;
        }
        Mark(currentSelectedCup, cup);
        cup.AskFor(giver);
        OnPourWanted?.Invoke(Cups.TryPour(giver.Index, cup.Index)!.Value);
    }

    private void HandleCupCarried(ColorSortingCup cup)
    {
        var target = SpawnedCups.Where(other => other != cup && IsOver(cup, other)).MinBy(other => Vector3.Distance(other.Node.WorldPosition, cup.Node.WorldPosition));
        if (target == currentTargetedCup)
            return;
        currentTargetedCup = target;
        Mark(cup, target != null && CanPour(cup, target) ? target : null);
    }

    private void HandleCupReleased(ColorSortingCup cup)
    {
        var target = currentTargetedCup;
        if (target != null && TryBeginPour(cup, target))
            return;
        if (target != null && cup.Liquid.Amount > 0)
        {
            target.Wobble(pushedBy: cup);
            OnPourRefused?.Invoke();
        }
        DeselectCup();
    }

    private bool CanPour(ColorSortingCup from, ColorSortingCup to) =>
        !from.InPouringSequence && !to.InPouringSequence && from.IsInteractive && to.IsInteractive && Cups.TryPour(from.Index, to.Index) != null;

    private bool TryBeginPour(ColorSortingCup from, ColorSortingCup to)
    {
        if (!CanPour(from, to))
            return false;
        var pour = Cups.TryPour(from.Index, to.Index)!.Value;
        if (plan.TryPeek(out var next) && next == pour)
            plan.Dequeue();
        else
            plan.Clear();
        Cups.Apply(pour);
        DeselectCup();
        to.LetGo(); // whoever pulls it gets it filled first, where it stands
        to.IsInteractive = false;
        OnPouring?.Invoke(from);
        var color = from.Liquid.Layers[^1];
        from.PourInto(to, pour.Count, () => to.Fill(color, pour.Count, () =>
        {
            to.IsInteractive = true;
            Mark(currentSelectedCup, null);
            OnPoured?.Invoke(to);
            if (!Cups.IsFinished(to.Index))
            {
                if (Cups.OnlyEmptyOnesTake())
                    SpawnedCups.First(cup => cup.Liquid.Layers.Count == 0).Glitter();
                return;
            }
            to.CloseTheLid();
            OnCupFilled?.Invoke(to);
        }));
        return true;
    }

    private void Mark(ColorSortingCup? chosen, ColorSortingCup? target)
    {
        foreach (var cup in SpawnedCups)
            cup.SetOutline(isChosen: cup == chosen, isTarget: cup == target);
    }

    private static bool IsOver(ColorSortingCup cup, ColorSortingCup other)
    {
        var way = (cup.Node.WorldPosition - other.Home) / cup.Node.Scale.X;
        return MathF.Abs(way.X) < ReachX && MathF.Abs(way.Y) < ReachY + 1;
    }
}
