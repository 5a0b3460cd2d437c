using Subscription.ParentalGate;
using Utility.UI;
using Wumbles.Shell;

namespace SharedServices;

/// <summary>
/// Follows links such as "wumbleslumiva://games/Tracing". The newest one waits until the app stands still: a welcome is not cut short,
/// and while one scene gives way to another, a third would get its data.
/// </summary>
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

    public void ActivateDeeplink(string url) => AppLinks.LaunchUrl = url;

    private bool IsStill => !SceneLoader.IsLoading && LoadingScreen.Instance is not { IsLoadingScreenActive: true }
        && SceneLoader.Instance?.Entries.FirstOrDefault(entry => entry.Name == Session.SceneName)?.Scene is >= Scenes.MainMenu;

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
        Session.Scene.GetBelow<IVisit>()?.LeaveForElsewhere();
        // By the way that a card takes: the game must not start with what was played before.
        if (ActivityCatalogue.Make().FirstOrDefault(card => card.Data.Scene == scene) is { } card)
            ActivityEntrance.Open(card.Data, ActivityCatalogue.BranchOf(card.Name), card.Data.LoadingIcon);
        else
            SceneLoader.LoadScene(scene);
        AudioController.TryStopBackgroundMusic(); // the next game may have the same piece with another layer: they have to begin together
        return true;
    }

    protected override void OnStep()
    {
        if (AppLinks.LaunchUrl.Length == 0 || !IsStill)
            return;
        NobiInAppBrowser.instance.CloseBrowser();
        if (ParentalGateManager.IsOpen)
            ParentalGateManager.ClosePopup(); // and then, in one of the next steps
        else
            TryColdStart();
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
