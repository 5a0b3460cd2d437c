namespace Wumbles.Desktop.Tests;

/// <summary>Most laptops show everything larger than it was drawn.</summary>
public sealed class EnlargedDesktopTests(TestScreen screen) : IClassFixture<TestScreen>
{
    /// <summary>A fault there shows only once the window has got another size.</summary>
    [Fact]
    public void InFullScreenATouchArrivesWhereItWasMade()
    {
        screen.Enlarge();
        using var game = screen.Start("--scene", "Swatches", "--size", "640x360");
        for (var turns = 0; turns < 60 && !game.HasExited; turns++)
        {
            screen.PressF11(); // every other time it fills the screen
            for (var taps = 0; taps < 3 && !game.WaitForExit(200); taps++)
                screen.TapLightly(1400, 800); // closes the game, but only there
        }
        var isClosed = game.HasExited;
        if (!isClosed)
            game.Kill();
        Assert.True(isClosed);
    }
}
