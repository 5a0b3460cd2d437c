/*
 * Edits a text by keyboard and pointer while the field has the focus. Focus makes the former
 * holder leave, then subscribes to the session's typing and key events; Leave undoes this, so the
 * two must stay in step. Typing, pasting and deleting end in Replace, caret movements in Select,
 * and both call Show, which brings label, caret, selection bar and scrolling in line with the
 * state. Caret and anchor are indexes into the text, from 0 to its length, and the caret may stand
 * before the anchor.
 */
using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// A field to type into. It builds its text, caret and selection itself, inside its object's frame.
/// </summary>
public sealed class TextField : Component, IPressHandler, IDragHandler
{
    private const float CaretWidth = 4;
    private const float CaretBlink = 0.53f;
    private const char Dot = '•';

    private string text = "";
    private int caret;
    private int anchor; // the selection lies between it and the caret
    private double lastEdit;
    /// <summary>
    /// These parts are null until OnCreated builds them; Show tests the label for that, as
    /// properties may be set earlier.
    /// </summary>
    private Node inside = null!;
    private Label label = null!;
    private Label placeholder = null!;
    private UiImage caretImage = null!;
    private UiImage selection = null!;

    public float Size { get; init; } = 44;

    public float Weight { get; init; } = 100;

    public Color Color { get; init; } = Color.Hex("#3B2A4A");

    public Color SelectionColor { get; init; } = Color.Hex("#7A5BD055");

    public Edges Padding { get; init; } = new(28, 8, 28, 8);

    /// <summary>Shown while the field is empty or holds its <see cref="Prompt"/>.</summary>
    public string Placeholder { get; init; } = "";

    /// <summary>A text that only asks for one. While the field holds it, it is selected as a whole, so that nobody types into its middle.</summary>
    public string Prompt
    {
        get;
        set
        {
            field = value;
            Show();
        }
    } = "";

    public Color PromptColor { get; init; } = Color.Hex("#8A7690");

    public bool IsPassword
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Lines break, and Enter begins a new one.</summary>
    public bool HasLines { get; init; }

    /// <summary>On: Tab leads to the next field. Off: somebody else knows where it leads.</summary>
    public bool TakesTab { get; init; } = true;

    /// <summary>On: Enter means that the whole form is done. Off: it only ends this field, as there is more to choose below.</summary>
    public bool EndsForm { get; set; } = true;

    /// <summary>0: no limit.</summary>
    public int MaxLength { get; init; }

    public bool IsInteractable { get; set; } = true;

    public event Action<string>? Changed;

    /// <summary>More was typed than it holds.</summary>
    public event Action? Overflowed;

    /// <summary>It has the keyboard now.</summary>
    public event Action<string>? Began;

    /// <summary>Enter was pressed.</summary>
    public event Action<string>? Submitted;

    /// <summary>Enter was pressed or the field was left.</summary>
    public event Action<string>? Ended;

    public bool IsFocused { get; private set; }

    /// <summary>The one that has the keyboard.</summary>
    public static TextField? Focused => Session.Current.Get<FocusedField>().Field;

    /// <summary>The text's part of the field.</summary>
    public Label Label => label;

    public (int From, int To) Selection => (Math.Min(anchor, caret), Math.Max(anchor, caret));

    /// <summary>
    /// An empty Prompt does not count, so an empty field shows its placeholder in the usual way.
    /// </summary>
    private bool IsPrompting => Prompt.Length > 0 && text == Prompt;

    public string Text
    {
        get => text;
        set
        {
            if (SetQuietly(value))
                Changed?.Invoke(text);
        }
    }

    /// <summary>Sets the text without telling <see cref="Changed"/>.</summary>
    /// <returns>False when it was that already.</returns>
    public bool SetQuietly(string? value)
    {
        // Null counts as empty. The comparison comes after cleaning, so a value that differs only
        // in dropped characters changes nothing and leaves the caret where it was.
        value = Clean(value ?? "");
        if (text == value)
            return false;
        text = value;
        caret = anchor = text.Length;
        Show();
        return true;
    }

