using Utility;
using Wumbles.Shell;

namespace Wumbles.Playground;

/// <summary>All scenes by name: the game's, and those that only serve building.</summary>
internal sealed class Scenes
{
    private readonly Dictionary<string, Action<Node>> own = new()
    {
        ["Benchmark"] = BenchmarkScene.Build,
        ["Trial"] = TrialScene.Build,
        ["Gallery"] = GalleryScene.Build,
        ["Cast"] = CastScene.Build,
        ["Cutscene"] = CutsceneScene.Build,
        ["Interface"] = InterfaceScene.Build,
        ["Swatches"] = SwatchScene.Build,
        ["ToolkitGallery"] = ToolkitGalleryScene.Build,
        ["LevelWheel"] = LevelWheelScene.Build,
    };

    /// <summary>What players see first.</summary>
    private const string Start = "Start";

    public IEnumerable<string> Names => own.Keys.Concat(SceneList.All.Select(entry => entry.Name)).Append(Start).Order();

    /// <summary>Buttons for the game's scenes, also for those that nothing in the game leads to.</summary>
    public void AddCheats(Session session)
    {
        foreach (var entry in SceneList.All)
            CheatsMenu.RegisterCheat(entry.Name, () => Go(session, entry.Name));
        CheatsMenu.Allow(withoutConsole: true);
    }

    public void Open(Session session, string name)
    {
        if (name == Start)
        {
            Wumbles.Start.Game(session);
            return;
        }
        Wumbles.Start.Services(session);
        Go(session, name);
    }

    private void Go(Session session, string name)
    {
        // By the app's own way, so that the scene can be left and played again.
        if (SceneList.Find(name) is { Scene: not Activities.Scenes.None } entry)
            SceneLoader.LoadScene(entry.Scene);
        else
            session.Open(name, Build(name));
    }

    public Action<Node> Build(string name) => own.GetValueOrDefault(name) ?? SceneList.Find(name)?.Build
        ?? throw new ArgumentException($"There is no scene '{name}'. {Hint(name)}");

    private string Hint(string name)
    {
        var close = Names.Where(other => other.Contains(name, StringComparison.OrdinalIgnoreCase) || name.Contains(other, StringComparison.OrdinalIgnoreCase)).ToArray();
        return close.Length > 0 ? $"Do you mean {string.Join(" or ", close)}?" : "--list prints all names.";
    }
}
