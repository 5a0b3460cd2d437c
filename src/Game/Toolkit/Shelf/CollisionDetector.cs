/*
 * Passes contacts on as events that carry the other collider, but only if neither side is a
 * trigger, so trigger zones raise nothing here.
 */
namespace Activities.Toolkit;

/// <summary>Tells others which solid shapes its object meets and leaves.</summary>
public sealed class CollisionDetector : Component, IContactHandler
{
    public event Action<Collider>? OnCollisionDetected;

    public event Action<Collider>? OnCollisionLeft;

    public void OnContactBegan(Collider own, Collider other)
    {
        if (!own.IsTrigger && !other.IsTrigger)
            OnCollisionDetected?.Invoke(other);
    }

    public void OnContactEnded(Collider own, Collider other)
    {
        if (!own.IsTrigger && !other.IsTrigger)
            OnCollisionLeft?.Invoke(other);
    }
}
