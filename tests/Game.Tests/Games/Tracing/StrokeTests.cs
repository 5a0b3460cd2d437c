/*
 * Leads a simulated finger along letters and numbers and checks when the Wumble follows, when it
 * waits and when a stroke counts as written. The constructor sets up camera, Wumble and
 * controller; Start then picks an entry and writes the strokes before the one in question. From
 * there a case presses, moves by Lead, LeadStraight or a loop of its own, and reads wumble.Spline,
 * Progress and isDone. The spline changes when the letter goes on to its next stroke, so whoever
 * still needs the old one keeps it in a local. The last three cases look at the stroke data
 * without a finger.
 */
using Activities.Tracing;
using Wumbles.Characters;

namespace Wumbles.Game.Tests.Games.Tracing;

/// <summary>A finger on the letters themselves, without the game around them.</summary>
public sealed class StrokeTests : GameTest
{
    /// <summary>
    /// Letters come first, then numbers. Lookups by text take the first match, so two entries with
    /// the same text would leave the second one untested.
    /// </summary>
    private static readonly IReadOnlyList<TracingCollectionGenericData> all = ListAll();

    // Wherever a quicker or wider scribble got through, this one did as well.
    private const float ScribbleSpeed = 10; // world units a second
    /// <summary>
    /// Also used to number the rows in Scribble, which decides the direction of each.
    /// </summary>
    private const float ScribbleGap = 0.3f;

    /// <summary>
    /// Lead and LeadStraight turn this into a number of steps, so a longer way takes more frames
    /// and not a quicker finger.
    /// </summary>
    private const float QuickStep = 0.2f; // in a frame

    private readonly TracingController letter;
    private readonly SplineDraggingObject wumble;
    /// <summary>
    /// The fixed seed gives a case the same tremble on each run, so a failure can be repeated.
    /// </summary>
    private readonly Random random = new(3);
    /// <summary>
    /// Set by the callback that Start hands over, and not reset there. A case that starts twice has
    /// to find it still false in between.
    /// </summary>
    private bool isDone;

    /// <summary>
    /// Gives the controller the very entries from which Start takes its names.
    /// </summary>
    private sealed class Everything : TracingCollectionDatasetBase
    {
        public override IReadOnlyList<TracingCollectionGenericData> BaseDataCollections => all;
    }

    public StrokeTests()
    {
        // OnScreen needs Session.MainCamera, so there has to be a camera before a finger can be
        // placed.
        Session.Scene.Add("Camera").Add(new Camera());
        var node = Session.Scene.Add("Letter");
        wumble = TracingFollower.Add(node, WumbleSkins.BeeFluff);
        letter = node.Add(new TracingController { DraggingObj = wumble, SplineDataSet = new Everything() });
        Session.Step();
    }

    /// <summary>Once unhurried, once as quick as children get; in world units a second.</summary>
    public static MatrixTheoryData<string, float> Hands => new(all.Select(entry => entry.Text), [7, 20]);

    public static TheoryData<string> Texts => [.. all.Select(entry => entry.Text)];

    /// <summary>Their pictures belong to a game, and none runs yet when the cases are listed.</summary>
    private static TracingCollectionGenericData[] ListAll()
    {
        using var session = new Session();
        return [.. new TracingLetterCollectionDataset().BaseDataCollections, .. new TracingNumberCollectionDataset(1, 20).BaseDataCollections];
    }

    /// <param name="written">How many of its strokes are finished already.</param>
    private void Start(string text, int written = 0)
    {
        // The cases name an entry by its text, but the controller wants its CollectionName.
        letter.SetCollectionData(all.First(entry => entry.Text == text).CollectionName);
        letter.StartTracing(() => isDone = true);
        Session.StepFor(0.5f);
        // Earlier strokes are written by finger as well. With `written` at 1 the Wumble then
        // stands on the stroke with index 1.
        for (var i = 0; i < written; i++)
            FinishStroke();
    }

    /// <summary>
    /// Strokes lie in the letter's own space, so a place goes through its node to the world and
    /// from there to the screen. `default` is therefore the letter's origin, where several cases
    /// let go of the finger away from the end of the stroke.
    /// </summary>
    private Vector2 OnScreen(Vector2 place) => Session.MainCamera!.WorldToScreen(letter.Node.ToWorld(place.WithZ(0)));

