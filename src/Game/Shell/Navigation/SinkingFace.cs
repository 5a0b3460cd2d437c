/*
 * Watches the button's pointer state in each step and, when it changes, moves the face 13 units
 * down quickly or back up with a slight overshoot.
 */
namespace MVC_PortraitNavigation.Base;

/// <summary>Lets a button's face sink onto its lip while it is held, and spring back.</summary>
public sealed class SinkingFace : Component
{
    private const float Depth = 13;

    private float restHeight;
    private bool isDown;
    private Tween tween;

    public required AnimatableButton Button { get; init; }

    public required Node Face { get; init; }

    protected override void OnCreated() => restHeight = Face.Y;

    protected override void OnDisabled()
    {
        // Stopped before the height is reset, or a press cut off halfway could leave the face
        // between its two places.
        tween.Stop();
        Face.Y = restHeight;
        isDown = false;
    }

    protected override void OnStep()
    {
        if (Button.IsPointerDown == isDown)
            return;
        isDown = Button.IsPointerDown;
        (isDown ? Face.MoveYTo(restHeight - Depth, 0.05f, Ease.OutQuad) : Face.MoveYTo(restHeight, 0.3f, Ease.OutBack)).Play(ref tween);
    }
}
