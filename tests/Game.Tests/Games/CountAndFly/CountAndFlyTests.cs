/*
 * Checks the counting flight from its sums to its passengers. Some tests look only at the data:
 * the generated paths, the seats and the map. Others open a level and play it through AwaitBoard,
 * which waits until a row's numbers can be tapped, and Choose, which taps a right or wrong one.
 * Rows are played in order, and the result of one goes into the sum of the next.
 */
using Activities.CountAndFly;

namespace Wumbles.Game.Tests.Games.CountAndFly;

public sealed class CountAndFlyTests() : ActivityTest<CountAndFlyActivityManager>(ActivityName.CountAndFly_BalloonLand)
{
    /// <summary>Thousands of flights: each sum goes on from the one before, and the last ends at the target.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void EveryFlightArrives(int step)
    {
        var data = ((CountAndFlyDifficultyData)CountAndFlyActivityData.CreateAll().First().DifficultyDataset!.DifficultyData[step]).EquationData;
        var random = new Random(step);
        for (var flight = 0; flight < 3000; flight++)
        {
            // A path has 4 to 6 sums and starts from 1. The result then moves to the right-hand
            // side: after 1 + 2 = 3 comes a sum such as 2 + 3 = 5.
            var path = CountAndFlyMapGenerator.GetEquationPath(data, random);
            Assert.InRange(path.Count, 4, 6);
            Assert.Equal(1, path[0].Left);
            Assert.All(path, sum => Assert.Equal(sum.Result, sum.Left + sum.Right));
            for (var i = 1; i < path.Count; i++)
                Assert.Equal(path[i - 1].Result, path[i].Right);
            Assert.Contains(path[^1].Result, data.TargetValues);
        }
    }

