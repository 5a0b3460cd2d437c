namespace Wumbles.Game.Tests;

/// <summary>Stages, and what a child can do about them.</summary>
public sealed class MilestoneTests : GameTest
{
    private readonly RolePlayScript script;

    public MilestoneTests() => script = new(Session.Scene, new() { ActivityName = ActivityName.Professions_Baker, Scene = Scenes.None, DisplayName = "Test" });

    private MilestoneSkipButton SkipButton => Session.Scene.GetBelow<MilestoneSkipButton>()!;

    private static MilestoneSkipButtonStateAction SwitchOff => new() { StateToSet = SkipButtonState.Disabled };

    public static TheoryData<string, Action<Stage>, bool> FirstStages => new()
    {
        { "skipped", static stage => stage.Wait(100), true },
        { "switched off by a step", static stage => stage.Then(SwitchOff), false },
        { "switched off by a step after the skip", static stage => stage.Wait(100).IfSkipped(SwitchOff), false },
    };

    [Theory]
    [MemberData(nameof(FirstStages))]
    public void ASkipButtonStaysAsItWasLeft(string how, Action<Stage> build, bool isOn)
    {
        build(script.AddMilestone("First"));
        script.AddMilestone("Second").Wait(100);
        Session.Scene.Wake();
        Session.StepFor(0.5f);
        Tap(RobotTouch.OnScreen(SkipButton.Node));
        Session.StepFor(3);
        Assert.Equal(("Second", isOn, how), (Milestone.CurrentlyActiveMilestone?.MilestoneName, SkipButton.Get<AnimatableButton>()!.IsInteractive, how));
        Assert.False(script.TransitionScreen.OnScreen);
    }

    [Fact]
    public void ASkipButtonThatIsOffFromTheStartStaysOff()
    {
        script.AddMilestone("First").Wait(100);
        SkipButton.IsSkipAllowed = false;
        Session.Scene.Wake();
        Session.StepFor(0.5f);
        Assert.False(SkipButton.Get<AnimatableButton>()!.IsInteractive);
    }

    /// <summary>The cover over a skip is still closing when the stage closes its own one.</summary>
    [Theory]
    [InlineData(0.1f, false)]
    [InlineData(0.4f, false)]
    [InlineData(0.4f, true)]
    public void ASkipLeavesNoCoverClosed(float seconds, bool closesNext)
    {
        var (cover, own) = (script.TransitionScreen, TransitionScreenController.Add(Session.Scene));
        script.AddMilestone("First").Wait(0.5f)
            .Then(() => cover.SetCustomTransitionScreen(own))
            .Behind(cover, static () => { })
            .Then(() => cover.SetCustomTransitionScreen(null))
            .Wait(100);
        var second = script.AddMilestone("Second");
        (closesNext ? second.Behind(cover, static () => { }) : second).Wait(100);
        Session.Scene.Wake();
        Session.StepFor(seconds);
        Tap(RobotTouch.OnScreen(SkipButton.Node));
        Session.StepFor(5);
        Assert.Equal(("Second", true), (Milestone.CurrentlyActiveMilestone?.MilestoneName, SkipButton.Get<AnimatableButton>()!.IsInteractive));
        Assert.DoesNotContain(Session.Scene.AllBelow<TransitionScreenController>(inactiveToo: true), static cover => cover.Node.Active);
    }

    /// <summary>The log tells of it, and the other steps still bring the scene in order.</summary>
    [Fact]
    public void AMistakeAfterASkipLocksNobodyIn()
    {
        var isInOrder = false;
        script.AddMilestone("First").Wait(100).IfSkipped(static () => throw new InvalidOperationException("No such treat.")).IfSkipped(() => isInOrder = true);
        script.AddMilestone("Second").Wait(100);
        Session.Scene.Wake();
        Session.StepFor(0.5f);
        Tap(RobotTouch.OnScreen(SkipButton.Node));
        Session.StepFor(3);
        Assert.Equal(("Second", true, false), (Milestone.CurrentlyActiveMilestone?.MilestoneName, isInOrder, script.TransitionScreen.OnScreen));
        Assert.Contains("No such treat.", Assert.Single(Errors));
    }

