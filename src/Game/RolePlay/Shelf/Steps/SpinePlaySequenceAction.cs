namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Lets a figure play clips one after the other; the last one goes on and on. Where somebody else has given it a clip meanwhile, that one
/// stays.
/// </summary>
public sealed class SpinePlaySequenceAction : ActionBase
{
    public required SpineAnimationsPlayer SpineAnimationsPlayer { get; init; }

    public required IReadOnlyList<string> AnimationNames { get; init; }

    /// <summary>The script goes on when the last clip begins, not at once.</summary>
    public bool WaitsForLastClip { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        SpinePlayAnimationsSequenceFunctionality.PlayAnimationsSequence(SpineAnimationsPlayer, [.. AnimationNames.Select(SpineAnimationsPlayer.FindAnimation).OfType<Clip>()]);
        CompleteWhen(() => !WaitsForLastClip || !SpineAnimationsPlayer.IsActiveAndEnabled || !SpineAnimationsPlayer.IsAnyAnimationWaiting(0));
    }
}
