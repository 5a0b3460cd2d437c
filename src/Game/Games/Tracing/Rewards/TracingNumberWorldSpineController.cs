namespace Activities.Tracing;

/// <summary>The number as a living figure: it sleeps in the corner while it is traced, and dances when it is done.</summary>
public sealed class TracingNumberWorldSpineController : Component
{
    private const int Order = 20;
    private const float SleepingSize = 0.4f;
    private const float MiddleAboveFeet = 3.6f;
    private const float HopSeconds = 0.5f;
    private const float HopHeight = 2;
    private const float LeaveSeconds = 0.2f;
    private const float AppearSeconds = 0.25f;
    private const float PokeRadius = 1.7f;

    private static readonly Vector3 bedOfOne = new(-6.3f, -4.3f, 0);
    private static readonly Vector3 bedOfTwo = new(-7.3f, -4.3f, 0); // clear of the foot of a traced two
    private static readonly Vector3 stage = new(0, -4.1f, 0);

    private Tween hop;
    private Node? figures;
    private Node? shadow;
    private SpriteRenderer? raft;
    private Vector3 bed;
    private TracingNumberSpineAnimationName activationAnimationToPlay;

    public required DancingFriends Friends { get; init; }

    /// <summary>It gets the taps on whoever sleeps there, too.</summary>
    public required AnimatableButton Floor { get; init; }

    /// <summary>Of the figure that sleeps.</summary>
    public Vector3 Middle => bed + new Vector3(0, MiddleAboveFeet * FigureSize, 0);

    /// <summary>Beside the number that is traced.</summary>
    public float FigureSize => SleepingSize * (figures?.Children.Count > 1 ? NumberFigure.PairSize : 1);

    /// <param name="activationAnim">How it will dance.</param>
    /// <param name="isInWater">On which nobody can stand.</param>
    public void SetUpNumber(NumberName number, TracingNumberSpineAnimationName activationAnim, bool isInWater = false)
    {
        activationAnimationToPlay = activationAnim;
        var digits = $"{(int)number}";
        bed = digits.Length > 1 ? bedOfTwo : bedOfOne;
        figures = Node.Add(number.ToString(), bed);
        figures.Scale = Vector3.Zero;
        figures.ScaleTo(SleepingSize, AppearSeconds, Ease.OutBack).Play(ref hop);
        figures.Add(new TreeRenderer { Order = Order });
        NumberFigure.AddAll(figures, digits);
        figures.Wake();
        var apart = figures.Children[^1].X - figures.Children[0].X;
        shadow = Node.Add("Shadow", bed);
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(apart + 4.4f, 0.8f), Order = Order - 1 });
        shadow.Scale = new(SleepingSize);
        if (!isInWater)
            return;
        raft = Node.Add("Raft", bed).Add(new SpriteRenderer { Sprite = Wumbles.Art.Particles.Dot, Size = new(SleepingSize * (apart + 6), 0.75f), Alpha = 0.75f, Order = Order - 2 });
    }

    /// <summary>The figure goes, and who danced along.</summary>
    public void HideAnimator()
    {
        if (figures is not { } last)
            return;
        hop.Stop();
        Friends.Leave();
        last.ScaleTo(0, LeaveSeconds, Ease.InSine).Play(last.Destroy); // who has just danced for a child doesn't vanish between two beats
        shadow?.Destroy();
        raft?.Node.Destroy();
        figures = shadow = null;
        raft = null;
    }

    /// <summary>A stroke of it is done.</summary>
    public void Peek()
    {
        if (figures == null)
            return;
        foreach (var figure in figures.AllBelow<NumberFigure>())
            figure.Peek();
    }

    /// <summary>It wakes up, hops to the middle and dances until another number comes.</summary>
    public void PlayActivationAnimation(bool areInWater = false)
    {
        if (figures == null || shadow == null)
            return;
        foreach (var figure in figures.AllBelow<NumberFigure>())
            figure.Dance(activationAnimationToPlay);
        raft?.FadeTo(0, HopSeconds, Ease.OutSine).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, bed);
        Friends.Join(areInWater);
        ParticlesPlayer.PlayParticlesSimple(TracingEffects.Notes, Vector3.Zero);
        hop = Motion.Sequence(
            // It grows as it comes down: at the top of its hop a large one would put its head out of the picture.
            Motion.Together(
                shadow.MoveTo(stage, HopSeconds, Ease.InOutSine),
                shadow.ScaleTo(1, HopSeconds, Ease.InSine),
                figures.HopTo(stage, HopHeight, HopSeconds, Ease.InOutSine),
                figures.ScaleTo(1, HopSeconds, Ease.InSine)),
            Motion.Call(() => ParticlesPlayer.PlayParticlesSimple(Effects.Dust, stage)),
            figures.ScaleTo(new Vector3(1.1f, 0.85f, 1), 0.08f, Ease.OutSine),
            figures.ScaleTo(1, 0.2f, Ease.OutBack)).Play();
    }

    protected override void OnCreated() => Floor.OnClickSpecific += PeekIfPoked;

    private void PeekIfPoked(AnimatableButton floor)
    {
        if (Vector2.Distance(floor.LastClickWorldPosValid.XY(), Middle.XY()) < PokeRadius)
            Peek();
    }
}
