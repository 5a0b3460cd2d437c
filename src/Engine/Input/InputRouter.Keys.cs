namespace Wumbles.Engine;

/// <summary>Keys that the game itself understands; letters come as text.</summary>
public enum Key
{
    Escape, Enter, Tab, Backspace, Delete, Left, Right, Up, Down, PageUp, PageDown, Home, End, Space, Copy, Paste, Cut, SelectAll, F12,
}

public sealed partial class InputRouter
{
    private readonly Queue<(Key Key, bool Shift)> keys = new();
    private readonly Queue<string> typed = new();
    private readonly PointerEvent wheelEvent = new();
    private float wheel;

    /// <summary>A key went down, also when it repeats.</summary>
    public event Action<Key, bool>? KeyPressed;

    /// <summary>Text came from the keyboard.</summary>
    public event Action<string>? Typed;

    /// <summary>True while a text field wants the keyboard.</summary>
    public bool WantsText { get; set; }

    public void PressKey(Key key, bool shift = false) => keys.Enqueue((key, shift));

    public void Type(string text) => typed.Enqueue(text);

    /// <param name="amount">Notches; positive away from the person.</param>
    public void Scroll(float amount) => wheel += amount;

    private void StepKeys()
    {
        while (typed.Count > 0)
            Tell(typed.Dequeue());
        while (keys.Count > 0)
            Tell(keys.Dequeue());
        if (wheel != 0)
            StepWheel(wheel);
        wheel = 0;
    }

    private void Tell(string text) => session.Guard(() => Typed?.Invoke(text), "typing");

    private void Tell((Key Key, bool Shift) key) => session.Guard(() => KeyPressed?.Invoke(key.Key, key.Shift), "key");

    private void StepWheel(float amount)
    {
        wheelEvent.Position = Pointer;
        wheelEvent.Over = session.Pick(Pointer);
        if (HandlerOf<IScrollHandler>(wheelEvent.Over) is not { } node)
            return;
        foreach (var component in node.Components)
        {
            if (component is IScrollHandler handler && component.IsActiveAndEnabled)
                session.Guard(() => handler.OnScrolled(wheelEvent, amount), component.ToString());
        }
    }
}
