using System.Diagnostics;
using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>Lets the window fill its display, whatever becomes of that, and return to its old size.</summary>
internal sealed class FullScreen
{
    private static readonly TimeSpan betweenLooks = TimeSpan.FromSeconds(1); // asking takes a while

    private (int Width, int Height) sizeBefore;
    private Display display;
    private long seenAt;

    private static bool IsOn => Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode);

    public void Toggle()
    {
        if (!IsOn && LinuxDesktop.TryToggleFullScreen())
            return;
        if (!IsOn)
            (sizeBefore, display) = (Dots.OfWindow, Display.Current);
        Raylib.ToggleBorderlessWindowed();
        if (!IsOn)
            Raylib.SetWindowSize(sizeBefore.Width, sizeBefore.Height); // Raylib forgets how much the desktop enlarges
    }

    /// <summary>A laptop that leaves its television has another display, and the window would reach beyond it.</summary>
    public void FollowDisplay()
    {
        if (!IsOn || Stopwatch.GetElapsedTime(seenAt) < betweenLooks)
            return;
        seenAt = Stopwatch.GetTimestamp();
        var now = Display.Current;
        if (now == display || now.Width == 0)
            return;
        display = now;
        Raylib.SetWindowPosition((int)now.Corner.X, (int)now.Corner.Y);
        Raylib.SetWindowSize(now.Width, now.Height);
    }
}
