/*
 * Gives one flag for each node in list order, read from its own Active when GetData runs.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Which of these objects are on.</summary>
public sealed class GameObjectsStateDataTransferSetter(string key, params IReadOnlyList<Node> gameObjectsStatesToSet) : DataTransferSetterBase<bool[]>(key)
{
    protected override bool[] GetData() => [.. gameObjectsStatesToSet.Select(static thing => thing.Active)];
}
