namespace Zudadezadar.Gameplay.Shared;

/// <param name="SlotName">Over which of the figure's own pieces it lies; with that it moves.</param>
/// <param name="Place">Where it belongs on the figure's sheet.</param>
public readonly record struct ObjectToSpineAttachmentSettings(Node ObjectToAssign, SkeletonRenderer SkeletonAnimation, string SlotName, Rect Place);

/// <summary>Lets figures wear the pictures of objects, as these are now: what a child has decorated, for example.</summary>
public sealed class AssignObjectToSpineAttachmentAction(params IReadOnlyList<ObjectToSpineAttachmentSettings> settings) : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        foreach (var (thing, figure, slot, place) in settings)
            figure.PutOn(slot, new SnapshotAttachment(place, new Snapshot(thing)));
        ActionCompleted();
    }
}
