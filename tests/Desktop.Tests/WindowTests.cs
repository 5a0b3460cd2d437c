/*
 * Starts the game as a process of its own through the shared TestScreen and judges it from
 * outside, by its pictures, its exit code and its error text. Touches are given as places on the
 * virtual screen, while the pictures are smaller, so a place is divided before its pixel is read.
 * The last test starts no process and checks how Viewport.Fit lays a picture into a window.
 */
using SkiaSharp;

namespace Wumbles.Desktop.Tests;

public sealed class WindowTests(TestScreen screen) : IClassFixture<TestScreen>
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ShowsBlendsClipsAndLayersWhereTheyBelong(bool onTour)
    {
        using var picture = onTour ? screen.Tour("Swatches") : screen.Shoot("Swatches");
        // A shot has half the width and height of the virtual screen, a tour's picture a third:
        // the place 200, 200 is pixel 100, 100 or 66, 66.
        var pixel = onTour ? 3 : 2;
        // Places on the virtual screen from its upper left corner.
        void Is(string color, int x, int y, string what)
        {
            var seen = picture.GetPixel(x / pixel, y / pixel);
            var wanted = SKColor.Parse(color);
            // The differences of the three channels are added up, and 6 in all is allowed for
            // rounding. Half of #FF0000 over #204060 has a red of 143.5, which passes for the 144
            // in #902030.
            Assert.True(Math.Abs(seen.Red - wanted.Red) + Math.Abs(seen.Green - wanted.Green) + Math.Abs(seen.Blue - wanted.Blue) <= 6, $"{what}: {seen} instead of {wanted}");
        }
        Is("#204060", 20, 20, "background");
        Is("#FF0000", 200, 200, "plain");
        Is("#902030", 500, 200, "half see-through");
        Is("#FF4060", 800, 200, "light on light");
        Is("#204060", 1100, 200, "hole in a layer");
        Is("#FF0000", 1180, 200, "layer around the hole");
        Is("#902030", 1400, 200, "layer faded as a whole");
        Is("#FF0000", 200, 500, "inside a clip");
        Is("#204060", 280, 500, "outside a clip");
        Is("#FF0000", 500, 500, "inside a mask");
        Is("#204060", 580, 500, "outside a mask");
        // y counts downwards, so a picture that is upside down swaps these two colors and fails.
        Is("#0000FF", 800, 560, "stripe at the bottom");
        Is("#00FF00", 800, 440, "stripe at the top");
        Is("#FF0000", 1100, 560, "filled below");
        Is("#204060", 1100, 440, "empty above");
    }

    [Fact]
    public void TouchesArriveWhereTheyWereMade()
    {
        using var before = screen.Shoot("Swatches");
        // The tap at 200, 800 is looked up at pixel 100, 400, and the end of the drag at 800, 800
        // at pixel 400, 400.
        using var after = screen.Shoot("Swatches", "--tap", "200,800@0.2", "--drag", "500,800,800,800@0.2");
        Assert.Equal(SKColor.Parse("#FF0000"), before.GetPixel(100, 400));
        Assert.Equal(SKColor.Parse("#00FF00"), after.GetPixel(100, 400));
        Assert.Equal(SKColor.Parse("#FF0000"), after.GetPixel(400, 400));
    }

    /// <summary>Its press and its release lie between two looks at the mouse.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ATapWithoutAnyLengthIsNotLost(bool isLeftHanded)
    {
        using var game = screen.Start("--scene", "Swatches", "--size", "1920x1080");
        // The first taps may come before the window is open, so they are repeated, with up to 100
        // waits of 300 ms.
        for (var taps = 0; taps < 100 && !game.WaitForExit(300); taps++)
            screen.TapLightly(1400, 800, isLeftHanded); // closes the game, once it is open
        // Read before Kill, which would make a game that missed its taps look closed too.
        var isClosed = game.HasExited;
        if (!isClosed)
            game.Kill();
        Assert.True(isClosed);
    }

    [Fact]
    public void ATapOnAnotherWindowIsNotForTheGame()
    {
        using var game = screen.Start("--scene", "Swatches", "--size", "1920x1080");
        for (var taps = 0; taps < 20 && !game.WaitForExit(300); taps++)
            screen.TapOnAnotherWindow(1400, 800); // would close the game
        var isClosed = game.HasExited;
        if (!isClosed)
            game.Kill();
        Assert.False(isClosed);
    }

    /// <summary>
    /// Bad input must end with code 1 and a plain message; "   at " begins the lines of a .NET
    /// stack trace. /dev/full can be opened but refuses what is written, so it fails later than the
    /// missing folder does.
    /// </summary>
    [Theory]
    [InlineData("no scene 'Nowhere'", "--scene", "Nowhere")]
    [InlineData("--size can't be 'wide'", "--scene", "Swatches", "--size", "wide")]
    [InlineData("Could not find a part of the path", "--scene", "Swatches", "--screenshot", "/no/such/folder/picture.png")]
    [InlineData("No space left", "--scene", "Swatches", "--screenshot", "/dev/full")]
    public void SaysWhatIsWrong(string message, params string[] args)
    {
        var (code, _, errors) = screen.Run(args);
        Assert.Equal(1, code);
        Assert.Contains(message, errors);
        Assert.DoesNotContain("   at ", errors);
    }

    /// <summary>
    /// The smaller of the two scales wins and the rest is split evenly, rounded down. For 1920x1080
    /// in 1000x1000 the scale is 1000 / 1920, the height 562.5 becomes 562, and (1000 - 562) / 2 =
    /// 219 stays free above.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, 1280, 720, 0, 0, 1280, 720)]
    [InlineData(1920, 1080, 1000, 1000, 0, 219, 1000, 562)]
    [InlineData(1080, 1920, 1280, 720, 437, 0, 405, 720)]
    public void VirtualScreenFitsTheWindow(int width, int height, int windowWidth, int windowHeight, int x, int y, int shownWidth, int shownHeight) =>
        Assert.Equal(new Viewport(x, y, shownWidth, shownHeight), Viewport.Fit(new(width, height), windowWidth, windowHeight));
}
