namespace Wumbles.Analytics.Performance;

/// <summary>A line of the last minute over coloured bands.</summary>
public sealed class Graph : Component
{
    private const float BottomPadding = 30;

    private UILineRenderer lineRenderer = null!;

    /// <summary>In any order.</summary>
    public required IReadOnlyList<GraphVerticalSection> sections { get; init; }

    public float secondsToSave { get; init; } = 60;

    /// <summary>High values are the bad ones.</summary>
    public bool useMaxValueForIndicator { get; init; }

    public void AddValue(float _value) => lineRenderer.AddValue(_value);

    /// <summary>Of the worst value that is still shown.</summary>
    public Color GetColorForIndicator() => useMaxValueForIndicator ? lineRenderer.MaxValueColor : lineRenderer.MinValueColor;

    public void Init()
    {
        var sorted = sections.OrderBy(section => section.value).ToList();
        var size = new Vector2(Node.Rect!.Size.X, sorted.Sum(section => section.size));
        Node.Rect.SetSize(size.X, size.Y + BottomPadding);
        var background = Node.AddUi("Background", size, default, new(0.5f, 1), new(0.5f, 1));
        background.Add(new BackgroundRenderer { Sections = sorted, SecondsToSave = secondsToSave }).CreateLegend();
        lineRenderer = background.AddUiFill("Line").Add(new UILineRenderer
        {
            Sections = sorted,
            SecondsToSave = secondsToSave,
            StartValue = useMaxValueForIndicator ? 0 : 1, // what is not known yet counts as good
        });
    }
}
