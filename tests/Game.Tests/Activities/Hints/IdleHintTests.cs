/*
 * Plays whole activities and checks when the helping hand appears: after idleness, vain tries or
 * repeated mistakes, and over a thing that was put wrongly. A test opens a card with Open, acts
 * through Drag, Tap or Err, and steps the session while it looks at Hands. Err knows how a wrong
 * answer is given in each activity under test, so one test can run over several of them. Hands are
 * looked up below Session.Kept, while the things to play with are looked up below Session.Scene.
 */
using Activities.CountAndFly;
using Activities.HappyScales;
using Activities.ShoppingList;
using Activities.VadoZurez;
using Activities.ZoreVazAzo;
using Audio;

namespace Wumbles.Game.Tests;

/// <summary>Help in whole games, as a child gets it.</summary>
public sealed class IdleHintTests : GameTest
{
    private static readonly string[] handBones = ["finger", "thumb", "fingers", "palm"];

    /// <summary>
    /// The query runs afresh at each read, so it tells of the present step. Hands that are switched
    /// off or dead do not count.
    /// </summary>
    private IEnumerable<HintHand> Hands => Session.Kept.AllBelow<HintHand>().Where(static hand => hand is { IsActiveAndEnabled: true, IsAlive: true });

    private bool IsHandSeen => Hands.Any();

    /// <summary>
    /// Four bones stand for the whole hand: each must lie within the screen. A hand with an alpha
    /// below 0.5 passes wherever it is.
    /// </summary>
    private bool IsOnScreen(HintHand hand)
    {
        var figure = hand.SkeletonAnimation;
        return figure.Alpha < 0.5f // it is still coming
            || handBones.All(name => new Rect(0, 0, Session.Screen.Width, Session.Screen.Height).Contains(figure.PlaceOf(figure.Skeleton.FindBone(name)!).XY()));
    }

    /// <summary>
    /// Waits for an offered touch, so that a test can act at once, and use Touches()[0], without
    /// waiting itself.
    /// </summary>
    private void Open(ActivityName name, int level)
    {
        OpenCard(Session, name, level);
        PlayUntil("the first touch", () => Touches().Count > 0);
    }

    private List<RobotTouch> Touches() => RobotTouch.AllOffered(Session);

    /// <summary>Or it would begin in the air, from a place that the thing has just left.</summary>
    [Fact]
    public void TheHandWaitsUntilWhatWasLetGoIsHome()
    {
        Open(ActivityName.ShoppingList, 1);
        var hands = 0;
        for (var turn = 0; turn < 60; turn++)
        {
            Drag(Touches()[0].From, new(960, 1060));
            // The wait is 35 steps in turn 0, 44 in turn 9 and 35 again in turn 10, so the next
            // drag meets the game at different moments.
            for (var wait = 35 + turn % 10; wait > 0; wait--)
            {
                // Only the step in which the hand turns from unseen to seen is checked. What moves
                // while it is already there does not matter.
                var wasSeen = IsHandSeen;
                Session.Step();
                if (wasSeen || !IsHandSeen)
                    continue;
                hands++;
                Assert.DoesNotContain(Session.Scene.AllBelow<DraggableWorldObject>(), static thing => thing.IsReturning);
            }
        }
        // Without this the test would also pass if no hand had ever come.
        Assert.True(hands > 0);
    }

    /// <summary>All games and places of the menu.</summary>
    public static TheoryData<ActivityName> All
    {
        get
        {
            // The list is filled before the session is disposed, as the collection expression runs
            // through the query at once.
            using var session = new Session();
            return [.. ActivityCatalogue.Make().Select(static activity => activity.Name)];
        }
    }

    [Theory]
    [MemberData(nameof(All))]
    public void WhoTouchesNothingSeesTheHandAgainAndAgain(ActivityName name)
    {
        const float FirstSeconds = 15;
        const float LongestPause = 10;
        Open(name, 1);
        var pause = 0f;
        for (var seconds = 0f; seconds < 40; seconds += Clock.StepSeconds)
        {
            Session.Step();
            // Counts the time since a hand was last seen or nothing could be touched. Either of
            // these sets it back to 0.
            pause = IsHandSeen || Touches().Count == 0 ? 0 : pause + Clock.StepSeconds; // nobody hesitates while a letter opens
            // A hand last seen at second 4 fails at second 15 with a pause of 11. One last seen at
            // second 6 passes then, with 9, but must be back before second 16.
            Assert.True(seconds < FirstSeconds || pause < LongestPause, $"After {seconds:0} s nobody has helped for {pause:0} s.");
            foreach (var hand in Hands)
                Assert.True(IsOnScreen(hand), $"After {seconds:0.0} s the hand at {hand.Place} can't be seen as a whole.");
        }
    }

