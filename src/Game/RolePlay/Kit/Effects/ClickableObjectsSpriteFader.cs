/*
 * Shows a thing to tap as Active while its detector allows touches and isn't pressed, and as
 * Inactive otherwise; a change of permission, a touch down and a touch up make it look again.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class ClickableObjectsSpriteFader : ObjectSpritesFaderBase
{
    private InteractionDetector interactionDetector => Get<InteractionDetector>()!;

    protected override ObjectFadeGraphicsTypes FadeType => interactionDetector is { IsDetectionAllowed: true, IsPressed: false } ? ObjectFadeGraphicsTypes.Active : ObjectFadeGraphicsTypes.Inactive;

    protected override void Listen()
    {
        interactionDetector.OnDetectionAllowedChanged += _ => Show();
        interactionDetector.OnTouchDown += (_, _) => Show();
        interactionDetector.OnTouchUp += (_, _) => Show();
    }
}
