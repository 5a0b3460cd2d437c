/*
 * Plays levels of the scales with taps and drags, to see where a thing may be let go, when a round
 * ends, what is said and shown, and whether things stay apart. Begin opens a level and waits until
 * its things can be touched. Drop carries one thing to a place and lets it land. Levels that start
 * with the digital scale are brought to the next one by PlayFirstScale, which follows WeighingHelp
 * step by step.
 */
using Activities.HappyScales;

namespace Wumbles.Game.Tests.Games;

/// <summary>Things in a child's hand, which holds them by their middle and aims at the colour.</summary>
public sealed class CatchingTests() : ActivityTest<HappyScalesActivityManager>(ActivityName.HappyScales)
{
    /// <summary>
    /// In units of the world: how far beside a plate or bowl a thing may be let go and still land
    /// in it.
    /// </summary>
    private const float FingersWidth = 0.45f;

    /// <summary>
    /// Looked up anew at each use, and it throws while no part is in progress. Whoever needs a part
    /// beyond its end has to keep it in a variable, as this would find the next one or fail.
    /// </summary>
    private ItemWeighingPart Part => Session.Scene.AllBelow<ItemWeighingPart>().First(static part => part.InProgress);

    private IReadOnlyList<WeighItem> Things => Part.ItemsManager.Items;

    private Vector2 OnScreen(Vector2 place) => Session.MainCamera!.WorldToScreen(place.WithZ(0));

    /// <summary>
    /// Takes the thing by its middle, as the finger would, and leaves it a second to land. The
    /// second is also why the session has moved on when this returns.
    /// </summary>
    private void Drop(WeighItem thing, Vector2 place)
    {
        Drag(OnScreen(thing.Aim.Middle), OnScreen(place));
        Session.StepFor(1);
    }

    private void Begin(int level, int? seed = null)
    {
        Open(level, seed);
        // Any comes first because Things goes through Part, which throws as long as no part has
        // begun.
        Assert.True(Session.StepUntil(() => Session.Scene.AllBelow<ItemWeighingPart>().Any(static part => part.InProgress) && Things.All(static thing => thing is { IsAtRest: true, IsInteractive: true }), 10));
    }

    [Fact]
    public void AllOfTheKitchenScaleIsItsPlate()
    {
        Begin(7);
        var plate = Part.ScaleController.ScalePlates[0];
        var thing = Things.MinBy(static item => item.Weight)!;
        // Places on, over and under the scale and at its sides. The outermost are a finger's width
        // beyond 3.7, so -4.15 and 4.15 must still count.
        foreach (var place in (Vector2[])[new(0, -1.5f), new(-3, -2.8f), new(3, 0), new(0, 1.3f), new(3.4f, 1.4f), new(0, 3), new(-3.7f - FingersWidth, -1), new(3.7f + FingersWidth, -2), new(0, -3.1f)])
        {
            Drop(thing, place);
            Assert.True(plate.CurrentWeight == thing.Weight, $"Let go at {place}, it fell past the scale.");
            // A tap sends the thing back to the table, so the next place is tried with an empty
            // plate.
            Tap(OnScreen(thing.Aim.Middle));
            Session.StepFor(1);
            Assert.Equal(0, plate.CurrentWeight);
        }
        Drop(thing, new(0, 2));
        Drop(thing, new(0, -4)); // what is carried down to the table stays there
        Assert.Equal(0, plate.CurrentWeight);
    }

    [Fact]
    public void AllOfABowlIsTheBowl()
    {
        Begin(7);
        // The bowls belong to the second scale of this level, so the first has to be solved.
        PlayFirstScale();
        foreach (var plate in Part.ScaleController.ScalePlates)
        {
            var thing = Things.MinBy(static item => item.Weight)!;
            // Measured from the floor of the bowl, as the two bowls hang in different places. The
            // last two go a finger's width beyond the rim: 2.45 to the left and 1.25 down.
            foreach (var way in (Vector2[])[new(0, 0), new(0, -0.6f), new(1.2f, -0.5f), new(0, 1.2f), new(-1.9f, 0.2f), new(-2 - FingersWidth, 0.2f), new(1, -0.8f - FingersWidth)])
            {
                Drop(thing, plate.Floor + way);
                Assert.True(plate.CurrentWeight == thing.Weight, $"Let go {way} from the floor of the {plate.Side} bowl, it fell past it.");
                Tap(OnScreen(thing.Aim.Middle));
                Session.StepFor(1.5f); // the beam comes to rest
            }
        }
    }

