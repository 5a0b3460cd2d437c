using System.Globalization;

namespace Wumbles.DevTools;

/// <summary>A line of a log. It can be copied, and counts how often it came in a row.</summary>
public class LogEntry : FoldingEntry
{
    private const float CopiedSeconds = 3;

    private sealed class State
    {
        public readonly List<LogEntry> Instances = [];
    }

    private Color color;
    private Label? counter_text;
    private Label? copy_button_text;

    /// <summary>All there are, on whichever page, in the order in which they came.</summary>
    public static IReadOnlyList<LogEntry> instances => Session.Current.Get<State>().Instances;

    public string full_text { get; private set; } = "";

    public string short_text { get; private set; } = "";

    /// <summary>The same line came so many times in a row.</summary>
    public int counter { get; private set; } = 1;

    protected override Color Color => color;

    protected override float RightMargin => 96;

    protected override string ShownText => show_full ? full_text : short_text;

    public void Init(string _text) => Init(_text, Color.White);

    public void Init(string _text, Color _color)
    {
        var all = Session.Get<State>().Instances;
        if (!all.Contains(this))
            all.Add(this);
        color = _color;
        short_text = FirstLine(_text, "...");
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

    /// <summary>Takes the line off its page.</summary>
    public void Remove()
    {
        Forget();
        Node.DestroyNow();
    }

    protected override void OnCreated()
    {
        counter_text = Node.AddUi("Counter", new(34, 18), new(-60, -3), Vector2.One, Vector2.One).Add(ConsoleParts.Text(""));
        counter_text.Align = TextAlign.Right;
        var copy = Node.AddButton("Copy", CopyToClipboard, 54);
        var frame = copy.Box.Node.Rect!;
        frame.AnchorAt(Vector2.One);
        (frame.Pivot, frame.SizeDelta, frame.Offset) = (Vector2.One, new(54, 20), new(-2, -2));
        copy_button_text = copy.Caption;
        base.OnCreated();
    }

    protected override void OnDisabled() => copy_button_text?.Text = "Copy";

    protected override void OnDestroyed() => Forget();

    protected override void Show()
    {
        counter_text?.Text = counter > 1 ? counter.ToString(CultureInfo.InvariantCulture) : "";
        base.Show();
    }

    private void Forget() => Session.Get<State>().Instances.Remove(this);

    private IEnumerator<Wait?> SayCopied()
    {
        copy_button_text!.Text = "Coppied!";
        yield return Wait.RealSeconds(CopiedSeconds);
        copy_button_text.Text = "Copy";
    }
}
