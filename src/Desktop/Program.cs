using System.Runtime.InteropServices;
using Wumbles;
using Wumbles.Desktop;
using Wumbles.Desktop.Links;
using Wumbles.Sdk;
using Wumbles.Shell;

try
{
    var (data, isUsualData, skipsLogo, link) = StartOptions.Read(args);
    if (StartOptions.AreFilesClosed(data))
        return TellOfClosedFiles();
    if (isUsualData)
        SafeFile.CloseToOthers(data); // one that was named may be shared
    using var claim = FolderClaim.TakeOrHandOver(data, link);
    if (claim == null)
        return 0;
    // Given up last: a system that shuts down asks twice, and the second time the game may be saving.
    Session? running = null;
    GameWindow? shown = null;
    using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
    using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
    using var hungUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Quit);
    using var session = running = new Session(new() { Seed = Environment.TickCount, DataFolder = data });
    session.LogBook.Sink = new TroubleLog(data, session.Clock.Calendar).Write;
    AppDomain.CurrentDomain.UnhandledException += (_, end) =>
    {
        session.Enter(); // it may come from any thread
        Log.Exception((Exception)end.ExceptionObject, "the game ends");
    };
    claim.Listen(ComeForward); // an old disk may take long to bring the rest
    using var window = shown = new GameWindow(session);
    NobiURLHandler.UseSystem();
    AppLinks.LaunchUrl = link;
    Start.Game(session, withLogo: !skipsLogo);
    if (isUsualData && LinkRegistration.IsOwnCopy)
        LinkRegistration.Begin();
    window.Run();
    claim.StopListening();
    return 0;

    // Keeps nothing, and changes nothing in that folder.
    static int TellOfClosedFiles()
    {
        using var session = new Session(new() { Seed = Environment.TickCount });
        using var window = new GameWindow(session);
        Start.Services(session);
        session.Open(TroubleScene.Name, TroubleScene.BuildForClosedFiles);
        window.Run();
        return 1;
    }

    // Ends as the window's cross does, so that everything is saved.
    void Quit(PosixSignalContext signal)
    {
        signal.Cancel = running != null;
        running?.Quit();
    }

    void ComeForward(string newLink)
    {
        shown?.ComeForward();
        if (newLink.Length > 0)
            session.Post(() => AppLinks.Follow(newLink));
    }
}
catch (Exception exception) when (exception is PlatformNotSupportedException or TimeoutException)
{
    Alert.Show(exception.Message);
    return 1;
}
