namespace Wumbles.Shell;

/// <summary>
/// Opens a scene behind the curtain while the loading screen closes: on another thread, in a session of its own. So its
/// code is compiled when it really opens, and the loading screen doesn't stop for that.
/// </summary>
internal sealed class Rehearsal
{
    private const int Steps = 10;

    /// <summary>The loading screen's first pictures have the processor to themselves.</summary>
    private static readonly TimeSpan delay = TimeSpan.FromSeconds(0.3);

    private readonly HashSet<Scenes> known = [];

    /// <summary>Once for each scene.</summary>
    public static void Begin(Session session, Scenes scene)
    {
        if (!session.IsSeen || SceneList.Find(scene.ToString()) is not { } entry || !session.Get<Rehearsal>().known.Add(scene))
            return;
        var options = new SessionOptions { ContentFolder = session.Options.ContentFolder };
        Task.Run(() => Play(options, entry)); // one that fails is no loss: the scene then opens a little later
    }

    // Without the app's services: they would report a visit that never was.
    private static async Task Play(SessionOptions options, SceneEntry entry)
    {
        await Task.Delay(delay).ConfigureAwait(false);
        using var stage = new Session(options);
        stage.Open(entry.Name, entry.Build);
        for (var i = 0; i < Steps; i++)
            stage.Step();
    }
}
