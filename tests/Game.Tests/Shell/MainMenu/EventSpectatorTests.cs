/*
 * Puts a picture button, a labelled button and a scroll list on a canvas, then compares the
 * spectator's reports with what was tapped and scrolled there, first while it observes, then after
 * StopObserving, then after PauseObserving.
 */
namespace Wumbles.Game.Tests.Shell.MainMenu;

public sealed class EventSpectatorTests : GameTest
{
    [Fact]
    public void EveryUseIsCountedUntilItPausesAndReportedUntilItStops()
    {
        var canvas = Session.Scene.AddCanvas("Canvas");
        var plain = canvas.AddUi("Star", new(100, 100), at: new(-480, 270));
        plain.Add(new UiImage());
        plain.Add(new AnimatableButton());
        var named = canvas.AddUi("Moon", new(100, 100));
        named.Add(new UiImage());
        named.Add(new Label { Text = "Good night" });
        named.Add(new UiButton());
        var list = canvas.AddScroll("List", new(400, 400), at: new(500, 0), horizontal: false);
        list.Content!.Rect!.SetSize(400, 4000);
        var spectator = canvas.Add(new EventSpectator());
        Session.Step();
        spectator.CollectButtonsInScene();
        List<string> reports = [];
        spectator.BeginObserving(report => reports.Add($"{report.Name} {report.InteractionType} {report.TriggerCount}"));

        // Y runs upward from the bottom: the star lies at (960 - 480, 540 + 270) = (480, 810),
        // which is (0.25, 0.75) of a 1920 x 1080 screen.
        Tap(new(480, 810));
        Tap(new(960, 540));
        Tap(new(960, 540));
        Assert.Equal(["Star Click 1", "Good night Click 1", "Good night Click 2"], reports);
        Assert.Equal(new(0.25f, 0.75f), ((ObservedInteraction)spectator.CollectedObservables[0]).PositionOnScreen);

        for (var i = 1; i <= 30; i++)
        {
            list.VerticalPosition = 1 - i / 100f;
            Session.Step();
        }
        Assert.Equal("List Scroll 30", reports[^1]);

        spectator.StopObserving();
        // This tap still raises the star's count from 1 to 2 but is no longer reported. The one
        // after PauseObserving isn't even counted.
        Tap(new(480, 810));
        spectator.PauseObserving();
        Tap(new(480, 810));
        Assert.Equal("List Scroll 30", reports[^1]);
        Assert.Equal(2, spectator.CollectedObservables[0].TriggerCount);
    }
}
