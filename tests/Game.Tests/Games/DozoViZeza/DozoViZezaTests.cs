/*
 * Checks the cooking game, in which guests queue up, have their wishes filled from bowls and then
 * sit down to a feast. Tests of the whole game open a level, wait until `CanCook` holds and then
 * move food by clicks, taps or pulls; `ServeNext` and `ServePieces` do this for a whole guest.
 * `Plate.Wish` links the steps: it decides which bowl `Wanted` returns and takes in what was
 * added. The remaining tests call the drawing of queues and wishes, the plate layout and the bite
 * pictures directly, with fixed seeds where chance is involved.
 */
using Activities.DozoViZeza;
using Wumbles.Characters;

namespace Wumbles.Game.Tests.Games.DozoViZeza;

public sealed class DozoViZezaTests() : ActivityTest<DozoViZezaController>(ActivityName.DozoViZeza)
{
    private DozoViZezaPartsController Parts => Session.Scene.GetBelow<DozoViZezaPartsController>()!;

    private Plate Plate => Parts.Plate;

    private bool CanCook => Parts.ContainersController.AreControlsEnabled;

    /// <summary>
    /// Searched anew on each read, so it can switch to another bowl once a food is complete. It
    /// throws if there is no wish or nothing is needed any more; the waiting conditions therefore
    /// ask `CanCook` first.
    /// </summary>
    private Container Wanted => Parts.ContainersController.SpawnedContainers.First(container => Plate.Wish!.NeededIngredients.GetValueOrDefault(container.Food) > 0);

    [Theory]
    [InlineData(1, 3)]
    [InlineData(5, 4)]
    public void EveryGuestSitsAtTheFeastWithWhatItWasGiven(int level, int guests)
    {
        Open(level);
        for (var i = 0; i < guests; i++)
            ServeNext();
        Assert.True(Session.StepUntil(() => Session.Scene.AllBelow<Diner>().Count() == guests, 10));
        // Pairs diners with wishes by position, then compares sorted names, since the order on the
        // dish does not matter. The child called "Picture" is not food and is skipped.
        Assert.All(Session.Scene.AllBelow<Diner>().Zip(Parts.Wishes), seat =>
            Assert.Equal(seat.Second.Pieces.Select(food => $"{food.Name}").Order(), seat.First.Dish.Children.Select(piece => piece.Name).Where(name => name != "Picture").Order()));
        Session.StepFor(2.2f); // they have come up by then
        Assert.All(Parts.QueueController.SpawnedWumbles, guest => Assert.True(guest.Node.ActiveInTree));
    }

    /// <summary>However long the queue is, there are no more pieces than the bowls hold.</summary>
    [Fact]
    public void WhatAGuestHasCarriedOffComesBackIntoItsBowl()
    {
        Open(8);
        ServeNext();
        Assert.True(Session.StepUntil(() => CanCook, 10));
        // Six bowls with seven pieces each make 42. Inactive pieces are counted too, so a spare
        // one hidden somewhere would be noticed.
        Assert.Equal(6 * 7, Session.Scene.AllBelow<Ingredient>(inactiveToo: true).Count());
        Assert.All(Parts.ContainersController.SpawnedContainers, static bowl => Assert.Equal(7, bowl.Node.AllBelow<Ingredient>().Count()));
        Session.StepFor(1);
        Assert.All(Session.Scene.AllBelow<Ingredient>(), static piece => Assert.True(piece is { IsAdded: false, IsInteractive: true, Node.Scale.X: > 0.4f and < 0.5f }));
        // Serving another guest shows that the returned pieces can really be used again.
        ServeNext();
    }

    [Fact]
    public void TheMainCharacterOftenWaitsInTheQueueAndNeverTwice()
    {
        Open(1);
        // The fixed seed makes the 200 queues the same on each run. The character must be in at
        // least 160 of them but missing from at least one.
        var random = new Random(5);
        var queues = Enumerable.Range(0, 200).Select(_ => QueueController.DrawSkins(3, random)).ToArray();
        Assert.All(queues, static skins => Assert.Equal(3, skins.Distinct().Count()));
        Assert.InRange(queues.Count(static skins => skins.Contains(WumbleSkins.MidnightFluff)), 160, 199);
    }

