namespace Utility;

/// <summary>
/// Tips and flows for as long as it is held over its goal, pauses beside it, and goes on later. Let go there it still gives a
/// <see cref="Gulp"/>, as small hands don't hold on for long. Empty, it leaves the hand by itself.
/// </summary>
public sealed class PoursWhileHeld : Component
{
    private const float TipSeconds = 0.25f;

    private Vector3 home;
    private float homeAngle;
    private float tip;
    private bool isOver;
    private float gulpEnd; // the share up to which it flows unheld

    public required ICarried Thing { get; init; }

    public required Collider Goal { get; init; }

    /// <summary>Below the thing's own object: it tips over the goal wherever above it the finger is.</summary>
    public required Node Picture { get; init; }

    /// <summary>The opening, in the picture's own units.</summary>
    public required Vector2 Spout { get; init; }

    /// <summary>Where the opening is while it pours, from the middle of the goal.</summary>
    public Vector2 Above { get; set; }

    public float TippedAngle { get; init; } = 70;

    /// <summary>Of flowing, in all.</summary>
    public float Seconds { get; init; } = 1.25f;

    /// <summary>The share that comes in any case. With 1 nobody wonders whether what looks full is enough.</summary>
    public float Gulp { get; init; } = 0.5f;

    /// <summary>From 0 to 1.</summary>
    public float Share { get; private set; }

    public bool IsFlowing { get; private set; }

    public bool IsEmpty => Share >= 1;

    /// <summary>It begins to flow, or pauses.</summary>
    public event Action<bool>? Changed;

    /// <summary>Tells the share.</summary>
    public event Action<float>? Poured;

    /// <summary>A <see cref="Gulp"/> for a tap: it comes over by itself.</summary>
    public void PourUnheld() => (isOver, gulpEnd) = (true, Share + Gulp);

    /// <summary>As full as at first.</summary>
    public void Refill() => (Share, gulpEnd, isOver) = (0, 0, false);

    protected override void OnCreated() => (home, homeAngle) = (Picture.Position, Picture.Angle);

    protected override void OnLateStep()
    {
        var wasOver = isOver;
        isOver = !IsEmpty && (Thing.IsDragging ? Thing.Aim.Reaches(Goal) : wasOver && Share < gulpEnd);
        if (isOver && !wasOver)
            gulpEnd = Share + Gulp;
        tip = Math.Clamp(tip + (isOver ? Time.Delta : -Time.Delta) / TipSeconds, 0, 1);
        if (tip > 0 || Picture.Position != home)
        {
            var way = Eases.At(Ease.InOutSine, tip);
            Picture.Angle = homeAngle + TippedAngle * way;
            var spout = Vector2.Transform(Spout * Picture.Scale.XY(), Matrix3x2.CreateRotation(Picture.Angle * Maths.DegreesToRadians));
            var over = Picture.Parent!.ToLocal((Goal.WorldBounds.Center + Above).WithZ(0)).XY() - spout;
            Picture.Position = Vector3.Lerp(home, over.WithZ(home.Z), way);
        }
        if (IsFlowing != (isOver && tip == 1))
        {
            IsFlowing = !IsFlowing;
            Changed?.Invoke(IsFlowing);
        }
        if (!IsFlowing)
            return;
        Share = MathF.Min(1, Share + Time.Delta / Seconds);
        Poured?.Invoke(Share);
        if (IsEmpty)
            Thing.LetGo();
    }
}
