namespace Activities.RozivedArad;

/// <summary>Once its plane is out of sight, the pilot comes back on foot: it wants to see the prize, too.</summary>
public sealed class RozivedAradPilot : Component
{
    private const float Height = 3.5f;
    private const float HillY = -2.1f; // from there its face is seen over the fence and whoever sits on it
    private const float SizeOnHill = 0.8f;
    private const float OutsideView = 1.5f;
    private const float ComeSeconds = 1.4f;
    private const float ClimbSeconds = 0.35f;
    private const float LeaveSeconds = 0.7f;

    /// <summary>On the lower rail of the left fence, so that it can look over it.</summary>
    private static readonly Vector3 place = new(-5.3f, -3.4f, 0);
    private static readonly Vector2 towardsPrize = new(36, -16); // drawings count downwards

    private Tween walking;
    private bool isWatching;

    public required WumbleWorldSpineController Wumble { get; init; }

    private float Outside => Session.MainCamera!.WideView.X - OutsideView;

    public static RozivedAradPilot Add(Node scene, WumbleSkins skin)
    {
        var wumble = scene.AddWumble("Pilot", skin, place, Height, RozivedAradFence.Order - 1);
        RozivedAradPlane.Dress(wumble);
        wumble.Node.Active = false;
        return wumble.Node.Add(new RozivedAradPilot { Wumble = wumble });
    }

    public void Come()
    {
        Node.Active = true;
        Node.Position = new(Outside, HillY, 0);
        Node.Scale = new(SizeOnHill);
        Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.WalkRight, loop: true);
        Motion.Sequence(
            Motion.Together(
                Node.MoveXTo(place.X, ComeSeconds, Ease.Linear),
                Node.MoveYTo(place.Y, ComeSeconds, Ease.InQuad),
                Node.ScaleTo(1, ComeSeconds, Ease.InQuad)),
            Motion.Call(Cheer),
            Node.HopTo(place, height: 0.4f, ClimbSeconds, Ease.Linear)).Play(ref walking);
    }

    /// <summary>Back to its plane.</summary>
    public void Leave()
    {
        if (!Node.Active)
            return;
        isWatching = false;
        Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.RunLeft, loop: true);
        Motion.Together(
            Node.MoveTo(new Vector3(Outside, HillY, 0), LeaveSeconds, Ease.InSine),
            Node.ScaleTo(SizeOnHill, LeaveSeconds, Ease.OutSine)).Play(ref walking, () => Node.Active = false);
    }

    protected override void OnCreated() => Wumble.AddAnimationUpdateLocalDelegate(Look);

    private void Cheer()
    {
        isWatching = true;
        Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.HappyMix, loop: true);
    }

    private void Look(Skeleton skeleton)
    {
        if (Wumble.Bone is { } look)
            look.Move = isWatching ? towardsPrize : default;
    }
}
