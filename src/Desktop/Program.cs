using Wumbles;
using Wumbles.Desktop;

try
{
    var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
    using var session = new Session(new() { Seed = Environment.TickCount, DataFolder = Path.Combine(data, "Wumbles") });
    using var window = new GameWindow(session);
    Start.Game(session);
    window.Run();
    return 0;
}
catch (PlatformNotSupportedException exception)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}
