using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar;

/// <summary>The libraries that a place brings along, and those that it shares with others.</summary>
public sealed class LibrariesHolder : Singleton<LibrariesHolder>
{
    public IReadOnlyList<LibraryBase> Libraries { get; set; } = [];

    public IReadOnlyList<LibraryBase> SharedLibraries { get; set; } = [];

    /// <summary>The place's own come first.</summary>
    public bool TryGetLibrary(string libraryCategory, string uniqueId, [NotNullWhen(true)] out LibraryBase? library)
    {
        library = Libraries.Concat(SharedLibraries).FirstOrDefault(candidate => candidate.LibraryCategory == libraryCategory && candidate.UniqueId == uniqueId);
        return library != null;
    }
}

/// <summary>Things of one kind, each under a name that stays while the things change.</summary>
public abstract class LibraryBase
{
    public required string UniqueId { get; init; }

    public abstract string LibraryCategory { get; }

    public abstract IReadOnlyList<ILibraryItem> LibraryItems { get; }
}

public interface ILibraryItem
{
    string ItemType { get; }
}

/// <summary>One name, under which there may be several variants.</summary>
public sealed record LibraryItemReference<TItemType>(string UniqueId, params IReadOnlyList<TItemType> Items) : ILibraryItem
{
    /// <summary>The name for people.</summary>
    public string ItemType { get; init; } = UniqueId;
}

public abstract class GenericLibraryBase<TItemType> : LibraryBase
{
    public required IReadOnlyList<LibraryItemReference<TItemType>> ItemsReferences { get; init; }

    public override IReadOnlyList<ILibraryItem> LibraryItems => ItemsReferences;

    /// <summary>Any of the variants, each time another chance.</summary>
    public bool TryGetLibraryItem(string uniqueId, [MaybeNullWhen(false)] out TItemType item)
    {
        var variants = ItemsReferences.FirstOrDefault(reference => reference.UniqueId == uniqueId && reference.Items.Count > 0)?.Items;
        item = variants == null ? default : Session.Current.Random.Pick(variants);
        return variants != null;
    }

    public bool TryGetLibraryItem(string uniqueId, [NotNullWhen(true)] out IReadOnlyList<TItemType>? items)
    {
        items = ItemsReferences.FirstOrDefault(reference => reference.UniqueId == uniqueId)?.Items;
        return items != null;
    }
}

public sealed class AudioLibrary : GenericLibraryBase<SoundClip>
{
    public override string LibraryCategory => "Audio";
}

public sealed class SpineAnimationsLibrary : GenericLibraryBase<Clip>
{
    public override string LibraryCategory => "SpineAnimations";
}

/// <summary>Keys under which stages hand on what later ones need.</summary>
public sealed class DataTransferKeyLibrary : GenericLibraryBase<string>
{
    public override string LibraryCategory => "DataTransferKeys";
}
