namespace Wumbles.Shell;

/// <summary>
/// Makes a canvas's frame as large as the window, whatever its shape. The scene's camera must show the surroundings.
/// </summary>
public sealed class FillsWindow : Component
{
    /// <summary>A frame for everything that shall reach the window's edges.</summary>
    public static Node Add(Node canvas, string name)
    {
        var frame = canvas.AddUiFill(name);
        frame.Add(new FillsWindow());
        return frame;
    }

    protected override void OnEnabled()
    {
        Session.ScreenChanged += Fit;
        Fit();
    }

    protected override void OnDisabled() => Session.ScreenChanged -= Fit;

    private void Fit() => Node.Rect!.SizeDelta = 2 * Session.Screen.Margin;
}
