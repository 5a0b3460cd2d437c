namespace Activities.RozivedArad;

/// <summary>Turns to the egg that was touched, and kicks when it fires.</summary>
public sealed class PlaneLamp : Component
{
    private const float Kick = 0.12f;
    private const float KickSeconds = 0.05f;
    private const float BackSeconds = 0.2f;
    private const float RestDelay = 0.6f;

    private Vector3 place;
    private Tween kicking;

    /// <summary>The ball at its tip.</summary>
    public required Node Muzzle { get; init; }

    public static PlaneLamp Add(Node plane, Vector3 at)
    {
        var node = plane.Add("Lamp", at);
        node.Scale = new(0.86f);
        var sprite = plane.Session.Get<Drawings>().Part(Art.Games.RozivedArad.PlaneLamp, "lamp");
        node.Add(new SpriteRenderer { Sprite = sprite });
        return node.Add(new PlaneLamp { Muzzle = node.Add("Muzzle", new(1.16f, 0, 0)) });
    }

    /// <returns>From where the beam starts.</returns>
    public Vector3 PointAt(Vector3 target)
    {
        kicking.Stop();
        Node.Position = place;
        var way = (target - Node.WorldPosition).XY();
        Node.WorldAngle = MathF.Atan2(way.Y, way.X) / Maths.DegreesToRadians;
        var angle = Node.Angle * Maths.DegreesToRadians;
        var back = place - new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * Kick;
        Motion.Sequence(
            Node.MoveTo(back, KickSeconds, Ease.OutSine),
            Node.MoveTo(place, BackSeconds, Ease.OutSine),
            Motion.Pause(RestDelay),
            Node.TurnTo(0, BackSeconds, Ease.InOutSine)).Play(ref kicking);
        return Muzzle.WorldPosition;
    }

    protected override void OnCreated() => place = Node.Position;
}
