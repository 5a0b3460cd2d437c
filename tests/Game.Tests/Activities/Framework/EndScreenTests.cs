namespace Wumbles.Game.Tests;

public sealed class EndScreenTests : GameTest
{
    [Fact]
    public void ATapGoesOnButNotTheGamesLastOne()
    {
        var ends = Show();
        Tap(new(0, 0));
        Assert.Empty(ends);
        Session.StepFor(0.5f);
        Tap(new(0, 0));
        Tap(new(0, 0));
        Assert.Single(ends);
    }

    [Fact]
    public void ItGoesOnByItself()
    {
        var ends = Show();
        Session.StepFor(3.4f);
        Assert.Empty(ends);
        Session.StepFor(0.2f);
        Assert.Single(ends);
    }

    /// <summary>"G" is a guest, "w" a work, as they stand from left to right.</summary>
    [Theory]
    [InlineData(3, 0, 0, "GGG")]
    [InlineData(1, 1, 360, "Gw")]
    [InlineData(2, 1, 345, "GGw")]
    [InlineData(1, 2, 440, "wGw")]
    [InlineData(1, 3, 250, "Gwww")]
    [InlineData(1, 5, 230, "wwGwww")]
    [InlineData(3, 3, 150, "GwGwGw")]
    [InlineData(3, 5, 230, "wwGwww")] // nobody else has room
    public void NobodyIsHiddenOnTheStage(int guests, int works, float width, string expected)
    {
        var row = EndScreenRow.Arrange(guests, works, width);
        var all = row.Guests.Select(static x => (X: x, Sign: 'G')).Concat(row.Works.Select(static x => (X: x, Sign: 'w'))).OrderBy(static one => one.X).ToArray();
        Assert.Equal(expected, string.Concat(all.Select(static one => one.Sign)));
        Assert.InRange(all[^1].X, 0, 660); // the stage's edge
        foreach (var (one, next) in all.Zip(all.Skip(1)))
            Assert.True(next.X - one.X >= (Width(one.Sign) + Width(next.Sign)) / 2 - 0.01f, $"{one} and {next}");

        float Width(char sign) => sign == 'G' ? 340 * row.GuestSize : width * row.WorkSize;
    }

    private List<int> Show()
    {
        Start.Services(Session);
        Session.Scene.Add("Camera").Add(new Camera());
        var screen = EndScreen.Add(Session.Scene);
        Session.Step();
        var ends = new List<int>();
        screen.Show(() => ends.Add(ends.Count));
        return ends;
    }
}
