namespace Activities.LogicLink;

public sealed class LinkAttachmentsSetter : WorldSpineAttachmentsSetter<LinkAttachmentsDataset, Direction>;
