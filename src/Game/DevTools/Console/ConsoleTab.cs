namespace Wumbles.DevTools;

/// <summary>
/// A page of the console: a row of tools above a list that scrolls. <see cref="Build"/> fills them when the page is
/// first shown. While it is hidden it takes no steps.
/// </summary>
public abstract class ConsoleTab : Component
{
    private const float ToolsHeight = 36;
    private const float NearBottom = 40;

    private Node? tools;
    private ScrollView? view;

    /// <summary>Goes along the upper edge. Add buttons, fields and cells.</summary>
    protected Node Tools => tools ??= MakeTools();

    protected ScrollView View => view ??= MakeView();

    /// <summary>A column. Add texts, rows and entries.</summary>
    protected Node List => View.Content!;

    /// <summary>Who reads the newest lines wants to see the next ones too.</summary>
    protected bool IsNearBottom => List.Rect!.Size.Y <= View.Node.Rect!.Size.Y || View.VerticalPosition <= NearBottom / List.Rect.Size.Y;

    /// <summary>Called once, before the page is first seen.</summary>
    protected abstract void Build();

    /// <summary>Called each time the page appears.</summary>
    protected virtual void OnShown()
    {
    }

    /// <summary>Called each time the page disappears.</summary>
    protected virtual void OnHidden()
    {
    }

    /// <summary>Adds a line that shows its beginning and, when clicked, all of it.</summary>
    protected LogEntry AddEntry(string text, Color? color = null, SDKDebug.ServiceName? service = null)
    {
        var entry = List.AddUi("Entry", new(400, 20)).Add(service is { } from ? new SDKDebuggingLogEntry(from) : new LogEntry());
        (entry as SDKDebuggingLogEntry)?.ShowWhileTested();
        entry.Init(text, color ?? Color.White);
        return entry;
    }

    protected sealed override void OnCreated()
    {
        view ??= MakeView(); // below all that Build may lay over it
        Build();
    }

    protected sealed override void OnEnabled()
    {
        View.HorizontalPosition = 0;
        OnShown();
    }

    protected sealed override void OnDisabled() => OnHidden();

    // On an upright screen there may be more of them than fit.
    private Node MakeTools()
    {
        var frame = Node.AddUi("Tools", default, default, new(0.5f, 1), new(0.5f, 1));
        (frame.Rect!.AnchorMin, frame.Rect.AnchorMax, frame.Rect.SizeDelta) = (new(0, 1), new(1, 1), new(-16, ConsoleParts.RowHeight));
        var row = frame.AddScroll(new ScrollView { Vertical = false, Movement = ScrollMovement.Clamped }).Content!;
        row.Add(new RowLayout { Spacing = 6, Align = new(0, 0.5f), FitsWidth = true });
        return row;
    }

    private ScrollView MakeView()
    {
        var frame = Node.AddUiFill("View", 8);
        frame.Rect!.OffsetMax = new(-8, -ToolsHeight);
        frame.Rect.OffsetMin = new(8, 0);
        var scroll = frame.AddScroll(new ScrollView { Horizontal = false, Movement = ScrollMovement.Clamped });
        scroll.Content!.Add(new ColumnLayout { Spacing = 2, Align = new(0, 1), FitsHeight = true, Stretches = true });
        return scroll;
    }
}