    /// <summary>Small children tap what wants to be pulled, and pull what wants a tap, again and again.</summary>
    [Theory]
    [InlineData(ActivityName.SortingWorld_Room)]
    [InlineData(ActivityName.TeethCleaning)]
    [InlineData(ActivityName.Tracing_Letters)]
    [InlineData(ActivityName.Professions_Hairdresser)]
    public void WhoTriesInVainIsHelpedToo(ActivityName name)
    {
        Open(name, 9); // where nobody is shown the first step
        var (hasSeenHand, isToldWhatToDo) = (false, false);
        for (var tries = 0; tries < 30 && !isToldWhatToDo; tries++)
        {
            // When nothing is offered just now, the try only lets time pass.
            if (Touches() is [var touch, ..])
            {
                // Equal ends mean that a tap is wanted, so it is dragged instead; different ends
                // mean a drag, so it is only tapped.
                if (touch.From == touch.To)
                    Drag(touch.From, touch.From + new Vector2(0, -300));
                else
                    Tap(touch.From);
            }
            // The hand is noted first in every step and stays noted over all tries. In the other
            // order, a hand that came in silence would be lost, as && would skip it.
            isToldWhatToDo = Session.StepUntil(() => (hasSeenHand |= IsHandSeen) && NarratorPlayer.IsAnyoneSpeaking, 1);
        }
        Assert.True(hasSeenHand, "No hand came.");
        Assert.True(isToldWhatToDo, "Nobody said what to do.");
    }

    [Theory]
    [InlineData(ActivityName.ShoppingList)]
    [InlineData(ActivityName.ZoreVazAzo)]
    [InlineData(ActivityName.HappyScales)]
    [InlineData(ActivityName.VadoZurez_Dinosaurs, 8)] // first it is shown what is missing
    [InlineData(ActivityName.CountAndFly_Space, 5)] // first there must be something to choose again
    public void TwoMistakesBringTheHand(ActivityName name, float seconds = 1)
    {
        Open(name, 9); // where nobody is shown the first step
        Err(name);
        // The first mistake alone must not bring the hand, or the second would prove nothing.
        Assert.False(IsHandSeen);
        Err(name);
        Assert.True(Session.StepUntil(() => IsHandSeen, seconds));
    }

    [Theory]
    [InlineData(ActivityName.ShoppingList)]
    [InlineData(ActivityName.CountAndFly_Space)]
    [InlineData(ActivityName.CountAndFly_Airport)]
    public void AfterOneMistakeOneMayTryAgainInPeace(ActivityName name)
    {
        const float Peace = 6;
        Open(name, 9);
        Err(name);
        Session.StepFor(0.5f);
        // The peace is measured from when something can be touched again, not from the mistake.
        // The hand must then stay away for 6 seconds and come within the next 6.
        Assert.True(Session.StepUntil(() => Touches().Count > 0, 10));
        Assert.False(Session.StepUntil(() => IsHandSeen, Peace));
        Assert.True(Session.StepUntil(() => IsHandSeen, Peace));
    }

    [Theory]
    [InlineData(ActivityName.SortingWorld_Park)]
    [InlineData(ActivityName.SortingWorld_Space)]
    [InlineData(ActivityName.VadoZurez_Toys)] // when the figure is put together
    [InlineData(ActivityName.VuzaDadaraz, 7)] // white and coloured socks
    public void TheHandHelpsWithWhatWasPutWrongly(ActivityName name, int level = 5)
    {
        Open(name, level);
        PlayUntil("something that fits elsewhere", () => PutWrongly() != null);
        var (thing, place) = PutWrongly()!.Value;
        // Kept before the first drag, as the hand is expected where the thing lay and not where it
        // was dropped.
        var home = thing.Node.WorldPosition;
        for (var i = 0; i < 2 && !IsHandSeen; i++) // once is enough where a mistake has gone before
        {
            Drag(RobotTouch.OnScreen(thing.Node), RobotTouch.OnScreen(place.Node));
            // The refused thing must be at rest and ready again, or the next drag would find
            // nothing to take hold of.
            Assert.True(Session.StepUntil(() => thing is { IsIdle: true, IsInteractive: true }, 5));
            Session.StepUntil(() => IsHandSeen, 1);
        }
        Assert.True(Session.StepUntil(() => IsHandSeen, 5));
        Assert.True(thing.IsIdle);
        // In world units: a thing 4 wide allows 2, one 2 wide allows 1.2.
        var reach = MathF.Max(1.2f, thing.Get<Collider>()!.WorldBounds.Width / 2); // a wide thing is touched at its rim
        Assert.InRange(Vector2.Distance(Hands.First().Place.XY(), home.XY()), 0, reach);
    }

    /// <returns>The last of all things, as the first one gets help in any case.</returns>
    private (DraggableWorldObject Thing, DropTarget Place)? PutWrongly()
    {
        var places = Session.Scene.AllBelow<DropTarget>().Where(static place => place.IsActiveAndEnabled && place.Refused != null).ToArray();
        var things = Session.Scene.AllBelow<DraggableWorldObject>().Where(static thing => thing is { IsActiveAndEnabled: true, IsInteractive: true, IsIdle: true, CanDrag: true }).ToArray();
        // Null lets PlayUntil go on until at least three things can be dragged.
        if (things.Length < 3)
            return null;
        var thing = things[^1];
        var right = places.FirstOrDefault(place => place.Accepts(thing));
        // Takes the place farthest from the right one: with the right one at 0 and others at 3 and
        // 8, the one at 8. If no place accepts the thing, distance is measured from the origin; if
        // no other place is left, the result is null.
        return places.Where(place => place != right).MaxBy(place => Vector3.Distance(place.Node.WorldPosition, right?.Node.WorldPosition ?? default)) is { } wrong ? (thing, wrong) : null;
    }

