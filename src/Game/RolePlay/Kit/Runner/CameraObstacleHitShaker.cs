namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets one feel that the runner has hit something.</summary>
public sealed class CameraObstacleHitShaker : Component
{
    private readonly ObjectShakeFunctionality shakeAnimation = new();

    public float ShakeDuration { get; init; } = 0.2f;

    public float ShakeMagnitude { get; init; } = 0.1f;

    protected override void OnCreated() => Node.GetOrAdd<TriggerEnterDetector>().OnTriggerEnters += (other, _) =>
    {
        if (other.Get<ObstacleObject>() != null)
            shakeAnimation.Shake(Session.MainCamera!.Node, ShakeDuration, ShakeMagnitude);
    };
}
