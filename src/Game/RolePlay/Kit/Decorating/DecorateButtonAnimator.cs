/*
 * Passes the button's two states on to an Animator as triggers; each trigger is named like its
 * constant, so renaming one changes the trigger.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class DecorateButtonAnimator : DecorateButtonComponentBase
{
    public const string OnUpTrigger = nameof(OnUpTrigger);
    public const string OnDownTrigger = nameof(OnDownTrigger);

    public required Animator Animator { get; init; }

    protected override void DecorateButtonUp() => Animator.SetTrigger(OnUpTrigger);

    protected override void DecorateButtonDown() => Animator.SetTrigger(OnDownTrigger);
}
