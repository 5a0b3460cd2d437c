namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>In space nothing falls: what is hit flies straight away from there.</summary>
public sealed class ObstaclesAfterHitMover : ObstacleOnHitOutOfScreenMover
{
    private const float Steepest = 0.8f; // or it would hardly leave the rocket's way

    private float slope;

    /// <summary>Floats until then.</summary>
    public required InSpaceIdleAnimation IdleAnimation { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        var obstacleObject = Get<ObstacleObject>()!;
        obstacleObject.OnObstacleSpawned += _ => IdleAnimation.IsEnabled = true;
        obstacleObject.OnObstacleHit += hitPoint =>
        {
            var way = Node.WorldPosition - hitPoint;
            slope = Math.Clamp(way.Y / MathF.Max(MathF.Abs(way.X), 0.01f), -Steepest, Steepest);
            IdleAnimation.IsEnabled = false;
        };
    }

    protected override float HeightAfter(float seconds) => slope * Speed * seconds;
}