    [Fact]
    public void NoPieceHidesAnother()
    {
        var foods = Food.All.Take(2).ToArray();
        for (var count = 1; count <= 10; count++)
        {
            // Splits the count over two foods, the first getting the odd piece: 5 becomes 3 and 2,
            // and 1 becomes 1 and 0.
            var wish = new Wish([(foods[0], (count + 1) / 2), (foods[1], count / 2)]);
            foreach (var food in wish.Pieces)
                wish.Add(food);
            var places = Enumerable.Range(0, count).Select(i => PlateLayout.PlaceOf(wish, i)).ToArray();
            for (var i = 0; i < count; i++)
            {
                // Compares a piece only with later ones, so each pair is checked once. The
                // distance needed grows with the scale at which the pieces are drawn.
                Assert.All(places.Skip(i + 1), other => Assert.True(Vector2.Distance(places[i].At, other.At) > 1.6f * other.Scale, $"{i} of {count}"));
                Assert.InRange(places[i].At.Length(), 0, 2.3f);
            }
        }
    }

    /// <summary>Other foods, as many of the first one, of the second and so on.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(8)]
    public void AllGuestsWantTheSameAmounts(int level)
    {
        Open(level);
        // Turns a wish into its amounts in order of first appearance: three of one food and one of
        // another give [3, 1]. A shorter wish must match the beginning of the longest, so [3, 1]
        // fits [3, 1, 2].
        int[][] amounts = [.. Parts.Wishes.Select(wish => wish.Pieces.CountBy(static food => food).Select(static food => food.Value).ToArray())];
        var most = amounts.MaxBy(static wish => wish.Length)!;
        Assert.All(amounts, wish => Assert.Equal(most.Take(wish.Length), wish));
        Assert.All(Parts.Wishes, static wish => Assert.InRange(wish.Pieces.Count, 1, 10));
    }

    /// <summary>Up to all of them, as long as the thought and the plate have room.</summary>
    [Theory]
    [InlineData(3, 1, 1, 3)]
    [InlineData(4, 1, 2, 4)]
    [InlineData(5, 2, 1, 5)]
    [InlineData(5, 2, 2, 4)]
    [InlineData(6, 2, 5, 2)]
    public void AWishHasFoodsFromAnyNumberOfBowls(int bowls, int least, int ofEach, int most)
    {
        var random = new Random(3);
        var menu = Food.Choose(bowls, random);
        // Collects how many kinds the 100 wishes contain; each number from `least` to `most` must
        // occur. Six bowls with 5 of each leave only 2 kinds, which are 10 pieces, while five
        // bowls with 2 of each give 2, 3 or 4.
        var kinds = Enumerable.Range(0, 100).Select(_ => Wish.Draw(menu, [.. Enumerable.Repeat(ofEach, bowls)], least, random).NeededIngredients.Count);
        Assert.Equal(Enumerable.Range(least, most - least + 1), kinds.Distinct().Order());
    }

