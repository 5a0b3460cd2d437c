using Wumbles;
using Wumbles.Desktop;
using Wumbles.Sdk;

try
{
    var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
    using var session = new Session(new() { Seed = Environment.TickCount, DataFolder = Path.Combine(data, "Wumbles") });
    using var window = new GameWindow(session);
    NobiURLHandler.UseSystem();
    AppLinks.LaunchUrl = args.FirstOrDefault(static argument => argument.Contains("://", StringComparison.Ordinal)) ?? "";
    Start.Game(session, withLogo: !args.Contains("--skip-logo"));
    window.Run();
    return 0;
}
catch (PlatformNotSupportedException exception)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}
