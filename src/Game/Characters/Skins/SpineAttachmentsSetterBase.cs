/*
 * Changes what a character wears by building a new skin and setting it on the skeleton, so the
 * skin worn before is not edited. A group name is turned into attachment data by the dataset; for
 * setting, each piece of data is then applied in turn, on top of the skin that the previous one
 * left. With the cache on, the result is stored under the skin worn before plus a text key of
 * places and sprites, and the same request from the same skin brings it back without a new clone.
 * Removing goes by place names alone and doesn't use the cache.
 */
using System.Globalization;
using System.Text;

namespace Wumbles.Characters;

/// <summary>Puts sprites into a character's hands, onto its head and wherever else it has a place for them.</summary>
public abstract class SpineAttachmentsSetterBase<TDataset, TGroupName> : Component
    where TDataset : SpineAttachmentsDatasetBase<TGroupName>
    where TGroupName : struct, Enum
{
    // All clones of one skin share a name, so the name alone could bring back an earlier cup or another fur.
    private readonly Dictionary<(Skin Current, string Key), Skin> skinsCache = [];
    /// <summary>
    /// Gives each sprite object a number for the cache key, by identity and not by content. Entries
    /// stay for the life of this setter, so a number never passes to another sprite.
    /// </summary>
    private readonly Dictionary<Sprite, int> spriteNumbers = new(ReferenceEqualityComparer.Instance);

    public required TDataset AttachmentsDataset { get; init; }

    protected abstract Skeleton Skeleton { get; }

    /// <param name="sprite">For all places of the group; none for the sprites that the group brings.</param>
    /// <param name="useSkinsCache">For sprites that come again and again.</param>
    public void SetAttachments(TGroupName groupName, Sprite? sprite, bool useSkinsCache)
    {
        if (!AttachmentsDataset.TryGetAttachmentsData(groupName, out var attachments))
            return;
        foreach (var data in attachments)
        {
            // The caller's sprite wins over the group's own. If both are missing the value is
            // null, which leaves the place as it is.
            var shown = sprite ?? (data.SpriteToSet is { } own ? (Sprite)own : null);
            // The sprite is repeated once per place because ApplyAttachments pairs names and
            // sprites by index: two places need a list of two.
            TryApplyAttachments(data.SkinPath, data.AttachmentPaths, [.. Enumerable.Repeat(shown, data.AttachmentPaths.Count)], useSkinsCache);
        }
    }

    /// <param name="sprites">One for each place, in order.</param>
    public void SetAttachments(TGroupName groupName, IReadOnlyList<Sprite?> sprites, bool useSkinsCache)
    {
        if (!AttachmentsDataset.TryGetAttachmentsData(groupName, out var attachments))
            return;
        // Each piece of data gets the whole list, so pairing starts again at the first sprite for
        // each of them.
        foreach (var data in attachments)
            TryApplyAttachments(data.SkinPath, data.AttachmentPaths, sprites, useSkinsCache);
    }

    public void RemoveAttachments(TGroupName groupName)
    {
        if (!AttachmentsDataset.TryGetAttachmentsData(groupName, out var attachments))
            return;
        foreach (var data in attachments)
            TryRemoveAttachments(data.AttachmentPaths);
    }

    private void TryApplyAttachments(string attachmentsSkinName, IReadOnlyList<string> names, IReadOnlyList<Sprite?> sprites, bool useSkinsCache)
    {
        if (Skeleton.Figure.FindSkin(attachmentsSkinName) is not { } attachmentsSkin)
        {
            Log.Error($"{attachmentsSkinName} skin wasn't found");
            return;
        }
        // Read once, before SetSkin replaces it: the cache key and the clone must both refer to
        // the skin worn before the change.
        var current = Skeleton.Skin;
        var key = (current, useSkinsCache ? BuildSkinCacheKey(current.Name, attachmentsSkinName, names, sprites) : "");
        if (TrySetCachedSkin(key, useSkinsCache))
            return;
        // The skin with the places has to be in the clone before ApplyAttachments runs, since the
        // places are looked up by name in the clone itself.
        var clone = CreateSkinClone(attachmentsSkin, "Set");
        clone.Add(current);
        ApplyAttachments(clone, names, sprites);
        Skeleton.SetSkin(clone);
        TryCacheSkin(key, clone, useSkinsCache);
    }

    private bool TrySetCachedSkin((Skin Current, string Key) key, bool useSkinsCache)
    {
        if (!useSkinsCache || !skinsCache.TryGetValue(key, out var cached))
            return false;
        Skeleton.SetSkin(cached);
        return true;
    }

    private void TryCacheSkin((Skin Current, string Key) key, Skin skin, bool useSkinsCache)
    {
        // Add throws on a key that is already there. That can't happen here, as this is reached
        // only after TrySetCachedSkin missed the same key.
        if (useSkinsCache)
            skinsCache.Add(key, skin);
    }

    private static void ApplyAttachments(Skin skin, IReadOnlyList<string> names, IReadOnlyList<Sprite?> sprites)
    {
        for (var i = 0; i < names.Count; i++)
        {
            // With three names and two sprites, the first two places are handled and the third
            // ends the loop with a warning. Surplus sprites are ignored without one.
            if (i >= sprites.Count)
            {
                Log.Warning("Attachment names count exceeds attachment sprites count. Some attachments won't be set");
                return;
            }
            if (sprites[i] is { } sprite && TryFindEntry(skin, names[i], out var entry))
                ApplyAttachment(entry, sprite, skin);
        }
    }

    private static void ApplyAttachment(SkinEntry entry, Sprite sprite, Skin skin)
    {
        // An entry without an attachment offers nothing to put the sprite on and is skipped.
        if (entry.Attachment is { } place)
            skin.Set(entry.Slot, entry.Name, place.With(sprite));
    }

    private void TryRemoveAttachments(IReadOnlyList<string> names)
    {
        // A new clone is made and set on each call, even if none of the names is found in it.
        var clone = CreateSkinClone(Skeleton.Skin, "Remove");
        foreach (var name in names)
        {
            // The search has finished by the time Remove runs, so the entries aren't changed while
            // they are being enumerated.
            if (TryFindEntry(clone, name, out var entry))
                clone.Remove(entry.Slot, entry.Name);
        }
        Skeleton.SetSkin(clone);
    }

    /// <summary>
    /// The first entry with the name counts, whatever its slot; later ones of the same name stay
    /// untouched.
    /// </summary>
    private static bool TryFindEntry(Skin skin, string name, out SkinEntry found)
    {
        foreach (var entry in skin.Entries)
        {
            if (entry.Name != name)
                continue;
            found = entry;
            return true;
        }
        found = default;
        return false;
    }

    /// <summary>
    /// Suffixes pile up: "places" becomes "places_Clone_Set", and removing something from that
    /// gives "places_Clone_Set_Clone_Remove".
    /// </summary>
    private static Skin CreateSkinClone(Skin skin, string suffix)
    {
        var clone = new Skin($"{skin.Name}_Clone_{suffix}");
        clone.Add(skin);
        return clone;
    }

    /// <summary>
    /// For a worn skin "A", the skin "places" and the place "hat" with the first sprite seen, the
    /// key is "A|places|hat=1". A null or missing sprite leaves out the "=1", so it differs from a
    /// filled place.
    /// </summary>
    private string BuildSkinCacheKey(string currentSkinName, string attachmentsSkinName, IReadOnlyList<string> names, IReadOnlyList<Sprite?> sprites)
    {
        var key = new StringBuilder(currentSkinName).Append('|').Append(attachmentsSkinName);
        for (var i = 0; i < names.Count; i++)
        {
            if (names[i].Length > 0)
                key.Append('|').Append(names[i]);
            if (i >= sprites.Count || sprites[i] is not { } sprite)
                continue;
            // Count is read before the new entry goes in, so numbering runs 1, 2, 3 without gaps.
            if (!spriteNumbers.TryGetValue(sprite, out var number))
                spriteNumbers[sprite] = number = spriteNumbers.Count + 1;
            key.Append('=').Append(number.ToString(CultureInfo.InvariantCulture));
        }
        return key.ToString();
    }
}

public abstract class WorldSpineAttachmentsSetter<TDataset, TGroupName> : SpineAttachmentsSetterBase<TDataset, TGroupName>
    where TDataset : SpineAttachmentsDatasetBase<TGroupName>
    where TGroupName : struct, Enum
{
    public required SkeletonRenderer SkeletonAnimation { get; init; }

    protected override Skeleton Skeleton => SkeletonAnimation.Skeleton;
}

public abstract class UISpineAttachmentsSetter<TDataset, TGroupName> : SpineAttachmentsSetterBase<TDataset, TGroupName>
    where TDataset : SpineAttachmentsDatasetBase<TGroupName>
    where TGroupName : struct, Enum
{
    public required SkeletonRenderer SkeletonGraphic { get; init; }

    protected override Skeleton Skeleton => SkeletonGraphic.Skeleton;
}
