namespace Zudadezadar.Gameplay.Shared;

/// <summary>Stops the runner, and flies off the road itself.</summary>
public sealed class ObstacleObject : RunnerObject
{
    private const float FlySeconds = 0.9f;

    private Tween flight;

    public AudioPlayerFunctionality? OnHitAudio { get; init; }

    public IReadOnlyList<ParticleTemplate> HitParticles { get; init; } = [Effects.Dust];

    /// <summary>Off: it stays where it is.</summary>
    public bool FliesOff { get; init; } = true;

    public event Action? OnObstacleSpawned;

    public event Action<Vector3>? OnObstacleHit;

    public override void Spawned()
    {
        base.Spawned();
        flight.Stop();
        Node.Angle = 0;
        Get<Collider>()!.IsEnabled = true;
        OnObstacleSpawned?.Invoke();
    }

    public override void Meet(Vector3 place)
    {
        Get<Collider>()!.IsEnabled = false; // met once for each time on the road
        OnHitAudio?.Play();
        foreach (var effect in HitParticles)
            ParticlesPlayer.PlayParticlesSimple(effect, place);
        OnObstacleHit?.Invoke(place);
        if (!FliesOff)
            return;
        var away = Node.WorldPosition + new Vector3(place.X < Node.WorldPosition.X ? 14 : -14, 3, 0);
        Motion.Together(Node.HopTo(away, 2, FlySeconds, Ease.OutQuad), Node.TurnTo(-540, FlySeconds, Ease.Linear)).Play(ref flight, () => IsGone = true);
    }
}
