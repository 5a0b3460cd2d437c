/*
 * Announces each obstacle once the base has placed it, which switches on the collider that an
 * earlier hit had switched off.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class ObstaclesGenerator : CarefullObjectsGenerator<ObstacleObject>
{
    protected override ObstacleObject GenerateObject(Vector3 spawnPosition)
    {
        var obstacle = base.GenerateObject(spawnPosition);
        obstacle.ObstacleSpawned();
        return obstacle;
    }
}
