namespace Zudadezadar.Gameplay.Shared;

/// <summary>Switches objects when the stream has hit it, such as a fire for smoke.</summary>
public sealed class ParticleCollisionObjectStateSwitcher : ParticleCollisionDetector
{
    private bool isApplied;

    public required IReadOnlyList<ObjectsEnableStateSwitcher> CollisionDetectedObjectStateSwitchers { get; init; }

    protected override void Hit()
    {
        base.Hit();
        for (var i = 0; i < CollisionDetectedObjectStateSwitchers.Count && !isApplied; i++)
            CollisionDetectedObjectStateSwitchers[i].Apply();
        isApplied = true;
    }
}
