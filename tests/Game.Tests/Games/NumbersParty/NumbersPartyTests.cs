using Activities;
using Activities.NumbersParty;
using Audio;
using Wumbles.Engine.Testing;

namespace Wumbles.Game.Tests.Activities.NumbersParty;

public sealed class NumbersPartyTests() : ActivityTest<NumbersPartyActivityManager>(ActivityName.NumbersParty)
{
    private CatchItem[] Waiting => [.. Session.Scene.AllBelow<CatchItem>().Where(item => !item.HideItem)];

    [Fact]
    public void EachLevelHasAPartyThatTheSceneCanHold()
    {
        for (var level = 1; level <= 30; level++)
        {
            var party = Parties.For(level);
            Assert.Equal(5, party.Count); // as many as the narrator has announcements for
            Assert.All(party, part => Assert.InRange((int)part.Number, 1, part.Theme == CountThemeName.Pinata ? 5 : 10));
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(8)]
    public void ARobotFinishesEachParty(int level)
    {
        Open(level);
        PlayToTheEnd(seed: level);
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
        Open(1);
        Session.StepFor(2);
        var place = RobotTouch.OnScreen(Waiting[0].Node);
        Drag(place, place + new Vector2(0, swipe), release: swipe > 0);
        Assert.Single(Waiting);
    }

    [Theory]
    [InlineData(0.9f)]
    [InlineData(-0.9f)]
    public void AGuestWhoIsTouchedIsGlad(float aboveMiddle)
    {
        Open(1);
        Session.StepFor(2);
        var guest = Waiting.MaxBy(item => MathF.Abs(item.Node.WorldPosition.X))!; // the numeral stands in the middle, and has its own taps
        guest.Click();
        Session.StepFor(3);
        Assert.StartsWith("Idle", Playing(guest), StringComparison.Ordinal);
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
        Assert.Equal(0, Game.PartsController.CurrentPartIndex);
        Session.StepFor(6);
        Assert.Equal(1, Game.PartsController.CurrentPartIndex);
        Assert.Equal(3, Waiting.Length);
    }

    [Fact]
    public void AfterALongPauseTheHandComesBack()
    {
        Open(1);
        Session.StepFor(2);
        foreach (var item in Waiting)
            item.Click();
        Assert.True(Session.StepUntil(() => Waiting.Length == 3, 10)); // the second part begins without a hand
        Session.StepFor(6);
        Assert.False(IsHandSeen());
        Session.StepFor(9);
        Assert.True(IsHandSeen());

        bool IsHandSeen() => Session.Kept.AllBelow<HintHand>().Any(hand => hand.IsActiveAndEnabled);
    }

    [Fact]
    public void GuestsLeaveTheNumeralInSight()
    {
        Open(8);
        Session.StepFor(6);
        Assert.All(Waiting, item => Assert.True(MathF.Abs(item.Node.X) > 3.4f));
    }

    /// <summary>Nobody can count guests that hide behind each other, nor catch one below the menu button.</summary>
    [Fact]
    public void AllGuestsAreInSight()
    {
        Open(8); // ends with ten
        var buttons = Session.Scene.GetBelow<BaseActivityUI>()!;
        while (Waiting.Length < 10)
        {
            foreach (var item in Waiting)
                item.Click();
            Session.StepFor(1);
        }
        Session.StepFor(5);
        var menu = new[] { buttons.MenuButton!, buttons.RestartButton! }.Select(button => RobotTouch.OnScreen(button.Node)).ToArray();
        Assert.All(Waiting, item => Assert.All(menu, button => Assert.True(Vector2.Distance(button, RobotTouch.OnScreen(item.Node)) > 190)));
        foreach (var item in Waiting)
            item.Click();
        Session.StepFor(1);
        var places = Session.Scene.AllBelow<CatchItem>().Select(item => item.Node.X).Order().ToArray();
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.Second - pair.First > 1));
    }
}
