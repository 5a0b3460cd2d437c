/*
 * Animates one slot of a progress row by changing only the scale and turn of two images. OnCreated
 * records both resting scales and then shrinks both images to zero, and the later tweens grow
 * towards those recorded scales. The empty image comes in through
 * PlayInitialEmptyImageFillAnimation or is put at full size by PlayFillAnimation, which regrows
 * the fill from zero. When that tween ends, IsFilled is raised and OnFillComplete is called.
 */
namespace Utility;

/// <summary>A pip of a progress display: an empty slot that fills with a little bounce, and can celebrate.</summary>
public sealed class AnimatedImageFill : Component
{
    private Vector3 emptyImageInitialScale = Vector3.One;
    private Vector3 fillImageInitialScale = Vector3.One;

    public required UiImage EmptyImageToFill { get; init; }

    public required UiImage FillImage { get; init; }

    public float EmptyImageAppearDelay { get; init; }

    public Ease EmptyImageEase { get; init; } = Ease.OutBack;

    public float FillDuration { get; init; } = 0.5f;

    public Ease FillEase { get; init; } = Ease.OutBack;

    /// <summary>Of the celebration, in shares of the fill's resting size.</summary>
    public float ScaleUpFactor { get; init; } = 1.2f;

    public float ScaleDuration { get; init; } = 0.2f;

    public float RotationAmount { get; init; } = 15;

    public float RotationDuration { get; init; } = 0.1f;

    public Action? OnFillComplete { get; set; }

    /// <summary>From the end of a fill until the next one begins.</summary>
    public bool IsFilled { get; set; }

    public UiRect Rect => FillImage.Node.Rect!;

    protected override void OnCreated()
    {
        // The resting scales must be read before the images are shrunk below, or the tweens would
        // grow towards zero.
        fillImageInitialScale = FillImage.Node.Scale;
        emptyImageInitialScale = EmptyImageToFill.Node.Scale;
        EmptyImageToFill.Node.Scale = Vector3.Zero;
        SetInitialFill();
    }

    public void SetInitialFill() => FillImage.Node.Scale = Vector3.Zero;

    public void PlayInitialEmptyImageFillAnimation()
    {
        EmptyImageToFill.Node.Scale = Vector3.Zero;
        EmptyImageToFill.Node.ScaleTo(emptyImageInitialScale, FillDuration, EmptyImageEase).Play(delay: EmptyImageAppearDelay);
    }

    public void PlayFillAnimation()
    {
        SetInitialFill();
        IsFilled = false;
        // Shows the slot at its resting size even if its appearing was not played before.
        EmptyImageToFill.Node.Scale = emptyImageInitialScale;
        FillImage.Node.ScaleTo(fillImageInitialScale, FillDuration, FillEase).Play(() =>
        {
            // Raised before the callback, so a listener that checks IsFilled on a whole row counts
            // this pip too.
            IsFilled = true;
            OnFillComplete?.Invoke();
        });
    }

    public void PlayCelebrateAnimation()
    {
        var fill = FillImage.Node;
        // Growing and turning run side by side and both end at rest: by default the scale takes
        // 0.2 + 0.2 = 0.4 seconds, the turn 0.1 + 0.15 = 0.25.
        Motion.Sequence(
            fill.ScaleTo(fillImageInitialScale * ScaleUpFactor, ScaleDuration, Ease.OutBack),
            fill.ScaleTo(fillImageInitialScale, ScaleDuration, Ease.InOutQuad)).Play();
        Motion.Sequence(
            fill.TurnTo(RotationAmount, RotationDuration, Ease.OutQuad),
            fill.TurnTo(0, RotationDuration * 1.5f, Ease.InOutQuad)).Play();
    }

    /// <summary>The celebration begins while the fill still grows.</summary>
    public void PlayFillAndCelebrate()
    {
        PlayFillAnimation();
        // With the default FillDuration of 0.5 the celebration starts after 0.275 seconds.
        Run(DelayedAction(FillDuration * 0.55f, PlayCelebrateAnimation));
    }

    private static IEnumerator<Wait?> DelayedAction(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }
}
