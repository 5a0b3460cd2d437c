namespace Activities.LogicLink;

/// <summary>The soft spring of a box, with its magnet at the end. It reaches out for its partner.</summary>
public sealed class MagnetNeck : Component
{
    private const float RestLength = 0.55f;
    private const float FullLength = 1.3f;
    private const float Width = 0.92f;
    private const float DrawnLength = 0.72f;
    private const float FollowSpeed = 14;
    private const float MostLean = 60; // beyond it the box itself would hide it
    private const float TipLift = 0.06f;

    private float restAngle;
    private float stretch;
    private float length = RestLength;
    private Tween wobbling;

    public required Node Spring { get; init; }

    public required Node Tip { get; init; }

    /// <summary>Where the magnet's face is.</summary>
    public Vector3 TipPosition => Tip.WorldPosition;

    public static MagnetNeck Add(Node box, MagnetBoxData data, int order)
    {
        var node = box.Add("Neck", new(0, data.NeckY, 0));
        node.Angle = data.NeckAngle;
        var spring = node.Add("Spring");
        spring.Add(new SpriteRenderer { Sprite = (Sprite)data.Neck with { Pivot = new(0.5f, 1) }, Order = order });
        var tip = node.Add("Tip");
        tip.Scale = new(Width);
        tip.Add(new SpriteRenderer { Sprite = (Sprite)Art.Games.LogicLink.NeckTip with { Pivot = new(0.5f, 1) }, Order = order });
        return node.Add(new MagnetNeck { Spring = spring, Tip = tip });
    }

    /// <param name="strength">From 0, at rest, to 1.</param>
    public void ReachFor(Vector3 target, float strength)
    {
        stretch = strength;
        if (strength <= 0)
            return;
        var way = (target - Node.WorldPosition).XY();
        var lean = MathF.Atan2(way.X, -way.Y) / Maths.DegreesToRadians - Node.Parent!.WorldAngle - restAngle;
        Node.Angle = restAngle + Math.Clamp(MathF.IEEERemainder(lean, 360), -MostLean, MostLean);
    }

    /// <summary>Back to rest, a little disappointed.</summary>
    public void Wobble()
    {
        stretch = 0;
        Node.Angle = restAngle;
        Node.PunchAngles(new(0, 0, 16), 0.5f, 8).Play(ref wobbling);
    }

    protected override void OnCreated() => restAngle = Node.Angle;

    protected override void OnStep()
    {
        length += (Maths.Lerp(RestLength, FullLength, stretch) - length) * MathF.Min(FollowSpeed * Time.Delta, 1);
        Spring.Scale = new(Width, Width * length, 1);
        Tip.Y = -DrawnLength * Width * length + TipLift;
        if (stretch <= 0 && !wobbling.IsRunning)
            Node.Angle = restAngle;
    }
}
