using Activities;
using Wumbles.Sdk;

namespace Wumbles.Shell;

/// <summary>Wakes the services that the whole app needs and chooses the first scene. May run again after trouble.</summary>
public sealed class InitialSceneLoader : Component
{
    public const string OnboardingCompletedKey = "Onboarding_Completed";

    private sealed class Times
    {
        public double InitStart;
    }

    /// <summary>When start-up came here last, in seconds since the program's start.</summary>
    public static double InitStartTime => Session.Current.Get<Times>().InitStart;

    /// <summary>Each starts its service, which calls back when it is ready. Nobody waits for them here.</summary>
    public IReadOnlyList<Action<Action?>> ManagersToInitialize { get; init; } = [];

    protected override void OnCreated()
    {
        foreach (var initialize in ManagersToInitialize)
            initialize(null);
        Session.Get<Times>().InitStart = Session.Clock.Real;
        Log.Info("InitialSceneLoader - Awake");
    }

    protected override void OnStarted() =>
        SceneLoader.LoadScene(SavedData.GetInt(OnboardingCompletedKey, 0) == 1 ? Scenes.MainMenu : Scenes.LandingScreen);
}
