namespace Wumbles.DevTools;

/// <summary>Ready looks for what developers read over the game. Each is a new label.</summary>
public static class GUIStyles
{
    public static Label label_bold_24 => new() { Size = 24, Weight = 150 };
}

public static class GUIUtils
{
    /// <summary>Text that can be read on any ground.</summary>
    public static Label OutlinedLabel(this Node _position, string _text, Label _text_style, Color _outline_color)
    {
        (_text_style.Text, _text_style.OutlineColor) = (_text, _outline_color);
        return _position.Add(_text_style);
    }
}
