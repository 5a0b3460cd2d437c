/*
 * Shows one line of a list in two stages: the text fades in while it moves to its place, and later
 * the checkmark grows in. Initialize must come first, as it hides both and records the height the
 * text returns to. It also switches the node off, and neither animation switches it on again; that
 * is left to the caller.
 */
namespace Wumbles.Shell.Onboarding;

/// <summary>One line of the list that is ticked off.</summary>
public sealed class PersonalizationStep : Component
{
    private const float TEXT_APPEAR_OFFSET = 30;
    private const float TEXT_APPEAR_DURATION = 0.9f;
    private const float CM_APPEAR_DURATION = 0.4f;

    private float textY;
    private bool isPlaced;
    private Tween textSequence;
    private Tween checkmarkTween;

    public required Node CheckmarkImage { get; init; }

    public required Label StepText { get; init; }

    /// <summary>Seconds.</summary>
    public float StepDuration { get; init; } = 1.25f;

    /// <summary>How full the ring is at this step's end, from 0 to 1.</summary>
    public float StepValuePercentage { get; init; } = 0.5f;

    public void Initialize()
    {
        textSequence.Stop();
        checkmarkTween.Stop();
        // Read only the first time: a later call may catch the text on its way, still offset, and
        // that height would then become its resting place.
        textY = isPlaced ? textY : StepText.Node.Y;
        isPlaced = true;
        StepText.Node.Y = textY;
        StepText.Alpha = 0;
        CheckmarkImage.Scale = Vector3.Zero;
        CheckmarkImage.Active = false;
        Node.Active = false;
    }

    public void AnimateShowText()
    {
        textSequence.Stop();
        // Only the height jumps to its start; the alpha goes on from what it is, 0 after
        // Initialize.
        StepText.Node.Y = textY + TEXT_APPEAR_OFFSET;
        textSequence = Motion.Together(
            NodeMotions.Between(this, TEXT_APPEAR_DURATION, Ease.OutSine, () => StepText.Alpha, 1, alpha => StepText.Alpha = alpha),
            StepText.Node.MoveYTo(textY, TEXT_APPEAR_DURATION, Ease.OutSine)).Play();
    }

    public void AnimateShowCheckmark()
    {
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Pop01);
        CheckmarkImage.Active = true;
        CheckmarkImage.ScaleTo(1, CM_APPEAR_DURATION, Ease.OutBack).Play(ref checkmarkTween);
    }
}
