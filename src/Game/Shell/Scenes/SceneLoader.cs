using System.Diagnostics.CodeAnalysis;
using Utility.UI;
using Wumbles.Analytics;

namespace Wumbles.Shell;

/// <summary>
/// Changes scenes. Whoever wants the loading screen shows it first and asks for the scene from its callback; the new
/// scene opens it again. Whatever goes wrong ends in the start-up scene, and repeated trouble in a message.
/// </summary>
public sealed class SceneLoader : Singleton<SceneLoader>
{
    private const float SceneLoadTimeout = 15;
    private const float DependenciesLoadTimeout = 8;
    private const int DependenciesRetryAttempts = 3;
    private const int MostFallbacks = 2;

    private readonly IReadOnlyList<SceneEntry>? entries;
    private Routine? loading;
    private int fallbacks; // in a row, without a scene that opened

    public SceneInfo SceneInfo { get; } = new();

    /// <summary>Scenes to choose from: the game's own if left out.</summary>
    [AllowNull]
    public IReadOnlyList<SceneEntry> Entries { get => entries ?? SceneList.All; init => entries = value; }

    private Dictionary<Scenes, SceneEntry> sceneToStandardMap => field ??= Map(entries ?? SceneList.Own, SceneHome.Build);

    // Made when the first game is opened: the start needn't wait for the data of all.
    private Dictionary<Scenes, SceneEntry> sceneToAddressableMap => field ??= Map(Entries, SceneHome.Lumiva, SceneHome.Professions);

    protected override void ValidAwake()
    {
        Node.KeepAcrossScenes();
        SceneInfo.SetCurrentActiveScene(Scenes.Bootloader);
    }

    private static Dictionary<Scenes, SceneEntry> Map(IReadOnlyList<SceneEntry> entries, params SceneHome[] homes)
    {
        var map = new Dictionary<Scenes, SceneEntry>();
        foreach (var entry in homes.SelectMany(home => entries.Where(entry => entry.Home == home && entry.Scene != Scenes.None)))
        {
            if (!map.TryAdd(entry.Scene, entry))
                Log.Error($"SceneLoader: Duplicate mapping found for scene '{entry.Scene}'.");
        }
        return map;
    }

    public static void LoadScene(Scenes scene)
    {
        if (Instance is { } loader)
        {
            loader.Load(scene);
            return;
        }
        Log.Info("<b><color=yellow><size=16>SceneLoader: Instance not found, the game will now reload.</size></color></b>");
        OpenBootloader();
    }

    /// <summary>Another scene was asked for and is not there yet.</summary>
    public static bool IsLoading => Instance is { loading.IsRunning: true };

    public static void LoadBootloaderScene() => LoadScene(Scenes.Bootloader);

    /// <summary>The same scene from its beginning.</summary>
    public static void ReloadCurrentScene()
    {
        if (Instance is { } loader)
            loader.Reload();
        else
            LoadScene(Scenes.Bootloader);
    }

    public static void AddSceneUnloadedAction(Action<string> action) => Session.Current.SceneUnloaded += action;

    public static void RemoveSceneUnloadedAction(Action<string> action) => Session.Current.SceneUnloaded -= action;

    private void Load(Scenes scene)
    {
        // One scene late: so the seconds of the scene that ends stand beside the name of the one before it. Whoever reads the reports counts on that.
        if (SceneInfo.PreviousScene != Scenes.None)
            AnalyticsTracker.TrackPageViewEvent(SceneInfo.PreviousScene.ToString());
        NarrationRequests.StopAllSoundsForSceneLoad();
        if (sceneToStandardMap.TryGetValue(scene, out var entry))
        {
            SceneInfo.SetCurrentActiveScene(scene);
            Begin(Open(entry));
        }
        else if (sceneToAddressableMap.TryGetValue(scene, out entry))
        {
            Fetch(entry);
        }
        else
        {
            Log.Error($"SceneLoader: Scene '{scene}' reference not found. Check Bootloader scene mappings. Falling back to standard scene load.");
            FallBack();
        }
    }

