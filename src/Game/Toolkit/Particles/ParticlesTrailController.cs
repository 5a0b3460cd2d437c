namespace Utility;

/// <summary>A stream of particles from one thing to another, also while either of them moves.</summary>
public sealed class ParticlesTrailController : Component
{
    private const float RetriggerThreshold = 1;
    private const float CatchUpSpeed = 100;
    private const float NormalSpeed = 2;

    private Node? target;
    private bool isUpdating;
    private bool isCatchingUp;
    private float timeToReachTarget;
    private float catchUpTimer;
    private float lastDistance;

    public ParticleSystem? Particles { get; init; }

    /// <summary>Units a second, once the stream stands.</summary>
    public float Speed { get; init; } = NormalSpeed;

    /// <summary>The target until another is given.</summary>
    public Node? End { get; init; }

    public Node? PsTransform => Particles?.Node;

    /// <summary>The picture of the particles.</summary>
    public Sprite? TrailSprite
    {
        get => Particles is { Effect.Sprites: [var first, ..] } ? first : null;
        set
        {
            if (Particles != null && value != null)
                Particles.Effect = Particles.Effect with { Sprites = [value] };
        }
    }

    public Color TrailColor
    {
        get => Particles?.StartColor ?? Color.White;
        set
        {
            if (Particles != null)
                Particles.StartColor = value;
        }
    }

    /// <summary>The smallest and the largest.</summary>
    public Vector2 TrailSizeMinMax
    {
        get => Particles == null ? default : new(Particles.Effect.Size.Min, Particles.Effect.Size.Max);
        set
        {
            if (Particles != null)
                Particles.Effect = Particles.Effect with { Size = (value.X, value.Y) };
        }
    }

    /// <summary>On a canvas a unit is a virtual pixel, so everything has to go that much faster.</summary>
    private float Unit => PsTransform?.GetAbove<Canvas>() is { IsOnScreen: true } ? Sprite.PixelsPerUnit : 1;

    private float Distance => PsTransform != null && target.Exists() ? Vector3.Distance(PsTransform.WorldPosition, target.WorldPosition) / Unit : 0;

    protected override void OnCreated() => target = End;

    public void SetTarget(Node origin, Node target)
    {
        if (Particles == null)
            return;
        var emitter = Particles.Node;
        emitter.SetParent(origin, keepWorld: false);
        emitter.Position = Vector3.Zero;
        emitter.Scale = Vector3.One;
        this.target = target;
        Particles.Target = () => target.Exists() ? target.WorldPosition : emitter.WorldPosition;
        Particles.Play();
        isUpdating = true;
        StartCatchUp();
    }

    public void StopTrail()
    {
        isUpdating = false;
        Particles?.Stop();
        target = null;
    }

    /// <summary>The first particles hurry, so that the stream stands at once.</summary>
    public void StartCatchUp()
    {
        isCatchingUp = true;
        catchUpTimer = 0;
        timeToReachTarget = Distance / CatchUpSpeed;
    }

    protected override void OnStep()
    {
        if (!isUpdating || !target.Exists())
            return;
        var distance = Distance;
        if (!isCatchingUp && distance > lastDistance + RetriggerThreshold)
            StartCatchUp();
        SetSpeed(isCatchingUp ? CatchUpSpeed : Speed);
        if (isCatchingUp && (catchUpTimer += Time.Delta) >= timeToReachTarget)
            isCatchingUp = false;
        lastDistance = distance;
    }

    private void SetSpeed(float speed)
    {
        if (Particles!.Effect.Speed != speed * Unit)
            Particles.Effect = Particles.Effect with { Speed = speed * Unit };
    }
}
