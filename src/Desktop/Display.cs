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

    public bool Holds(Vector2 place) => new Rect(Corner.X, Corner.Y, Width, Height).Contains(place);
}
