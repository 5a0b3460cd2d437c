/*
 * Plays the counting party, in which guests are let out one by one and a numeral fills up until
 * the next part begins. Tests open a level, let it settle and then either touch the screen, to
 * check how forgiving the fingers' reach is, or click guests directly, to get on quickly. Waiting
 * tells who is still to be caught, and CatchAll plays through parts until a wanted one is reached.
 * Others check the narrator, the hint hand and where guests stand.
 */
using Activities.NumbersParty;
using Audio;

namespace Wumbles.Game.Tests.Activities.NumbersParty;

public sealed class NumbersPartyTests() : ActivityTest<NumbersPartyActivityManager>(ActivityName.NumbersParty)
{
    /// <summary>
    /// Looked up afresh at each use: a guest who was let out drops from it. The result is an array,
    /// so a loop over it isn't disturbed by the clicks it makes.
    /// </summary>
    private CatchItem[] Waiting => [.. Session.Scene.AllBelow<CatchItem>().Where(item => !item.HideItem)];

    [Fact]
    public void EachLevelHasAPartyThatTheSceneCanHold()
    {
        for (var level = 1; level <= 30; level++)
        {
            var party = Parties.For(level);
            Assert.Equal(4, party.Count);
            // Piñatas go up to 5 only, the other themes up to 10.
            Assert.All(party, part => Assert.InRange((int)part.Number, 1, part.Theme == CountThemeName.Pinata ? 5 : 10));
        }
    }

    /// <summary>The child counts: nobody may talk over the number, and the welcome is heard where nobody was in a hurry.</summary>
    [Theory]
    [InlineData(0.5f)] // during the first part's own word, before the welcome
    [InlineData(2)]
    public void TheNumberIsSaidWhileTheNarratorStillWelcomes(float seconds)
    {
        Open(1);
        var narrator = Session.Scene.GetBelow<NarratorPlayer>()!;
        Session.StepFor(seconds);
        // Makes sure that there is speech to interrupt; otherwise the check below would prove
        // nothing.
        Assert.True(narrator.IsPlayingNarration);
        Waiting[0].Click();
        Session.StepFor(0.4f);
        Assert.Equal(NarratorPlayer.NarratorState.PlayingVoiceOver, narrator.State);
    }

    /// <summary>Small fingers swipe where they mean to tap, or stay where they are.</summary>
    [Theory]
    [InlineData(500)]
    [InlineData(0)]
    public void ASwipeOrAFingerThatStaysCatchesAGuest(float swipe)
    {
        Open(3);
        Session.StepFor(4);
        var place = RobotTouch.OnScreen(Waiting[0].Node);
        // With 500 the finger swipes and lets go; with 0 it stays on the guest and is never
        // lifted.
        Drag(place, place + new Vector2(0, swipe), release: swipe > 0);
        Assert.Single(Waiting);
    }

    [Fact]
    public void AFingerBesideAGuestMeansIt()
    {
        Open(1);
        Session.StepFor(6);
        // Misses the guest's middle by 140 pixels and must still catch the only one there is.
        Tap(RobotTouch.OnScreen(Waiting[0].Node) + new Vector2(0, -140));
        Assert.Empty(Waiting);
    }

    [Fact]
    public void AFingerNearTheNeighbourLetsOutOnlyOne()
    {
        Open(8);
        Session.StepFor(6);
        var crowd = Waiting;
        var (guest, neighbour) = (RobotTouch.OnScreen(crowd[0].Node), RobotTouch.OnScreen(crowd[4].Node));
        // At 0.36 of the way the finger is nearer to the first guest, but close enough to the
        // other that both might answer. Exactly one may go.
        Tap(Vector2.Lerp(guest, neighbour, 0.36f));
        Assert.Equal(crowd.Length - 1, Waiting.Length);
    }

    [Theory]
    [InlineData(0.9f)]
    [InlineData(-0.9f)]
    public void AGuestWhoIsTouchedIsGlad(float aboveMiddle)
    {
        Open(2);
        Session.StepFor(2);
        var guest = Waiting[0];
        // Lets the guest out first; the touch under test comes after it has settled into an idle
        // clip.
        guest.Click();
        Session.StepFor(3);
        Assert.StartsWith("Idle", Playing(guest), StringComparison.Ordinal);
        // The two cases touch 0.9 above and below the middle, so the whole body must answer, not
        // just its centre.
        Tap(Session.MainCamera!.WorldToScreen(guest.Node.WorldPosition + new Vector3(0, aboveMiddle, 0)));
        Assert.DoesNotContain("Idle", Playing(guest), StringComparison.Ordinal);

        static string Playing(CatchItem item) => item.WumbleAnimator.SpineController.AnimationState[0]!.Clip!.Name;
    }

