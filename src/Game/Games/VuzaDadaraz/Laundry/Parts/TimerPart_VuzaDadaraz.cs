/*
 * Lets the machine work while the clock counts, then stops it and cheers. The child has nothing to
 * do here, so no Chore is set and the waits alone set the pace.
 */
namespace Activities.VuzaDadaraz;

/// <summary>One looks on, and the Wumble holds the clock.</summary>
public sealed class TimerPart_VuzaDadaraz : WasherDryerPartBase_VuzaDadaraz
{
    private const float FadeSeconds = 0.5f;

    private static readonly Vector3 beforeMachine = new(-6.3f, -6.76f, 0);

    /// <summary>
    /// Runs after the base constructor, and so replaces the WasherDryer set there.
    /// </summary>
    public TimerPart_VuzaDadaraz() => PartType = PartName_VuzaDadaraz.Timer;

    public required Machine Machine { get; init; }

    protected override IEnumerator<Wait?> Tell()
    {
        var (clock, background, paw) = (SorterReferences.Clock, SorterReferences.Background, WumbleReferences.PawForClock);
        Wumble.StepUpTo(Machine.Node.Position + beforeMachine);
        paw.IsEnabled = true;
        Wumble.BeginFollowingWithBone(Machine.Load.Node);
        background.AnimateOpacity(true, FadeSeconds);
        clock.AnimateActive(true, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        clock.SetCountingState(true);
        yield return Wait.Seconds(Clock_VuzaDadaraz.ClockAnimationDuration);
        clock.SetCountingState(false);
        // Ends the loops and the sound that ButtonWork began, as soon as the clock has stopped
        // counting.
        Machine.Idle();
        Wumble.StopFollowingWithBone();
        Wumble.PlayReaction(NPCResponseType.Success);
        clock.AnimateSizeIncrease();
        yield return Wait.Seconds(0.65f);
        background.AnimateOpacity(false, FadeSeconds);
        clock.AnimateActive(false, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        // The paw stays until the clock it holds has faded out.
        paw.IsEnabled = false;
    }
}
