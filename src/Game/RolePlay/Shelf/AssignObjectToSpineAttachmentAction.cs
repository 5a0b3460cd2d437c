namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets a figure wear the picture of an object, as it is now: what a child has decorated, for example.</summary>
public sealed class AssignObjectToSpineAttachmentAction : ActionBase
{
    public required Node ObjectToAssign { get; init; }

    public required SkeletonRenderer Figure { get; init; }

    /// <summary>Over which of the figure's own pieces it lies; with that it moves.</summary>
    public required string SlotName { get; init; }

    /// <summary>Where it belongs on the figure's sheet.</summary>
    public required Rect Place { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        Figure.PutOn(SlotName, new SnapshotAttachment(Place, new Snapshot(ObjectToAssign)));
        ActionCompleted();
    }
}
