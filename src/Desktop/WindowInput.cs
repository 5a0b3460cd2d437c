using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>Hands mouse, wheel and keyboard to the game.</summary>
internal sealed class WindowInput(Session session)
{
    private static readonly (KeyboardKey From, Key To)[] keys =
    [
        (KeyboardKey.Escape, Key.Escape), (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter), (KeyboardKey.Tab, Key.Tab),
        (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Delete, Key.Delete), (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right),
        (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down), (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End), (KeyboardKey.Space, Key.Space),
        (KeyboardKey.F12, Key.F12),
    ];

    private static readonly (KeyboardKey From, Key To)[] commands =
        [(KeyboardKey.C, Key.Copy), (KeyboardKey.V, Key.Paste), (KeyboardKey.X, Key.Cut), (KeyboardKey.A, Key.SelectAll)];

    private readonly List<KeyboardKey> pressed = [];
    private Vector2 last;

    /// <summary>Lets text fields copy to and from other programs.</summary>
    public void ShareClipboard()
    {
        var clipboard = session.Get<Clipboard>();
        clipboard.Read = static () => Raylib.GetClipboardText_() ?? "";
        clipboard.Write = Raylib.SetClipboardText;
    }

    public void Read(Viewport view)
    {
        ReadMouse(view);
        ReadKeys();
    }

    private void ReadMouse(Viewport view)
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

    private void ReadKeys()
    {
        for (var letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            session.Input.Type(char.ConvertFromUtf32(letter));
        // A quick key may be up again before the next picture: only this list has it.
        pressed.Clear();
        for (var key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
            pressed.Add((KeyboardKey)key);
        var shift = IsDown(KeyboardKey.LeftShift) || IsDown(KeyboardKey.RightShift);
        foreach (var (from, to) in keys)
        {
            if (IsHit(from))
                session.Input.PressKey(to, shift);
        }
        if (!IsDown(KeyboardKey.LeftControl) && !IsDown(KeyboardKey.RightControl) && !IsDown(KeyboardKey.LeftSuper))
            return;
        foreach (var (from, to) in commands)
        {
            if (IsHit(from))
                session.Input.PressKey(to, shift);
        }
    }

    private static bool IsDown(KeyboardKey key) => Raylib.IsKeyDown(key);

    private bool IsHit(KeyboardKey key) => pressed.Contains(key) || Raylib.IsKeyPressedRepeat(key);

    private Vector2 ToVirtual(Vector2 mouse, Viewport view)
    {
        var pixels = mouse * Raylib.GetRenderWidth() / Raylib.GetScreenWidth(); // the mouse may count coarser than the display
        var fromBottom = new Vector2(pixels.X, Raylib.GetRenderHeight() - pixels.Y);
        return (fromBottom - new Vector2(view.X, view.Y)) / session.Screen.PixelScale;
    }
}
