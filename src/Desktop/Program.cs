using System.Runtime.InteropServices;
using Wumbles;
using Wumbles.Desktop;
using Wumbles.Sdk;

try
{
    var data = Array.IndexOf(args, "--data") is >= 0 and var option && option + 1 < args.Length
        ? Path.GetFullPath(args[option + 1])
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Wumbles");
    using var session = new Session(new() { Seed = Environment.TickCount, DataFolder = data });
    using var window = new GameWindow(session);
    using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
    using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
    NobiURLHandler.UseSystem();
    AppLinks.LaunchUrl = args.FirstOrDefault(static argument => argument.Contains("://", StringComparison.Ordinal)) ?? "";
    Start.Game(session, withLogo: !args.Contains("--skip-logo"));
    window.Run();
    return 0;

    // Ends as the window's cross does, so that everything is saved.
    void Quit(PosixSignalContext signal)
    {
        signal.Cancel = true;
        session.Quit();
    }
}
catch (PlatformNotSupportedException exception)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}
