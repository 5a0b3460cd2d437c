namespace Zudadezadar.Gameplay.Shared;

/// <summary>Notices what stands in the runner's way.</summary>
public sealed class ObstacleDetector : Component
{
    /// <summary>With the point where the two touch.</summary>
    public event Action<ObstacleObject, Vector3>? ObstacleDetected;

    protected override void OnCreated() => Node.GetOrAdd<TriggerEnterDetector>().OnTriggerEnters += (other, point) =>
    {
        if (IsActiveAndEnabled && other.Get<ObstacleObject>() is { } obstacle)
            ObstacleDetected?.Invoke(obstacle, point);
    };
}
