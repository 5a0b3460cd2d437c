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
    private bool isToggled;

    private static bool IsOn => Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode);

    public void Toggle()
    {
        (display, seenAt, isToggled) = (Display.Current, Stopwatch.GetTimestamp(), true);
        if (!IsOn && LinuxDesktop.TryToggleFullScreen())
            return;
        if (!IsOn)
            sizeBefore = Dots.OfWindow;
        Raylib.ToggleBorderlessWindowed();
        if (!IsOn)
            Raylib.SetWindowSize(sizeBefore.Width, sizeBefore.Height); // Raylib forgets how much the desktop enlarges
    }

    /// <summary>A laptop that leaves its television has another display, and the window would reach beyond it, or return to where the television was.</summary>
    public void FollowDisplay()
    {
        if ((!IsOn && !isToggled) || Stopwatch.GetElapsedTime(seenAt) < betweenLooks)
            return;
        seenAt = Stopwatch.GetTimestamp();
        if (IsOn)
            Fill(Display.Current);
        else
            BringBack();
        isToggled = false;
    }

    private void Fill(Display now)
    {
        if (now == display || now.Width == 0)
            return;
        display = now;
        Raylib.SetWindowPosition((int)now.Corner.X, (int)now.Corner.Y);
        Raylib.SetWindowSize(now.Width, now.Height);
    }

    private void BringBack()
    {
        var window = Dots.OfWindow;
        if (display.Width > 0 && !display.Holds(Raylib.GetWindowPosition() + new Vector2(window.Width, window.Height) / 2))
            display.TakeIn(window);
    }
}
