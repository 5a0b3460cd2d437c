namespace Wumbles.Characters;

/// <summary>Lets a Wumble in a user interface look where the finger is.</summary>
public sealed class WatchesFinger : Component
{
    private const float Interest = 1.2f; // seconds

    private float sinceTouch = Interest;

    public required SkeletonRenderer Wumble { get; init; }

    /// <summary>Looks at the child again soon after the finger has left.</summary>
    public bool LooksBack { get; init; }

    protected override void OnCreated() => Wumble.Skeleton.Posed += Look;

    protected override void OnStep() => sinceTouch = Session.Input.Touches.Count > 0 ? 0 : sinceTouch + Time.Delta;

    private void Look(Skeleton skeleton)
    {
        if ((LooksBack && sinceTouch >= Interest) || skeleton.FindBone(WumbleFigure.LookBone) is not { } look)
            return;
        var eyes = Wumble.Node.WorldPosition.XY() + new Vector2(0, Wumble.Height * 0.55f);
        var way = Session.Input.Pointer - eyes;
        look.Move = new(way.X, -way.Y); // drawings count downwards
    }
}
