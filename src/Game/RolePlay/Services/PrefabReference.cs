namespace Zudadezadar;

/// <summary>Tells of which template this is a copy.</summary>
public sealed class PrefabReference : Component
{
    public required Func<Node, Component> OriginalPrefab { get; init; }
}
