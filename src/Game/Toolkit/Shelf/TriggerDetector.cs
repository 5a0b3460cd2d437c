/*
 * Passes a contact on to listeners only when this object's own collider is a trigger, and hands
 * them the other collider, whatever kind that one is.
 */
namespace Activities.Toolkit;

/// <summary>Tells others which shapes enter and leave its object's area.</summary>
public sealed class TriggerDetector : Component, IContactHandler
{
    public event Action<Collider>? OnColliderDetected;

    public event Action<Collider>? OnColliderLeft;

    public void OnContactBegan(Collider own, Collider other)
    {
        if (own.IsTrigger)
            OnColliderDetected?.Invoke(other);
    }

    public void OnContactEnded(Collider own, Collider other)
    {
        if (own.IsTrigger)
            OnColliderLeft?.Invoke(other);
    }
}
