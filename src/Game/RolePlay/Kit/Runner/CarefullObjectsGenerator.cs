namespace Zudadezadar.Gameplay.Shared;

/// <summary>Also keeps away from what others have put on the same lane.</summary>
public abstract class CarefullObjectsGenerator<TObjectType> : ObjectsGenerator<TObjectType> where TObjectType : OutOfScreenDetectableObjectBase<TObjectType>
{
    public float MinRequiredDistance { get; init; } = 5;

    public IReadOnlyList<IObjectsProvider> ObjectsToAvoidProviders { get; init; } = [];

    protected override void CollectAvailableSpawnPositions(List<Vector3> availablePositions)
    {
        base.CollectAvailableSpawnPositions(availablePositions);
        availablePositions.RemoveAll(IsNearOther);
    }

    private bool IsNearOther(Vector3 place)
    {
        foreach (var provider in ObjectsToAvoidProviders)
        {
            foreach (var thing in provider.ActiveObjects)
            {
                if (thing.Exists() && AreOnSameLine(thing.WorldPosition.Y, place.Y) && MathF.Abs(thing.WorldPosition.X - place.X) < MinRequiredDistance)
                    return true;
            }
        }
        return false;
    }
}
