using SharedServices;
using Subscription;
using Wumbles.Shell.Onboarding;

namespace Wumbles.Shell;

/// <summary>Wakes the services that the whole app needs and chooses the first scene. May run again after trouble.</summary>
public sealed class InitialSceneLoader : Component
{
    private sealed class Times
    {
        public double InitStart;
    }

    /// <summary>When start-up came here last, in seconds since the program's start.</summary>
    public static double InitStartTime => Session.Current.Get<Times>().InitStart;

    public static Scenes FirstScene => LandingScreenController.HasCompletedOnboarding ? Scenes.MainMenu : Scenes.LandingScreen;

    /// <summary>Each starts its service, which calls back when it is ready. Nobody waits for them here.</summary>
    public IReadOnlyList<Action<Action?>> ManagersToInitialize { get; init; } = [];

    protected override void OnCreated()
    {
        foreach (var initialize in ManagersToInitialize)
            initialize(null);
        Session.Get<Times>().InitStart = Session.Clock.Real;
        SubscriptionAnalyticsTracker.TrackGameInstall();
        Log.Info("InitialSceneLoader - Awake");
    }

    protected override void OnStarted()
    {
        // Whoever has not been welcomed yet is welcomed first.
        if (FirstScene != Scenes.MainMenu || !DeepLinkManager.TryColdStart())
            SceneLoader.LoadScene(FirstScene);
    }
}
