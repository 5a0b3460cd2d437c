namespace Utility;

/// <summary>Stacks its active children from the top and is as high as they need.</summary>
public sealed class SimpleVerticalLayout : Component
{
    private readonly ColumnLayout column = new() { FitsHeight = true, Align = new(0.5f, 1) };

    public event Action? OnSizeChanged;

    public float Spacing { get => column.Spacing; set => column.Spacing = value; }

    public float TopPadding
    {
        get => column.Padding.Top;
        set => column.Padding = column.Padding with { Top = value };
    }

    public float BotPadding
    {
        get => column.Padding.Bottom;
        set => column.Padding = column.Padding with { Bottom = value };
    }

    /// <summary>Paddings and gaps included.</summary>
    public float GetTotalHeightOfChildren() => MathF.Max(0, column.PreferredSize.Y);

    /// <summary>At once; otherwise it is done at the end of the step.</summary>
    public void UpdateLayout() => column.Arrange();

    public void UpdateLocalYPosition(float y) => Node.Y = y;

    protected override void OnCreated()
    {
        Node.Rect!.Resized += () => OnSizeChanged?.Invoke();
        Node.Add(column);
    }

    protected override void OnEnabled() => column.IsEnabled = true;

    protected override void OnDisabled() => column.IsEnabled = false;
}
