using System.ComponentModel;
using System.Diagnostics;

namespace Wumbles.Sdk;

/// <summary>
/// Opens addresses outside the app. Only the desktop program switches that on, so that a test never opens a browser.
/// </summary>
public static class NobiURLHandler
{
    private sealed class Handler
    {
        public Action<string>? Open;
    }

    /// <summary>Where addresses go that have passed the check.</summary>
    public static Action<string>? Launcher
    {
        get => Session.Current.Get<Handler>().Open;
        set => Session.Current.Get<Handler>().Open = value;
    }

    public static void UseSystem() => Launcher = static url =>
    {
        try
        {
            Process.Start(new ProcessStartInfo(url) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception exception) when (exception is Win32Exception or InvalidOperationException or PlatformNotSupportedException)
        {
            NobiLogger.LogError($"Nothing here opens {url.Split('?')[0]}: {exception.GetType().Name}"); // what follows may be a parent's letter
        }
    };

    /// <summary>Opens a file that the app itself has just saved, with the program that the system has for its kind.</summary>
    public static void OpenSavedFile(string path) => Launcher?.Invoke(path);

    /// <summary>Addresses come from servers too, and a system's handler may start programs: only web and mail pass.</summary>
    /// <returns>False when it was refused.</returns>
    public static bool OpenAppStore(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https" or "mailto"))
        {
            NobiLogger.LogError($"'{url}' isn't opened: only http, https and mailto addresses are.");
            return false;
        }
        if (Launcher is { } launcher)
            launcher(address.AbsoluteUri);
        else
            NobiLogger.Log("Not opened, as there is no window: " + address.AbsoluteUri);
        return true;
    }
}
