/*
 * Fills the slots of Services with small adapters to the app's own loading screen, scene loader,
 * analytics and audio. ServicesInitializer does this when its component is created, guarded by a
 * flag kept in the session. Two adapters do more than forward: the scene one clears the current
 * activity data first, and the analytics one translates the keyword into the app's enum and drops
 * the event if that fails.
 */
using Shared;
using Utility.UI;
using Wumbles.Analytics;
using Wumbles.Shell;

namespace SharedServices;

/// <summary>Hands the app's services to the role-play section, once for each run.</summary>
public sealed class ServicesInitializer : Component
{
    private sealed class State
    {
        public bool IsInitialized;
    }

    protected override void OnCreated()
    {
        var state = Session.Get<State>();
        // A further component in the same session leaves the slots alone, so a service that was
        // replaced since then stays in place.
        if (state.IsInitialized)
            return;
        state.IsInitialized = true;
        Services.LoadingScreen = new LoadingScreenService();
        Services.SceneLoader = new SceneLoadingService();
        Services.Analytics = new AnalyticsService();
        Services.Audio = new AudioService();
    }
}

public sealed class LoadingScreenService : ILoadingScreenService
{
    public bool TryShowLoadingScreen(Action? onComplete) => LoadingScreen.TryShowLoadingScreen(onComplete);

    public bool TryHideLoadingScreen(Action? onComplete) => LoadingScreen.TryHideLoadingScreen(null, onComplete);
}

public sealed class SceneLoadingService : ISceneLoadingService
{
    public void LoadMainMenuScene()
    {
        // Cleared before the load is requested, so that the menu doesn't open with the data of the
        // activity just left.
        PersistentActivityData.ClearCurrentActivityData();
        SceneLoader.LoadScene(Scenes.MainMenu);
    }
}

public sealed class AudioService : IAudioService
{
    public bool IsVFXEnabled() => AudioController.IsVFXEnabled;

    public bool IsMusicEnabled() => AudioController.IsMusicEnabled;
}

public sealed class AnalyticsService : IAnalyticsService
{
    public void TrackEventOnce(string key, SharedAnalyticsEventKeyword keyword, string? category, string? action, string? label, double? value = null)
    {
        // Without a match the call ends here: the key doesn't reach the tracker, and the warning
        // from TryConvert is the only trace.
        if (TryConvert(keyword, out var known))
            AnalyticsTracker.TrackEventOnce(key, known, category, action, label, value);
    }

    public void TrackEvent(SharedAnalyticsEventKeyword keyword, string? category, string? action, string? label, double? value = null)
    {
        if (TryConvert(keyword, out var known))
            AnalyticsTracker.TrackEvent(known, category, action, label, value);
    }

    private static bool TryConvert(SharedAnalyticsEventKeyword keyword, out EventKeyword known)
    {
        // Nullable, to tell "no match" apart from the enum's default value. For None or an
        // unlisted number the result is false and known is merely the default, so callers must
        // check the result before using it.
        EventKeyword? found = keyword switch
        {
            SharedAnalyticsEventKeyword.Firefighter => EventKeyword.Professions_Firefighter,
            SharedAnalyticsEventKeyword.Veterinarian => EventKeyword.Professions_Veterinarian,
            SharedAnalyticsEventKeyword.Baker => EventKeyword.Professions_Baker,
            SharedAnalyticsEventKeyword.Police => EventKeyword.Professions_Police,
            SharedAnalyticsEventKeyword.Astronaut => EventKeyword.Professions_Astronaut,
            SharedAnalyticsEventKeyword.Hairdresser => EventKeyword.Professions_Hairdresser,
            _ => null,
        };
        known = found ?? default;
        if (found == null)
            Log.Warning($"AnalyticsService: Failed to convert SharedAnalyticsEventKeyword to EventKeyword: {keyword}");
        return found != null;
    }
}