    [Fact]
    public void TheRoundWaitsForWhatIsInTheAirOrInAHand()
    {
        Begin(1);
        var part = Part;
        // Things of this level weigh one each, so with a target of 3 four are tapped: the scale
        // passes 3 and ends at 4, which counts as one mistake and must not end the round.
        foreach (var thing in Things.Take(part.ScaleController.TargetWeight + 1))
            Tap(OnScreen(thing.Aim.Middle)); // the last one still flies as the number is right
        Session.StepFor(1);
        Assert.True(part.InProgress);
        Assert.Equal(1, part.MistakesCount);

        var table = OnScreen(new(0, -4));
        // With one lifted off, the number is right again, but the round may not end before the
        // finger lets go of it.
        Drag(OnScreen(Things[0].Aim.Middle), table, release: false);
        Session.StepFor(1);
        Assert.True(part.ScaleController.IsRight);
        Assert.True(part.InProgress);
        Session.Input.Release(table);
        Assert.True(Session.StepUntil(() => !part.InProgress, 1));
    }

    [Fact]
    public void TheDisplayNeverTakesItsGreenBack()
    {
        Begin(1);
        var (part, scale) = (Part, (DigitalScaleController)Part.ScaleController);
        foreach (var thing in Things.Take(scale.TargetWeight + 1))
            Tap(OnScreen(thing.Aim.Middle));
        // Notes that the number was right for a moment. Without it the loop would also pass if the
        // scale had jumped past the target and green had never been possible.
        var wasRight = false;
        for (var i = 0; i < Clock.StepsPerSecond; i++)
        {
            Session.Step();
            wasRight |= scale.IsRight;
            // Checked after every step of this second, since a green that shows for a single
            // picture would be missed by a look at the end.
            Assert.NotEqual(scale.ScreenCorrectSprite, scale.ScaleScreen.Sprite);
        }
        Assert.True(wasRight); // while the last one still flew

        // Now one too many is taken away, and with nothing in the air the green may come and has
        // to stay.
        Tap(OnScreen(Things[0].Aim.Middle));
        Assert.True(Session.StepUntil(() => !part.InProgress, 2));
        Assert.Equal(scale.ScreenCorrectSprite, scale.ScaleScreen.Sprite);
    }

    /// <summary>What a thing weighs is said as it is touched, if it can be read there; else what the plate holds as it lands.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(5)]
    public void OneNumberIsSaidForEachThing(int level)
    {
        Begin(level);
        // No drop below reaches this weight, so the round can't end between them.
        Part.ScaleController.TargetWeight = 100; // the round shall go on
        List<int> said = [];
        NarrationRequests.OnNumberSingleRequest += (number, _, _, _) => said.Add((int)number);
        var (first, second) = (Things[0], Things[1]);
        Drop(first, new(0, 2));
        Drop(second, new(0, 2));
        Drop(first, new(0, -4));
        // With weights 2 and 3, things that show their number give 2, 3, 2: each as it is touched.
        // Without numbers the plate is read out: 2, then 5, and 3 when the first has gone back to
        // the table.
        Assert.Equal(first.HasNumberVisual ? [first.Weight, second.Weight, first.Weight] : [first.Weight, first.Weight + second.Weight, second.Weight], said);
    }

    /// <summary>
    /// Every level with every seed: twelve deals in all.
    /// </summary>
    public static MatrixTheoryData<int, int> Tables => new([1, 9], [.. Enumerable.Range(0, 6)]);

