namespace Wumbles.DevTools;

/// <summary>Opens one page, and has a dot that says when there is trouble on it.</summary>
public sealed class ConsoleButton : Component, IClickHandler
{
    private static readonly Vector2 size = new(76, 36);
    private static readonly Vector2 uprightSize = new(125, 40);

    private Label text = null!;
    private UiImage warningImage = null!;

    public string buttonName { get; private set; } = "";

    /// <summary>The trouble is a real error and no mere warning.</summary>
    public bool HasError { get; set; }

    public event Action? OnClick;

    /// <summary>The dot changed.</summary>
    public event Action? OnWarningImageUpdate;

    public string ButtonText
    {
        get => buttonName;
        set => text.Text = buttonName = value;
    }

    public bool WarningEnabled
    {
        get => warningImage.Node.Active;
        set
        {
            warningImage.Node.Active = value;
            OnWarningImageUpdate?.Invoke();
        }
    }

    public Color WarningColor
    {
        get => warningImage.Color;
        set
        {
            warningImage.Color = value;
            OnWarningImageUpdate?.Invoke();
        }
    }

    public static ConsoleButton Add(Node menu, string name)
    {
        var node = menu.AddUi("Button-" + name, size);
        var button = new ConsoleButton();
        node.Add(new UiImage { Color = ConsoleParts.BoxColor, Radius = 6 });
        button.text = node.AddUiFill("Caption", 4).Add(ConsoleParts.Text(""));
        (button.text.Align, button.text.Anchor, button.text.MinSize) = (TextAlign.Center, TextAnchor.Middle, 7);
        button.warningImage = AddDot(node);
        button.ButtonText = name;
        return node.Add(button);
    }

    /// <summary>A hidden dot in the upper right corner.</summary>
    internal static UiImage AddDot(Node node)
    {
        var dot = node.AddUi("Warning", new(10, 10), new(-3, -3), Vector2.One);
        dot.Active = false;
        return dot.Add(new UiImage { Radius = 5, CatchesTouches = false });
    }

    public void Warn(Color color, bool isError)
    {
        HasError = isError;
        warningImage.Color = color;
        WarningEnabled = true;
    }

    public void OnClicked(PointerEvent pointer) => OnClick?.Invoke();

    protected override void OnEnabled() => Node.Rect!.SizeDelta = Session.Screen.IsPortrait ? uprightSize : size;
}
