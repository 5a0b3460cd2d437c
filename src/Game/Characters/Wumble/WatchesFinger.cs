namespace Wumbles.Characters;

/// <summary>Lets a Wumble look where the finger is, or where somebody types.</summary>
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
        var finger = TextField.Focused?.Node.Rect!.OnScreen.Center ?? Session.Input.Pointer;
        look.Move = Wumble.ToDrawing(Node.Rect != null ? finger.WithZ(0) : Session.MainCamera!.ScreenToWorld(finger)) - look.At;
    }
}
