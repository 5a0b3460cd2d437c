using Wumbles.Ads;
using Wumbles.Analytics;
using Wumbles.DevTools;

namespace Wumbles.Sdk;

/// <summary>All services that start with the app, in their order.</summary>
public static class SdkServices
{
    /// <summary>To be called once, before the first scene opens.</summary>
    public static void Start(Session session)
    {
        DebugConsole.RegisterLogs();
        session.Guard(SnapshotFiles.FinishRestoring, nameof(SnapshotFiles));
        var root = session.Kept.Add("Services");
        var overlay = root.AddCanvas("AdOverlay", order: 2000);
        overlay.AddUiFill("Sheet").Add(new UiImage { Color = Color.Hex("#2B2350") });
        overlay.AddUi("Text", new(1600, 240)).Add(new Label { Text = "Back in a moment", Size = 110 });
        root.Add(new Nobiworks());
        root.Add("DebugConsole").Add(new DebugConsole());
        root.Add("DeepLinks").Add(new DeepLinkingManager());
        root.Wake(); // the tools ask whether this is a first run
        session.Kept.Add("DeviceTools").Add(new NobiTools());
        // A game without reports or ads is better than none.
        session.Guard(() => AnalyticsServices.Start(session), nameof(AnalyticsServices));
        session.Guard(NobiAdsWrapper.RegisterAdService, nameof(NobiAdsWrapper));
        session.Guard(static () => PanelAdController.AddTo(Scenes.MainMenu), nameof(PanelAdController));
    }
}