    public void Focus()
    {
        if (IsFocused || !IsInteractable || !IsActiveAndEnabled)
            return;
        var holder = Session.Get<FocusedField>();
        // The former holder must leave before this field signs in: its Leave clears the shared
        // holder and WantsText, which would otherwise wipe out what is set below.
        holder.Field?.Leave();
        holder.Field = this;
        IsFocused = true;
        Session.Input.WantsText = true;
        Session.Input.Typed += Insert;
        Session.Input.KeyPressed += OnKey;
        Select(0, text.Length);
        Began?.Invoke(text);
    }

    /// <summary>Ends editing.</summary>
    public void Leave()
    {
        if (!IsFocused)
            return;
        // All state is given up before Ended is raised, so a listener may focus another field, and
        // a second Leave from within it does nothing.
        IsFocused = false;
        Session.Get<FocusedField>().Field = null;
        Session.Input.WantsText = false;
        Session.Input.Typed -= Insert;
        Session.Input.KeyPressed -= OnKey;
        anchor = caret;
        Show();
        Ended?.Invoke(text);
    }

    public void Select(int from, int to)
    {
        // The prompt is selected backwards, with the caret at its start, whatever range was asked
        // for. The next typed character therefore replaces all of it.
        if (IsPrompting)
            (from, to) = (text.Length, 0);
        anchor = Math.Clamp(from, 0, text.Length);
        caret = Math.Clamp(to, 0, text.Length);
        Show();
    }

    public void OnPressed(PointerEvent pointer)
    {
        var wasFocused = IsFocused;
        Focus();
        if (!IsFocused || !wasFocused && text.Length > 0)
            return; // the first touch selects all, as one mostly wants to write anew
        var index = label.IndexAt(pointer.Position);
        Select(index, index);
    }

    public void OnDragBegan(PointerEvent pointer) => pointer.PassOn = !IsFocused;

    /// <summary>
    /// The anchor stays where the press put it and only the caret follows the finger, so dragging
    /// to the left selects as well.
    /// </summary>
    public void OnDragged(PointerEvent pointer) => Select(anchor, label.IndexAt(pointer.Position));

    public void OnDragEnded(PointerEvent pointer)
    {
    }

    protected internal override void OnCreated()
    {
        inside = Node.AddUiFill("inside");
        inside.Rect!.OffsetMin = new(Padding.Left, Padding.Bottom);
        inside.Rect.OffsetMax = new(-Padding.Right, -Padding.Top);
        inside.Add(new ClipArea());
        selection = AddBar("selection", SelectionColor);
        placeholder = AddLabel("placeholder", Color.WithAlpha(0.45f), Placeholder);
        label = AddLabel("text", Color, "");
        caretImage = AddBar("caret", Color);
        inside.Wake();
        Node.Rect!.Resized += Show; // its text may have been moved aside for the caret
        Show();
    }

    private Label AddLabel(string name, Color color, string text) => inside.AddUiFill(name).Add(new Label
    {
        Text = text,
        Size = Size,
        Weight = Weight,
        Color = color,
        HasTags = false,
        Wraps = HasLines,
        Align = TextAlign.Left,
        Anchor = HasLines ? TextAnchor.Top : TextAnchor.Middle,
    });

    private UiImage AddBar(string name, Color color) =>
        inside.AddUi(name, new(CaretWidth, Size)).Add(new UiImage { Color = color, CatchesTouches = false });

    /// <summary>
    /// Without this a disabled field would keep its subscriptions and go on taking keys.
    /// </summary>
    protected internal override void OnDisabled() => Leave();

