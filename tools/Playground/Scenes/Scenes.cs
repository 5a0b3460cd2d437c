using Subscription.BufferingScreen;
using Subscription.ParentalGate;

namespace Wumbles.Playground;

/// <summary>All scenes by name: the game's, and those that only serve building.</summary>
internal sealed class Scenes
{
    /// <summary>What players see first.</summary>
    private const string Start = "Start";

    // Numbers that no scene of the game has: the app's scene loader knows them, too, so each can be left and played again.
    private const int FirstOwn = 1_000_000;

    private static readonly (string Name, Action<Node> Build)[] own =
    [
        ("Benchmark", BenchmarkScene.Build),
        ("Trial", TrialScene.Build),
        ("Gallery", GalleryScene.Build),
        ("Cast", CastScene.Build),
        ("RobotActs", RobotActsScene.Build),
        ("NumberDances", NumberDancesScene.Build),
        ("Cutscene", CutsceneScene.Build),
        ("MazeCharacters", MazeCharactersScene.Build),
        ("Interface", InterfaceScene.Build),
        ("Swatches", SwatchScene.Build),
        ("Windows", WindowsScene.Build),
        ("ToolkitGallery", ToolkitGalleryScene.Build),
        ("ScreenShapes", ScreenShapesScene.Build),
        ("LevelWheel", LevelWheelScene.Build),
        ("PlaceKit", PlaceKitScene.Build),
        ("HairSteps", HairStepsScene.Build),
        ("Console", ConsoleScene.Build),
        ("Performance", PerformanceScene.Build),
        .. ParentsScene.All,
        ("HouseAds", HouseAdsScene.Build),
    ];

    private readonly SceneEntry[] entries;

    public Scenes()
    {
        using var session = new Session(); // the games' data have pictures
        entries =
        [
            .. SceneList.All.Concat(own.Select(scene => new SceneEntry(scene.Name, scene.Build)))
                .Select((entry, i) => entry.Scene == Activities.Scenes.None ? entry with { Scene = (Activities.Scenes)(FirstOwn + i) } : entry),
        ];
    }

    public IEnumerable<string> Names => entries.Select(entry => entry.Name).Append(Start).Order();

    /// <summary>All that can be played.</summary>
    public static string[] Cards()
    {
        using var session = new Session();
        return [.. ActivityCatalogue.Make().Select(activity => activity.Name.ToString())];
    }

    /// <summary>Buttons for the game's scenes, also for those that nothing in the game leads to.</summary>
    public void AddCheats()
    {
        foreach (var entry in entries.Take(SceneList.All.Count))
            CheatsMenu.RegisterCheat(entry.Name, () => SceneLoader.LoadScene(entry.Scene));
        CheatsMenu.Allow(withoutConsole: true);
    }

    /// <summary>The activity whose card has this name.</summary>
    public static MenuActivity? Card(string name) => Array.Find([.. ActivityCatalogue.Make()], activity => activity.Name.ToString() == name);

    /// <param name="level">The child's level, for all activities of the scene.</param>
    public void Open(Session session, string name, int? level = null)
    {
        if (name == Start)
        {
            Wumbles.Start.Game(session);
            return;
        }
        Wumbles.Start.Services(session, entries);
        HintHandManager.Initialize(); // as the app does before its first scene
        ParentalGateManager.Initialize();
        BufferingScreenManager.Initialize();
        GoTo(name, level);
    }

    /// <summary>Leaves the open scene for another one.</summary>
    public void GoTo(string name, int? level = null)
    {
        var card = Card(name);
        if (card != null)
            PersistentActivityData.SetCurrentActivityData(card.Data, ActivityCatalogue.BranchOf(card.Name));
        var scene = card?.Data.Scene ?? Find(name).Scene;
        if (level is { } reached)
        {
            foreach (var activity in ActivityCatalogue.Make().Where(activity => activity.Data.Scene == scene))
                SavedData.SetInt(ChildProgress.LevelKey(activity.Name), reached);
        }
        SceneLoader.LoadScene(scene);
    }

    /// <exception cref="ArgumentException">There is no such scene; says which are alike.</exception>
    public SceneEntry Find(string name) => Array.Find(entries, entry => entry.Name == name)
        ?? throw new ArgumentException($"There is no scene '{name}'. {Hint(name)}");

    private string Hint(string name)
    {
        var close = Names.Where(other => other.Contains(name, StringComparison.OrdinalIgnoreCase) || name.Contains(other, StringComparison.OrdinalIgnoreCase)).ToArray();
        return close.Length > 0 ? $"Do you mean {string.Join(" or ", close)}?" : "--list prints all names.";
    }
}
