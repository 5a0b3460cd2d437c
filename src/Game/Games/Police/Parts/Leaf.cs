namespace Zudadezadar.Gameplay.Police;

/// <summary>Lies on the road until it is pushed: then it flies that way, turning, and fades.</summary>
public sealed class Leaf : ToolTargetBase
{
    private const float FlySeconds = 0.7f;
    private const float PushForce = 2.5f;
    private const float PushForceMax = 6;

    private bool isClearing;

    /// <param name="direction">Of length 1, or none.</param>
    /// <param name="speed">From 0 to 1.</param>
    /// <returns>False when it has been pushed before.</returns>
    public bool Push(Vector2 direction, float speed)
    {
        if (isClearing)
            return false;
        isClearing = true;
        var random = Session.Random;
        var scatter = new Vector2(random.Range(-1.4f, 1.4f), random.Range(0.4f, 2.2f));
        var way = direction * (PushForce + Math.Clamp(speed, 0, 1) * (PushForceMax - PushForce)) + scatter;
        Motion.Together(
            Node.HopTo(Node.Position + way.WithZ(0), random.Range(0.4f, 1.4f), FlySeconds, Ease.OutSine),
            Node.TurnTo(Node.Angle + random.Range(-420f, 420), FlySeconds, Ease.Linear),
            Get<SpriteRenderer>()!.FadeTo(0, FlySeconds, Ease.InCubic)).Play(() =>
            {
                Node.Active = false;
                TargetComplete();
            });
        return true;
    }

    /// <summary>The wind brings it from above.</summary>
    public void FallFrom(float height, float delay)
    {
        var place = Node.Position;
        Node.Position = place + new Vector3(Session.Random.Range(-3f, 3), height, 0);
        Node.Active = true;
        Motion.Sequence(
            Motion.Pause(delay),
            Motion.Together(Node.MoveTo(place, 1.1f, Ease.InOutSine), Node.TurnTo(Node.Angle + 360, 1.1f, Ease.OutSine))).Play();
    }

    /// <summary>Crumbs of leaves that dance where others were.</summary>
    public static ParticleTemplate Dance => new(Effects.Dust.Effect with
    {
        Sprites = [Art.Particles.Leaf],
        Colors = [Color.Hex("#FFCB3D"), Color.Hex("#FF9A3C"), Color.Hex("#F2604F")],
        Burst = 3,
        Life = (0.6f, 1.1f),
        Speed = (1.5f, 4),
        Direction = (20, 160),
        Force = new(0, -4),
        Size = (0.15f, 0.28f),
        Spin = (-300, 300),
    });
}
