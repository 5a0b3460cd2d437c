using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>Hands mouse, wheel and keyboard to the game.</summary>
internal sealed class WindowInput(Session session)
{
    private static readonly (KeyboardKey From, Key To)[] keys =
    [
        (KeyboardKey.Escape, Key.Escape), (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter), (KeyboardKey.Tab, Key.Tab),
        (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Delete, Key.Delete), (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right),
        (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down), (KeyboardKey.PageUp, Key.PageUp),
        (KeyboardKey.PageDown, Key.PageDown), (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End), (KeyboardKey.Space, Key.Space),
        (KeyboardKey.F12, Key.F12),
    ];

    private static readonly (KeyboardKey From, Key To)[] commands =
        [(KeyboardKey.C, Key.Copy), (KeyboardKey.V, Key.Paste), (KeyboardKey.X, Key.Cut), (KeyboardKey.A, Key.SelectAll)];

    private readonly List<KeyboardKey> pressed = [];
    private readonly PressHistory presses = new();
    private Vector2 last;

    /// <summary>Lets text fields copy to and from other programs.</summary>
    public void ShareClipboard()
    {
        var clipboard = session.Get<Clipboard>();
        clipboard.Read = static () => Raylib.GetClipboardText_() ?? "";
        clipboard.Write = Raylib.SetClipboardText;
    }

    /// <summary>To be called on the window's thread.</summary>
    public static void ListenForTaps()
    {
        if (OperatingSystem.IsWindows())
            WindowsTaps.Listen();
        else if (OperatingSystem.IsLinux())
            LinuxTaps.Listen();
    }

    /// <summary>Takes what the desktop has sent since the last turn.</summary>
    public void Poll()
    {
        Raylib.PollInputEvents();
        if (OperatingSystem.IsWindows())
            WindowsTaps.TellTo(presses);
        else if (OperatingSystem.IsLinux())
            LinuxTaps.TellTo(presses);
        presses.Settle(Raylib.IsMouseButtonDown(MouseButton.Left), Raylib.GetMousePosition());
    }

    /// <returns>True if there was anything.</returns>
    public bool Read(Viewport view) => ReadMouse(view) | ReadKeys();

    /// <summary>In place of <see cref="Read"/> while nobody sees the game: a finger can only leave, or it would stay down.</summary>
    public void LetGo()
    {
        if (presses.Changes.Count > 0)
            session.Input.Release(last);
    }

    /// <summary>In the last turn, however short.</summary>
    public bool HasPressed(KeyboardKey key) => pressed.Contains(key);

    private bool ReadMouse(Viewport view)
    {
        var isTouched = presses.Changes.Count > 0;
        for (var i = 0; i < presses.Changes.Count; i++)
        {
            var place = ToVirtual(presses.Changes[i].Place, view);
            if (presses.Changes[i].IsDown)
            {
                session.Input.Press(last = place);
                continue;
            }
            MoveTo(place);
            session.Input.Release(place);
        }
        isTouched |= MoveTo(ToVirtual(Raylib.GetMousePosition(), view));
        var wheel = Raylib.GetMouseWheelMove();
        if (wheel != 0)
            session.Input.Scroll(wheel);
        return isTouched || wheel != 0;
    }

    private bool MoveTo(Vector2 place)
    {
        if (place == last)
            return false;
        session.Input.Move(last = place);
        return true;
    }

    private bool ReadKeys()
    {
        for (var letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            session.Input.Type(char.ConvertFromUtf32(letter));
        // A quick key may be up again before the next picture: only this list has it.
        pressed.Clear();
        for (var key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
            pressed.Add((KeyboardKey)key);
        var isAny = pressed.Count > 0;
        var shift = IsDown(KeyboardKey.LeftShift) || IsDown(KeyboardKey.RightShift);
        foreach (var (from, to) in keys)
        {
            if (IsHit(from))
                session.Input.PressKey(to, shift);
        }
        if (!IsDown(KeyboardKey.LeftControl) && !IsDown(KeyboardKey.RightControl) && !IsDown(KeyboardKey.LeftSuper))
            return isAny;
        foreach (var (from, to) in commands)
        {
            if (IsHit(from))
                session.Input.PressKey(to, shift);
        }
        return isAny;
    }

    private static bool IsDown(KeyboardKey key) => Raylib.IsKeyDown(key);

    private bool IsHit(KeyboardKey key) => HasPressed(key) || Raylib.IsKeyPressedRepeat(key);

    private Vector2 ToVirtual(Vector2 mouse, Viewport view)
    {
        var pixels = mouse * Dots.Size;
        var fromBottom = new Vector2(pixels.X, Raylib.GetRenderHeight() - pixels.Y);
        return (fromBottom - new Vector2(view.X, view.Y)) / session.Screen.PixelScale;
    }
}
