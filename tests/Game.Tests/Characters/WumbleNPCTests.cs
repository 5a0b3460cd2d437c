/*
 * Checks what a wumble that stands by does on its own and in answer to the player: idling,
 * walking, waving, watching and reacting. The tests let time pass in the session and read the
 * names of the clips on the animation tracks or the movement of the face bone. Track 0 carries the
 * body's clip and track 1 the direction of its look.
 */
using Wumbles.Characters;

namespace Wumbles.Game.Tests.Characters;

public sealed class WumbleNPCTests : GameTest
{
    private readonly WumbleNPCAnimator npc;

    public WumbleNPCTests()
    {
        npc = Session.Scene.AddWumbleNpc("Npc", WumbleSkins.SunnyBear);
        Session.StepFor(0.1f);
    }

    private string Playing => npc.SpineController.AnimationState[0]!.Clip!.Name;

    [Fact]
    public void ItIdlesWithVarietyUntilItHasToWalk()
    {
        var seen = new HashSet<string>();
        // Looks once a second for a minute: only standing clips may appear, and at least four
        // different ones.
        for (var i = 0; i < 60; i++)
        {
            Session.StepFor(1);
            seen.Add(Playing);
        }
        Assert.All(seen, clip => Assert.StartsWith("IdleStandingMix", clip, StringComparison.Ordinal));
        Assert.True(seen.Count >= 4);

        npc.PlayWalkRightAnimation();
        // Long enough for idling to come back if it were still being scheduled behind the walk.
        Session.StepFor(20);
        Assert.Equal("WalkRight01", Playing);
    }

    [Fact]
    public void MeetingEndsWithALookAsideAndIdling()
    {
        var met = 0;
        // The callback counts, so that the later check finds a second call as well as a missing
        // one.
        npc.MeetThePlayer(Direction.Right, () => met++);
        Assert.StartsWith("Wave", Playing, StringComparison.Ordinal);
        Session.StepFor(3);
        Assert.Equal(1, met);
        Assert.StartsWith("IdleStandingMix", Playing, StringComparison.Ordinal);
        Assert.Equal("RightDirectionStanding", npc.SpineController.AnimationState[1]!.Clip!.Name);
    }

    [Fact]
    public void WhoWatchesDoesNotStandLikeAPicture()
    {
        npc.BeginFollowingWithBone(Session.Scene.Add("Apple"));
        // Watching still has to change clips, but less is asked of it than of free idling: two
        // different ones in thirty seconds against three.
        Assert.True(ClipsWithin(30) > 1);
        npc.StopFollowingWithBone();
        Assert.True(ClipsWithin(30) > 2);

        int ClipsWithin(int seconds)
        {
            var seen = new HashSet<string>();
            for (var i = 0; i < seconds; i++)
            {
                Session.StepFor(1);
                seen.Add(Playing);
            }
            return seen.Count;
        }
    }

    [Fact]
    public void ItLooksAfterWhatItFollows()
    {
        var apple = Session.Scene.Add("Apple", new(5, 2, 0));
        npc.BeginFollowingWithBone(apple);
        Session.StepFor(1);
        var face = npc.SpineController.Skeleton.FindBone("face")!;
        // The apple is to the right at x = 5, so the face moves to the right; at x = -5 it must
        // cross to the other side.
        Assert.True(face.Move.X > 10);
        apple.X = -5;
        Session.StepFor(1);
        Assert.True(face.Move.X < -10);
        npc.StopFollowingWithBone();
        Session.StepFor(1);
        // The face returns to its middle when nothing is followed any more.
        Assert.Equal(0, face.Move.X, 0.5);
        Assert.Empty(Errors);
    }

    [Fact]
    public void WhoKeepsCompanyLooksAfterWhatIsCarriedAndAnswersInItsOwnTime()
    {
        KeepsCompany.Let(npc);
        var drags = Session.Get<ActiveDraggablesHolder>();
        var (apple, pear) = (Session.Scene.Add("Apple"), Session.Scene.Add("Pear"));
        drags.OnDragStarted(apple);
        drags.OnDragStarted(pear); // with the other hand
        // One of two things is put down, but the pear is still carried, so the watching must go
        // on.
        drags.OnDragEnded(apple);
        Assert.True(npc.IsWatching);
        npc.PlayReaction(NPCResponseType.GoodChoice);
        var answer = Playing;
        // The last thing is let go while the reaction plays, and the end of watching must not cut
        // it short.
        drags.OnDragEnded(pear);
        Assert.Equal(answer, Playing);

        npc.PlayWalkRightAnimation();
        // A walk has precedence: something new being carried must not replace its clip.
        drags.OnDragStarted(apple);
        Assert.Equal("WalkRight01", Playing);
    }
}
