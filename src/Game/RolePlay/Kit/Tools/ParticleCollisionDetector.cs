namespace Zudadezadar.Gameplay.Shared;

/// <summary>Notices a stream of drops, spray or foam. The stream has a collider on its object, and so has this one.</summary>
public class ParticleCollisionDetector : Component
{
    private float heldSeconds;

    public required Collider Stream { get; init; }

    /// <summary>How long it must be held here.</summary>
    public float Seconds { get; init; } = 0.2f;

    public event Action? OnHit;

    /// <summary>The stream is held here for so long.</summary>
    public void Soak(float seconds)
    {
        heldSeconds += seconds;
        if (heldSeconds < Seconds)
            return;
        heldSeconds = 0;
        Hit();
    }

    protected override void OnStep()
    {
        if (Stream.IsActiveAndEnabled && Get<Collider>()!.Overlaps(Stream))
            Soak(Time.Delta);
    }

    protected virtual void Hit() => OnHit?.Invoke();
}
