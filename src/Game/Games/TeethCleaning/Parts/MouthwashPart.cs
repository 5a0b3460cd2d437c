/*
 * Leads from the filling of the cup to the gargling and spitting. Clean shows both tools and waits
 * for hasDrunk, while the cup's events do the work between: filled, it hands over from the bottle
 * to the cup in LetDrink, and its sips drive the Wumble's animations. OnStep turns the holding and
 * letting go of the bottle into watching and praise.
 */
namespace Activities.TeethCleaning;

/// <summary>The cup is filled and emptied; then comes the fun of it.</summary>
public sealed class MouthwashPart : TeethCleaningPartBase
{
    private static readonly SpokenLine cupReminder = new(ActivityName.TeethCleaning, "CupReminder");

    private ToolMouthWash toolMouthWash = null!;
    private ToolMouthWashCup? toolCup;
    private bool isPouring;
    private bool hasDrunk;

    private WumbleTeethCleaningAnimator WumbleAnimator => PartsController.Wumble;

    protected override IEnumerator<Wait?> Clean()
    {
        WumbleAnimator.PlaySpecialIdle();
        // Seen but not usable until LetDrink opens it, so an empty cup can't be drunk.
        toolCup!.AppearInActivityPart(isActive: false);
        toolCup.Paw.IsEnabled = true;
        yield return Wait.Seconds(ToolAppearDelay);
        toolMouthWash.AppearInActivityPart();
        Chore = new(toolMouthWash.Node, toolCup.Above.Node, Stays: true);
        yield return Wait.Until(() => hasDrunk);
        yield return Wait.For(WumbleAnimator.Gargle());
        yield return Wait.For(WumbleAnimator.PlaySplatAnimation());
        WumbleAnimator.PlayReaction(NPCResponseType.Success);
        yield return Wait.Seconds(1);
    }

    protected override void TryInitializeTools()
    {
        toolMouthWash = GetTool<ToolMouthWash>();
        toolCup = GetTool<ToolMouthWashCup>();
        toolCup.OnCupFilled += LetDrink;
        toolCup.OnMouthWashCupSipStarted += WumbleAnimator.PlaySippingAnimation;
        toolCup.OnMouthWashCupSipEnded += WumbleAnimator.FillCheeks;
        toolCup.OnMouthWashCupSipCompleted += () => hasDrunk = true;
    }

    /// <summary>The Wumble watches how its cup fills, also when nobody holds the bottle any more.</summary>
    protected override void OnStep()
    {
        // Steps may come before the tools have been fetched.
        if (toolCup == null)
            return;
        if (toolMouthWash.IsInteracting && !WumbleAnimator.IsWatching)
            WumbleAnimator.BeginFollowingWithBone(toolCup.Node);
        // isPouring still has the value of the last step, so this is true only in the one step
        // after the bottle is let go, and the praise comes once each time.
        if (isPouring && !toolMouthWash.IsInteracting)
        {
            WumbleAnimator.StopFollowingWithBone();
            WumbleAnimator.PlayReaction(NPCResponseType.GoodChoice);
        }
        isPouring = toolMouthWash.IsInteracting;
        // Once the cup is closed to the hand there is nothing left to point at.
        if (Chore?.Thing == toolCup.Node && !toolCup.IsActiveInPart)
            Chore = null;
    }

    private void LetDrink()
    {
        toolMouthWash.IsActiveInPart = false;
        // Before the chore is set, as OnStep withdraws a chore for a cup that is not active.
        toolCup!.IsActiveInPart = true;
        Chore = new(toolCup.Node, Reminder: cupReminder); // a tap: carried along, a second cup would hide the paw
    }
}
