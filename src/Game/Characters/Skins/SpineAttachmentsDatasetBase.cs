namespace Wumbles.Characters;

/// <param name="SkinPath">The skin that holds the places.</param>
/// <param name="AttachmentPaths">The places to fill, by their names in that skin.</param>
/// <param name="SpriteToSet">Shown where the caller brings no sprite of its own.</param>
public sealed record AttachmentData(string SkinPath, IReadOnlyList<string> AttachmentPaths, DrawingName? SpriteToSet = null);

/// <summary>Things that are put on together.</summary>
public sealed record AttachmentsGroupBase<TGroupName>(TGroupName GroupName, params IReadOnlyList<AttachmentData> Attachments)
    where TGroupName : struct, Enum;

/// <summary>What one kind of character can wear or hold.</summary>
public abstract class SpineAttachmentsDatasetBase<TGroupName>
    where TGroupName : struct, Enum
{
    private Dictionary<TGroupName, IReadOnlyList<AttachmentData>>? groupsMap;

    public IReadOnlyList<AttachmentsGroupBase<TGroupName>> AttachmentGroups { get; init; } = [];

    public bool TryGetAttachmentsData(TGroupName groupName, out IReadOnlyList<AttachmentData> attachments)
    {
        groupsMap ??= MapAttachmentGroups();
        if (groupsMap.TryGetValue(groupName, out var found))
        {
            attachments = found;
            return true;
        }
        Log.Error($"Attachments group with name {groupName} wasn't found");
        attachments = [];
        return false;
    }

    private Dictionary<TGroupName, IReadOnlyList<AttachmentData>> MapAttachmentGroups()
    {
        var map = new Dictionary<TGroupName, IReadOnlyList<AttachmentData>>();
        foreach (var group in AttachmentGroups)
            map.TryAdd(group.GroupName, group.Attachments);
        return map;
    }
}
