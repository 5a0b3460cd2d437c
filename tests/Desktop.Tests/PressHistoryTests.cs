namespace Wumbles.Desktop.Tests;

public sealed class PressHistoryTests
{
    private static readonly Vector2 elsewhere = new(900, 500);

    private readonly PressHistory presses = new();

    /// <param name="turns">What was heard of the button in each turn, down or up, and how the window knew it then: held or free.</param>
    [Theory]
    [InlineData("du free", "du")] // a tap between two looks
    [InlineData("d held, ud held, u free", "dudu")] // a burst of taps
    [InlineData("d free, u free", "du")] // the window knew already that the tap was over
    [InlineData("held, d held, free, u free", "du")] // it knew each time before it was heard
    [InlineData("d held, u held, free", "du")] // its end was heard before the window knew it
    [InlineData("held, free", "du")] // nothing is ever heard
    [InlineData("d free, free, free, free, u free", "")] // an open menu closes by it
    public void TheGameLearnsOfEachPressOnce(string turns, string expected)
    {
        var learned = "";
        foreach (var turn in turns.Split(", "))
        {
            foreach (var letter in turn[..^4].Trim())
                presses.Hear(new(letter == 'd', default));
            presses.Settle(turn.EndsWith("held", StringComparison.Ordinal), elsewhere);
            learned += string.Concat(presses.Changes.Select(static change => change.IsDown ? 'd' : 'u'));
        }
        Assert.Equal(expected, learned);
    }

    [Fact]
    public void AQuickPullBeginsWhereTheMouseWasThen()
    {
        presses.Hear(new(true, new(100, 200)));
        presses.Settle(true, elsewhere);
        Assert.Equal([new(true, new(100, 200))], presses.Changes);
    }
}
