namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Burns in the engine's way. When its fire is out, it rolls off the road.</summary>
public sealed class ObstacleOnFire : Component
{
    private const float RollSeconds = 0.9f;

    private Tween rolling;

    public required FireToolTarget Fire { get; init; }

    public required Node Shadow { get; init; }

    protected override void OnCreated()
    {
        Get<ObstacleObject>()!.OnObstacleSpawned += () =>
        {
            rolling.Stop();
            Fire.ResetToolTarget();
            Shadow.Active = true;
        };
        Fire.OnTargetCompleted += _ => RollOff();
    }

    private void RollOff()
    {
        Get<Collider>()!.IsEnabled = false; // the road is free
        Shadow.Active = false;
        Motion.Together(
            Node.HopTo(Node.Position + new Vector3(3, -9, 0), 1.2f, RollSeconds, Ease.InSine),
            Node.TurnTo(-420, RollSeconds, Ease.Linear)).Play(ref rolling);
    }
}
