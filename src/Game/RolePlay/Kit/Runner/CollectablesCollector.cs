namespace Zudadezadar.Gameplay.Shared;

/// <summary>Takes along what the runner meets and may have.</summary>
public sealed class CollectablesCollector : Component
{
    protected override void OnCreated() => Node.GetOrAdd<TriggerEnterDetector>().OnTriggerEnters += (other, _) =>
    {
        if (IsActiveAndEnabled)
            other.Get<CollectableObject>()?.Collect();
    };
}
