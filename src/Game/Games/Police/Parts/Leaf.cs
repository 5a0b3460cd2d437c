namespace Zudadezadar.Gameplay.Police;

/// <summary>Lies on the road until it is pushed: then it flies into the barrow, turning, and fades behind the rim.</summary>
public sealed class Leaf : ToolTargetBase
{
    private const float FlySeconds = 0.55f;
    private const float FadeFrom = 0.85f;
    private const float ArcHeight = 2.6f;
    private const float PushForce = 4;
    private const float PushForceMax = 9;
    private const float PushedAside = 0.25f; // how much of the push one sees, as it flies to its goal all the same

    private bool isClearing;
    private Tween falling;
    private Tween stirring;

    public required Func<Vector3> Goal { get; init; }

    /// <summary>Where it lay when it is pushed.</summary>
    public IReadOnlyList<ParticleTemplate> ParticlesToPlay { get; init; } = [];

    /// <summary>Nobody has pushed it yet.</summary>
    public bool IsLying => !isClearing && IsActiveAndEnabled;

    public bool IsLeafCleared => IsCompleted;

    public event Action<Leaf>? OnLeafCleared;

    /// <param name="velocity">From length 1 on it flies as far as it can.</param>
    public void Push(Vector2 velocity)
    {
        if (isClearing)
            return;
        isClearing = true;
        falling.Stop();
        stirring.Stop();
        var (from, angle) = (Node.WorldPosition, Node.Angle);
        var speed = velocity.Length();
        var push = speed < 0.001f ? default : velocity / speed * (PushForce + MathF.Min(speed, 1) * (PushForceMax - PushForce)) * PushedAside;
        var turn = Session.Random.Range(300f, 420) * (push.X < 0 ? 1 : -1);
        var picture = Get<SpriteRenderer>()!;
        Motion.Of(FlySeconds, Ease.Linear, t =>
        {
            var arc = 4 * t * (1 - t);
            Node.WorldPosition = Vector3.Lerp(from, Goal(), t) + new Vector3(push.X * arc, ArcHeight * arc + push.Y * arc * (1 - t), 0);
            Node.Angle = angle + turn * t;
            picture.Alpha = 1 - Math.Clamp((t - FadeFrom) / (1 - FadeFrom), 0, 1);
        }, Node).Play(() =>
        {
            Node.Active = false;
            TargetComplete();
            OnLeafCleared?.Invoke(this);
        });
        foreach (var particles in ParticlesToPlay)
            ParticlesPlayer.PlayParticlesSimple(particles, from);
    }

    /// <summary>A finger alone only makes it hop.</summary>
    public void Stir()
    {
        if (!isClearing && !falling.IsRunning && !stirring.IsRunning)
            Node.HopTo(Node.WorldPosition, 0.3f, 0.35f, Ease.Linear).Play(ref stirring);
    }

    /// <summary>The wind brings it from above.</summary>
    public void FallFrom(float height, float delay)
    {
        var place = Node.Position;
        Node.Position = place + new Vector3(Session.Random.Range(-3f, 3), height, 0);
        Node.Active = true;
        Motion.Sequence(
            Motion.Pause(delay),
            Motion.Together(Node.MoveTo(place, 1.1f, Ease.InOutSine), Node.TurnTo(Node.Angle + 360, 1.1f, Ease.OutSine))).Play(ref falling);
    }

    /// <summary>Crumbs of leaves that dance where others were.</summary>
    public static ParticleTemplate Dance => new(Effects.Dust.Effect with
    {
        Sprites = [Art.Particles.Leaf],
        Colors = [Palette.Sunny, Palette.Tangerine, Palette.Tomato],
        Burst = 3,
        Life = (0.6f, 1.1f),
        Speed = (1.5f, 4),
        Direction = (20, 160),
        Force = new(0, -4),
        Size = (0.15f, 0.28f),
        Spin = (-300, 300),
    });
}
