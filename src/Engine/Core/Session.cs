namespace Wumbles.Engine;

/// <summary>
/// One running game: all that outlives a scene. Static classes such as <see cref="Log"/> are thin fronts on the
/// session of the calling flow, so that several games can run side by side in one process.
/// </summary>
public sealed partial class Session : IDisposable
{
    private static readonly AsyncLocal<Session?> current = new();

    private readonly Dictionary<Type, object> services = [];

    public Session(SessionOptions? options = null)
    {
        Options = options ?? new();
        Random = new Random(Options.Seed);
        LogBook = new LogBook();
        Enter();
        Begin();
    }

    /// <summary>The session of this thread or task. Background tasks inherit it from where they were started.</summary>
    public static Session Current => current.Value
        ?? throw new InvalidOperationException($"No game runs here. Create a {nameof(Session)} first.");

    /// <summary>The same, or null where no game runs.</summary>
    public static Session? CurrentOrNull => current.Value;

    public SessionOptions Options { get; }

    /// <summary>The engine's random source: the same seed and the same input give the same game. Whoever wants a scene again as it was brings its own.</summary>
    public Random Random { get; set; }

    public LogBook LogBook { get; }

    /// <summary>Makes this the session that the static fronts speak to.</summary>
    public void Enter() => current.Value = this;

    /// <summary>
    /// What a static front keeps between scenes: one <typeparamref name="T"/> for each session, made on first use.
    /// </summary>
    public T Get<T>() where T : class, new()
    {
        lock (services)
        {
            if (!services.TryGetValue(typeof(T), out var service))
                services[typeof(T)] = service = new T();
            return (T)service;
        }
    }

    public void Dispose()
    {
        Enter();
        End();
        foreach (var service in services.Values.OfType<IDisposable>().ToArray())
            service.Dispose();
        if (Options.DataFolderIsOwn && Directory.Exists(Options.DataFolder))
            Directory.Delete(Options.DataFolder, recursive: true);
        if (current.Value == this)
            current.Value = null;
    }

    partial void Begin();

    partial void End();
}

/// <summary>What a game is started with.</summary>
public sealed record SessionOptions
{
    private readonly string ownFolder = Path.Combine(Path.GetTempPath(), "wumbles-" + Guid.NewGuid().ToString("N"));

    public int Seed { get; init; } = 1;

    /// <summary>Where progress is kept. If left out, the game has a folder to itself, which goes when it ends.</summary>
    public string DataFolder { get => field ?? ownFolder; init; }

    internal bool DataFolderIsOwn => DataFolder == ownFolder;

    /// <summary>Drawings, voices, music and the rest of what is shown and played.</summary>
    public string ContentFolder { get; init; } = Path.Combine(Plain(AppContext.BaseDirectory), "content");

    // Windows begins a long path with "\\?\", and then takes it word for word: a "/" would no longer lead into a folder.
    private static string Plain(string path) =>
        path.StartsWith(@"\\?\UNC\", StringComparison.Ordinal) ? @"\\" + path[8..] : path.StartsWith(@"\\?\", StringComparison.Ordinal) ? path[4..] : path;
}
