/*
 * Holds four optional services for the current session and declares the interfaces they implement,
 * so that callers depend on these contracts alone. The setters write into one Held object fetched
 * from the session, and the getters read it back through Given, which logs a warning when nothing
 * was set. A getter may therefore return null, and callers have to handle that.
 */
namespace Shared;

/// <summary>How the role-play section reaches the app around it, without knowing it.</summary>
public static class Services
{
    /// <summary>
    /// Lives in the session, not in static fields: the properties follow whichever session is
    /// current when they are called.
    /// </summary>
    private sealed class Held
    {
        public ILoadingScreenService? LoadingScreen;
        public ISceneLoadingService? SceneLoader;
        public IAnalyticsService? Analytics;
        public IAudioService? Audio;
    }

    private static Held Now => Session.Current.Get<Held>();

    public static ILoadingScreenService? LoadingScreen
    {
        get => Given(Now.LoadingScreen);
        set => Now.LoadingScreen = value;
    }

    public static ISceneLoadingService? SceneLoader
    {
        get => Given(Now.SceneLoader);
        set => Now.SceneLoader = value;
    }

    public static IAnalyticsService? Analytics
    {
        get => Given(Now.Analytics);
        set => Now.Analytics = value;
    }

    public static IAudioService? Audio
    {
        get => Given(Now.Audio);
        set => Now.Audio = value;
    }

    /// <summary>
    /// Passes the reference through unchanged. T is inferred from the field, so a missing Audio is
    /// logged as IAudioService.
    /// </summary>
    private static T? Given<T>(T? service) where T : class
    {
        if (service == null)
            Log.Warning($"SharedServices: {typeof(T).Name} reference is not set.");
        return service;
    }
}

public interface ILoadingScreenService
{
    bool TryShowLoadingScreen(Action? onComplete);

    bool TryHideLoadingScreen(Action? onComplete);
}

public interface ISceneLoadingService
{
    void LoadMainMenuScene();
}

public interface IAnalyticsService
{
    void TrackEventOnce(string key, SharedAnalyticsEventKeyword keyword, string? category, string? action, string? label, double? value = null);

    void TrackEvent(SharedAnalyticsEventKeyword keyword, string? category, string? action, string? label, double? value = null);
}

public interface IAudioService
{
    bool IsVFXEnabled();

    bool IsMusicEnabled();
}

/// <summary>
/// AnalyticsService matches these by name, so a new member also needs a case there. None has no
/// case and is not tracked.
/// </summary>
public enum SharedAnalyticsEventKeyword
{
    None = 0,
    Firefighter = 100,
    Veterinarian = 200,
    Baker = 300,
    Police = 400,
    Astronaut = 500,
    Hairdresser = 600,
}
