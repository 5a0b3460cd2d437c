using System.Globalization;

namespace Wumbles.DevTools;

/// <summary>A line of text that shows its beginning and, when clicked, all of it. Its parts are made when it is first seen.</summary>
public sealed class LogEntry : Component, IClickHandler
{
    private const int MostLetters = 100;
    private const float Padding = 10;
    private const float CopiedSeconds = 3;

    private sealed class State
    {
        public readonly List<LogEntry> Instances = [];
    }

    private Color color;
    private Label? text;
    private Label? counter_text;
    private Label? copy_button_text;

    /// <summary>All there are, on whichever page, in the order in which they came.</summary>
    public static IReadOnlyList<LogEntry> instances => Session.Current.Get<State>().Instances;

    public string full_text { get; private set; } = "";

    public string short_text { get; private set; } = "";

    public bool show_full { get; private set; }

    /// <summary>The same line came so many times in a row.</summary>
    public int counter { get; private set; } = 1;

    /// <summary>The service that wrote it; null for the app's own log.</summary>
    public SDKDebug.ServiceName? Service { get; init; }

    public void Init(string _text) => Init(_text, Color.White);

    public void Init(string _text, Color _color)
    {
        var all = Session.Get<State>().Instances;
        if (!all.Contains(this))
            all.Add(this);
        color = _color;
        short_text = Shorten(_text);
        UpdateText(_text);
    }

    public void UpdateText(string _text)
    {
        full_text = _text;
        Show();
    }

    public void IncreaseCounter()
    {
        counter++;
        Show();
    }

    public void CopyToClipboard()
    {
        Session.Get<Clipboard>().Write(full_text);
        StopRoutines();
        Run(SayCopied());
    }

    public void OnClicked(PointerEvent pointer)
    {
        show_full = !show_full;
        Show();
    }

    /// <summary>Takes the line off its page.</summary>
    public void Remove()
    {
        Forget();
        Node.DestroyNow();
    }

    protected override void OnCreated()
    {
        Node.Add(new UiImage { Color = ConsoleParts.BoxColor.WithAlpha(0.35f) });
        var frame = Node.AddUiFill("Text").Add(ConsoleParts.Text("", color));
        frame.Node.Rect!.OffsetMin = new(6, 0);
        frame.Node.Rect.OffsetMax = new(-96, -Padding / 2);
        text = frame;
        counter_text = Node.AddUi("Counter", new(34, 18), new(-60, -3), Vector2.One, Vector2.One).Add(ConsoleParts.Text(""));
        counter_text.Align = TextAlign.Right;
        var copy = Node.AddButton("Copy", CopyToClipboard, 54);
        (copy.Box.Node.Rect!.AnchorMin, copy.Box.Node.Rect.AnchorMax, copy.Box.Node.Rect.Pivot) = (Vector2.One, Vector2.One, Vector2.One);
        (copy.Box.Node.Rect.SizeDelta, copy.Box.Node.Rect.Offset) = (new(54, 20), new(-2, -2));
        copy_button_text = copy.Caption;
        Node.Rect!.Resized += Fit;
        Show();
    }

    protected override void OnDisabled() => copy_button_text?.Text = "Copy";

    protected override void OnDestroyed() => Forget();

    private void Forget() => Session.Get<State>().Instances.Remove(this);

    private void Show()
    {
        if (text == null)
            return;
        text.Text = show_full ? full_text.TrimEnd('\n') : short_text;
        counter_text!.Text = counter > 1 ? counter.ToString(CultureInfo.InvariantCulture) : "";
        Fit();
    }

    private void Fit() => Node.Rect!.SetSize(Node.Rect.Size.X, text!.PreferredHeight + Padding);

    private IEnumerator<Wait?> SayCopied()
    {
        copy_button_text!.Text = "Coppied!";
        yield return Wait.RealSeconds(CopiedSeconds);
        copy_button_text.Text = "Copy";
    }

    /// <summary>The first line, or what fits of it.</summary>
    private static string Shorten(string text)
    {
        var end = text.IndexOf('\n');
        var line = end > 0 ? text[..end] : text;
        return line.Length < MostLetters ? line : line[..MostLetters] + "...";
    }
}
