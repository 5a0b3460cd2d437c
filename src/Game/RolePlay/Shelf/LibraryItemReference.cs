namespace Zudadezadar;

/// <summary>One name, under which there may be several variants.</summary>
public sealed record LibraryItemReference<TItemType>(string UniqueId, params IReadOnlyList<TItemType> Items) : ILibraryItem
{
    /// <summary>The name for people.</summary>
    public string ItemType { get; init; } = UniqueId;
}
