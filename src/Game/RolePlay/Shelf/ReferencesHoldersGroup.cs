namespace Zudadezadar.Gameplay.Shared;

/// <summary>All holders of a part of the place.</summary>
public sealed class ReferencesHoldersGroup : Component
{
    public IEnumerable<ReferencesHolder> ReferencesHolders => Node.AllBelow<ReferencesHolder>(inactiveToo: true);
}
