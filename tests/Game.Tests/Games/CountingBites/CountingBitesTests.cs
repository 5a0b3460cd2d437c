/*
 * Plays the bite-counting game in a running session and checks its rules for food, wishes,
 * dragging and hints. A test opens a level first, because `Plate` and `Pieces` read the running
 * game. It then acts on pieces, either directly with `TryConsume` or through a simulated finger
 * with `Tap` and `Drag`, and lets game time pass with `StepFor` or `StepUntil`. The results are
 * read from the plate's remaining count, the slots of the thought bubble, the positions of nodes
 * and the hint hand.
 */
using Activities.CountingBites;

namespace Wumbles.Game.Tests.Activities.CountingBites;

public sealed class CountingBitesTests() : ActivityTest<CountingBitesController>(ActivityName.CountingBites)
{
    private CountingBitesPlate Plate => Game.Plate;

    /// <summary>
    /// The comparison reads as (piece's food == chosen food) == wanted, so `false` selects the
    /// foods that are not asked for. Pieces already being eaten are left out, which makes `[0]` an
    /// untouched piece. The array is a snapshot: call this again once the wish or a piece has
    /// changed.
    /// </summary>
    private Ingredient[] Pieces(bool wanted) =>
        [.. Plate.Node.AllBelow<Ingredient>().Where(piece => !piece.IsTryingConsume && piece.IngredientData == Plate.CurrentChosenIngredient == wanted)];

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(7)]
    [InlineData(10)]
    public void NoFoodLiesOnAnother(int level)
    {
        Open(level);
        Ingredient[] pieces = [.. Plate.Node.AllBelow<Ingredient>()];
        // Pieces of the same food share a sprite, so the pixels are read once per distinct sprite
        // and looked up from `Covers`.
        var pictures = pieces.Select(piece => piece.SpriteRenderer.Sprite!).Distinct().ToDictionary(sprite => sprite, sprite => Drawings.ReadPixels(sprite));
        foreach (var piece in pieces)
        {
            var dots = Dots(piece).ToArray();
            foreach (var other in pieces.Where(other => other != piece))
                Assert.False(dots.Any(dot => Covers(other, dot)), $"{piece.IngredientData!.IngredientName} and {other.IngredientData!.IngredientName}");
        }

        // Lays a grid of 21 by 21 points over the piece, from -10/20 to 10/20 of its width around
        // the centre, and keeps those that hit its own visible pixels. Transparent corners may
        // therefore overlap a neighbour.
        IEnumerable<Vector2> Dots(Ingredient piece) =>
            from x in Enumerable.Range(-10, 21)
            from y in Enumerable.Range(-10, 21)
            let dot = piece.Node.ToWorld(new Vector3(x, y, 0) / 20 * piece.SpriteRenderer.Size!.Value.X).XY()
            where Covers(piece, dot)
            select dot;

        // Turns a world point into a pixel of the piece's picture and asks whether that is more
        // than half opaque. The local position divided by the size runs from -0.5 to 0.5, so
        // adding 0.5 gives a share of the picture: the centre becomes (0.5, 0.5). The vertical
        // share is flipped because pixel rows count downwards, and the fourth byte of a pixel is
        // its alpha. Points outside the picture cover nothing.
        bool Covers(Ingredient piece, Vector2 dot)
        {
            var pixels = pictures[piece.SpriteRenderer.Sprite!];
            var share = piece.Node.ToLocal(dot.WithZ(0)).XY() / piece.SpriteRenderer.Size!.Value + new Vector2(0.5f);
            var (x, y) = ((int)(share.X * pixels.Width), (int)((1 - share.Y) * pixels.Height));
            return x >= 0 && y >= 0 && x < pixels.Width && y < pixels.Height && pixels.Bytes[4 * (y * pixels.Width + x) + 3] > 128;
        }
    }

    /// <summary>With all arms busy the rest is eaten on the spot. The last piece can be either.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.2f)]
    [InlineData(0.35f)]
    [InlineData(0.6f)]
    public void HoweverFastAFoodIsTappedTheNextOneComes(float pause)
    {
        Open(10);
        var first = Plate.CurrentChosenIngredient;
        // The pieces are collected before the first bite, so the loop still reaches all of them
        // while their state changes.
        foreach (var piece in Pieces(wanted: true))
        {
            piece.TryConsume();
            Session.StepFor(pause);
        }
        Assert.Equal(0, Plate.GetChosenIngredientCount);
        // The count is already 0 here, yet the next food may take up to 4 seconds to be chosen. By
        // then no tick of the old wish may be left.
        Assert.True(Session.StepUntil(() => Plate.CurrentChosenIngredient != first, 4));
        Assert.All(Game.CornerWumble.MindBubble.Slots, slot => Assert.False(slot.CheckmarkActive));
        Assert.Empty(Errors);
    }

    /// <summary>The pictures of a new wish come one by one. Whoever is faster sees them all, and the tick on the first.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.5f)]
    [InlineData(1)]
    public void ATapShowsTheWholeNewWish(float pause)
    {
        Open(10);
        var first = Plate.CurrentChosenIngredient;
        foreach (var piece in Pieces(wanted: true))
            piece.TryConsume();
        Assert.True(Session.StepUntil(() => Plate.CurrentChosenIngredient != first, 4));
        Session.StepFor(pause);
        // Read before the tap, which lowers the count. The bubble must go on showing the full
        // number, with the eaten one ticked.
        var wanted = Plate.GetChosenIngredientCount;

        Pieces(wanted: true)[0].TryConsume();

        var slots = Game.CornerWumble.MindBubble.Slots.Where(slot => slot.IsActive).ToArray();
        Assert.Equal(wanted, slots.Length);
        Assert.All(slots, slot => Assert.Equal(Plate.CurrentChosenIngredient!.IngredientSprite, slot.SlotImage.Sprite));
        // Two more seconds let any picture still on its way arrive. The slots must not have become
        // more or fewer, and the single tick must sit on the first.
        Session.StepFor(2);
        Assert.Equal(wanted, Game.CornerWumble.MindBubble.ActiveSlotsCount);
        Assert.Equal(slots[0], Assert.Single(slots, slot => slot.CheckmarkActive));
    }

    [Fact]
    public void AWrongPieceShakesEachTimeAndStays()
    {
        Open(1);
        var wrong = Pieces(wanted: false)[0];
        var home = wrong.Node.WorldPosition;
        var left = Plate.GetChosenIngredientCount;
        // The second round starts from a piece that has already shaken once, so a small shift left
        // over from the first would show up against `home`.
        for (var i = 0; i < 2; i++)
        {
            Tap(RobotTouch.OnScreen(wrong.Node));
            Assert.NotEqual(home, wrong.Node.WorldPosition);
            Session.StepFor(1);
            Assert.Equal(home, wrong.Node.WorldPosition);
        }
        Assert.Equal(left, Plate.GetChosenIngredientCount);
    }

    [Fact]
    public void WhileTheLastPieceIsChewedNothingIsWrong()
    {
        Open(1);
        foreach (var piece in Pieces(wanted: true))
            Tap(RobotTouch.OnScreen(piece.Node));
        // These taps come when the count is 0 but the old food is still the chosen one. Two wrong
        // taps with pieces still to eat bring the hand within 5 seconds, as
        // `AHandHelpsAChildWhoWaitsOrIsWrongAgain` checks, so the same span is watched here.
        for (var i = 0; i < 2; i++)
            Tap(RobotTouch.OnScreen(Pieces(wanted: false)[0].Node));
        Assert.Equal(0, Plate.GetChosenIngredientCount);
        Assert.False(Session.StepUntil(() => Session.Kept.GetBelow<HintHand>() is { IsAlive: true }, 5)); // as after two mistakes
    }

    [Fact]
    public void FoodCanBeCarriedToTheWumbleAndComesBackFromAnywhereElse()
    {
        Open(1);
        var right = Pieces(wanted: true)[0];
        var wrong = Pieces(wanted: false)[0];
        // Only X and Y are kept, so a difference in depth does not count as being away from home.
        var home = wrong.Node.WorldPosition.XY();
        var wumble = RobotTouch.OnScreen(Game.EatingEffect.Node);
        var left = Plate.GetChosenIngredientCount;

        Drag(RobotTouch.OnScreen(wrong.Node), wumble);
        Session.StepFor(1);
        Assert.Equal(home, wrong.Node.WorldPosition.XY());
        Drag(RobotTouch.OnScreen(wrong.Node), new(150, 1000)); // under the menu button
        Session.StepFor(1);
        Assert.Equal(home, wrong.Node.WorldPosition.XY());
        Drag(RobotTouch.OnScreen(wrong.Node), RobotTouch.OnScreen(right.Node)); // would hide it
        Session.StepFor(1);
        Assert.Equal(home, wrong.Node.WorldPosition.XY());

        Drag(RobotTouch.OnScreen(right.Node), wumble);
        // The count drops as soon as the piece is let go, while the piece itself may take up to 2
        // seconds to vanish.
        Assert.Equal(left - 1, Plate.GetChosenIngredientCount);
        Session.StepFor(2);
        Assert.False(right.Exists());
    }

    [Fact]
    public void ACountGoesByItselfAndTheNextOneDropsIn()
    {
        Open(1);
        var numbers = Game.PoppingNumbers;
        Assert.True(Session.StepUntil(() => Size() > 0, 30)); // how many are wanted
        var wanted = numbers.ScaleParentTransform.WorldPosition;
        Session.StepFor(2);
        foreach (var count in new[] { 9, 12 })
        {
            numbers.ShowNumberIncrementAnim(count);
            Session.StepFor(1.5f);
            Assert.True(Size() >= 1);
            Assert.True(Vector3.Distance(wanted, numbers.ScaleParentTransform.WorldPosition) > 5); // 3 wanted, 1 eaten: in one place that counts down
            // Reaching size 0 is not enough: after 2 more seconds it must still be 0, so the
            // number has not come back by itself. That also leaves the next count to start from
            // nothing.
            Assert.True(Session.StepUntil(() => Size() == 0, 5));
            Session.StepFor(2);
            Assert.Equal(0, Size());
        }

        float Size() => numbers.ScaleParentTransform.Scale.X;
    }

    [Fact]
    public void AFingerThatSlidesALittleStillTaps()
    {
        Open(1);
        var left = Plate.GetChosenIngredientCount;
        var place = RobotTouch.OnScreen(Pieces(wanted: true)[0].Node);
        // The finger travels about 67 units on the screen (60 across, 30 up or down) and must
        // still count as a tap, not as a drag that sends the piece home.
        Drag(place, place + new Vector2(60, 30));
        Assert.Equal(left - 1, Plate.GetChosenIngredientCount);
    }

    [Fact]
    public void AFingerBesideAPieceMeansIt()
    {
        Open(1);
        var left = Plate.GetChosenIngredientCount;
        var piece = Pieces(wanted: true)[0];
        // Points from the plate's centre outwards through the piece. With a home 3 right of and 4
        // above the centre, this is (0.6, 0.8), and the tap lands 1.2 units further out, at (3.72,
        // 4.96). The piece must not lie exactly on the centre, since a zero vector has no
        // direction.
        var away = Vector2.Normalize(piece.Home - Plate.Node.WorldPosition.XY()); // no other piece lies there
        Tap(Session.MainCamera!.WorldToScreen((piece.Home + away * 1.2f).WithZ(0)));
        Assert.Equal(left - 1, Plate.GetChosenIngredientCount);
    }

    /// <summary>
    /// Without a mistake the hand has up to 30 seconds to come; after two wrong taps it must be
    /// there within 5.
    /// </summary>
    [Theory]
    [InlineData(0, 30)]
    [InlineData(2, 5)]
    public void AHandHelpsAChildWhoWaitsOrIsWrongAgain(int mistakes, float seconds)
    {
        Open(1);
        for (var i = 0; i < mistakes; i++)
            Tap(RobotTouch.OnScreen(Pieces(wanted: false)[0].Node));
        Assert.True(Session.StepUntil(() => Session.Kept.GetBelow<HintHand>() is { IsAlive: true }, seconds));
        var hand = Session.Kept.GetBelow<HintHand>()!;
        Assert.Contains(Pieces(wanted: true), piece => Vector3.Distance(piece.Node.WorldPosition, hand.Place) < 1); // at its rim
        Tap(RobotTouch.OnScreen(Pieces(wanted: true)[0].Node));
        // Asks the very hand found before the tap, so a new one appearing later could not confuse
        // the result.
        Assert.False(hand.IsAlive);
    }
}
