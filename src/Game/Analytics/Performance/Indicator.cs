/*
 * Ties a label, a coloured tile and a graph together in one row. Add builds the parts, and
 * SetValue then feeds text and graph and colours the tile from what the graph still shows. Expand
 * and Collapse change the row's height, which the window around it must then lay out again.
 */
namespace Wumbles.Analytics.Performance;

/// <summary>A row: a text, a tile that shows how good the value is, and a graph when unfolded.</summary>
public sealed class Indicator : Component
{
    private const float LineHeight = 50;

    public required Label textMeshPro { get; init; }
    public required UiImage image { get; init; }
    public required Graph graph { get; init; }

    public static Indicator Add(Node row, Graph graph)
    {
        var width = row.Rect!.Size.X;
        var indicator = new Indicator
        {
            image = row.AddUi("Tile", new(30, 30), new(35, -LineHeight / 2), new(0, 1)).Add(new UiImage { CatchesTouches = false }),
            textMeshPro = row.AddUi("Text", new(width - 80, LineHeight), new(65, 0), new(0, 1), new(0, 1))
                .Add(new Label { Size = 30, Align = TextAlign.Left, Wraps = false, HasTags = false, Color = Color.White }),
            graph = row.AddUi("Graph", new(width - 90, 0), new(0, -LineHeight), new(0.5f, 1), new(0.5f, 1)).Add(graph),
        };
        // Gives the graph's node its height, 0 until now, and makes the line that AddValue needs,
        // so it comes before any SetValue or Expand.
        graph.Init();
        row.Add(indicator).Collapse();
        return indicator;
    }

    public void SetValue(ReadOnlySpan<char> _text, float _value)
    {
        // Compares first, so that a new string is made just when the text has changed.
        if (!_text.SequenceEqual(textMeshPro.Text))
            textMeshPro.Text = _text.ToString();
        graph.AddValue(_value);
        image.Color = graph.GetColorForIndicator();
    }

    /// <summary>The graph stays as it is.</summary>
    public void SetValue(Color _color, string _value)
    {
        textMeshPro.Text = _value;
        image.Color = _color;
    }

    public void Expand() => Resize(true);

    public void Collapse() => Resize(false);

    private void Resize(bool _expand)
    {
        graph.Node.Active = _expand;
        // Folded, a row is 50 high; a graph of 200 makes it 250.
        Node.Rect!.SetSize(Node.Rect.Size.X, LineHeight + (_expand ? graph.Node.Rect!.Size.Y : 0));
    }
}