    [Theory]
    [MemberData(nameof(Tables))]
    public void NothingLiesOnAnotherThing(int level, int seed)
    {
        Begin(level, seed);
        // All are let go at one and the same point, so the things themselves have to make room.
        foreach (var thing in Things)
            Drop(thing, new(5.2f, -3.6f));
        var standing = Things.Where(static thing => thing.CurrentItemState != WeighItemState.OnScale) // who stood there was only tapped
            .OrderBy(static thing => thing.Node.WorldPosition.X).ToArray();
        // At most one may be missing from the table: the one that already stood at that point and
        // went to the scale.
        Assert.InRange(standing.Length, Things.Count - 1, Things.Count);
        // Neighbours must be further apart than half their widths together: things 1 and 2 wide
        // need more than 1.5 between their middles.
        Assert.All(standing.Zip(standing.Skip(1)), static pair =>
            Assert.True(pair.Second.Node.WorldPosition.X - pair.First.Node.WorldPosition.X > (pair.First.Width + pair.Second.Width) / 2, $"{pair.First.Node.Name} hides {pair.Second.Node.Name}."));
    }

    public static TheoryData<int> Heaps => [.. Enumerable.Range(0, 10)];

    /// <summary>Of four things in one bowl two stand behind, and one sees enough of them to read and to take them.</summary>
    [Theory]
    [MemberData(nameof(Heaps))]
    public void InAHeapEachThingIsTakenWhereItIsSeen(int seed)
    {
        const float Step = 0.1f;
        // A place stands for a square of 0.1 by 0.1, so sixty of them make an area of 0.6.
        const int Enough = 60; // such places: more than a fingertip covers
        Begin(8, seed);
        PlayFirstScale();
        Assert.Equal(4, Things.Count);
        var bowl = Part.ScaleController.ScalePlates[0];
        foreach (var thing in Things)
        {
            Drop(thing, bowl.Floor + new Vector2(0, 1));
            Session.StepFor(1); // the beam comes to rest
        }
        Assert.Equal(4, bowl.ItemsPlacedCount);
        Assert.All(Things, thing =>
        {
            // Goes over the thing's bounds in a grid and counts the places where it is the
            // foremost.
            var (area, seen) = (thing.Body.WorldBounds, 0);
            for (var x = area.X; x < area.Right; x += Step)
            {
                for (var y = area.Y; y < area.Top; y += Step)
                {
                    var place = new Vector2(x, y);
                    // Of all bodies under the place the one with the highest picture order is
                    // seen. Where that is another thing, the place says nothing about this one.
                    if (Things.Where(other => other.Body.IsUnder(place)).MaxBy(static other => other.Picture.Order) != thing)
                        continue;
                    // What is seen must also be what a touch finds, or a child would take the
                    // thing behind.
                    Assert.Equal(thing.Node, Session.Pick(OnScreen(place)));
                    seen++;
                }
            }
            Assert.True(seen > Enough, $"Only {seen} places of {thing.Node.Name} are seen.");
        });
    }

    private void PlayFirstScale()
    {
        // Kept, because Part changes to the next scale as soon as this one is done.
        var first = Part;
        Assert.True(Session.StepUntil(() =>
        {
            // InProgress is asked first: once the part has ended, Things may no longer find one.
            // Each time all things rest, one more step of the help is played.
            if (first.InProgress && Things.All(static thing => thing is { IsAtRest: true, IsInteractive: true }))
                FollowHelp();
            return !first.InProgress;
        }, 60));
        Assert.True(Session.StepUntil(() => Session.Scene.AllBelow<ItemWeighingPart>().Any(static part => part.InProgress) && Things.All(static thing => thing is { IsAtRest: true, IsInteractive: true }), 10));
    }

    private void FollowHelp()
    {
        var plate = Part.ScaleController.ScalePlates[0];
        // A thing whose node hangs on the plate is at place 0, the others are on the table.
        // NextStep gives null when nothing is left to do, so this may be called just while the
        // scale is unsolved.
        var step = WeighingHelp.NextStep([.. Things.Select(static thing => thing.Weight)], [.. Things.Select(thing => thing.Node.Parent == plate.Node ? 0 : WeighingHelp.Table)], 1, Part.ScaleController.TargetWeight)!.Value;
        Drop(Things[step.Thing], new(0, 2));
    }
}