    /// <summary>
    /// Runs each stroke at an even speed while the finger swings to both sides of it, by up to 30
    /// on the screen in a wave and up to 10 more at random.
    /// </summary>
    [Theory]
    [MemberData(nameof(Hands))]
    public void ATremblingHandGetsToTheEnd(string text, float speed)
    {
        Start(text);
        for (var strokes = 0; !isDone; strokes++)
        {
            Assert.True(strokes < 10, "It has no end.");
            var stroke = wumble.Spline!;
            var seconds = stroke.Length / speed;
            var start = wumble.Progress; // after the loop of a 9 it is led on a little at once
            Session.Input.Press(OnScreen(stroke.At(start)));
            // Time starts where the Wumble already is: a stroke of 14 units at speed 7 takes 2
            // seconds, so a progress of 0.1 begins at 0.2 seconds.
            for (var time = start * seconds; time < seconds; time += Clock.StepSeconds)
            {
                var t = time / seconds;
                var tremble = MathF.Sin(time * 25) * 30 + random.Range(-10f, 10f);
                var side = stroke.DirectionAt(t);
                // Turns the direction by a right angle, (1, 0) into (0, 1), so that the tremble
                // leads off the line and not along it.
                Session.Input.Move(OnScreen(stroke.At(t)) + new Vector2(-side.Y, side.X) * tremble);
                Session.Step();
                // The Wumble may be without the finger only in the first 2% of the way, from 95%
                // on, or when the letter has already gone on to another stroke.
                Assert.True(wumble.TracingStarted || wumble.Spline != stroke || t < start + 0.02f || wumble.Progress >= 0.95f, $"The Wumble was lost at {t}.");
            }
            Session.Input.Release(OnScreen(stroke.At(1)));
            Session.StepFor(0.4f);
            // The last stroke ends in isDone, an earlier one in a new spline. If neither has
            // happened, the stroke wasn't accepted.
            Assert.True(isDone || wumble.Spline != stroke, $"Stroke {strokes} of {text} stayed at {wumble.Progress}.");
        }
    }

    /// <summary>And doesn't stop at every step, as if it had lost the finger.</summary>
    [Fact]
    public void ItWalksBesideASlowFinger()
    {
        const float Speed = 0.5f; // world units a second
        Start("O");
        var (stroke, stops, wasWalking) = (wumble.Spline!, 0, false);
        Session.Input.Press(OnScreen(stroke.At(0)));
        // Three units at half a unit a second: the finger is watched for about six seconds, step
        // by step.
        for (var way = 0f; way < 3; way += Speed * Clock.StepSeconds)
        {
            Session.Input.Move(OnScreen(stroke.At(way / stroke.Length)));
            Session.Step();
            var isWalking = wumble.ObjectAnimator.Wumble.AnimationState[(int)SpineAnimationTrack.Direction]!.Clip!.Name.EndsWith("Walking", StringComparison.Ordinal);
            // Only a change from walking to something else counts, so the steps before it first
            // sets off are no stops.
            stops += wasWalking && !isWalking ? 1 : 0;
            wasWalking = isWalking;
        }
        // Without this, a Wumble that never walked would pass with zero stops.
        Assert.True(wasWalking);
        Assert.Equal(0, stops);
    }

    [Theory]
    [MemberData(nameof(Texts))]
    public void ScribblingAcrossFinishesNothing(string text)
    {
        // Start runs again for the second direction, and the check at the end of the first makes
        // sure that isDone is still false by then.
        foreach (var isUpright in new[] { false, true })
        {
            Start(text);
            Scribble(isUpright);
            Assert.False(isDone, $"{text} was scribbled full, {(isUpright ? "upright" : "level")}.");
        }
    }

    [Theory]
    [InlineData("O")]
    [InlineData("8")]
    [InlineData("10")]
    public void WhoTurnsBackFromTheWrongWayIsTakenUpAtOnce(string text)
    {
        Start(text);
        // The 1 has to be written first, as only the 0 after it comes back to its own beginning.
        if (text == "10")
            FinishStroke();
        var stroke = wumble.Spline!;
        Session.Input.Press(OnScreen(stroke.At(0)));
        Session.Step();
        Lead(stroke, 1, 1 - 1.8f / stroke.Length); // it ends where it begins: this is the wrong way round
        Assert.Equal(0, wumble.Progress);
        Assert.False(wumble.TracingStarted);
        // Still the same touch: it goes back the 1.8 units to where end and beginning meet, then
        // 0.4 of the stroke the right way. Progress has to be near 0.4 at once, without a new
        // press.
        Lead(stroke, 1 - 1.8f / stroke.Length, 1);
        Lead(stroke, 0, 0.4f);
        Assert.True(wumble.TracingStarted);
        Assert.InRange(wumble.Progress, 0.3f, 0.5f);
    }

