/*
 * Come sends the pilot in from the left edge, lets it leap onto the bale of hay behind the fence
 * and cheer there; Leave makes it run off behind the fence and switches its node off. Both play
 * their way in the same tween. The flag isWatching links them to Look, which bends a bone towards
 * the prize at each animation update.
 */
namespace Activities.RozivedArad;

/// <summary>Once its plane is out of sight, the pilot comes back on foot: it wants to see the prize, too.</summary>
public sealed class RozivedAradPilot : Component
{
    private const float Height = 3.5f;
    private const float LawnY = -4.7f; // before the fence
    private const float MeadowY = -4.3f; // behind it
    private const float OutsideView = 1.5f;
    private const float LeapsAtX = -7.6f;
    private const float ComeSeconds = 0.9f;
    private const float LeapSeconds = 0.55f;
    private const float LeapHeight = 2.3f;
    private const float LeaveSeconds = 0.7f;

    private static readonly Vector2 towardsPrize = new(36, -16); // drawings count downwards

    private Tween walking;
    private bool isWatching;

    public required WumbleWorldSpineController Wumble { get; init; }

    public required Node Shadow { get; init; }

    /// <summary>On its way it passes before the fence and those who sit there: else they would hide its face.</summary>
    public required TreeRenderer BeforeFence { get; init; }

    /// <summary>
    /// Read anew for each way, so that it lies beyond the left edge at the window's present width.
    /// </summary>
    private float Outside => Session.MainCamera!.WideView.X - OutsideView;

    public static RozivedAradPilot Add(Node scene, WumbleSkins skin)
    {
        var node = scene.Add("Pilot");
        node.Active = false;
        var shadow = node.Add("Shadow");
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2.4f, 0.4f), Order = RozivedAradFence.Order - 1 });
        var wumble = node.AddWumble("Wumble", skin, default, Height, RozivedAradFence.Order - 1);
        RozivedAradPlane.Dress(wumble);
        // While enabled, the tree renderer lifts the whole pilot before the fence. Without it the
        // figure's own order counts, which is one behind the fence.
        return node.Add(new RozivedAradPilot { Wumble = wumble, Shadow = shadow, BeforeFence = node.Add(new TreeRenderer { Order = RozivedAradFence.Order + 2 }) });
    }

    public void Come()
    {
        // Sets again what the last visit switched off.
        Node.Active = Shadow.Active = BeforeFence.IsEnabled = true;
        Node.Position = new(Outside, LawnY, 0);
        Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.WalkRight, loop: true);
        // It runs for 0.9 seconds, cheers as it takes off, and leaps for 0.55. Halfway through the
        // leap, 0.275 seconds in, it changes from before the fence to behind it, while it is high
        // up. The shadow returns when it has landed.
        Motion.Sequence(
            Node.MoveXTo(LeapsAtX, ComeSeconds, Ease.Linear),
            Motion.Call(Cheer),
            Motion.Together(
                Node.HopTo(RozivedAradFence.BaleTop, LeapHeight, LeapSeconds, Ease.Linear),
                Motion.Sequence(Motion.Pause(LeapSeconds / 2), Motion.Call(() => BeforeFence.IsEnabled = false))),
            Motion.Call(() => Shadow.Active = true)).Play(ref walking);
    }

    /// <summary>Back to its plane.</summary>
    public void Leave()
    {
        // Leave may be called when the pilot never came; then there is nothing to do.
        if (!Node.Active)
            return;
        isWatching = false;
        Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.RunLeft, loop: true);
        Node.MoveTo(new Vector3(Outside, MeadowY, 0), LeaveSeconds, Ease.InSine).Play(ref walking, () => Node.Active = false);
    }

    protected override void OnCreated() => Wumble.AddAnimationUpdateLocalDelegate(Look);

    private void Cheer()
    {
        isWatching = true;
        // In the air it would have its shadow stuck to its feet.
        Shadow.Active = false;
        Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.HappyMix, loop: true);
    }

    private void Look(Skeleton skeleton)
    {
        // The bone is set in both cases, since otherwise it would stay bent after the pilot stops
        // watching.
        if (Wumble.Bone is { } look)
            look.Move = isWatching ? towardsPrize : default;
    }
}
