/*
 * Turns a drag that begins near an item into a pull at that item, by handing the finger's places,
 * in world units, to the item's InteractionDetectorFunctionality. A drag with no item near is
 * passed on.
 */
namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Who pulls here, a finger's width beside something that can be carried, takes that along. Others push the town.</summary>
public sealed class NearMiss : Component, IDragHandler
{
    private SandboxDynamicItem? item;

    public required Town Town { get; init; }

    private InteractionDetectorFunctionality? Fingers => item.Exists() ? item.Dragging.InteractionDetectorFunctionality : null;

    public void OnDragBegan(PointerEvent pointer)
    {
        var start = PlaceOf(pointer.Start);
        // While the item is still being dragged, a second finger is passed on, so that it cannot
        // replace the item.
        if ((item.Exists() && item.Dragging.IsDragging) || Town.ItemNear(start) is not { } near)
        {
            pointer.PassOn = true;
            return;
        }
        item = near;
        Fingers?.TouchDownDetected(pointer.Id, start);
    }

    public void OnDragged(PointerEvent pointer) => Fingers?.TouchDragDetected(pointer.Id, PlaceOf(pointer.Position));

    public void OnDragEnded(PointerEvent pointer) => Fingers?.TouchUpDetected(pointer.Id, PlaceOf(pointer.Position));

    private Vector2 PlaceOf(Vector2 finger) => Town.Eye.ScreenToWorld(finger).XY();
}
