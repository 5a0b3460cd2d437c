using Wumbles.Analytics;
using Wumbles.Analytics.Performance;

namespace Wumbles.Game.Tests.Analytics;

public sealed class FrameRateTests : GameTest
{
    private sealed class Listener : IFPSTrackerListener
    {
        public List<(int, int, int)> Heard { get; } = [];

        public bool CanSendEvent() => true;

        public void Track(int _second, int _totalFps, int _minuteFps) => Heard.Add((_second, _totalFps, _minuteFps));
    }

    /// <summary>A window that takes several steps at once is slow, unless it only looks less often as nothing moves.</summary>
    [Theory]
    [InlineData(2, 1, 30)]
    [InlineData(4, 4, 60)]
    public void EachMinuteIsReportedToTheFirstListener(int steps, int pictures, int rate)
    {
        var listener = new Listener();
        FPSTrackerController.SetFpsTracker(listener);
        FPSTrackerController.SetFpsTracker(new Listener());
        Session.Kept.Add("Services").Add(new Nobiworks());
        // The first second has no window yet and counts 60: 30.5 in all, and halves go to the even neighbour.
        for (var step = 0; step < 125 * 60; step++)
        {
            if (step >= 60 && step % steps == 0)
                Session.Clock.BeginFrame(pictures);
            Session.Step();
        }
        Assert.Equal([(60, rate, rate), (120, rate, rate)], listener.Heard);
    }

    [Fact]
    public void APlaceIsMeasuredOnceForEachInstallation()
    {
        Start.Services(Session);
        for (var visit = 0; visit < 2; visit++)
        {
            var heard = new List<int>();
            var tracker = new SceneFPSTracker { locationName = "Kitchen" };
            tracker.FpsTracked += heard.Add;
            Session.Scene.Add(tracker);
            Session.StepFor(16);
            Assert.Equal(visit == 0 ? [60] : [], heard);
            Assert.Equal(1, SavedData.GetInt("tracked FPS_Kitchen"));
            tracker.DestroyNow();
        }
    }

    [Fact]
    public void APlaceThatWasMeasuredWithoutConsentIsMeasuredAgain()
    {
        Start.Services(Session);
        SdkSettings.Current = SdkSettings.Current with { AnalyticsHost = "https://reports.example.com" };
        Session.Scene.Add(new SceneFPSTracker { locationName = "Kitchen" });
        Session.StepFor(16);
        Assert.False(SavedData.HasKey("tracked FPS_Kitchen"));
    }

    [Theory]
    [InlineData(15, 0.125f)]
    [InlineData(30, 0.25f)]
    [InlineData(65, 0.625f)]
    [InlineData(500, 1)]
    [InlineData(-5, 0)]
    public void BandsShareTheHeightOfAGraph(float value, float share)
    {
        var node = Session.Scene.AddCanvas("Canvas").AddUi("Line", new(100, 200));
        var line = node.Add(new UILineRenderer
        {
            SecondsToSave = 60,
            Sections = [new(Color.White, Color.Black, 50, 30), new(Color.White, Color.White, 150, 100)],
        });
        Assert.Equal(share * 200, line.RecalculateValue(value), 0.01f);
    }
}
