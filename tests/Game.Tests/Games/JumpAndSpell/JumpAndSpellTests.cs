using Activities;
using Activities.JumpAndSpell;
using Wumbles.Sdk;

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

    /// <summary>Also when the window changes in mid-game, nothing leaves it, and nothing lies over the name.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(740)] // 4 to 3
    [InlineData(1735)] // 21 to 9
    public void EverythingHasItsPlaceInEachWindow(float room)
    {
        Open(1);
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
    }

    /// <summary>Every animal of a world comes, also where no name is as long as the level asks for.</summary>
    [Theory]
    [InlineData(ThemeType.Desert)]
    [InlineData(ThemeType.Space)]
    public void NoWorldHasOneAnimalForEver(ThemeType world)
    {
        var animals = JumperThemeData.Of(world).Animals;
        HashSet<AnimalName> seen = [];
        for (var game = 0; game < 12; game++)
        {
            var animal = JumpAndSpellAnimalsTracker.Choose(world, animals, new(6, 9));
            Assert.Equal(animal, JumpAndSpellAnimalsTracker.Choose(world, animals, new(6, 9))); // left and come back
            seen.Add(animal);
            JumpAndSpellAnimalsTracker.RemoveAnimalFromAvailable(world, animals, animal);
        }
        Assert.True(seen.Count >= 4, string.Join(", ", seen));
    }

    [Fact]
    public void AForgottenAnimalDoesNotCloseItsWorld()
    {
        SavedData.SetString("JumpAndSpell_LastUsedAnimal_Plains", "Unicorn");
        Assert.Contains(JumpAndSpellAnimalsTracker.Choose(ThemeType.Plains, JumperThemeData.Of(ThemeType.Plains).Animals, new(3, 5)), JumperThemeData.Of(ThemeType.Plains).Animals);
    }
}
