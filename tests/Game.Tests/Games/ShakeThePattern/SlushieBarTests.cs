using Activities.ShakeThePattern;

namespace Wumbles.Game.Tests.Games.ShakeThePattern;

public sealed class SlushieBarTests() : ActivityTest<ShakeThePatternActivityManager>(ActivityName.ShakeThePattern)
{
    private SlushInteractionManager Bar => Game.SlushInteractionManager;

    private CupSlushHolder Cup => Bar.CupSlushHolder;

    [Fact]
    public void AWrongDrinkIsSentBackAndTheSameIsWishedForAgain()
    {
        Open(level: 1);
        Wait();
        var wish = Bar.GameplayController.DesiredSlushiePairs;
        for (var layer = 0; layer < 3; layer++)
            Pour(SlotPositionType.Left);
        Assert.Equal(3, Cup.GetOrderedSlushies().Count);
        HandOver();
        Wait();
        Assert.Empty(Cup.GetOrderedSlushies());
        Assert.Empty(Session.Scene.AllBelow<Slushie>()); // nothing goes on fizzing in the new cup
        Assert.Equal(0, Bar.DrinksServed);
        Assert.Same(wish, Bar.GameplayController.DesiredSlushiePairs);
    }

    /// <summary>A smile while it throws the cup away would tell the child that all was well.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void AGuestWithAWrongDrinkDoesNotSmileUntilTheCupIsGone(int layers)
    {
        const float Tasted = 2.8f;
        Open(level: 1);
        Wait();
        for (var layer = 0; layer < layers; layer++)
            Pour(SlotPositionType.Left);
        HandOver();
        Session.StepFor(Tasted);
        Assert.False(Session.StepUntil(() => Smiles() && Cup.CurrentInteractionState == InteractionState.Interacting, 7));
        Assert.True(Smiles());

        bool Smiles() => Bar.Wumble.SpineController.SkeletonAnimation.Skeleton is var guest && guest.Shows(guest.Figure.SlotIndex("mouth-smile"));
    }

    /// <summary>Nobody has to drink what the child itself knows to be wrong.</summary>
    [Fact]
    public void ADrinkInTheBinLeavesAnEmptyCup()
    {
        Open(level: 1);
        Wait();
        var wish = Bar.GameplayController.DesiredSlushiePairs;
        for (var layer = 0; layer < 2; layer++)
            Pour(SlotPositionType.Left);
        Assert.Same(Bar.Bin.Node, Bar.NextMove()!.Value.Goal);
        Drag(RobotTouch.OnScreen(Cup.Node), RobotTouch.OnScreen(Bar.Bin.Node));
        Assert.False(Bar.IsOpen);
        Wait();
        Assert.Empty(Cup.GetOrderedSlushies());
        Assert.Same(wish, Bar.GameplayController.DesiredSlushiePairs);
    }

    /// <summary>Who has all in the cup isn't sent for another fruit.</summary>
    [Fact]
    public void AFullCupIsToBeServed()
    {
        Open(level: 1);
        MixWhatIsWishedFor();
        List<string> said = [];
        NarrationRequests.OnNarrationRequest += (line, _, _) => said.Add(line!.Name);
        Session.StepFor(60);
        Assert.NotEmpty(said);
        Assert.All(said, static line => Assert.Contains("/ServeReminder", line, StringComparison.Ordinal));
    }

    [Fact]
    public void OnlyWhatFallsIntoTheCupCountsAndNoMoreThanItHolds()
    {
        Open(level: 1);
        Wait();
        Pour(SlotPositionType.Right); // the cup stands on the left
        Assert.Empty(Cup.GetOrderedSlushies());
        for (var layer = 0; layer < 5; layer++)
            Pour(SlotPositionType.Left);
        Assert.Equal(3, Cup.GetOrderedSlushies().Count);
    }

    /// <summary>Small children tap twice: the second tap would spoil the drink.</summary>
    [Theory]
    [InlineData(0.2f)]
    [InlineData(0.5f)]
    public void ADoubleTapPoursOneLayer(float between)
    {
        Open(level: 1);
        Wait();
        Tap(Knob(SlotPositionType.Left));
        Session.StepFor(between);
        Tap(Knob(SlotPositionType.Left));
        Wait();
        Assert.Single(Cup.GetOrderedSlushies());
    }

    [Fact]
    public void AfterASpillTheHandSoonShowsHowToPullTheCup()
    {
        Open(level: 1);
        Wait();
        Tap(Knob(SlotPositionType.Right)); // the cup stands on the left
        Assert.False(HintHandManager.IsHinting);
        Assert.True(Session.StepUntil(() => HintHandManager.IsHinting, 6));
    }

    /// <summary>Small children go on tapping.</summary>
    [Fact]
    public void NobodyPullsTheCupOutOfTheWumblesArms()
    {
        Open(level: 1);
        ServeWhatIsWishedFor();
        Tap(Knob(SlotPositionType.Left));
        for (var i = 0; i < 60; i++)
        {
            Session.Step();
            Assert.False(Cup.IsInteractive);
        }
        Assert.Equal(1, Bar.DrinksServed);
    }

    /// <summary>One finger carries the cup to the guest while another one taps a machine.</summary>
    [Fact]
    public void WhatSplatsOnTheTableGivesNobodyTheCupThatTheWumbleHas()
    {
        Open(level: 1);
        Wait();
        var wumble = RobotTouch.OnScreen(Bar.Wumble.Node);
        Drag(RobotTouch.OnScreen(Cup.Node), wumble, release: false);
        Bar.Dispensers[1].Click();
        Session.Input.Release(wumble);
        Session.StepFor(0.5f);
        Assert.Equal(InteractionState.Interacting, Cup.CurrentInteractionState);
        Assert.False(Cup.IsInteractive);
    }

    /// <summary>It would break off again at the fanfare.</summary>
    [Fact]
    public void TheBarsMusicDoesNotComeBackAfterTheLastShow()
    {
        Open(level: 1);
        PlayUntil("the last show", () => Bar.DrinksServed == Bar.Guests.Count);
        var music = Session.Get<SoundMixer>().Playing.First(static source => source.Clip?.Name == "music/Beach");
        Session.StepFor(0.5f);
        Assert.True(Session.StepUntil(() => music.Volume > 0 || Game.HasEnded, 60));
        Assert.Equal(0, music.Volume);
    }

    private void ServeWhatIsWishedFor()
    {
        MixWhatIsWishedFor();
        HandOver();
    }

    private void MixWhatIsWishedFor()
    {
        Wait();
        while (Bar.NextMove() is { } next && next.Goal != Bar.Wumble.Node)
        {
            if (next.Goal == null)
                Tap(RobotTouch.OnScreen(next.What));
            else
                Drag(RobotTouch.OnScreen(next.What), RobotTouch.OnScreen(next.Goal));
            Wait();
        }
    }

    private Vector2 Knob(SlotPositionType slot) => RobotTouch.OnScreen(Bar.Dispensers.First(dispenser => dispenser.SlotPositionType == slot).Knob.Node);

    private void Pour(SlotPositionType slot)
    {
        Tap(Knob(slot));
        Wait();
    }

    private void HandOver() => Drag(RobotTouch.OnScreen(Cup.Node), RobotTouch.OnScreen(Bar.Wumble.Node));

    private void Wait() => Assert.True(Session.StepUntil(() => Bar.IsOpen, 20));
}
