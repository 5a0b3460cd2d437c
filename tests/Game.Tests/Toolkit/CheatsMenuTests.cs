namespace Wumbles.Game.Tests.Toolkit;

public sealed class CheatsMenuTests : GameTest
{
    // Three buttons of the greatest height, the lowest a fifth above the ground.
    private static readonly Vector2 lowest = new(1800, 216 + 81);
    private static readonly Vector2 second = lowest + new Vector2(0, 162);
    private static readonly Vector2 switchButton = second + new Vector2(0, 162);

    private readonly List<string> done = [];

    public CheatsMenuTests()
    {
        CheatsMenu.RegisterCheat("Win", () => done.Add("win"));
        CheatsMenu.RegisterCheatToggle("Music", isOn => done.Add($"music {isOn}"), true);
        CheatsMenu.RegisterCheat("WIN", () => done.Add("again"));
        Session.Step();
    }

    [Fact]
    public void PlayersNeverSeeIt()
    {
        Tap(switchButton);
        Tap(lowest);
        Assert.Empty(done);
        Assert.Null(CheatsMenu.Instance.Node.GetBelow<Canvas>());
    }

    [Fact]
    public void UnfoldsAndGoesOnInTheNextScene()
    {
        CheatsMenu.Allow(withoutConsole: true);
        Session.Step();
        Tap(lowest);
        Assert.Empty(done);
        Tap(switchButton);
        Tap(lowest);
        Session.Open("Next", _ => { });
        Session.StepFor(0.1f);
        Tap(second);
        Tap(second);
        Assert.Equal(["win", "again", "music False", "music True"], done);
        CheatsMenu.ClearCheatActions("win");
        Tap(lowest);
        Assert.Equal(4, done.Count);
        CheatsMenu.Instance.ChangeCheatsState(false);
        Session.Step();
        Tap(second);
        Assert.Equal(4, done.Count);
    }
}
