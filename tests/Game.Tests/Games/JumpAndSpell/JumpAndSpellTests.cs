using Activities.JumpAndSpell;

namespace Wumbles.Game.Tests.Games.JumpAndSpell;

public sealed class JumpAndSpellTests() : ActivityTest<JumpAndSpellActivityManager>(ActivityName.JumpAndSpell_Plains)
{
    /// <summary>A child that drums on the arrows still gets every letter, in order, and never runs out of platforms.</summary>
    [Fact]
    public void DrummingBreaksNoWord()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => Game.Arrows.LeftArrowButton.IsInteractive, 20));
        for (var i = 0; i < 3000 && !Game.HasEnded; i++)
        {
            var arrow = i % 3 == 0 ? Game.Arrows.LeftArrowButton : Game.Arrows.RightArrowButton;
            Tap(arrow.Node.Rect!.OnScreen.Center);
            Assert.True(Game.Platforms.OutroPlatform != null || Game.Platforms.Platforms.Count > 5, "The platforms have run out.");
        }
        PlayToTheEnd(seed: 2);
    }

    /// <summary>Also when the window changes in mid-game, nothing leaves it, nothing lies over the name, and the letter is seen whole.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(740)] // 4 to 3
    [InlineData(1735)] // 21 to 9
    public void EverythingHasItsPlaceInEachWindow(float room)
    {
        Open(7);
        Assert.True(Session.StepUntil(() => Game.Arrows.LeftArrowButton.IsInteractive, 20));
        Session.Screen.Margin = new(room, 0);
        Session.StepFor(1);
        var frame = Game.Frame;
        Node[] buttons = [frame.UI.MenuButton!.Node, frame.UI.RestartButton!.Node, frame.UI.ProgressBarObject!, Game.Arrows.LeftArrowButton.Node, Game.Arrows.RightArrowButton.Node];
        var window = Rect.Around(Session.Screen.Size / 2, Session.Screen.WindowSize);
        var board = Game.Board.Node.Rect!.OnScreen;
        foreach (var place in buttons.Select(button => button.Rect!.OnScreen))
        {
            Assert.Equal(window, window.Union(place));
            Assert.False(board.Overlaps(place), $"{place} lies over the board, {board}.");
        }
        var top = Game.Platforms.NextLetter!.Letter!.WorldPosition + new Vector3(0, 0.65f * WorldPlatform.LetterSize / Sprite.PixelsPerUnit, 0); // with its rim, as it breathes
        Assert.True(Session.MainCamera!.WorldToScreen(top).Y < board.Y, "The board hides a part of the letter.");
    }

    /// <summary>Whichever way a child goes, there is soon a letter to aim at, and the word can be finished.</summary>
    [Fact]
    public void TheNextLetterIsSoonInSight()
    {
        for (var game = 0; game < 40; game++)
        {
            var platforms = Session.Scene.Add("Platforms").Add(new PlatformsManager { PlatformSprites = JumperThemeData.Of(ThemeType.Plains).PlatformSprites });
            LettersDistributor letters = null!;
            letters = new(LettersDataset.All.GetLettersData("Elephant"), Color.White, looksAhead: game % 2 == 0, Session.Random, () => letters.ForceAssignLetterToPlatform(platforms.TryFinishPlatformLayersGeneration()));
            var place = platforms.Begin();
            letters.AssignLetterToRandomPlatform(platforms, place);
            var unseen = 0;
            for (var jump = 0; !letters.AllLettersCollected; jump++)
            {
                Assert.True(jump < 200, "The word never ends.");
                var way = jump % 5 == 0 ? Direction.Left : platforms.WayOn(place);
                place = platforms.IsLast(place) ? platforms.OutroPlatform! : platforms.TryGetClosestPlatformByDirection(place, way) ?? platforms.TryGetClosestPlatformByDirection(place, platforms.WayOn(place))!;
                platforms.TryMoveActivePlatformsDown();
                if (place.Character != null)
                {
                    place.TakeLetter();
                    letters.RemoveLetterFromQueue();
                    unseen = 0;
                }
                letters.AssignLetterToRandomPlatform(platforms, place);
                unseen = platforms.NextLetter?.Row - place.Row > PlatformsManager.RowsInSight ? unseen + 1 : 0;
                Assert.True(unseen <= (game % 2 == 0 ? 5 : 3), $"{unseen} jumps without a letter in sight.");
            }
        }
    }

    /// <summary>Later levels ask to look up: for most letters one side of a fork leads past them.</summary>
    [Fact]
    public void MostLettersLieBehindAChoice()
    {
        var choices = 0;
        for (var game = 0; game < 200; game++)
        {
            var platforms = Session.Scene.Add("Platforms").Add(new PlatformsManager { PlatformSprites = JumperThemeData.Of(ThemeType.Plains).PlatformSprites });
            var place = platforms.Begin();
            var letters = new LettersDistributor(LettersDataset.All.GetLettersData("Elephant"), Color.White, looksAhead: true, Session.Random, () => { });
            place = platforms.TryGetClosestPlatformByDirection(place, platforms.WayOn(place))!;
            platforms.TryMoveActivePlatformsDown();
            letters.AssignLetterToRandomPlatform(platforms, place);
            choices += platforms.HasChoice(place, platforms.NextLetter!) ? 1 : 0;
        }
        Assert.InRange(choices, 100, 160);
    }

    /// <summary>Short names come again after the last level, long ones in time.</summary>
    [Fact]
    public void SixtyGamesBringEachAnimalTwice()
    {
        foreach (var card in JumpAndSpellActivityData.CreateAll())
        {
            var (world, animals) = (card.JumperTheme, JumperThemeData.Of(card.JumperTheme).Animals);
            var visits = animals.ToDictionary(animal => animal, _ => 0);
            for (var game = 0; game < 60; game++)
            {
                var level = (JumpAndSpellDifficultyData)card.DifficultyDataset!.GetDifficulty(game % animals.Length + 1)!;
                var animal = JumpAndSpellAnimalsTracker.Choose(world, animals, level);
                Assert.Equal(animal, JumpAndSpellAnimalsTracker.Choose(world, animals, level)); // left and come back
                visits[animal]++;
                JumpAndSpellAnimalsTracker.RemoveAnimalFromAvailable(world, animals, animal);
            }
            Assert.True(visits.Values.Min() >= 2, string.Join(", ", visits));
        }
    }

    [Theory]
    [InlineData(8, 8)]
    [InlineData(9, 1)]
    [InlineData(30, 1)]
    public void AfterTheLastLevelComesTheFirst(int saved, int played)
    {
        Open(saved);
        Assert.Equal(played, Game.CurrentLevel);
    }

    [Fact]
    public void AForgottenAnimalDoesNotCloseItsWorld()
    {
        SavedData.SetString("JumpAndSpell_LastUsedAnimal_Plains", "Unicorn");
        Assert.Contains(JumpAndSpellAnimalsTracker.Choose(ThemeType.Plains, JumperThemeData.Of(ThemeType.Plains).Animals, new(3, 5)), JumperThemeData.Of(ThemeType.Plains).Animals);
    }
}
