namespace Zudadezadar.Gameplay.Shared;

/// <summary>Gives the obstacle beside it another look each time it comes.</summary>
public sealed class ObstacleRandomGraphicsSelector : Component
{
    public required SpriteRenderer GraphicsRenderer { get; init; }

    /// <summary>They stand on the same point.</summary>
    public required IReadOnlyList<Sprite> GraphicsPool { get; init; }

    protected override void OnCreated() => Get<ObstacleObject>()!.OnObstacleSpawned += _ => GraphicsRenderer.Sprite = Session.Random.Pick(GraphicsPool) with { Pivot = GraphicsRenderer.Sprite!.Pivot };
}
