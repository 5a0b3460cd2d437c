namespace Wumbles.DevTools;

/// <summary>A box over a page that waits for an answer. Hidden until it is shown.</summary>
public abstract class ConsoleDialog : Component
{
    /// <summary>A column for what the dialog is made of.</summary>
    protected Node Box { get; private set; } = null!;

    public static T Add<T>(Node page, T dialog) where T : ConsoleDialog
    {
        var cover = page.AddUiFill(typeof(T).Name);
        cover.Active = false;
        cover.Add(new UiImage { Color = Color.Black.WithAlpha(0.6f) }); // the page doesn't answer meanwhile
        dialog.Box = cover.AddUi("Box", new(440, 100));
        dialog.Box.Add(new UiImage { Color = ConsoleParts.PanelColor, Radius = 10 });
        dialog.Box.Add(new ColumnLayout { Padding = 14, Spacing = 8, FitsHeight = true, Stretches = true });
        cover.Add(dialog);
        dialog.Build();
        return dialog;
    }

    public void Hide() => Node.Active = false;

    protected void Show() => Node.Active = true;

    protected abstract void Build();
}
