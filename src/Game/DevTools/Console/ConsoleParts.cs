namespace Wumbles.DevTools;

/// <summary>A button with words on it, which tools may change.</summary>
public sealed record TextButton(UiButton Button, Label Caption, UiImage Box);

/// <summary>What all pages of the console are made of: plain text on dark panels. A unit is two virtual pixels.</summary>
public static class ConsoleParts
{
    public const float TextSize = 13;
    public const float RowHeight = 30;

    public static readonly Color PanelColor = Color.Hex("#14161E");
    public static readonly Color BoxColor = Color.Hex("#2E3342");
    public static readonly Color TextColor = Color.Hex("#E8EAF0");
    public static readonly Color Red = new(1, 0, 0);
    public static readonly Color Green = new(0, 1, 0);
    public static readonly Color Yellow = new(1, 0.92156863f, 0.015686275f);

    /// <summary>Text that fills its object's frame from the upper left.</summary>
    public static Label Text(string text, Color? color = null) => new()
    {
        Text = text,
        Size = TextSize,
        Weight = 90,
        Spacing = -20,
        Color = color ?? TextColor,
        Align = TextAlign.Left,
        Anchor = TextAnchor.Top,
        HasTags = false,
    };

    public static TextField Field(string placeholder = "", bool isPassword = false) => new()
    {
        Size = TextSize,
        Weight = 90,
        Color = TextColor,
        SelectionColor = Color.Hex("#5B78D080"),
        Padding = new(10, 4, 10, 4),
        Placeholder = placeholder,
        IsPassword = isPassword,
    };

    /// <summary>A line in a column, as high as its text wants.</summary>
    public static Label AddText(this Node node, string text = "", Color? color = null)
    {
        var line = node.AddUi("Text", new(400, 20));
        line.Add(new FitContent { Padding = new(0, 2, 0, 2) });
        return line.Add(Text(text, color));
    }

    /// <summary>A place in a column for things side by side.</summary>
    public static Node AddRow(this Node node, string name = "Row")
    {
        var row = node.AddUi(name, new(400, RowHeight));
        row.Add(new RowLayout { Spacing = 6, Align = new(0, 0.5f) });
        return row;
    }

    /// <summary>A text of fixed width in a row.</summary>
    public static Label AddCell(this Node node, string text, float width)
    {
        var label = node.AddUi("Text", new(width, RowHeight)).Add(Text(text));
        label.Anchor = TextAnchor.Middle;
        label.MinSize = 8;
        return label;
    }

    public static TextButton AddButton(this Node node, string caption, Action clicked, float width = 110)
    {
        var button = node.AddUi(caption, new(width, RowHeight - 2));
        var box = button.Add(new UiImage { Color = BoxColor, Radius = 6 });
        var press = button.Add(new UiButton());
        press.Clicked += clicked;
        var label = button.AddUiFill("Caption", 3).Add(Text(caption));
        (label.Align, label.Anchor, label.MinSize) = (TextAlign.Center, TextAnchor.Middle, 7);
        return new(press, label, box);
    }

    public static TextField AddField(this Node node, string placeholder, float width = 160, bool isPassword = false)
    {
        var field = node.AddUi(placeholder, new(width, RowHeight - 2));
        field.Add(new UiImage { Color = BoxColor, Radius = 6 });
        return field.Add(Field(placeholder, isPassword));
    }

    public static Dropdown AddDropdown(this Node node, IReadOnlyList<string> options, int value = 0, float width = 90)
    {
        var frame = node.AddUi("Dropdown", new(width, RowHeight - 2));
        frame.Add(new UiImage { Color = BoxColor, Radius = 6 });
        var caption = frame.AddUiFill("Caption", 6).Add(Text(""));
        caption.Anchor = TextAnchor.Middle;
        return frame.Add(new Dropdown { Options = options, Caption = caption, RowHeight = 60, ListColor = BoxColor, Value = value });
    }

    /// <summary>A ground over the whole screen, upright or not, whose units are two virtual pixels.</summary>
    internal static Node AddConsoleGround(this Node canvas)
    {
        var ground = canvas.AddUi("Ground", canvas.Session.Screen.Size / 2);
        ground.Scale = new(2, 2, 1);
        ground.Add(new ScreenFit());
        return ground;
    }

    private sealed class ScreenFit : FollowsWindow
    {
        protected override void Fit() => Node.Rect!.SizeDelta = Session.Screen.Size / 2;
    }
}
