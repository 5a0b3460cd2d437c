using Wumbles.Ads;
using Wumbles.DevTools;

namespace Wumbles.Game.Tests.DevTools;

/// <summary>The console's pages, used as a tester uses them.</summary>
public sealed class ConsoleTabsTests : GameTest
{
    private static Wumbles.DevTools.Console Window => DebugConsole.instance!.console;

    public ConsoleTabsTests()
    {
        SdkServices.Start(Session);
        Session.StepFor(0.1f);
        DebugConsole.instance!.Show();
        Session.Step();
        Press("Tabs");
    }

    [Fact]
    public void EveryPageOpens()
    {
        foreach (var tab in Window.Tabs)
        {
            Open(tab.Node.Name["Tab-".Length..]);
            Assert.Equal([tab], Window.Tabs.Where(static tab => tab.IsActiveAndEnabled));
        }
        Assert.Empty(Errors);
    }

    [Fact]
    public void SnapshotsAreKeptLoadedAndDeleted()
    {
        SavedData.SetString("stars", "1");
        var page = Open<ContentSavedData>("Saved Data");
        Press("Save Snapshot");
        Session.Input.Type("  one ");
        Session.Step();
        Press("Save");
        Assert.Equal(["one"], page.Snapshots.Select(static snapshot => snapshot.name));

        SavedData.SetString("stars", "2");
        Press("Load");
        Assert.Equal("1", SavedData.GetString("stars"));

        Press("Delete");
        Press("");
        Assert.Single(GameSnapshotController.GetLocalSnapshots());
        Press("Delete");
        Press("", last: true); // its words come with the question
        Assert.Empty(page.Snapshots);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("10", 5)]
    [InlineData("0", 0.25f)]
    [InlineData("2.5", 2.5f)]
    [InlineData("fast", 1)]
    public void TheGamesSpeedCanBeTyped(string text, float speed)
    {
        var field = Open<ContentGeneral>("General").Node.GetBelow<TextField>()!;
        field.Focus();
        Session.Input.Type(text);
        Session.Input.PressKey(Key.Enter);
        Session.Step();
        Assert.Equal(speed, Time.Scale);
    }

    [Fact]
    public void ADeviceCanBePutIntoATest()
    {
        var fields = Open<ContentAB>("A/B").Node.AllBelow<TextField>().ToArray();
        (fields[0].Text, fields[1].Text) = ("12", "3");
        Session.Step();
        Press("Assign");
        Assert.Equal((12, 3), (ABTesting.test_id, ABTesting.variant_id));
        Assert.Equal(12, SavedData.GetInt(ABTesting.KEY_AB_TEST_ID));
    }

    [Fact]
    public void TheServicesTestsPassOnAFreshMachineAndTellOfTrouble()
    {
        Session.WaitFor(static () => AppConfig.state == AppConfig.STATE_LOADED);
        var page = Open<ContentIntegrationTest>(ContentIntegrationTest.TabName);
        Session.WaitFor(() =>
        {
            Session.StepFor(1); // the page asks the services again after longer and longer pauses
            return page.Node.AllBelow<Label>().Any(static label => label.Text == "All integration tests passed");
        }, "All tests pass");
        Assert.NotEmpty(page.Entries);
        Assert.DoesNotContain(page.Entries, static entry => entry.Outcome == IntegrationTestOutcome.Failed);

        page.UpdateTestResult([new("Broken", IntegrationTestOutcome.Failed)]);
        page.UpdateTestResult([new("Odd", IntegrationTestOutcome.Warning)]);
        Assert.Equal(ConsoleParts.Red, Window.GetButtonForTab(ContentIntegrationTest.TabName)!.WarningColor);
    }

    [Theory]
    [InlineData(3, 3, 0, 2.5, "max load attempts: 3, loads left: 0, next load: next session.")]
    [InlineData(3, -1, AdData.STATE_LOADED, 2.5, "max load attempts: 3, loads left: 3, next load: 0.00s.")]
    [InlineData(-1, 7, 0, 2.5, "max load attempts: unlimited, loads left: unlimited, next load: 2.5s.")]
    public void AnAdTellsHowFarItIsLoaded(int most, int attempt, int state, double timeout, string expected) =>
        Assert.Equal("Network, type: video, " + expected, AdServiceData.Describe("Network", "video", most, attempt, state, timeout));

    private T Open<T>(string name) where T : ConsoleTab
    {
        Open(name);
        return (T)Window.Tabs.Single(static tab => tab.IsActiveAndEnabled);
    }

    private void Open(string name)
    {
        Tap(Window.GetButtonForTab(name)!.Node.Rect!.OnScreen.Center);
        Session.StepFor(0.1f);
    }

    /// <summary>Taps on the button with this caption.</summary>
    private void Press(string caption, bool last = false)
    {
        var buttons = DebugConsole.instance!.Node.AllBelow<UiButton>().Where(button => button.Node.Name == caption && button.IsActiveAndEnabled).ToArray();
        Tap(buttons[last ? ^1 : 0].Node.Rect!.OnScreen.Center);
        Session.StepFor(0.1f);
    }
}
