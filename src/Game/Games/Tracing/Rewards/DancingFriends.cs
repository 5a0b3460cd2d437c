namespace Activities.Tracing;

/// <summary>Two Wumbles who run in from both sides to dance along.</summary>
public sealed class DancingFriends : Component
{
    private const int Order = 15;
    private const float Height = 2.4f;
    private const float HopHeight = 1.2f;
    private const float HopSeconds = 0.6f;

    private static readonly Vector3 place = new(7.7f, -4.6f, 0);
    private static readonly Vector3 outside = new(15, -4.6f, 0); // of the widest window, too

    private Tween hopping;
    private WumbleWorldSpineController left = null!;
    private WumbleWorldSpineController right = null!;

    public static DancingFriends Add(Node scene)
    {
        var node = scene.Add("Friends");
        return node.Add(new DancingFriends
        {
            left = node.AddWumble("Left", WumbleSkins.OrangeFluff, Mirrored(outside), Height, Order),
            right = node.AddWumble("Right", WumbleSkins.SuperFluff, outside, Height, Order),
        });
    }

    public void Join()
    {
        left.TryPlayAnimation((int)SpineAnimationTrack.Main, nameof(WumbleSpineAnimationName.Dance01), loop: true);
        right.TryPlayAnimation((int)SpineAnimationTrack.Main, nameof(WumbleSpineAnimationName.Dance02), loop: true);
        Hop(place);
    }

    public void Leave() => Hop(outside);

    private void Hop(Vector3 to) => Motion.Together(
        left.Node.HopTo(Mirrored(to), HopHeight, HopSeconds, Ease.OutSine),
        right.Node.HopTo(to, HopHeight, HopSeconds, Ease.OutSine)).Play(ref hopping);

    private static Vector3 Mirrored(Vector3 place) => place with { X = -place.X };
}