    [Fact]
    public void AWishForMoreThanABowlHoldsCanBeServed()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => CanCook, 20));
        // `Wanted` is still evaluated against the old wish here, so the new one asks for a food
        // that has a bowl.
        Plate.Wish = new([(Wanted.Food, 9)]);
        ServePieces(() => Plate.IsPlatePrepared);
        Assert.Equal(9, Plate.Wish.AddedIngredients.Count);
    }

    [Fact]
    public void APullAtAPieceTakesNoOtherAlong()
    {
        Open(8);
        Assert.True(Session.StepUntil(() => CanCook && Wanted.Next() != null, 20));
        Session.StepFor(1);
        var asked = new List<int>();
        Plate.OnIngredientAddAttempt += (_, count) => asked.Add(count);
        var finger = Session.MainCamera!.WorldToScreen(Wanted.Next()!.Node.WorldPosition);
        var plate = Session.MainCamera.WorldToScreen(Plate.Node.WorldPosition);
        Session.Input.Press(finger);
        // Moves in small steps with time between them, so the game sees a slow pull rather than a
        // jump. At the end there must have been a single attempt, for one piece.
        for (var i = 0; i <= 10; i++)
        {
            Session.StepFor(0.05f);
            Session.Input.Move(Vector2.Lerp(finger, plate, i / 10f));
        }
        Session.Input.Release(plate);
        Session.StepFor(1);
        Assert.Equal([1], asked);
    }

    [Fact]
    public void ASecondTapOnTheRightFoodIsNoMistake()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => CanCook && Wanted.Next() != null, 20));
        Session.StepFor(1);
        var asked = new List<int>();
        Plate.OnIngredientAddAttempt += (_, count) => asked.Add(count);
        // Kept in a variable because `Wanted` would leave this bowl once its food is complete, and
        // the extra tap has to hit the same one.
        var bowl = Wanted;
        // Counts down to 0 inclusive, which is one tap more than needed: for 2 wanted pieces there
        // are 3 taps.
        for (var wanted = Plate.Wish!.NeededIngredients[bowl.Food]; wanted >= 0; wanted--)
        {
            Tap(RobotTouch.OnScreen(bowl.Next()!.Node));
            Session.StepFor(0.1f);
        }
        Assert.DoesNotContain(0, asked);
    }

    /// <summary>From the bowl's rim, its front and the gap that the piece before has left.</summary>
    [Fact]
    public void APullAnywhereOnABowlTakesTheNextPiece()
    {
        Open(8);
        Assert.True(Session.StepUntil(() => CanCook && Wanted.Next() != null, 20));
        Session.StepFor(1);
        var bowl = Wanted;
        var plate = Session.MainCamera!.WorldToScreen(Plate.Node.WorldPosition);
        for (var pull = 1; pull <= Plate.Wish!.Pieces.Count(food => food == bowl.Food); pull++)
        {
            // Each pull starts 0.2 higher in the bowl's own space than the one before, so
            // different spots are gripped. Whatever the spot, the plate must have gained exactly
            // one piece afterwards.
            var finger = Session.MainCamera.WorldToScreen(bowl.Node.ToWorld(new(0, 0.2f * pull, 0)));
            Session.Input.Press(finger);
            Session.StepFor(0.1f);
            for (var i = 1; i <= 10; i++)
            {
                Session.Input.Move(Vector2.Lerp(finger, plate, i / 10f));
                Session.StepFor(0.05f);
            }
            Session.Input.Release(plate);
            Session.StepFor(1);
            Assert.Equal(pull, Plate.Wish.AddedIngredients.Count);
        }
    }

    [Fact]
    public void EveryBiteIsSeenOnEveryFood()
    {
        foreach (var food in Food.All)
        {
            // Every fourth byte is an alpha value, so the sum tells how much of the food is still
            // visible at each stage.
            var left = BittenFood.StagesOf(food.Picture).Select(stage => Drawings.ReadPixels(stage).Bytes.Where((_, i) => i % 4 == 3).Sum(alpha => (float)alpha)).ToArray();
            // A bite has to take away more than a tenth of the whole food and leave more than a
            // tenth. From 1000, the first bite must end below 900 and above 100.
            for (var bite = 1; bite < left.Length; bite++)
                Assert.True(left[bite] < left[bite - 1] - 0.1f * left[0] && left[bite] > 0.1f * left[0], $"{food.Name} after bite {bite}");
        }
    }

    /// <summary>As fast as a child can tap.</summary>
    private void ServeNext()
    {
        // Remembers how many wishes were fulfilled before, so the loop stops after one more guest,
        // whichever turn it is.
        var served = Parts.Wishes.Count(wish => wish.IsFulfilled);
        ServePieces(() => Parts.Wishes.Count(wish => wish.IsFulfilled) > served);
    }

    private void ServePieces(Func<bool> isEnough)
    {
        while (!isEnough())
        {
            // A bowl may have no piece ready for a while, and controls can be off between guests.
            // Waiting for both before each click keeps `Next()` from being null on the following
            // line.
            Assert.True(Session.StepUntil(() => CanCook && Wanted.Next() != null, 20));
            Wanted.Next()!.Click();
        }
    }
}
