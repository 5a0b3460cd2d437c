/*
 * Checks when a fire goes out, what a shield takes from the water, and how long the hinting hand
 * stays. The first two tests put a lone FireToolTarget into an empty scene and call Splash
 * themselves. The other two open the "House" stage and touch a flame without the hose, which
 * brings the hand, then wait for it to go, by itself or with its stage.
 */
using Zudadezadar.Gameplay.Firefighter;

namespace Wumbles.Game.Tests.Games.Firefighter;

public sealed class FireTests : GameTest
{
    /// <summary>On the road the same things come again, and burn anew.</summary>
    [Fact]
    public void AFireIsOutAfterSomeSplashesUntilItBurnsAgain()
    {
        var fire = FireToolTarget.Add(Session.Scene, default, 1, 0, shrinkAmount: 0.25f);
        var timesOut = 0;
        fire.OnTargetCompleted += _ => timesOut++;
        Session.StepFor(0.1f);
        for (var round = 1; round <= 2; round++)
        {
            // Three splashes of 0.25 make 0.75, and the fire must still burn. Two more make 1.25,
            // one beyond what is needed, and OnTargetCompleted must still come just once for this
            // burning.
            for (var i = 0; i < 3; i++)
                fire.Splash();
            Assert.False(fire.IsCompleted);
            fire.Splash();
            fire.Splash();
            Session.StepFor(0.5f);
            Assert.Equal((true, round), (fire.IsCompleted, timesOut));
            fire.ResetToolTarget();
            // Putting the fire out may have switched flames off, so a reset has to bring back
            // their renderers before the next round.
            Assert.All(fire.Node.AllBelow<SpriteRenderer>(), static flame => Assert.True(flame.IsActiveAndEnabled));
        }
    }

    /// <summary>Behind a pane no water reaches it.</summary>
    [Fact]
    public void WhatShieldsAFireMeetsTheWaterFirst()
    {
        var panes = 2;
        var fire = FireToolTarget.Add(Session.Scene, default, 1, 0);
        // Counts down as it is asked: true for the first two calls, false from the third on. Of
        // twelve splashes ten therefore reach the fire, and the eleventh splash, the ninth to
        // arrive, must not be enough.
        fire.Shield = () => panes-- > 0;
        Session.StepFor(0.1f);
        for (var i = 0; i < 11; i++)
            fire.Splash();
        Assert.False(fire.IsCompleted);
        fire.Splash();
        Assert.True(fire.IsCompleted);
    }

    /// <summary>Who wants to put out a flame without water is shown the hose; in the next picture there is none.</summary>
    [Fact]
    public void AHandEndsWithTheStageThatAskedForIt()
    {
        OpenStage(ActivityName.Professions_Firefighter, "House", FirefighterScene.Build);
        Session.StepFor(3);
        var flame = RobotTouch.OnScreen(Session.Scene.AllBelow<FireToolTarget>().First().Heart);
        Session.Input.Press(flame);
        Assert.True(Session.StepUntil(() => HintHandManager.IsHinting, 2));
        // The finger lets go before the stage is skipped, so that the tap on the button is a touch
        // of its own.
        Session.Input.Release(flame);
        Tap(RobotTouch.OnScreen(Session.Scene.GetBelow<MilestoneSkipButton>()!.Node));
        Assert.True(Session.StepUntil(() => Milestone.CurrentlyActiveMilestone!.MilestoneName != "House", 5));
        Session.StepFor(1);
        Assert.False(HintHandManager.IsHinting);
    }

    [Fact]
    public void AHandThatHasShownTheHoseGoes()
    {
        OpenStage(ActivityName.Professions_Firefighter, "House", FirefighterScene.Build);
        Session.StepFor(3);
        Tap(RobotTouch.OnScreen(Session.Scene.AllBelow<FireToolTarget>().First().Heart));
        Assert.True(Session.StepUntil(() => HintHandManager.IsHinting, 1));
        Assert.True(Session.StepUntil(() => !HintHandManager.IsHinting, 6));
        Session.StepFor(0.1f);
        // IsHinting may fall before the picture is gone, so the hand itself is looked for too,
        // among the things the session keeps beside the scene.
        Assert.DoesNotContain(Session.Kept.AllBelow<HintHand>(), static hand => hand.IsActiveAndEnabled);
    }
}