    [Fact]
    public void AFullNumeralBurstsByItself()
    {
        Open(1);
        Session.StepFor(2);
        foreach (var item in Waiting)
            item.Click();
        // Read straight after the last click: the part must not change yet, only once the numeral
        // has burst. Nothing is touched in the six seconds that follow.
        Assert.Equal(0, Game.PartsController.CurrentPartIndex);
        Session.StepFor(6);
        Assert.Equal(1, Game.PartsController.CurrentPartIndex);
        Assert.Equal(2, Waiting.Length);
    }

    [Fact]
    public void AfterALongPauseTheHandComesBack()
    {
        Open(1);
        Session.StepFor(2);
        foreach (var item in Waiting)
            item.Click();
        Assert.True(Session.StepUntil(() => Waiting.Length == 2, 10)); // the second part begins without a hand
        // Six seconds of idleness are too few for the hand, fifteen in all are enough.
        Session.StepFor(6);
        Assert.False(IsHandSeen());
        Session.StepFor(9);
        Assert.True(IsHandSeen());

        bool IsHandSeen() => Session.Kept.AllBelow<HintHand>().Any(hand => hand.IsActiveAndEnabled);
    }

    /// <summary>Nobody can count guests that hide behind each other or the numeral, nor catch one below the menu button.</summary>
    [Theory]
    [InlineData(7, 10)]
    [InlineData(9, 9)]
    public void AllGuestsAreInSight(int level, int guests)
    {
        Open(level);
        // Stops as soon as a part with that many guests is there, before any of them is clicked,
        // so all are still in their places.
        CatchAll(() => Waiting.Length == guests);
        Session.StepFor(5);
        var buttons = Session.Scene.GetBelow<BaseActivityUI>()!;
        var menu = new[] { buttons.MenuButton!, buttons.RestartButton! }.Select(button => RobotTouch.OnScreen(button.Node)).ToArray();
        // Single also demands that no more than one numeral shows at a time.
        var numeral = Session.Scene.AllBelow<CountNumber>().Single(number => number.Node.ActiveInTree).FillRenderer.WorldBounds;
        foreach (var item in Waiting)
        {
            // Distances to the buttons are in screen pixels, those between guests in world units.
            Assert.All(menu, button => Assert.True(Vector2.Distance(button, RobotTouch.OnScreen(item.Node)) > 190));
            Assert.All(Waiting, other => Assert.True(other == item || Vector2.Distance(item.Node.Position.XY(), other.Node.Position.XY()) > 2));
            Assert.False(numeral.Contains(item.Node.WorldPosition.XY()));
        }
    }

    /// <summary>Ten of them, and as many as piñatas let out on one side.</summary>
    [Theory]
    [InlineData(10)]
    [InlineData(5)]
    public void WhoWasLetOutStandsClearOfNumeralAndPresents(int guests)
    {
        Open(7);
        // The ten guests are in the first part of level 7; for the five, the parts before index 2
        // are played through.
        if (guests < 10)
            CatchAll(() => Game.PartsController.CurrentPartIndex == 2);
        Session.StepFor(5);
        // Kept from before the clicks, as Waiting no longer has the guests once they are let out.
        var crowd = Waiting;
        Assert.Equal(guests, crowd.Length);
        foreach (var guest in crowd)
            guest.Click();
        Session.StepFor(3);
        var numeral = Session.Scene.AllBelow<CountNumber>().Single(number => number.Node.ActiveInTree).FillRenderer.WorldBounds;
        // As many different places as guests, so no two stand on the same spot.
        Assert.Equal(guests, crowd.Select(guest => guest.Node.Position.XY()).Distinct().Count());
        Assert.All(crowd, guest => Assert.False(numeral.Contains(guest.Node.Position.XY())));
        Assert.All(crowd, guest => Assert.True(guest.Node.X < Props.At(1600, 0).X)); // the presents begin half a guest further on
    }

    /// <summary>
    /// Asks for the condition before it clicks, so the part it was waiting for is left untouched.
    /// The test fails if 60 seconds don't suffice.
    /// </summary>
    private void CatchAll(Func<bool> until) => Assert.True(Session.StepUntil(() =>
    {
        if (until())
            return true;
        foreach (var item in Waiting)
            item.Click();
        return false;
    }, 60));
}
