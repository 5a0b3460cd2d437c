using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>Hands mouse, wheel and keyboard to the game.</summary>
internal sealed class WindowInput(Session session)
{
    private Vector2 last;

    public void Read(Viewport view)
    {
        var position = ToVirtual(Raylib.GetMousePosition(), view);
        if (Raylib.IsMouseButtonPressed(MouseButton.Left))
            session.Input.Press(position);
        else if (position != last)
            session.Input.Move(position);
        if (Raylib.IsMouseButtonReleased(MouseButton.Left))
            session.Input.Release(position);
        last = position;
        var wheel = Raylib.GetMouseWheelMove();
        if (wheel != 0)
            session.Input.Scroll(wheel);
    }

    private Vector2 ToVirtual(Vector2 mouse, Viewport view)
    {
        var pixels = mouse * Raylib.GetWindowScaleDPI();
        var fromBottom = new Vector2(pixels.X, Raylib.GetRenderHeight() - pixels.Y);
        return (fromBottom - new Vector2(view.X, view.Y)) / session.Screen.PixelScale;
    }
}
