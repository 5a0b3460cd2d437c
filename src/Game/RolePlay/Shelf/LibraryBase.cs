namespace Zudadezadar;

/// <summary>Things of one kind, each under a name that stays while the things change.</summary>
public abstract class LibraryBase
{
    public required string UniqueId { get; init; }

    public abstract string LibraryCategory { get; }

    public abstract IReadOnlyList<ILibraryItem> LibraryItems { get; }
}
