using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>The display that the window is on. Where nobody knows it, its width is 0.</summary>
internal readonly record struct Display(Vector2 Corner, int Width, int Height)
{
    public static Display Current
    {
        get
        {
            var number = Raylib.GetCurrentMonitor();
            return new(Raylib.GetMonitorPosition(number), Raylib.GetMonitorWidth(number), Raylib.GetMonitorHeight(number));
        }
    }

    /// <summary>Lays the window into its middle, with room around it.</summary>
    public void TakeIn((int Width, int Height) window)
    {
        Raylib.SetWindowSize(Math.Min(window.Width, Width * 3 / 4), Math.Min(window.Height, Height * 3 / 4));
        Raylib.SetWindowPosition((int)Corner.X + Width / 8, (int)Corner.Y + Height / 8);
    }

    public bool Holds(Vector2 place) => new Rect(Corner.X, Corner.Y, Width, Height).Contains(place);
}
