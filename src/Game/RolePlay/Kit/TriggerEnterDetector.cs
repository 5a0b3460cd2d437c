namespace Zudadezadar.Gameplay.Shared;

/// <summary>Tells what comes into the shape of its object, and where the two meet.</summary>
public sealed class TriggerEnterDetector : Component
{
    public event Action<Collider, Vector3>? OnTriggerEnters;

    protected override void OnCreated() =>
        Node.GetOrAdd<Sensor>().Entered += other => OnTriggerEnters?.Invoke(other, other.ClosestPoint(Node.WorldPosition.XY()).WithZ(0));
}
