namespace Wumbles.Game.Tests;

/// <summary>A game without a window that is played with fingers.</summary>
public abstract class GameTest : IDisposable
{
    private readonly string folder = Path.Combine(Path.GetTempPath(), $"wumbles-{Guid.NewGuid():N}");

    // The list of scenes is made once and draws by chance: whichever test came first would play another game than it does alone or in another folder.
    static GameTest()
    {
        using var session = new Session();
        _ = SceneList.All;
    }

    protected GameTest() => Session = new(new() { DataFolder = folder });

    protected Session Session { get; private set; }

    public void Dispose()
    {
        Session.Dispose();
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>The program is closed and started again: only what it has saved is left.</summary>
    protected void Relaunch()
    {
        Session.Dispose();
        Session = new(new() { DataFolder = folder });
    }

    /// <summary>The names of the game's scenes, for tests that look at each.</summary>
    protected static TheoryData<string> ScenesWhere(Func<SceneEntry, bool> isWanted)
    {
        using var session = new Session();
        return [.. SceneList.All.Where(isWanted).Select(entry => entry.Name)];
    }

    /// <summary>As from the menu, for a child that has reached this level.</summary>
    /// <returns>The card's scene, which begins to load.</returns>
    protected static string OpenCard(Session session, ActivityName name, int level)
    {
        Start.Services(session);
        HintHandManager.Initialize();
        var data = ActivityCatalogue.Find(name).Data;
        PersistentActivityData.SetCurrentActivityData(data, BranchName.Lumiva);
        SavedData.SetInt(ChildProgress.LevelKey(name), level);
        SceneLoader.LoadScene(data.Scene);
        return data.Scene.ToString();
    }

    /// <summary>As for a child that went home in the middle of this stage and is back.</summary>
    protected void OpenStage(ActivityName place, string stage, Action<Node> build)
    {
        Start.Services(Session);
        DataTransferService.Current.Set($"{place} open stage", (stage, 1));
        Session.Open(place.ToString(), build);
        Assert.True(Session.StepUntil(() => Session.SceneName == place.ToString() && Session.Scene.IsAwake, 10));
    }

    protected IEnumerable<string> Errors => ErrorsOf(Session);

    internal static IEnumerable<string> ErrorsOf(Session session) => session.LogBook.Latest
        .Where(entry => entry.Type is LogType.Error or LogType.Exception).Select(entry => entry.Story);

    /// <summary>A robot plays, whatever scenes come, until this is true or a scene has ended.</summary>
    protected void PlayUntil(string what, Func<bool> isReached)
    {
        var goal = Session.Kept.Add("Goal");
        goal.Add(new Goal(isReached));
        var fault = new Robot(Session).Play(600);
        goal.DestroyNow(); // or the next road would already be at its end
        Assert.True(fault == null, $"On the way to {what}: {fault}");
    }

    private sealed class Goal(Func<bool> isReached) : Component, IReachesEnd
    {
        public bool HasEnded => isReached();
    }

    protected void Tap(Vector2 place)
    {
        Session.Input.Press(place);
        Session.StepFor(0.05f);
        Session.Input.Release(place);
        Session.StepFor(0.05f);
    }

    protected void Drag(Vector2 from, Vector2 to, float seconds = 0.3f, bool release = true)
    {
        Session.Input.Press(from);
        Session.Step();
        var steps = (int)(seconds * Clock.StepsPerSecond);
        for (var i = 1; i <= steps; i++)
        {
            Session.Input.Move(Vector2.Lerp(from, to, (float)i / steps));
            Session.Step();
        }
        if (release)
            Session.Input.Release(to);
        Session.StepFor(0.05f);
    }
}
