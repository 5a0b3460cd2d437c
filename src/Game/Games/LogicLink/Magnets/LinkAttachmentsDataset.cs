namespace Activities.LogicLink;

/// <summary>The two windows of a robot: the upper box's picture and the lower one's.</summary>
public sealed class LinkAttachmentsDataset : SpineAttachmentsDatasetBase<Direction>
{
    public LinkAttachmentsDataset() => AttachmentGroups =
    [
        new(Direction.Up, new AttachmentData("places", ["icon-top"])),
        new(Direction.Down, new AttachmentData("places", ["icon-bottom"])),
    ];
}
