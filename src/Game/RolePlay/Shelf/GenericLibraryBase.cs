/*
 * Finds the variants stored under a unique id, and gives out either one at random or the whole
 * list, depending on the type of the out argument.
 */
using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar;

public abstract class GenericLibraryBase<TItemType> : LibraryBase
{
    public required IReadOnlyList<LibraryItemReference<TItemType>> ItemsReferences { get; init; }

    public override IReadOnlyList<ILibraryItem> LibraryItems => ItemsReferences;

    /// <summary>Any of the variants, each time another chance.</summary>
    public bool TryGetLibraryItem(string uniqueId, [MaybeNullWhen(false)] out TItemType item)
    {
        // References without variants are passed over, so Pick gets at least one to choose from.
        var variants = ItemsReferences.FirstOrDefault(reference => reference.UniqueId == uniqueId && reference.Items.Count > 0)?.Items;
        item = variants == null ? default : Session.Current.Random.Pick(variants);
        return variants != null;
    }

    public bool TryGetLibraryItem(string uniqueId, [NotNullWhen(true)] out IReadOnlyList<TItemType>? items)
    {
        // Here the first match counts even if it has no variants, so the list may be empty
        // although the result is true.
        items = ItemsReferences.FirstOrDefault(reference => reference.UniqueId == uniqueId)?.Items;
        return items != null;
    }
}
