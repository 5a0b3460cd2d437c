/*
 * Chooses between a growing and a shrinking outline by the state of a DraggableObject. Listen ties
 * Show to the drag events of that object, and InteractionType works out the state anew whenever it
 * is read.
 */
namespace Zudadezadar.Gameplay.Shared;

public enum DraggablesSpineOutlineInteractionTypes
{
    Stationary = 0,
    Moving = 1,
}

/// <summary>Outlines the figures of its object while a child can pick them up.</summary>
public class DraggableObjectSpineOutlineInteractions : SpineOutlineInteractionsGenericBase<DraggablesSpineOutlineInteractionTypes>
{
    public DraggableObjectSpineOutlineInteractions() => OutlineInteractionSettings = new Dictionary<DraggablesSpineOutlineInteractionTypes, IReadOnlyList<SpineOutlineSettingChanger>>
    {
        [DraggablesSpineOutlineInteractionTypes.Stationary] = SpineOutlineSettingChanger.Grow,
        [DraggablesSpineOutlineInteractionTypes.Moving] = SpineOutlineSettingChanger.Shrink,
    };

    protected DraggableObject DraggableObject => Get<DraggableObject>()!;

    /// <summary>
    /// Stationary needs both: dragging allowed and no drag under way. A thing that lies still but
    /// may not be dragged counts as Moving, so its outline shrinks.
    /// </summary>
    protected override DraggablesSpineOutlineInteractionTypes InteractionType => DraggableObject is { IsDraggingAllowed: true, IsDragging: false }
        ? DraggablesSpineOutlineInteractionTypes.Stationary
        : DraggablesSpineOutlineInteractionTypes.Moving;

    protected override void Listen()
    {
        DraggableObject.OnDragAllowed += _ => Show();
        DraggableObject.OnDragStarted += Show;
        DraggableObject.OnDragEnded += Show;
    }
}
