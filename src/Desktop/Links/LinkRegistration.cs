using System.Security;
using SharedServices;

namespace Wumbles.Desktop.Links;

/// <summary>
/// Tells the system that links such as "wumbleslumiva://games/Tracing" are for this copy of the game. Another copy that has them
/// keeps them for as long as it is there.
/// </summary>
public static class LinkRegistration
{
    internal static string Scheme { get; } = DeepLinkManager.DEEP_LINK_SCHEME.Split(':')[0];

    /// <summary>What is built in the project's folder comes and goes. Its project file sets this for a copy that is given away.</summary>
    public static bool IsOwnCopy => AppContext.TryGetSwitch("Wumbles.IsOwnCopy", out var isOwnCopy) && isOwnCopy;

    /// <summary>In the background, as the system may take its time.</summary>
    public static void Begin() => _ = Task.Run(static () =>
    {
        try
        {
            if (Environment.ProcessPath is not { } program)
                return;
            if (OperatingSystem.IsWindows())
                WindowsLinkKey.Register(program);
            else if (OperatingSystem.IsLinux())
                LinuxLinkEntry.Register(program);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or SecurityException)
        {
            Log.Info($"Links on web pages don't reach the game: {exception.Message}");
        }
    });

    /// <param name="registered">The program that has the links now, or nothing.</param>
    internal static bool BelongsToAnother(string? registered, string program) => registered != null && registered != program && File.Exists(registered);
}