    /// <summary>A wrong number is gone when the vehicle comes back, and nobody is lost on the way.</summary>
    [Fact]
    public void AWrongNumberDoesNotComeBack()
    {
        Open(3);
        var rows = Game.EquationController.Rows;
        Choose(rows[0], right: true);
        Choose(rows[1], right: false);
        // After two wrong choices only the right number may be left on the board, and the row must
        // still be the current one.
        Choose(rows[1], right: false);
        Assert.Equal([rows[1].Equation.Result], AwaitBoard(rows[1]).Equations.Select(choice => choice.CurrentNumber));
        Assert.Equal(1, Game.EquationController.CurrentRowIndex);
        // The results of neighbouring rows must be told apart by colour, and so must the first and
        // the third.
        Assert.Distinct([rows[0].Result.CurrentColorType, rows[1].Result.CurrentColorType, rows[2].Result.CurrentColorType]);
        for (var i = 1; i < Game.EquationController.EquationLength; i++)
        {
            var row = rows[i];
            Choose(row, right: true);
            // The next row is chosen only when as many passengers are aboard as the sum says, so
            // one lost on the way shows up at its own row.
            Assert.True(Session.StepUntil(() => row.Result.CarriedWumbles.Count == row.Equation.Result, 5));
        }
        Assert.True(Session.StepUntil(() => Game.HasEnded, 20));
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Nobody touches the letter: within about 3 seconds it stops taking touches, and within 11
    /// more its node is gone.
    /// </summary>
    [Fact]
    public void TheLetterOpensByItself()
    {
        Open(1);
        var letter = Game.IntroController.Envelope;
        Assert.True(letter.IsInteractive);
        Assert.True(Session.StepUntil(() => !letter.IsInteractive, 3.1f));
        Assert.True(Session.StepUntil(() => letter.Node.IsDestroyed, 11));
        Assert.Empty(Errors);
    }

    /// <summary>
    /// At the start the backdrop is plain white; high up it takes the last colour of the map's
    /// gradient. It follows the camera's height, so a single step after the move is enough.
    /// </summary>
    [Fact]
    public void TheAirChangesWithTheHeight()
    {
        Open(1);
        var camera = Session.MainCamera!.Node;
        var air = camera.GetBelow<Backdrop>()!;
        Assert.Equal(Color.White, air.Color);
        camera.Y = 100;
        Session.Step();
        Assert.Equal(CountAndFlyMapData.BalloonLand.MapSkyGradientColor[^1], air.Color);
    }

    /// <summary>Who needed the hand for one sum may think about the next as long as anybody, after it has been read.</summary>
    [Fact]
    public void TheHandLetsOneThink()
    {
        Open(3);
        var (first, second) = (Game.EquationController.Rows[0], Game.EquationController.Rows[1]);
        AwaitBoard(first);
        // 20 seconds of doing nothing use up the patience for the first sum.
        Session.StepFor(20);
        Choose(first, right: true);
        AwaitBoard(second);
        // The time counts from when the second board can be read. 9 seconds later there is still
        // no hand, but one comes within the next 8; a shorter wait carried over from the first sum
        // would fail here.
        Session.StepFor(9);
        Assert.False(HintHandManager.IsHinting);
        Assert.True(Session.StepUntil(() => HintHandManager.IsHinting, 8));
    }

    /// <summary>Whoever taps where it lies must not be wrong.</summary>
    [Fact]
    public void TheHandLiesOnNoOtherNumber()
    {
        // The seed is picked so that the right number lies in the middle at least once, the
        // hardest case for the hand. The last line checks this; if changed dealing breaks it,
        // another seed is needed.
        Open(3, seed: 1);
        var rows = Game.EquationController.Rows;
        var isBetween = false;
        Choose(rows[0], right: true);
        for (var i = 1; i < Game.EquationController.EquationLength; i++)
        {
            var row = rows[i];
            var choices = AwaitBoard(row).Equations;
            isBetween |= choices[1].CurrentNumber == row.Equation.Result;
            Assert.True(Session.StepUntil(() => HintHandManager.IsHinting, 30));
            Session.StepFor(0.3f);
            var hand = Session.Kept.AllBelow<HintHand>().Single(static hand => hand.IsAlive);
            var picture = hand.SkeletonAnimation.Node;
            // Direction from the fingertip to the palm, of length 1 when the scale is 1 or -1
            // (0.36 + 0.64). The scale's sign mirrors it for the other hand, and the picture's
            // angle turns it.
            var toPalm = Vector2.Transform(new(0.6f * picture.Scale.X, -0.8f), Matrix3x2.CreateRotation(float.DegreesToRadians(picture.Angle)));
            // A point 0.4 from the tip towards the palm, to judge which number the hand seems to
            // mean.
            var lifted = hand.Place.XY() + 0.4f * toPalm;
            var right = choices.Single(choice => choice.CurrentNumber == row.Equation.Result).Node.WorldPosition.XY();
            foreach (var other in choices.Where(choice => choice.CurrentNumber != row.Equation.Result))
            {
                // The right number must be nearer by a clear 0.2, not just barely.
                Assert.True(Vector2.Distance(lifted, right) + 0.2f < Vector2.Distance(lifted, other.Node.WorldPosition.XY()), $"Sum {i}: it could mean {other.CurrentNumber}");
                // Walks from the tip along the hand in steps of 0.1; no point of it may come
                // within 1 unit of a wrong number.
                for (var fromTip = 0f; fromTip < 1.5f; fromTip += 0.1f)
                    Assert.True(Vector2.Distance(hand.Place.XY() + fromTip * toPalm, other.Node.WorldPosition.XY()) > 1, $"Sum {i}, {fromTip} from the tip");
            }
            Choose(row, right: true);
        }
        Assert.True(isBetween);
    }

    /// <summary>Or a tap at the rim of one would count for its neighbour.</summary>
    [Fact]
    public void NumbersLieStillWhileTheyCanBeTapped()
    {
        Open(3);
        var rows = Game.EquationController.Rows;
        Choose(rows[0], right: true);
        // AwaitBoard would wait 0.6 seconds longer and miss movement right after the numbers can
        // first be tapped.
        Assert.True(Session.StepUntil(() => rows[1].Result.Board.CanClickEquations, 20));
        var numbers = rows[1].Result.Board.Equations;
        Vector3[] places = [.. numbers.Select(static number => number.Node.WorldPosition)];
        // Six seconds in all, each time measured against the first places, so that slow drifting
        // is found too.
        for (var i = 0; i < 60; i++)
        {
            Session.StepFor(0.1f);
            Assert.All(numbers, (number, i) => Assert.True(Vector3.Distance(places[i], number.Node.WorldPosition) < 0.03f));
        }
    }

    /// <summary>Two stumps side by side would look like one thing.</summary>
    [Fact]
    public void SeatsTakeTurns()
    {
        var map = CountAndFlyMapData.BalloonLand;
        var last = map.GetRandomLandSpriteWumbleSlotPair();
        // The old value is read before the second argument assigns the new one, so each draw is
        // compared with the one before it.
        for (var i = 0; i < 20; i++)
            Assert.NotEqual(last, last = map.GetRandomLandSpriteWumbleSlotPair());
    }

    /// <summary>Heads are 0.75 wide; the upper row looks over the lower one.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(10)]
    public void EveryHeadAboardCanBeCounted(int count)
    {
        var seats = CountAndFlyWumbleSlotPositions.Aboard(count).WumbleSlots.Select(static slot => slot.WumbleSlot).ToArray();
        Assert.NotEqual(1, seats.Count(static seat => seat.Y > 0)); // nobody sits behind alone
        // Skip(i + 1) compares each pair once and no seat with itself.
        Assert.All(seats, (seat, i) => Assert.All(seats.Skip(i + 1), other => Assert.True(Vector3.Distance(seat, other) > 0.75f)));
    }

    /// <summary>Who finds no seat stands among the others, and covers nobody.</summary>
    [Fact]
    public void FiveFindRoomOnThreeSeats()
    {
        Open(1, seed: 1);
        var wumbles = Session.Scene.AllBelow<Passenger>(inactiveToo: true).Take(5).ToArray();
        // Three seats 160 apart lie at -1.6, 0 and 1.6, so 100 of spacing make one world unit.
        CountAndFlyWumbleSlotPositions seats = new(count: 3, wumbleScale: 0.2f, spacing: 160);
        JumpUntilAnimationHelper.PutToSlotsInstant(wumbles, Session.Scene, seats, new());
        // The two without a seat get slots of their own, added to the very object that was passed
        // in.
        Assert.Equal(5, seats.WumbleSlots.Count);
        Assert.Equal([-1.6f, 0, 1.6f], wumbles.Take(3).Select(static wumble => wumble.Node.X));
        // The added places must lie between the outer seats, not beyond them.
        Assert.All(wumbles.Skip(3), wumble => Assert.InRange(wumble.Node.X, -1.6f, 1.6f));
        Assert.All(wumbles, wumble => Assert.All(wumbles, other => Assert.True(wumble == other || MathF.Abs(wumble.Node.X - other.Node.X) > 0.2f)));
    }

    /// <summary>
    /// With no seat or just one, the first passenger stands in the middle and the others must keep
    /// more than 0.2 away from it and from each other.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void WhereSeatsAreMissingNobodyStandsOnAnother(int count)
    {
        Open(1, seed: 1);
        var wumbles = Session.Scene.AllBelow<Passenger>(inactiveToo: true).Take(3).ToArray();
        JumpUntilAnimationHelper.PutToSlotsInstant(wumbles, Session.Scene, new(count, wumbleScale: 0.2f, spacing: 160), new());
        Assert.Equal(0, wumbles[0].Node.X);
        Assert.All(wumbles, wumble => Assert.All(wumbles, other => Assert.True(wumble == other || MathF.Abs(wumble.Node.X - other.Node.X) > 0.2f)));
    }

    /// <summary>
    /// Waits up to 20 seconds until the row's numbers can be tapped, then 0.6 more. Tests that
    /// measure time from here must reckon with that.
    /// </summary>
    private ChoiceBoard AwaitBoard(CountAndFlyRowInstance row)
    {
        Assert.True(Session.StepUntil(() => row.Result.Board.CanClickEquations, 20));
        Session.StepFor(0.6f);
        return row.Result.Board;
    }

    /// <summary>
    /// The condition reads as (number is the result) == right, so false picks the first wrong
    /// number and throws if none is left. That the board then stops taking taps within a second
    /// proves that the tap was counted.
    /// </summary>
    private void Choose(CountAndFlyRowInstance row, bool right)
    {
        var board = AwaitBoard(row);
        Tap(RobotTouch.OnScreen(board.Equations.First(choice => choice.CurrentNumber == row.Equation.Result == right).Node));
        Assert.True(Session.StepUntil(() => !board.CanClickEquations, 1));
    }
}
