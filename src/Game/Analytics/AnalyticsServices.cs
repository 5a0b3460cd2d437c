using Wumbles.Analytics.Performance;

namespace Wumbles.Analytics;

/// <summary>All that reports, in the order in which it hears of things.</summary>
public static class AnalyticsServices
{
    /// <summary>After saved data and before the first scene.</summary>
    public static void Start(Session session)
    {
        BasePackageConnector.Init();
        NobiBeaconAdTracker.Init();
        FirebaseAdTrackingListener.Init();
        SingularAdTracking.Init();
        SingularWrapper.AddInitEvent();
        var node = session.Kept.Add("Analytics");
        node.Add(new NobiBeaconWrapper());
        node.Add(new AnalyticsTrackerPersistentData());
        node.Add(new FirebaseWrapper());
        node.Add(new SingularSDK());
        node.Add(new SingularWrapper());
        node.Wake();
        FPSTrackerListener.Init();
        DefaultEventsTracker.Init();
        PerformanceCommands.Register();
        if (session.IsSeen)
            session.SceneOpened += _ => session.Scene.Add(new SceneFPSTracker());
    }
}