    private void Reload()
    {
        AnalyticsTracker.TrackPageViewEvent(Session.SceneName);
        var scene = SceneInfo.CurrentActiveScene;
        if (sceneToStandardMap.TryGetValue(scene, out var entry))
        {
            Begin(Open(entry));
        }
        else if (sceneToAddressableMap.TryGetValue(scene, out entry))
        {
            Fetch(entry);
        }
        else
        {
            Log.Error("SceneLoader: No current scene reference to reload.");
            LoadScene(Scenes.Bootloader);
        }
    }

    private void Fetch(SceneEntry entry)
    {
        SceneInfo.CurrentLoadingScene = entry.Scene;
        Begin(FetchAndOpen(entry));
    }

    private void Begin(IEnumerator<Wait?> routine)
    {
        loading?.Stop();
        loading = Run(routine);
    }

    private IEnumerator<Wait?> FetchAndOpen(SceneEntry entry)
    {
        var delivery = Session.Get<ContentDelivery>();
        yield return null; // a failure begins another load, and must not do so while this one is being begun
        var fetched = false;
        for (var attempt = 0; attempt < DependenciesRetryAttempts && !fetched; attempt++)
        {
            var start = Session.Clock.UnscaledNow;
            while (delivery.StateOf(entry.Name) == DeliveryState.Loading && Session.Clock.UnscaledNow - start < DependenciesLoadTimeout)
                yield return null;
            var state = delivery.StateOf(entry.Name);
            fetched = state == DeliveryState.Succeeded;
            if (state == DeliveryState.Loading)
                Log.Error("SceneLoader: dependencies download timed out. Retrying...");
            else if (!fetched)
                Log.Error($"SceneLoader: dependencies download failed. Status: {state} // Exception:  // Retrying...");
        }
        if (fetched)
        {
            yield return Wait.For(Open(entry));
            yield break;
        }
        Log.Error("SceneLoader: failed to load scene dependencies after multiple attempts. Aborting scene load.");
        FallBack();
    }

    private IEnumerator<Wait?> Open(SceneEntry entry)
    {
        var start = Session.Clock.UnscaledNow;
        var left = Session.Scene;
        var isBuilt = false;
        Session.Open(entry.Name, root =>
        {
            entry.Build(root);
            isBuilt = true;
        });
        while ((Session.Scene == left || isBuilt && !Session.Scene.IsAwake) && Session.Clock.UnscaledNow - start < SceneLoadTimeout)
            yield return null;
        if (isBuilt && Session.Scene.IsAwake)
        {
            if (SceneInfo.CurrentLoadingScene == entry.Scene)
                SceneInfo.SetCurrentActiveScene(entry.Scene);
            // A scene that breaks before it opens the loading screen would leave a child with a closed sheet.
            while (LoadingScreen.IsWaiting && Session.Clock.UnscaledNow - start < SceneLoadTimeout)
                yield return null;
            if (!LoadingScreen.IsWaiting)
            {
                fallbacks = 0;
                yield break;
            }
        }
        Log.Error(isBuilt ? "SceneLoader: Scene load timed out." : "SceneLoader: Scene load failed.");
        FallBack();
    }

    // The start-up scene chooses the first scene again; if that one fails too, it would go on for ever.
    private void FallBack()
    {
        PersistentActivityData.ClearLastPlayedActivityData(); // the menu would celebrate a game that never opened
        if (fallbacks++ < MostFallbacks)
            LoadScene(Scenes.Bootloader);
        else
            Session.Open(TroubleScene.Name, TroubleScene.Build);
    }

    private static void OpenBootloader()
    {
        if (SceneList.Find(nameof(Scenes.Bootloader)) is { } entry)
            Session.Current.Open(entry.Name, entry.Build);
    }
}
