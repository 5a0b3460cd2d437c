/*
 * Squashes a node while it is pressed and springs it back on release or when the finger slides
 * off. The handlers start their tweens through ScaleTo, which stops the running one first, so two
 * never pull at the scale together. isPressed lets each press spring back once.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Gives way under a finger, on a canvas: for pictures that are no buttons.</summary>
public sealed class UISquashStretchClickAnimation : Component, IPressHandler, IHoldHandler, IReleaseHandler
{
    private const float PressTime = 0.08f;
    private const float ReleaseTime = 0.2f;

    private readonly TweenHolder activeTween = new();
    private Vector3 originalScale;
    private bool isPressed;

    public Vector2 PressScale { get; init; } = new(1.1f, 0.85f);

    public void OnPressed(PointerEvent pointer)
    {
        isPressed = true;
        // Reckoned from the original scale and not the present one, so quick taps don't add up:
        // (2, 2, 1) with the default PressScale gives (2.2, 1.7, 1).
        ScaleTo(originalScale * new Vector3(PressScale, 1), PressTime, Ease.InBack);
    }

    /// <summary>A finger that slides off it lets it go.</summary>
    public void OnHeld(PointerEvent pointer)
    {
        if (isPressed && InputRouter.HandlerOf<IPressHandler>(Session.Pick(pointer.Position)) != Node)
            SpringBack();
    }

    public void OnReleased(PointerEvent pointer) => SpringBack();

    protected override void OnEnabled() => originalScale = Node.Scale;

    protected override void OnDisabled()
    {
        activeTween.StopTween();
        isPressed = false;
        // The tween may have stopped midway, and the next OnEnabled would otherwise take a
        // squashed scale for the original.
        Node.Scale = originalScale;
    }

    private void SpringBack()
    {
        if (isPressed)
            ScaleTo(originalScale, ReleaseTime, Ease.OutElastic);
        isPressed = false;
    }

    private void ScaleTo(Vector3 scale, float seconds, Ease ease)
    {
        activeTween.StopTween();
        activeTween.SetTweenToHold(Node.ScaleTo(scale, seconds, ease).Play());
    }
}
