using Wumbles.Shell;

namespace SharedServices;

/// <summary>Follows links such as "wumbleslumiva://games/Tracing" while the app runs.</summary>
public sealed class DeepLinkManager : MonoSingleton<DeepLinkManager>
{
    public const string DEEP_LINK_SCHEME = "wumbleslumiva://";

    /// <summary>Follows the link that started the app, once.</summary>
    /// <returns>False if there was none that leads anywhere.</returns>
    public static bool TryColdStart()
    {
        var url = AppLinks.LaunchUrl;
        AppLinks.LaunchUrl = "";
        return url.Length > 0 && Instance.TryFollow(url);
    }

    public void ActivateDeeplink(string url) => TryFollow(url);

    private bool TryFollow(string url)
    {
        Log.Info("Deep link activated with URL: " + url);
        if (url.Replace(DEEP_LINK_SCHEME, "", StringComparison.Ordinal).Split('/') is not [var category, var activity, ..])
            return false;
        Log.Info($"Requested Category: {category}, Activity: {activity}");
        if (!Enum.TryParse(activity, ignoreCase: true, out Scenes scene) || !CanBeOpened(scene))
        {
            Log.Warning($"Unable to parse activity name '{activity}' from deep link.");
            return false;
        }
        // By the way that a card takes: the game must not start with what was played before.
        if (ActivityCatalogue.Make().FirstOrDefault(card => card.Data.Scene == scene) is { } card)
            ActivityEntrance.Open(card.Data, ActivityCatalogue.BranchOf(card.Name), card.Data.LoadingIcon);
        else
            SceneLoader.LoadScene(scene);
        return true;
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
