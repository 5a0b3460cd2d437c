using Activities;
using Utility;
using Wumbles.Sdk;
using Wumbles.Shell;

namespace SharedServices;

/// <summary>Follows links such as "wumbleslumiva://games/Tracing" while the app runs.</summary>
public sealed class DeepLinkManager : MonoSingleton<DeepLinkManager>
{
    public const string DEEP_LINK_SCHEME = "wumbleslumiva://";

    /// <summary>Follows the link that started the app, if there was one.</summary>
    public static bool TryColdStart()
    {
        if (AppLinks.LaunchUrl.Length == 0)
            return false;
        Instance.ActivateDeeplink(AppLinks.LaunchUrl);
        return true;
    }

    public void ActivateDeeplink(string url)
    {
        Log.Info("Deep link activated with URL: " + url);
        if (url.Replace(DEEP_LINK_SCHEME, "", StringComparison.Ordinal).Split('/') is not [var category, var activity, ..])
            return;
        Log.Info($"Requested Category: {category}, Activity: {activity}");
        if (Enum.TryParse(activity, ignoreCase: true, out Scenes scene) && CanBeOpened(scene))
            SceneLoader.LoadScene(scene);
        else
            Log.Warning($"Unable to parse activity name '{activity}' from deep link.");
    }

    protected override void ValidAwake()
    {
        Node.KeepAcrossScenes();
        AppLinks.Activated += ActivateDeeplink;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        AppLinks.Activated -= ActivateDeeplink;
    }

    // A link comes from outside. It may open the menu or a game, but no inner scene such as the start-up, and nothing
    // that is only planned.
    private static bool CanBeOpened(Scenes scene) =>
        scene >= Scenes.MainMenu && SceneLoader.Instance?.Entries.Any(entry => entry.Scene == scene) == true;
}