    [Theory]
    [InlineData("D")]
    [InlineData("1")]
    [InlineData("8")]
    public void TheArrowTakesHoldAsTheWumbleDoes(string text)
    {
        const float Arrow = 1.9f; // ahead
        Start(text);
        var stroke = wumble.Spline!;
        // Twice the arrow's distance, 3.8 units along the stroke. A finger that rests there must
        // not draw the Wumble to it.
        Session.Input.Press(OnScreen(stroke.At(2 * Arrow / stroke.Length)));
        Session.StepFor(0.3f);
        Session.Input.Release(OnScreen(default));
        Session.StepFor(0.1f);
        Assert.Equal(0, wumble.Progress); // or one could tap one's way through

        var start = Arrow / stroke.Length;
        // Now the press is at the arrow, 1.9 units ahead of the Wumble, and from here the finger
        // has to take it along to about 0.9.
        Session.Input.Press(OnScreen(stroke.At(start)));
        Session.Step();
        Lead(stroke, start, 0.9f);
        Assert.True(wumble.TracingStarted);
        Assert.InRange(wumble.Progress, 0.8f, 1);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // a quick hand runs past the end, and leaves the Wumble behind
    public void WhoLetsGoWithTheWumbleOnTheStarHasFinished(bool isLost)
    {
        Start("O");
        var stroke = wumble.Spline!;
        Session.Input.Press(OnScreen(stroke.At(0)));
        // Stops 1.4 units before the end, so the stroke is still open and it is the release that
        // has to finish it.
        Lead(stroke, 0, 1 - 1.4f / stroke.Length);
        if (isLost)
        {
            // Far enough off the stroke for the Wumble to lose the finger. The release must finish
            // the stroke all the same.
            Session.Input.Move(OnScreen(stroke.At(1) + new Vector2(3, 3)));
            Session.StepFor(0.2f);
            Assert.False(wumble.TracingStarted);
        }
        Session.Input.Release(OnScreen(stroke.At(1)));
        Session.StepFor(0.1f);
        Assert.True(isDone);
    }

    [Fact]
    public void AQuickHandWritesTheNineInOneGo()
    {
        Start("9");
        Session.Input.Press(OnScreen(wumble.Spline!.At(0)));
        Lead(wumble.Spline, 0, 1);
        // The spline is read anew here and is now the tail, though the finger was never lifted. In
        // the call before, Lead kept the loop it was given even when the letter went on.
        Lead(wumble.Spline, 0.25f, 1); // a loop ends beside the beginning of its tail
        Assert.True(isDone);
    }

    /// <summary>Whoever lets go just before it sees where to go on, and may go straight there.</summary>
    [Theory]
    [InlineData("1", 0)]
    [InlineData("3", 0)]
    [InlineData("5", 0)]
    [InlineData("B", 1)]
    [InlineData("V", 0)]
    public void TheArrowLeadsRoundACornerFromBesideTheWumble(string text, int index)
    {
        const float Before = 1.1f;
        Start(text, index);
        var stroke = wumble.Spline!;
        // CornerAfter takes and returns a distance along the stroke, while At wants a share from 0
        // to 1; hence the divisions by Length.
        var corner = stroke.CornerAfter(0);
        Session.Input.Press(OnScreen(stroke.At(0)));
        Session.Step();
        Lead(stroke, 0, (corner - Before) / stroke.Length);
        Session.Input.Release(OnScreen(default));
        Session.StepFor(1);
        var (place, arrow) = (stroke.At(wumble.Progress), letter.StrokeControllers[index].Next);
        // Measured straight through the air and not along the stroke, since the finger will take
        // the direct way round the corner.
        Assert.InRange(Vector2.Distance(place, arrow), 1.6f, 2);
        // The Wumble has to wait where the finger left it, 1.1 units before the corner, give or
        // take 0.1.
        Assert.InRange(wumble.Progress * stroke.Length, corner - Before - 0.1f, corner - Before + 0.1f);

        Session.Input.Press(OnScreen(place));
        for (var way = 0f; way <= 1; way += 0.05f)
        {
            Session.Input.Move(OnScreen(Vector2.Lerp(place, arrow, way)));
            Session.Step();
        }
        // From 1.1 units before the corner it must have come to within 0.4 of it, or beyond.
        Assert.InRange(wumble.Progress * stroke.Length, corner - 0.4f, stroke.Length);
    }

    [Theory]
    [InlineData("2", 0)]
    [InlineData("3", 0)]
    [InlineData("B", 1)] // both bows in one go, without touching the stem
    [InlineData("K", 1)]
    [InlineData("Z", 0)]
    public void WhoCutsACornerTakesTheWumbleRoundIt(string text, int index)
    {
        const float Cut = 1.6f; // before and behind it
        Start(text, index);
        var stroke = wumble.Spline!;
        Session.Input.Press(OnScreen(stroke.At(0)));
        Session.Step();
        var from = 0f;
        // Ends when CornerAfter gives the stroke's length or more. With a corner at 5 on a stroke
        // of 10 units, the finger follows to 3.4, goes straight to the place at 6.6 and follows
        // again from there.
        for (var corner = stroke.CornerAfter(0); corner < stroke.Length; corner = stroke.CornerAfter(corner))
        {
            Lead(stroke, from, (corner - Cut) / stroke.Length);
            // Has to be set before LeadStraight, which heads for it, and is also where the next
            // round or the last Lead begins.
            from = (corner + Cut) / stroke.Length;
            LeadStraight(stroke.At((corner - Cut) / stroke.Length), stroke.At(from));
        }
        Lead(stroke, from, 1);
        Assert.True(isDone);
    }

    [Theory]
    [InlineData("4")]
    [InlineData("N")]
    [InlineData("X")]
    public void WhoWritesAStrokeAgainFromItsTopTakesTheWaitingWumbleAlong(string text)
    {
        Start(text);
        var stroke = wumble.Spline!;
        // The first round leaves the Wumble waiting halfway. The second presses at the top again,
        // not at the Wumble, and has to pick it up on the way to the end.
        foreach (var end in new[] { 0.5f, 1 })
        {
            Session.Input.Press(OnScreen(stroke.At(0)));
            Session.Step();
            Lead(stroke, 0, end);
            Session.Input.Release(OnScreen(default));
            Session.StepFor(0.5f);
        }
        Assert.NotEqual(stroke, wumble.Spline);
    }

    [Fact]
    public void TheBowOfAnRLeadsOnToItsLeg()
    {
        const float Early = 1.8f; // before the stem
        Start("R");
        FinishStroke();
        // The leg comes from the controllers because wumble.Spline still holds the bow, and the
        // finger will head for the leg before the bow is written out.
        var (bow, leg) = (wumble.Spline!, letter.StrokeControllers[2].SplineData);
        Session.Input.Press(OnScreen(bow.At(0)));
        Session.Step();
        Lead(bow, 0, 1 - Early / bow.Length);
        // Leaves the bow 1.8 units early and joins the leg a fifth of the way down, all in one
        // touch. Both strokes have to count.
        LeadStraight(bow.At(1 - Early / bow.Length), leg.At(0.2f));
        Lead(leg, 0.2f, 1);
        Assert.True(isDone);
    }

    /// <summary>Down a bit, over to the last leg, and on.</summary>
    [Fact]
    public void ALineStraightAcrossAnMFinishesNothing()
    {
        const float Height = 0.6f;
        Start("M");
        FinishStroke();
        var stroke = wumble.Spline!;
        // A height 60% of the way up the stroke's bounds: with Y at -3 and a height of 6 it is
        // 0.6.
        var level = stroke.Bounds.Y + Height * stroke.Bounds.Height;
        var places = Enumerable.Range(0, 1001).Select(i => i / 1000f).ToArray();
        var leave = places.First(t => stroke.At(t).Y < level);
        // The last place at that height is on the last leg. The samples have to be fine enough not
        // to jump the band of 0.05 to either side: on a stroke of 20 units they are 0.02 apart.
        var end = places.Last(t => MathF.Abs(stroke.At(t).Y - level) < 0.05f);
        Session.Input.Press(OnScreen(stroke.At(0)));
        Session.Step();
        Lead(stroke, 0, leave);
        LeadStraight(stroke.At(leave), stroke.At(end));
        Lead(stroke, end, 1);
        Session.Input.Release(OnScreen(default));
        Session.StepFor(0.1f);
        Assert.False(isDone);
    }

    /// <summary>Round both halves at once, as one writes a D: that has no waist.</summary>
    [Theory]
    [InlineData("3", 0)]
    [InlineData("B", 1)]
    public void OneBowIsNoThree(string text, int index)
    {
        Start(text, index);
        var stroke = wumble.Spline!;
        var corner = stroke.CornerAfter(0) / stroke.Length;
        // Each half is searched for its own outermost place. The straight line between the two
        // leaves out the corner in the middle, which is what a D would do.
        var (upper, lower) = (Rightmost(0, corner), Rightmost(corner, 1));
        Session.Input.Press(OnScreen(stroke.At(0)));
        Session.Step();
        Lead(stroke, 0, upper);
        LeadStraight(stroke.At(upper), stroke.At(lower));
        Lead(stroke, lower, 1);
        Session.Input.Release(OnScreen(default));
        Session.StepFor(0.1f);
        Assert.False(isDone);

        float Rightmost(float from, float to) => Enumerable.Range(0, 101).Select(i => Maths.Lerp(from, to, i / 100f)).MaxBy(t => stroke.At(t).X);
    }

    /// <summary>
    /// The finger touches nothing but the end of the stroke, for a tenth of a second. However near
    /// that is to the Wumble, progress has to stay at 0.
    /// </summary>
    [Theory]
    [InlineData("E", 1)]
    [InlineData("Q", 1)]
    public void ATapOnTheStarOfAShortStrokeIsNotWriting(string text, int index)
    {
        Start(text, index);
        var stroke = wumble.Spline!;
        Session.Input.Press(OnScreen(stroke.At(1)));
        Session.StepFor(0.1f);
        Session.Input.Release(OnScreen(stroke.At(1)));
        Session.StepFor(0.1f);
        Assert.Equal((stroke, 0), (wumble.Spline, wumble.Progress));
        Assert.False(isDone);
    }

    [Theory]
    [InlineData("I", 1)]
    [InlineData("Q", 1)]
    public void AFingerThatRestsOnTheStarOfAShortStrokeHasArrived(string text, int index)
    {
        const float Short = 0.2f;
        Start(text, index);
        var stroke = wumble.Spline!;
        Session.Input.Press(OnScreen(stroke.At(0)));
        Session.Step();
        Lead(stroke, 0, 1 - Short / stroke.Length);
        // The finger stays down, 0.2 units short of the end. Arriving has to be enough here,
        // without a release.
        Session.StepFor(1);
        Assert.True(isDone || wumble.Spline != stroke);
    }

    /// <summary>
    /// Writes whichever stroke is current and needs the finger to be up. The stroke is kept in a
    /// local because the letter may go on to the next one before the release, which still belongs
    /// to the old end.
    /// </summary>
    private void FinishStroke()
    {
        var stroke = wumble.Spline!;
        Session.Input.Press(OnScreen(stroke.At(0)));
        Lead(stroke, 0, 1);
        Session.Input.Release(OnScreen(stroke.At(1)));
        Session.StepFor(0.4f);
    }

    private void LeadStraight(Vector2 from, Vector2 to)
    {
        // A way of 0.5 units gives the shares 0, 0.4 and 0.8, so the last place may be less than a
        // step short of `to`. The maximum keeps the division sound when both places are the same:
        // the share is then 1.
        for (var way = 0f; way <= 1; way += QuickStep / MathF.Max(Vector2.Distance(from, to), QuickStep))
        {
            Session.Input.Move(OnScreen(Vector2.Lerp(from, to, way)));
            Session.Step();
        }
    }

    /// <summary>As quick as children get.</summary>
    private void Lead(SplineData stroke, float from, float to)
    {
        // Works in both directions and expects the finger to be down already. From 0 to 0.45 of a
        // stroke of 10 units takes 23 steps; the first is already a little past `from`, the last
        // exactly on `to`. With `from` equal to `to` there are no steps, and no time passes.
        var steps = (int)MathF.Ceiling(MathF.Abs(to - from) * stroke.Length / QuickStep);
        for (var i = 1; i <= steps; i++)
        {
            Session.Input.Move(OnScreen(stroke.At(Maths.Lerp(from, to, i / (float)steps))));
            Session.Step();
        }
    }

    /// <summary>To and fro over all of the letter, beginning on the Wumble, and once more.</summary>
    private void Scribble(bool isUpright)
    {
        Session.Input.Press(OnScreen(wumble.Spline!.At(0)));
        Session.Step();
        for (var pass = 0; pass < 3; pass++)
        {
            for (var row = -4f; row < 4; row += ScribbleGap)
            {
                // Neighbouring rows run in opposite directions: -4 / 0.3 rounds to -13, which is
                // odd, and the next row to -12, which is even. Rounding is needed as the rows are
                // summed up in floats, and comparing with 0 also suits the remainder -1 of
                // negative odd numbers.
                var isBack = (int)MathF.Round(row / ScribbleGap) % 2 == 0;
                for (var way = -4f; way < 4; way += ScribbleSpeed * Clock.StepSeconds)
                {
                    var place = new Vector2(isBack ? -way : way, -row);
                    // Level rows go from top to bottom. Upright, the axes are swapped, so the row
                    // at -4 becomes a column at x = -4 and they go from left to right.
                    Session.Input.Move(OnScreen(isUpright ? new(-place.Y, -place.X) : place));
                    Session.Step();
                }
            }
        }
        Session.Input.Release(OnScreen(default));
        Session.Step();
    }

    /// <summary>Only where a stroke comes round to its own way, the Wumble has to leave that place first.</summary>
    [Theory]
    [MemberData(nameof(Texts))]
    public void EachStrokeShowsItsEnd(string text)
    {
        foreach (var part in all.First(entry => entry.Text == text).TracingParts)
        {
            foreach (var (i, stroke) in part.Strokes.Index())
            {
                // Judged by the part and not by the whole text, so a number of several digits may
                // have a round one beside a straight one.
                var isRound = i == 0 && "OQ0689".Contains(part.PartData.PartName);
                // Zero or less means that the star can be seen from the outset, so there is no
                // lower limit. A round first stroke may take up to half its length.
                Assert.InRange(new WayAhead(stroke).StarSeenFrom / stroke.Length, float.NegativeInfinity, isRound ? 0.5f : 0);
            }
        }
    }

    /// <summary>A letter that is coloured all over looks finished.</summary>
    [Theory]
    [MemberData(nameof(Texts))]
    public void WhatIsStillToBeDrawnIsNotColouredYet(string text)
    {
        const float Rest = 1.7f; // whoever lets go nearer to the end has finished
        const float HalfPen = 0.56f;
        foreach (var part in all.First(entry => entry.Text == text).TracingParts)
        {
            foreach (var (i, stroke) in part.Strokes.Index())
            {
                // Everything coloured when the Wumble is 1.7 units from the end: the earlier
                // strokes in full, and this one up to there.
                var drawn = part.Strokes.Take(i).SelectMany(before => Places(before, 0, before.Length)).Concat(Places(stroke, 0, stroke.Length - Rest)).ToArray();
                // One place is enough, if it is more than half a pen away from all that is drawn:
                // there the letter still shows a gap.
                Assert.Contains(Places(stroke, stroke.Length - Rest, stroke.Length), place => drawn.All(other => Vector2.Distance(other, place) > HalfPen));
            }
        }

        static IEnumerable<Vector2> Places(SplineData stroke, float from, float to)
        {
            for (var distance = from; distance <= to; distance += 0.1f)
                yield return stroke.At(distance / stroke.Length);
        }
    }

    /// <summary>Dots show the way to the next turn. A large star further on would draw the child straight across the letter.</summary>
    [Theory]
    [InlineData("A", 0, true)]
    [InlineData("B", 0, true)]
    [InlineData("B", 1, false)]
    [InlineData("3", 0, false)]
    public void TheStarIsSmallUntilDotsLeadToIt(string text, int stroke, bool invitesAtOnce)
    {
        // At zero or below, the star invites from the beginning. The strokes with a corner on the
        // way have to hold it back until later.
        var way = new WayAhead(all.First(entry => entry.Text == text).TracingParts[0].Strokes[stroke]);
        Assert.Equal(invitesAtOnce, way.StarInvitesFrom <= 0);
    }
}