    /// <summary>
    /// Makes one mistake by touch alone. An activity without a case of its own must have a
    /// CollectingPart, as the default walks through its maze.
    /// </summary>
    private void Err(ActivityName name)
    {
        switch (name)
        {
            case ActivityName.ShoppingList:
                var shop = Session.Find<ShoppingListActivityManager>()!;
                // Only an unwanted item between 460 and 1460 pixels across is tapped, which keeps
                // clear of the sides of the screen. If there is none, First throws.
                Tap(shop.ShelvesManager.Items.First(item => item.IsInteractive && !shop.ShoppingList.IsWanted(item.Data.Type) && MathF.Abs(RobotTouch.OnScreen(item.Node).X - 960) < 500).Node);
                break;
            case ActivityName.ZoreVazAzo:
                PlayUntil("the card", () => Session.Find<CardReader>() is { NextButton: not null });
                var reader = Session.Find<CardReader>()!;
                // Cleared first, so that only the colours tapped below are submitted.
                Tap(reader.Buttons[(int)CardReaderButtonType.Clear].Node);
                // The right colours in the wrong order: red, blue is entered as blue, red.
                foreach (var color in reader.GeneratedCode.Reverse())
                    Tap(reader.Buttons[(int)color].Node);
                Tap(reader.Buttons[(int)CardReaderButtonType.Submit].Node);
                break;
            case ActivityName.CountAndFly_Space or ActivityName.CountAndFly_Airport:
                var flight = Session.Find<CountAndFlyEquationController>()!;
                PlayUntil("the second sum", () => flight.CurrentRowIndex > 0 && flight.Rows[flight.CurrentRowIndex].Result.Board.CanClickEquations);
                Session.StepFor(0.5f); // the board unfolds
                var sum = flight.Rows[flight.CurrentRowIndex];
                // With a result of 7 and the choices 5, 7 and 9, this taps 5.
                Tap(sum.Result.Board.Equations.First(choice => choice.IsInteractive && choice.CurrentNumber != sum.Equation.Result).Node);
                break;
            case ActivityName.HappyScales:
                var weighing = Session.Scene.AllBelow<ItemWeighingPart>().First(part => part.InProgress);
                // One item may be too light to be a mistake, so items are added until the plate
                // weighs more than the target. An equal weight does not end the loop.
                do
                {
                    // False sorts before true: first what is not yet on the scale, then what would
                    // not balance it, then the lightest. With a target of 5, 3 on the plate and 2
                    // and 4 left, it takes 4, as 2 would be right.
                    var thing = weighing.ItemsManager.Items.MinBy(item => (IsOn(item), IsJustRight(item), item.Weight))!;
                    Tap(Session.MainCamera!.WorldToScreen(thing.Node.WorldPosition + new Vector3(0, 0.6f, 0)));
                    Session.StepFor(0.5f);
                }
                while (weighing.ScaleController.ScalePlates[0].CurrentWeight <= weighing.ScaleController.TargetWeight);
                break;

                static bool IsOn(WeighItem item) => item.CurrentItemState == WeighItemState.OnScale;

                // That would be no mistake.
                bool IsJustRight(WeighItem item) => weighing.ScaleController.ScalePlates[0].CurrentWeight + (IsOn(item) ? -item.Weight : item.Weight) == weighing.ScaleController.TargetWeight;
            default:
                WalkToFinish(Session.Find<CollectingPart>()!);
                break;
        }
    }

    private void Tap(Node node) => Tap(RobotTouch.OnScreen(node));

    /// <summary>Straight past what lies at the end of other paths.</summary>
    private void WalkToFinish(CollectingPart maze)
    {
        var grid = maze.Maze.Grid;
        // Mistakes may have been made before, so the walk ends when the count rises above this
        // one.
        var mistakes = maze.MistakesCount;
        Assert.True(Session.StepUntil(() => maze.Wumble.IsInteractive, 10));
        Session.Input.Press(RobotTouch.OnScreen(maze.Wumble.Node));
        Assert.True(Session.StepUntil(() =>
        {
            // The way is searched anew in each step from the cell reached so far, and the finger
            // held over the next cell. The finger stays down throughout, so this is one long drag.
            Session.Input.Move(Session.MainCamera!.WorldToScreen(MazeTilesManager.CenterOf(grid.FindWay(maze.Wumble.Cell, grid.Finish)[0])));
            return maze.MistakesCount > mistakes;
        }, 60));
        Session.Input.Release(RobotTouch.OnScreen(maze.Wumble.Node));
        Session.StepFor(0.1f);
    }
}