    protected internal override void OnStep()
    {
        if (!IsFocused)
            return;
        foreach (var touch in Session.Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began && Node.Rect is { } frame && !frame.Contains(touch.Position))
            {
                Leave();
                return;
            }
        }
        // The caret shows for 0.53 seconds and hides for as long. Show resets lastEdit, so it is
        // visible right after each edit or movement: 0.6 seconds later it is hidden, after 1.2
        // seconds (1.2 - 1.06 = 0.14) visible again.
        var blink = (Session.Clock.UnscaledNow - lastEdit) % (2 * CaretBlink) < CaretBlink;
        caretImage.IsEnabled = blink;
    }

    private void OnKey(Key key, bool shift)
    {
        var (from, to) = Selection;
        // Where the text runs from the right, the next character lies to the left, so the arrows
        // swap to follow what is seen.
        if (key is Key.Left or Key.Right && label.IsFromRightAt(caret))
            key = key == Key.Left ? Key.Right : Key.Left;
        // The order of cases matters: Up, Down and Enter are first tried with HasLines. In a field
        // of one line, Up and Down fall through to the meaning of Home and End, and Enter submits.
        switch (key)
        {
            case Key.Backspace:
                Replace(from == to ? Before(from) : from, to, "");
                break;
            case Key.Delete:
                Replace(from, from == to ? After(to) : to, "");
                break;
            case Key.Left:
                // Without shift, an arrow key first collapses a selection to its end on that side
                // instead of moving on by a character.
                Move(from != to && !shift ? from : Before(caret), shift);
                break;
            case Key.Right:
                Move(from != to && !shift ? to : After(caret), shift);
                break;
            case Key.Up when HasLines:
                Move(OtherLine(1), shift);
                break;
            case Key.Down when HasLines:
                Move(OtherLine(-1), shift);
                break;
            case Key.Home or Key.Up:
                Move(0, shift);
                break;
            case Key.End or Key.Down:
                Move(text.Length, shift);
                break;
            case Key.SelectAll:
                Select(0, text.Length);
                break;
            // A password is not given to the clipboard, and without a selection the clipboard
            // keeps what it has.
            case Key.Copy or Key.Cut when from != to && !IsPassword:
                Session.Get<Clipboard>().Write(text[from..to]);
                if (key == Key.Cut)
                    Replace(from, to, "");
                break;
            case Key.Paste:
                Insert(Session.Get<Clipboard>().Read());
                break;
            case Key.Enter when HasLines:
                Insert("\n");
                break;
            case Key.Enter:
                // Submitted comes while the field still has the focus; Leave then raises Ended.
                Submitted?.Invoke(text);
                Leave();
                break;
            case Key.Escape:
                Leave();
                break;
            case Key.Tab when TakesTab:
                LeaveForNext(shift ? -1 : 1);
                break;
        }
    }

    private void LeaveForNext(int step)
    {
        var root = Node;
        while (root.Parent is { Rect: not null } above)
            root = above;
        // This field stays in the list even if covered, so that its place can be found. Adding the
        // count keeps the index from going negative: among three fields, shift and Tab on the
        // first give (0 - 1 + 3) % 3 = 2, the last.
        var fields = root.AllBelow<TextField>().Where(field => field == this || field.CanBeTouched).ToList();
        var next = fields[(fields.IndexOf(this) + step + fields.Count) % fields.Count];
        Leave();
        next.Focus();
    }

    // A window may lie over other fields.
    private bool CanBeTouched => IsInteractable && IsActiveAndEnabled && Session.Pick(Node.Rect!.OnScreen.Center)?.IsBelow(Node) == true;

    /// <summary>
    /// Aims at a point about the middle of the letters one line higher (1) or lower (-1) and asks
    /// the label which index lies there. IndexAt takes world coordinates, hence the conversion from
    /// the label's own.
    /// </summary>
    private int OtherLine(int up) =>
        label.IndexAt(label.Node.ToWorld((label.CaretAt(caret) + new Vector2(1, Size * (0.35f + up * label.LineSpacing))).WithZ(0)).XY());

    // A character may consist of two parts that must not be torn apart.
    private int Before(int index) => Math.Max(0, index - (index > 1 && char.IsLowSurrogate(text[index - 1]) ? 2 : 1));

    /// <summary>
    /// With a pair at 3 and 4, After(3) gives 5 and Before(5) gives 3.
    /// </summary>
    private int After(int index) => Math.Min(text.Length, index + (index < text.Length && char.IsHighSurrogate(text[index]) ? 2 : 1));

    private void Move(int to, bool selecting) => Select(selecting ? anchor : to, to);

    private void Insert(string typed)
    {
        var (from, to) = Selection;
        Replace(from, to, Clean(typed));
    }

    private void Replace(int from, int to, string with)
    {
        var wanted = with.Length;
        // The selection makes room, as it is about to go: with a limit of 10, 8 characters and 2
        // of them selected, 10 - (8 - 2) = 4 fit. Of 6 pasted characters 4 go in and Overflowed is
        // raised, before the text changes.
        if (MaxLength > 0)
            with = Shorten(with, MaxLength - (text.Length - (to - from)));
        if (with.Length < wanted)
            Overflowed?.Invoke();
        // Nothing goes and nothing comes, as with Backspace at the very start, so Changed stays
        // silent.
        if (from == to && with.Length == 0)
            return;
        text = text[..from] + with + text[to..];
        caret = anchor = from + with.Length;
        Show();
        Changed?.Invoke(text);
    }

    private static string Shorten(string typed, int room)
    {
        // Room is negative when the text is already over the limit. A cut through a pair drops its
        // first half too, so the result may be one shorter than the room.
        room = Math.Clamp(room, 0, typed.Length);
        return typed[..(room > 0 && char.IsHighSurrogate(typed[room - 1]) ? room - 1 : room)];
    }

    private string Clean(string typed)
    {
        // Runs of line breaks become one space: "a\r\n\r\nb" turns into "a b". With HasLines the
        // filter below keeps only \n, so \r\n becomes \n. Tabs go in both cases.
        if (!HasLines)
            typed = string.Join(' ', typed.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries)); // pasted from a list
        return string.Concat(typed.Where(static letter => !char.IsControl(letter) || letter == '\n'));
    }

    private void Show()
    {
        if (label == null)
            return;
        lastEdit = Session.Clock.UnscaledNow;
        // A password gets one dot for each char of the text, so caret indexes fit the label as
        // they fit the text.
        label.Text = IsPrompting && Placeholder.Length > 0 ? Placeholder : IsPassword ? new string(Dot, text.Length) : text;
        label.Color = IsPrompting ? PromptColor : Color;
        placeholder.IsEnabled = text.Length == 0;
        caretImage.IsEnabled = IsFocused;
        selection.IsEnabled = IsFocused && anchor != caret && !IsPrompting;

        // A text longer than the field moves so that the caret stays in sight.
        var frame = label.Node.Rect!;
        var place = label.CaretAt(caret);
        var shift = frame.Offset;
        var room = inside.Rect!.Size;
        var at = place.X - frame.Local.X;
        // Moves the text only as far as needed to keep the caret between 0 and the inner width
        // less its own. With a width of 300 and the caret at 350, a shift of 0 becomes -54 and the
        // caret stands at 296. The inner Max keeps the limits in order in a very narrow field.
        shift.X = HasLines ? 0 : Math.Clamp(shift.X, -at, MathF.Max(-at, room.X - CaretWidth - at));
        if (HasLines)
        {
            // The distance from the top of the text to just under the caret's line. With a Size of
            // 44, a height of 200 and 313 below, the shift stays between 113, the line at the
            // lower edge, and about 260, the line at the upper edge.
            var below = frame.Local.Top - place.Y + Size * 0.3f;
            shift.Y = Math.Clamp(shift.Y, MathF.Max(0, below - room.Y), MathF.Max(0, below - Size * 1.2f));
        }
        // PutBar reads the label's position, so the text must be moved before the bars are placed.
        frame.Offset = shift;
        PutBar(caretImage, place, CaretWidth);
        var (from, to) = Selection;
        var (first, last) = (label.CaretAt(from), label.CaretAt(to));
        // There is a single bar: a selection over several lines is marked from its start to the
        // right edge of its first line. Within one line the smaller X is the left end, as in text
        // from the right the later index lies further left.
        if (first.Y != last.Y)
            PutBar(selection, first, frame.Size.X - (first.X - frame.Local.X));
        else
            PutBar(selection, first with { X = MathF.Min(first.X, last.X) }, MathF.Abs(last.X - first.X));
    }

    private void PutBar(UiImage bar, Vector2 caretPlace, float width)
    {
        var rect = bar.Node.Rect!;
        rect.SizeDelta = new(width, Size * 1.05f);
        // Bar and label share a parent, so the caret's place in the label plus the label's
        // position is a place for the bar. Half the width is added because the bar's pivot is its
        // middle.
        var left = label.Node.Position.XY() + caretPlace;
        bar.Node.Position = new(left.X + width / 2, left.Y + Size * 0.33f, 0);
    }

    /// <summary>Only one field can have the keyboard.</summary>
    private sealed class FocusedField
    {
        /// <summary>
        /// Kept once for each session; null while no field has the keyboard.
        /// </summary>
        public TextField? Field;
    }
}
