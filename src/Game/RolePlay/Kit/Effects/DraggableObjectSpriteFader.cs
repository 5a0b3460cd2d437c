/*
 * Shows a thing to drag as Inactive while it may be dragged but isn't held, and as Active when it
 * is held or locked, the reverse of a thing to tap.
 */
namespace Zudadezadar.Gameplay.Shared;

public class DraggableObjectSpriteFader : ObjectSpritesFaderBase
{
    protected DraggableObject DraggableObject => Get<DraggableObject>()!;

    protected override ObjectFadeGraphicsTypes FadeType => DraggableObject is { IsDraggingAllowed: true, IsDragging: false } ? ObjectFadeGraphicsTypes.Inactive : ObjectFadeGraphicsTypes.Active;

    protected override void Listen()
    {
        DraggableObject.OnDragAllowed += _ => Show();
        DraggableObject.OnDragStarted += Show;
        DraggableObject.OnDragEnded += Show;
    }
}
