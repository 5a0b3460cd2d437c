/*
 * Goes wrong on purpose in three activities and checks that the hint hand then points to the right
 * move. Each test opens its activity, repeats a fruitless action through real touches and ends in
 * AssertHandComes. That helper allows 4 s for a visible hand to come within 2.5 units of the
 * expected thing. It takes a function, not a node, so the right move is asked for again at each
 * step while waiting.
 */
using Activities.ColorCups;
using Activities.ShakeThePattern;
using Activities.ZoreVazAzo;

namespace Wumbles.Game.Tests;

/// <summary>Who has guessed in vain, and begun anew, sees what is right instead of guessing on.</summary>
public sealed class GuessingTests : GameTest
{
    [Fact]
    public void AtTheCheckoutTheNextKeyIsShown()
    {
        Open(ActivityName.ZoreVazAzo, 1);
        PlayUntil("the keys", () => Session.Find<CardReader>() is { NextButton: not null });
        var reader = Session.Find<CardReader>()!;
        for (var tries = 0; tries < 2; tries++)
        {
            // One wrong key and then the right one make up a failed try. NextButton is read again
            // each time, since it may have changed.
            Touch(reader.Buttons.First(key => key != reader.NextButton).Node);
            Touch(reader.NextButton!.Node); // wipes it away
        }
        AssertHandComes(() => reader.NextButton!.Node);
    }

    [Fact]
    public void WhoPoursBackAndForthIsShownTheNextPour()
    {
        Open(ActivityName.ColorCups, 4);
        var controller = Session.Find<CupsController>()!;
        var cups = controller.SpawnedCups;
        Assert.True(Session.StepUntil(() => controller.IsRevealed, 10));
        Session.StepFor(1); // they still swell
        var (full, empty) = (cups.First(static cup => !cup.IsEmpty), cups.First(static cup => cup.IsEmpty));
        for (var pours = 0; pours < 8; pours++)
        {
            Drag(Middle(full), Middle(empty));
            // A next pour is known again only once the cups have come to rest, so this also waits
            // for the pour to finish.
            Assert.True(Session.StepUntil(() => controller.NextPour() != null, 10));
            (full, empty) = (empty, full);
        }
        Session.StepFor(0.1f);
        Assert.True(HintHandManager.IsHinting); // before the next guess
        AssertHandComes(() => cups[controller.NextPour()!.Value.From].Node);

        // Aims at the middle of the cup's body, which need not be where its node lies.
        Vector2 Middle(ColorSortingCup cup) => Session.MainCamera!.WorldToScreen(cup.Body.WorldBounds.Center.WithZ(0));
    }

    [Fact]
    public void WhoHasSpoiltTwoDrinksIsShownHowTheNextOneBegins()
    {
        Open(ActivityName.ShakeThePattern, 1);
        var bar = Session.Find<SlushInteractionManager>()!;
        for (var drinks = 0; drinks < 2; drinks++)
        {
            // A drink is spoilt by taking a machine whose content differs from the first one
            // wanted.
            var wrong = bar.GameplayController.TypeSlushieData.First(machine => machine.Value != bar.GameplayController.DesiredSlushiePairs[0]).Key;
            Pull(bar.CupSlushHolder.CupSnap.SlotOf(wrong).Node);
            // The bar takes no touches while something moves, so each action waits until it is
            // open again.
            Assert.True(Session.StepUntil(() => bar.IsOpen, 20));
            Tap(RobotTouch.OnScreen(bar.Dispensers.First(machine => machine.SlotPositionType == wrong).Knob.Node));
            Assert.True(Session.StepUntil(() => bar.IsOpen, 20));
            Session.StepFor(2); // a hand leads to the bin
            // The spoilt drink is thrown away, so that the next round starts with a new cup.
            Pull(bar.Bin.Node);
        }
        Assert.True(Session.StepUntil(() => bar.IsOpen, 20));
        AssertHandComes(() => bar.NextMove()!.Value.What);

        void Pull(Node goal)
        {
            Assert.True(Session.StepUntil(() => bar.IsOpen, 20));
            Drag(RobotTouch.OnScreen(bar.CupSlushHolder.Node), RobotTouch.OnScreen(goal));
        }
    }

    private void Open(ActivityName name, int level)
    {
        OpenCard(Session, name, level);
        Assert.True(Session.StepUntil(() => Session.Scene.GetBelow<IActivityVisit>() is { IsInitialized: true }, 10));
    }

    private void Touch(Node key)
    {
        Tap(RobotTouch.OnScreen(key));
        // Leaves the reader time to take in one key before the next.
        Session.StepFor(0.5f);
    }

    /// <summary>Long before it would come to who hesitates.</summary>
    private void AssertHandComes(Func<Node> thing) =>
        Assert.True(Session.StepUntil(() => Session.Kept.AllBelow<HintHand>().Any(hand => hand.IsActiveAndEnabled && Vector3.Distance(hand.Place, thing().WorldPosition) < 2.5f), 4), "No hand shows what is right.");
}
