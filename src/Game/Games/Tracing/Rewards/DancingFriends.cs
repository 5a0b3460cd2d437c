namespace Activities.Tracing;

/// <summary>Two Wumbles who run in from both sides to dance along.</summary>
public sealed class DancingFriends : Component
{
    private const int Order = 15;
    private const float Height = 2.4f;
    private const float HopHeight = 1.2f;
    private const float HopSeconds = 0.6f;

    private static readonly Vector3 place = new(7.7f, -4.6f, 0);

    private Tween hopping;
    private WumbleWorldSpineController left = null!;
    private WumbleWorldSpineController right = null!;

    private Vector3 Outside => place with { X = Session.MainCamera!.Outside(Direction.Right, Height) };

    public static DancingFriends Add(Node scene)
    {
        var node = scene.Add("Friends");
        node.Active = false;
        return node.Add(new DancingFriends
        {
            left = node.AddWumble("Left", WumbleSkins.OrangeFluff, height: Height, order: Order),
            right = node.AddWumble("Right", WumbleSkins.SuperFluff, height: Height, order: Order),
        });
    }

    public void Join()
    {
        Node.Active = true;
        (left.Node.Position, right.Node.Position) = (Mirrored(Outside), Outside);
        left.TryPlayAnimation((int)SpineAnimationTrack.Main, nameof(WumbleSpineAnimationName.Dance01), loop: true);
        right.TryPlayAnimation((int)SpineAnimationTrack.Main, nameof(WumbleSpineAnimationName.Dance02), loop: true);
        Hop(place);
    }

    public void Leave() => Hop(Outside, () => Node.Active = false);

    private void Hop(Vector3 to, Action? then = null) => Motion.Together(
        left.Node.HopTo(Mirrored(to), HopHeight, HopSeconds, Ease.OutSine),
        right.Node.HopTo(to, HopHeight, HopSeconds, Ease.OutSine)).Play(ref hopping, then);

    private static Vector3 Mirrored(Vector3 place) => place with { X = -place.X };
}
