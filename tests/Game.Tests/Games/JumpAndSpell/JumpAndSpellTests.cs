/*
 * Plays the jumping game by touch and robot, and tests its platforms, letters and choice of
 * animals on their own. Tests that play call Open and mostly wait until the left arrow is
 * interactive, which marks the end of the opening. Tests about leaving keep the manager in a
 * variable and step until it no longer exists. Those about platforms and animals need no running
 * game: they drive PlatformsManager, LettersDistributor and JumpAndSpellAnimalsTracker directly.
 */
using Activities.JumpAndSpell;

namespace Wumbles.Game.Tests.Games.JumpAndSpell;

public sealed class JumpAndSpellTests() : ActivityTest<JumpAndSpellActivityManager>(ActivityName.JumpAndSpell_Plains)
{
    /// <summary>A child that drums on the arrows still gets every letter, in order, and never runs out of platforms.</summary>
    [Fact]
    public void DrummingBreaksNoWord()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => Game.UIController.LeftArrowButton.IsInteractive, 20));
        // One tap to the left for two to the right, without waiting for a jump to end. The game
        // may finish during this, hence the second condition.
        for (var i = 0; i < 3000 && !Game.HasEnded; i++)
        {
            var arrow = i % 3 == 0 ? Game.UIController.LeftArrowButton : Game.UIController.RightArrowButton;
            Tap(arrow.Node.Rect!.OnScreen.Center);
            // More than five must be left at all times, until the closing platform exists and no
            // more are needed.
            Assert.True(Game.PlatformsManager.OutroPlatform != null || Game.PlatformsManager.Platforms.Count > 5, "The platforms have run out.");
        }
        // After the drumming the robot has to be able to finish the word from wherever the Wumble
        // stands.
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
        Assert.True(Session.StepUntil(() => Game.UIController.LeftArrowButton.IsInteractive, 20));
        // Set after the game has been laid out, so that everything has to move to its new place.
        Session.Screen.Margin = new(room, 0);
        Session.StepFor(1);
        var frame = Game.Frame;
        Node[] buttons = [frame.UI.MenuButton!.Node, frame.UI.RestartButton!.Node, frame.UI.ProgressBarObject!, Game.UIController.LeftArrowButton.Node, Game.UIController.RightArrowButton.Node];
        var window = Rect.Around(Session.Screen.Size / 2, Session.Screen.WindowSize);
        var board = Game.LettersBoard.Node.Rect!.OnScreen;
        foreach (var place in buttons.Select(button => button.Rect!.OnScreen))
        {
            // The union with a place inside the window is the window itself. Anything that sticks
            // out would make it larger.
            Assert.Equal(window, window.Union(place));
            Assert.False(board.Overlaps(place), $"{place} lies over the board, {board}.");
        }
        // Half a letter would be 0.5 of its size above its middle; 0.65 leaves some more for the
        // rim. The division turns pixels into units of the world.
        var top = Game.PlatformsManager.NextLetter!.LetterPosition!.Value + new Vector3(0, 0.65f * WorldPlatform.LetterSize / Sprite.PixelsPerUnit, 0); // with its rim, as it breathes
        Assert.True(Session.MainCamera!.WorldToScreen(top).Y < board.Y, "The board hides a part of the letter.");
    }

    /// <summary>Whoever goes home or starts over in the opening doesn't see the game begin behind the closing sheet.</summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(false, true)]
    [InlineData(true, false)] // while the child is greeted
    [InlineData(false, false)]
    public void TheOpeningEndsWithTheVisit(bool goesHome, bool hasBegun)
    {
        Open(1);
        var film = Session.Scene.GetBelow<JumperCutsceneIntroObject>()!;
        Assert.False(film.Animator.IsEnabled);
        if (hasBegun)
        {
            Assert.True(Session.StepUntil(() => film.Animator.IsEnabled, 20));
            // Stops a tenth of a second before the film is over, so that its end, which would
            // start the game, falls into the time in which the scene closes.
            Session.StepFor(film.CutsceneDuration - 0.1f);
        }
        // Game may mean another manager after a restart, so the one that is being left is kept.
        var game = Game;
        Tap(RobotTouch.OnScreen((goesHome ? game.Frame.UI.MenuButton! : game.Frame.UI.RestartButton!).Node));
        // Checked in each step until the manager is gone, as the opening could go on at any moment
        // while the sheet closes.
        while (game.Exists())
        {
            Assert.False(film.Animator.IsEnabled || game.Wumble.IsBusy, "The opening goes on.");
            Session.Step();
        }
    }

    [Fact]
    public void NoGameBeginsForWhoLeavesDuringTheFirstJump()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => Game.Wumble.IsBusy, 20));
        var game = Game;
        Tap(RobotTouch.OnScreen(game.Frame.UI.MenuButton!.Node));
        // The first jump may still end while the scene closes, and its landing must not open the
        // game.
        while (game.Exists())
        {
            Assert.False(game.BackgroundController.IsBackgroundInteractive, "The board and the arrows come.");
            Session.Step();
        }
    }

    /// <summary>Before it is celebrated: the program may be closed meanwhile.</summary>
    [Fact]
    public void TheLastLetterWinsTheLevel()
    {
        Open(1);
        // A closing platform without a letter means that the last one has been taken, so the robot
        // stops here, before the level is celebrated.
        PlayUntil("the last letter", () => Game.PlatformsManager.OutroPlatform is { HasLetter: false });
        Relaunch();
        Start.Services(Session);
        // The default is 1, so a 2 can only come from what was saved before the relaunch.
        Assert.Equal(2, SavedData.GetIntOrDefault(ChildProgress.LevelKey(ActivityName.JumpAndSpell_Plains), 1));
    }

    /// <summary>Whichever way a child goes, there is soon a letter to aim at, and the word can be finished.</summary>
    [Fact]
    public void TheNextLetterIsSoonInSight()
    {
        // All games draw from the same random sequence, so they get different platforms.
        for (var game = 0; game < 40; game++)
        {
            var platforms = AddPlatforms();
            var letters = new LettersDistributor(platforms, LettersDataset.All.GetLettersData("Elephant"), Color.White, Session.Random);
            // When one letter is left, the platforms are brought to an end and that letter is put
            // on the platform which closes them, so the word ends there.
            letters.OnSecondLastLetterCollected += () => letters.ForceAssignLetterToPlatform(platforms.TryFinishPlatformLayersGeneration(0));
            var place = platforms.FirstPlatform;
            letters.AssignLetterToRandomPlatform(place);
            var unseen = 0;
            for (var jump = 0; !letters.AllLettersCollected; jump++)
            {
                Assert.True(jump < 200, "The word never ends.");
                // Every fifth jump, the first among them, goes to the left whether that helps or
                // not. The others take the way on.
                var way = jump % 5 == 0 ? Direction.Left : platforms.WayOn(place);
                // From the last platform the jump goes to the closing one. Otherwise, if there is
                // nothing on the wanted side, the way on is taken, which must then have a
                // platform.
                place = place.IsLastPlatform ? platforms.OutroPlatform! : platforms.TryGetClosestPlatformByDirection(place, way) ?? platforms.TryGetClosestPlatformByDirection(place, platforms.WayOn(place))!;
                platforms.TryMoveActivePlatformsDown();
                if (place.HasLetter)
                {
                    // The letter is taken from the platform and from the queue before the next one
                    // is assigned below, so that the next is another letter.
                    place.TakeLetter();
                    letters.RemoveLetterFromQueue();
                    unseen = 0;
                }
                letters.AssignLetterToRandomPlatform(place);
                // Counts jumps in a row without a letter in sight. It starts again when one is
                // visible or the word is complete, and three are allowed.
                unseen = letters.AllLettersCollected || letters.IsLetterPlatformVisible ? 0 : unseen + 1;
                Assert.True(unseen <= 3, $"{unseen} jumps without a letter in sight.");
            }
        }
    }

    /// <summary>Short names come again after the last level, long ones in time.</summary>
    [Fact]
    public void SixtyGamesBringEachAnimalTwice()
    {
        foreach (var card in JumpAndSpellActivityData.CreateAll())
        {
            var (world, animals) = (card.JumperTheme, card.ThemeAnimalsDataset);
            var visits = animals.Animals.ToDictionary(animal => animal.Name, _ => 0);
            for (var game = 0; game < 60; game++)
            {
                // Levels go round with the number of animals: with eight, games 0 to 7 play levels
                // 1 to 8, and game 8 starts again at level 1.
                var level = (JumpAndSpellDifficultyData)card.DifficultyDataset!.GetDifficulty(game % animals.Animals.Count + 1)!;
                var animal = Choose(card, level);
                // Asked twice without a removal between, the tracker has to name the same animal,
                // so leaving a level can't be used to get another.
                Assert.Equal(animal, Choose(card, level)); // left and come back
                visits[animal]++;
                // Takes the animal out as a finished game would. Without this the same one would
                // be chosen again and again.
                JumpAndSpellAnimalsTracker.RemoveAnimalFromAvailable(world, animals, animal);
            }
            Assert.True(visits.Values.Min() >= 2, string.Join(", ", visits));
        }
    }

    /// <summary>
    /// A saved level beyond the eighth starts at the first, however far beyond it is: 30 gives 1,
    /// not the 6 that counting round in eights would give.
    /// </summary>
    [Theory]
    [InlineData(8, 8)]
    [InlineData(9, 1)]
    [InlineData(30, 1)]
    public void AfterTheLastLevelComesTheFirst(int saved, int played)
    {
        Open(saved);
        Assert.Equal(played, Game.CurrentLevel);
    }

    [Theory]
    [InlineData("Unicorn")]
    [InlineData("Whale")] // it has moved to the sea
    public void AForgottenAnimalDoesNotCloseItsWorld(string saved)
    {
        // Neither name is among the animals of the plains, so the tracker has to pass over what
        // was saved and choose anew.
        SavedData.SetString("JumpAndSpell_LastUsedAnimal_Plains", saved);
        var plains = JumpAndSpellActivityData.CreateAll().First();
        Assert.NotNull(plains.ThemeAnimalsDataset.GetAnimalData(Choose(plains, new(3, 5))));
    }

    /// <summary>Whoever catches the last letter isn't alone: the animal has come down with the platforms, and then from behind the board.</summary>
    [Fact]
    public void TheAnimalWaitsBesideTheLastLetter()
    {
        Open(1);
        // How far the animal is above the closing platform. It is overwritten in each step until
        // the closing film's Wumble appears, so the last value before that remains.
        float? above = null;
        // The robot plays the whole game with this as its step, which lets the test look on after
        // each one. Play returns null if nothing went wrong.
        var fault = new Robot(Session, step: () =>
        {
            Session.Step();
            var film = Session.Scene.GetBelow<JumperCutsceneOutroObject>()!;
            if (Game.PlatformsManager.OutroPlatform is { } closing && !film.OutroWumbleTransform.Active)
                above = film.AnimalVisualTransform.WorldPosition.Y - closing.Node.WorldPosition.Y;
        }).Play(600);
        Assert.Null(fault);
        // Null here would mean that the closing platform was never seen before the film, and the
        // test fails then too.
        Assert.Equal(0, above!.Value, 0.05f);
    }

    /// <summary>Not only the arrows: a tap beside the Wumble sends it there, but not before the letters have flown up.</summary>
    [Fact]
    public void ATapOnTheWorldIsAJump()
    {
        Open(1);
        var (left, right) = (new Vector2(0.3f, 0.5f) * Session.Screen.Size, new Vector2(0.7f, 0.5f) * Session.Screen.Size);
        // Comes too early and must do nothing: the jump below is still expected to start from the
        // first platform.
        Tap(left);
        Assert.True(Session.StepUntil(() => Game.UIController.LeftArrowButton.IsInteractive, 20));
        var start = Game.Wumble.Node.WorldPosition.X;
        // The first platform need not have a neighbour on both sides, so the tap goes to the left
        // if there is one and otherwise to the right.
        var isLeft = Game.PlatformsManager.TryGetClosestPlatformByDirection(Game.PlatformsManager.FirstPlatform, Direction.Left) != null;
        var place = isLeft ? left : right;
        Session.Input.Press(place);
        Session.StepFor(0.1f);
        Assert.True(Game.Wumble.IsBusy); // at once, however long the finger stays
        Session.Input.Release(place);
        Session.StepFor(1);
        Assert.Equal(isLeft, Game.Wumble.Node.WorldPosition.X < start);
    }

    [Theory]
    [InlineData(60, true)]
    [InlineData(300, false)] // it has left the arrow
    public void AFingerMayWanderOnTheArrow(float way, bool jumps)
    {
        Open(1);
        Assert.True(Session.StepUntil(() => Game.UIController.LeftArrowButton.IsInteractive, 20));
        Session.StepFor(0.5f);
        var arrow = Game.UIController.LeftArrowButton.Node.Rect!.OnScreen.Center;
        // The finger moves straight up before it lets go: 60 pixels keep it on the arrow, 300 do
        // not.
        Drag(arrow, arrow + new Vector2(0, way));
        Assert.Equal(jumps, Game.Wumble.IsBusy);
    }

    [Fact]
    public void WhoTapsTheWumbleDoesNotThrowItOff()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => Game.UIController.LeftArrowButton.IsInteractive, 20));
        var start = Game.Wumble.Node.WorldPosition;
        for (var i = 0; i < 10; i++)
        {
            // Touches the Wumble itself, one unit above its feet and by turns 0.4 to the right and
            // to the left, where a tap on the world beside it would mean a jump.
            Tap(Session.MainCamera!.WorldToScreen(start + new Vector3(i % 2 == 0 ? 0.4f : -0.4f, 1, 0)));
            Assert.False(Game.Wumble.IsBusy);
        }
        Session.StepFor(1);
        Assert.Equal(start, Game.Wumble.Node.WorldPosition);
    }

    /// <summary>
    /// Fails the test if no animal's name fits the level's range of lengths. It doesn't take the
    /// animal out of the available ones; that is left to the caller.
    /// </summary>
    private static AnimalName Choose(JumpAndSpellActivityData card, JumpAndSpellDifficultyData level)
    {
        Assert.True(JumpAndSpellAnimalsTracker.TryGetRandomFilteredAvailableAnimal(card.JumperTheme, card.ThemeAnimalsDataset, level.MinAnimalNameLength, level.MaxAnimalNameLength, out var animal));
        return animal.Name;
    }

    private PlatformsManager AddPlatforms() => PlatformsManager.Add(Session.Scene, JumperThemesDataset.All[ThemeType.Plains]);
}
