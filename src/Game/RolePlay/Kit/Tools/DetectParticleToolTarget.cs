namespace Zudadezadar.Gameplay.Shared;

/// <summary>Finished when the tool's stream has hit it.</summary>
public sealed class DetectParticleToolTarget : ToolTargetBase
{
    public required ParticleCollisionDetector ParticleCollisionDetector { get; init; }

    public IReadOnlyList<ColliderModifications> CollidersToModifyOnHit { get; init; } = [];

    /// <summary>What becomes of it then.</summary>
    public Action? Hit { get; init; }

    protected override void OnCreated() => ParticleCollisionDetector.OnHit += OnParticleHit;

    private void OnParticleHit()
    {
        ParticleCollisionDetector.OnHit -= OnParticleHit; // a stream goes on hitting
        ApplyCollidersModifications();
        Hit?.Invoke();
        TargetComplete();
    }

    private void ApplyCollidersModifications()
    {
        foreach (var modifications in CollidersToModifyOnHit)
            modifications.Apply();
    }
}
