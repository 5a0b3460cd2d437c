namespace Wumbles.DevTools;

/// <summary>A line of text that shows its beginning and, when clicked, all of it. Its parts are made when it is first seen.</summary>
public abstract class FoldingEntry : Component, IClickHandler
{
    protected const int MostLetters = 100;

    private const float Padding = 10;

    private Label? text;

    public bool show_full { get; private set; }

    protected virtual bool HasTags => false;

    protected virtual Color Color => ConsoleParts.TextColor;

    /// <summary>Room at the right for more than text.</summary>
    protected virtual float RightMargin => 6;

    protected abstract string ShownText { get; }

    public void OnClicked(PointerEvent pointer)
    {
        show_full = !show_full;
        Show();
    }

    protected override void OnCreated()
    {
        Node.Add(new UiImage { Color = ConsoleParts.BoxColor.WithAlpha(0.35f) });
        var frame = Node.AddUiFill("Text");
        frame.Rect!.OffsetMin = new(6, 0);
        frame.Rect.OffsetMax = new(-RightMargin, -Padding / 2);
        text = frame.Add(ConsoleParts.Text("", Color));
        text.HasTags = HasTags;
        Node.Rect!.Resized += Fit;
        Show();
    }

    protected virtual void Show()
    {
        if (text == null)
            return;
        text.Text = ShownText.TrimEnd('\n');
        Fit();
    }

    /// <summary>The first line, or what fits of it.</summary>
    protected static string FirstLine(string text, string more)
    {
        var end = text.IndexOf('\n');
        var line = end > 0 ? text[..end] : text;
        return line.Length < MostLetters ? line : line[..MostLetters] + more;
    }

    private void Fit() => Node.Rect!.SetSize(Node.Rect.Size.X, text!.PreferredHeight + Padding);
}