    [Fact]
    public void WhoDrumsOnTheSkipButtonLeavesOutOneStage()
    {
        foreach (var name in (string[])["First", "Second", "Third"])
            script.AddMilestone(name).Wait(100);
        Session.Scene.Wake();
        Session.StepFor(0.5f);
        for (var i = 0; i < 15; i++)
            Tap(RobotTouch.OnScreen(SkipButton.Node));
        Assert.Equal(("Second", true), (Milestone.CurrentlyActiveMilestone?.MilestoneName, script.TransitionScreen.IsFading));
        Session.StepFor(1);
        Tap(RobotTouch.OnScreen(SkipButton.Node));
        Session.StepFor(1.5f);
        Assert.Equal("Third", Milestone.CurrentlyActiveMilestone?.MilestoneName);
    }

    public static TheoryData<string, Func<Stage, ActionBase, Stage>> InnerSteps => new()
    {
        { "side by side", static (stage, step) => stage.Together(chain => chain.Then(step)) },
        { "in one case", static (stage, step) => stage.If(() => true, chain => chain.Then(step)) },
    };

    [Theory]
    [MemberData(nameof(InnerSteps))]
    public void ASkipAlsoEndsWhatAFinishedStepHasLeftSounding(string where, Func<Stage, ActionBase, Stage> add)
    {
        var drip = new PlayAudioWithIntervalAction("role-play/PickUp") { Interval = 1 };
        var isStopped = false;
        drip.OnActionStopped += _ => isStopped = true;
        add(script.AddMilestone("First"), drip).Wait(100);
        script.AddMilestone("Second").Wait(100);
        Session.Scene.Wake();
        Session.StepFor(0.5f);
        Assert.Equal((where, false, false), (where, drip.IsWorking, isStopped));
        Tap(RobotTouch.OnScreen(SkipButton.Node));
        Session.StepFor(2);
        Assert.True(isStopped);
    }

    [Theory]
    [InlineData(TutorialHandActivator.IntervalBetweenTutorialHands, true)]
    [InlineData(7, false)]
    public void TheHandWaitsAsLongAsThePlaceSays(float interval, bool isThere)
    {
        var bell = Session.Scene.Add("Bell");
        bell.Add(new CircleCollider { Radius = 1 });
        script.AddMilestone("Ring").Do("Ring", new ClickOrSwipeAction { InteractionDetectors = [bell.Add(new InteractionDetector())] }, handInterval: interval);
        Session.Scene.Wake();
        Session.StepFor(4);
        Assert.Equal(isThere, HintHandManager.IsHinting);
    }

    /// <summary>"Still some lumps!" means nothing to a child that hasn't stirred.</summary>
    [Fact]
    public void RemindersSpeakOfWhatHasBegunOnlyThen()
    {
        var spoons = new InteractionDetector[2];
        for (var i = 0; i < spoons.Length; i++)
        {
            var spoon = Session.Scene.Add("Spoon", new(i * 4, 0, 0));
            spoon.Add(new CircleCollider { Radius = 1 });
            spoons[i] = spoon.Add(new InteractionDetector());
        }
        script.AddMilestone("Stir").Do("Stir", new ClickOrSwipeAction { InteractionDetectors = spoons });
        List<string> said = [];
        NarrationRequests.OnNarrationRequest += (line, _, _) => said.Add(line!.Name.Split('/')[^1]);
        Session.Scene.Wake();
        Session.StepFor(90);
        Assert.Equal(["StirIntroduction", "Stir", "StirReminder", "Stir"], said.Take(4));
        Assert.DoesNotContain("StirReminder-2", said);
        Tap(Session.MainCamera!.WorldToScreen(default));
        Assert.True(Session.StepUntil(() => said.Contains("StirReminder-2"), 300));
    }

    [Fact]
    public void WhatOneCoverHasClosedAnotherOneOpens()
    {
        var cover = script.TransitionScreen;
        var (first, second) = (cover.GetTransitionScreen(), TransitionScreenController.Add(Session.Scene));
        Session.Scene.Wake();
        cover.FadeIn();
        Session.StepFor(1.5f);
        cover.SetCustomTransitionScreen(second);
        cover.FadeOut();
        Assert.Equal((false, true), (first.OnScreen, second.OnScreen));
        Session.StepFor(1.5f);
        Assert.False(cover.OnScreen);
    }
}
