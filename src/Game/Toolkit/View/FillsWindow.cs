namespace Wumbles.Shell;

/// <summary>
/// Makes a canvas's frame as large as the window, whatever its shape. The scene's camera must show the surroundings.
/// </summary>
public sealed class FillsWindow : FollowsWindow
{
    private static readonly Vector2 lyingScreen = new(1920, 1080);

    /// <summary>An upright screen is small in a window that lies. On: what is in the frame is as large there as in all other scenes.</summary>
    public bool KeepsSize { get; init; }

    /// <summary>A frame for everything that shall reach the window's edges.</summary>
    public static Node Add(Node canvas, string name, bool keepsSize = false)
    {
        var frame = canvas.AddUiFill(name);
        frame.Add(new FillsWindow { KeepsSize = keepsSize });
        return frame;
    }

    protected override void Fit()
    {
        var window = Session.Screen.WindowSize;
        var size = KeepsSize ? MathF.Max(MathF.Min(window.X / lyingScreen.X, window.Y / lyingScreen.Y), 1) : 1;
        Node.Scale = new(size);
        Node.Rect!.SizeDelta = window / size - Session.Screen.Size;
    }
}
