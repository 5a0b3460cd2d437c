using System.Runtime.InteropServices;
using Wumbles;
using Wumbles.Desktop;
using Wumbles.Sdk;

try
{
    // Not verified: where there is no home folder, or none to write to, the game is played without saving.
    var usual = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Wumbles");
    var data = Path.GetFullPath(Array.IndexOf(args, "--data") is >= 0 and var option && option + 1 < args.Length && args[option + 1].Length > 0 ? args[option + 1] : usual);
    if (data == Path.GetFullPath(usual))
        SafeFile.CloseToOthers(data); // one that was named may be shared
    var link = args.FirstOrDefault(static argument => argument.Contains("://", StringComparison.Ordinal)) ?? "";
    using var claim = FolderClaim.TakeOrHandOver(data, link);
    if (claim == null)
        return 0;
    using var session = new Session(new() { Seed = Environment.TickCount, DataFolder = data });
    session.LogBook.Sink = new TroubleLog(data, session.Clock.Calendar).Write;
    using var window = new GameWindow(session);
    using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
    using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
    using var hungUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Quit);
    NobiURLHandler.UseSystem();
    AppLinks.LaunchUrl = link;
    Start.Game(session, withLogo: !args.Contains("--skip-logo"));
    claim.Listen(ComeForward);
    window.Run();
    claim.StopListening();
    return 0;

    // Ends as the window's cross does, so that everything is saved.
    void Quit(PosixSignalContext signal)
    {
        signal.Cancel = true;
        session.Quit();
    }

    void ComeForward(string newLink)
    {
        window.ComeForward();
        if (newLink.Length > 0)
            session.Post(() => AppLinks.Follow(newLink));
    }
}
catch (Exception exception) when (exception is PlatformNotSupportedException or TimeoutException)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}
