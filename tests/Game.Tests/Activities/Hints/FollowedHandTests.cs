/*
 * Plays the activities by doing nothing but what the hint hand shows, to prove that its hints
 * alone lead to the end. The loop alternates between Watch, which records the finger's way on the
 * screen step by step, and Repeat, which plays it back as a tap, a long press or a drag. The two
 * share the recorded way and whether the finger was held down. A game fails if no hand comes for
 * too long or if the whole takes too long.
 */
namespace Wumbles.Game.Tests;

/// <summary>Somebody who knows nothing waits for the hand, and then does exactly what it has shown.</summary>
public sealed class FollowedHandTests : GameTest
{
    private const float LongestWait = 60;
    private const float LongestGame = 1800;

    private readonly List<Vector2> way = [];
    private double waitedSince;
    private bool isHeld;

    /// <summary>
    /// Hands are kept outside the activity's scene, so they are searched for under Kept.
    /// </summary>
    private HintHand? Hand => Session.Kept.AllBelow<HintHand>().FirstOrDefault(static hand => hand is { IsActiveAndEnabled: true, IsAlive: true });

    private bool HasEnded => Session.Scene.AllBelow<IReachesEnd>().Any(static end => end.HasEnded);

    /// <summary>All but where one does as one likes, or for as long.</summary>
    public static TheoryData<ActivityName> Games
    {
        get
        {
            using var session = new Session();
            return [.. ActivityCatalogue.Make().Select(static activity => activity.Name)
                .Except([ActivityName.Professions_Hairdresser, ActivityName.Sandbox])];
        }
    }

    [Theory]
    [MemberData(nameof(Games))]
    public void WhoFollowsTheHandReachesTheEnd(ActivityName name)
    {
        var scene = OpenCard(Session, name, level: 1);
        Assert.True(Session.StepUntil(() => Session.SceneName == scene && Session.Scene.IsAwake, 5));
        waitedSince = Session.Clock.Now;
        while (!HasEnded)
        {
            Assert.True(Session.Clock.Now - waitedSince < LongestWait, $"No hand comes any more after {Session.Clock.Now:0} s.");
            Assert.True(Session.Clock.Now < LongestGame, $"What the hand shows leads nowhere; the last was at {way.FirstOrDefault()} to {way.LastOrDefault()}.");
            // Watch has let a step pass, and waitedSince stays as it is, so the wait for a hand
            // keeps adding up.
            if (!Watch())
                continue;
            Repeat();
            waitedSince = Session.Clock.Now;
        }
    }

    /// <returns>False if there was no hand.</returns>
    private bool Watch()
    {
        const float LongEnough = 3; // some hands tap until somebody does it
        const float LongestWay = 8;
        way.Clear();
        // A finger that is where it began is watched for 3 s, one that is elsewhere for up to 11
        // s. So an endless tapping hint is cut short, while a long drag is seen to its goal.
        for (var end = Session.Clock.Now + LongEnough; Hand is { } hand && Session.Clock.Now < end + (way.Count > 0 && way[0] != way[^1] ? LongestWay : 0); Session.Step())
        {
            way.Add(Session.MainCamera!.WorldToScreen(hand.Place));
            // Only the place where the finger first appears is checked.
            if (way.Count == 1)
                CheckWriting(hand);
            isHeld = hand.SkeletonAnimation.Skeleton.Tracks[0]?.Clip?.Name == "Hold";
        }
        // The loop has not run without a hand, so the clock must be moved here. Otherwise neither
        // time limit would ever be reached.
        if (way.Count == 0)
            Session.Step();
        return way.Count > 0;
    }

    /// <summary>A letter or a number under the finger would look like another one.</summary>
    private void CheckWriting(HintHand hand)
    {
        var thing = Session.Pick(way[0]);
        // The text's bounds are in the label's own space and are brought into the world, where the
        // finger's place is measured.
        var hidden = thing?.AllBelow<Label>().FirstOrDefault(label => label.IsActiveAndEnabled && label.TextBounds.Transform(label.Node.WorldMatrix).Contains(hand.Place.XY()));
        Assert.True(hidden == null, $"After {Session.Clock.Now:0} s the finger hides the '{hidden?.Text}' of {thing}.");
    }

    private void Repeat()
    {
        // A held finger that stays within 20 pixels of its start is a long press, repeated for as
        // many steps as were recorded. Without holding it is a short tap. Both use the last place
        // seen, because the target may have drifted.
        if (!isHeld || way.TrueForAll(place => Vector2.Distance(place, way[0]) < 20)) // who taps on what floats goes along with it
        {
            Session.Input.Press(way[^1]);
            Session.StepFor(isHeld ? way.Count * Clock.StepSeconds : 0.1f);
            Session.Input.Release(way[^1]);
            Session.Step();
            return;
        }
        Session.Input.Press(way[0]);
        // One step for each recorded place gives the drag the speed at which it was shown.
        foreach (var place in way)
        {
            Session.Input.Move(place);
            Session.Step();
        }
        Session.Input.Release(way[^1]);
        Session.Step();
    }
}
