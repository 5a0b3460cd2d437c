namespace Activities.Tracing;

/// <summary>Two Wumbles who run in from both sides to dance along.</summary>
public sealed class DancingFriends : Component
{
    private const int Order = 15;
    private const float Height = 2.4f;
    private const float RingSize = 1.05f;
    private const float RingHeight = 0.5f;
    private const float HopHeight = 1.2f;
    private const float HopSeconds = 0.6f;
    private const float LeaveSeconds = 0.35f;

    private static readonly Vector3 place = new(7.7f, -4.6f, 0);

    private readonly List<Node> swimRings = [];
    private Node leftShadow = null!;
    private Node rightShadow = null!;
    private Tween hopping;
    private WumbleWorldSpineController left = null!;
    private WumbleWorldSpineController right = null!;

    private Vector3 Outside => place with { X = Session.MainCamera!.Outside(Direction.Right, Height) };

    public static DancingFriends Add(Node scene)
    {
        var node = scene.Add("Friends");
        node.Active = false;
        var friends = node.Add(new DancingFriends
        {
            left = node.AddWumble("Left", WumbleSkins.OrangeFluff, height: Height, order: Order),
            right = node.AddWumble("Right", WumbleSkins.SuperFluff, height: Height, order: Order),
        });
        friends.AddSwimRing(friends.left.Node);
        friends.AddSwimRing(friends.right.Node);
        (friends.leftShadow, friends.rightShadow) = (AddShadow(node), AddShadow(node));
        return friends;
    }

    /// <param name="areInWater">On which nobody can stand.</param>
    public void Join(bool areInWater)
    {
        Node.Active = true;
        foreach (var ring in swimRings)
            ring.Active = areInWater;
        leftShadow.Active = rightShadow.Active = !areInWater;
        (left.Node.Position, right.Node.Position) = (Mirrored(Outside), Outside);
        (leftShadow.Position, rightShadow.Position) = (left.Node.Position, right.Node.Position);
        left.TryPlayAnimation((int)SpineAnimationTrack.Main, nameof(WumbleSpineAnimationName.Dance01), loop: true);
        right.TryPlayAnimation((int)SpineAnimationTrack.Main, nameof(WumbleSpineAnimationName.Dance02), loop: true);
        Hop(place, HopSeconds);
    }

    /// <summary>It stays on the ground while its friend hops.</summary>
    private static Node AddShadow(Node parent)
    {
        var shadow = parent.Add("Shadow");
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.9f, 0.36f), Order = Order - 1 });
        return shadow;
    }

    /// <summary>Its nearer half lies before the belly.</summary>
    private void AddSwimRing(Node friend)
    {
        Sprite whole = Art.Games.Tracing.MovingSwimRing;
        var ring = friend.Add("SwimRing", new(0, RingHeight, 0));
        ring.Scale = new(RingSize / friend.Scale.X);
        ring.Add("Back").Add(new SpriteRenderer { Sprite = whole, Order = Order - 1 });
        ring.Add("Front").Add(new SpriteRenderer { Sprite = whole with { Size = whole.Size * new Vector2(1, 0.5f), Uv = new(0, 0.5f, 1, 0.5f), Pivot = new(0.5f, 1) }, Order = Order + 1 });
        swimRings.Add(ring);
    }

    public void Leave() => Hop(Outside, LeaveSeconds, () => Node.Active = false);

    private void Hop(Vector3 to, float seconds, Action? then = null) => Motion.Together(
        left.Node.HopTo(Mirrored(to), HopHeight, seconds, Ease.OutSine),
        right.Node.HopTo(to, HopHeight, seconds, Ease.OutSine),
        leftShadow.MoveTo(Mirrored(to), seconds, Ease.OutSine),
        rightShadow.MoveTo(to, seconds, Ease.OutSine)).Play(ref hopping, then);

    private static Vector3 Mirrored(Vector3 place) => place with { X = -place.X };
}
