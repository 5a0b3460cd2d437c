namespace Zudadezadar.Gameplay.Shared;

/// <summary>Stops the runner.</summary>
public class ObstacleObject : OutOfScreenDetectableObjectBase<ObstacleObject>
{
    public AudioPlayerFunctionality? OnHitAudioPlayer { get; init; }

    public IReadOnlyList<ParticleTemplate> HitParticlesPlayer { get; init; } = [Effects.Dust];

    /// <summary>It is put on the road, for the first time or once more.</summary>
    public event Action<ObstacleObject>? OnObstacleSpawned;

    public event Action<Vector3>? OnObstacleHit;

    public virtual void ObstacleSpawned()
    {
        Get<Collider>()!.IsEnabled = true;
        OnObstacleSpawned?.Invoke(this);
    }

    public virtual void ObstacleHit(Vector3 hitPoint)
    {
        Get<Collider>()!.IsEnabled = false; // once for each time on the road
        OnHitAudioPlayer?.Play();
        foreach (var effect in HitParticlesPlayer)
            ParticlesPlayer.PlayParticlesSimple(effect, hitPoint);
        OnObstacleHit?.Invoke(hitPoint);
    }
}
