using System.Numerics;
using System.Text;

namespace Wumbles.Engine;

public enum TextAlign
{
    Left,
    Center,
    Right,
}

public enum TextAnchor
{
    Top,
    Middle,
    Bottom,
}

/// <summary>
/// Text. In the user interface it fills its object's frame; in the world it stands around its object's place. Sizes are
/// virtual pixels in both.
/// </summary>
public partial class Label : Renderer, IPreferredSize
{
    private readonly List<StyledLetter> letters = [];
    private readonly TextLayout layout = new();
    private TextLayout? measured;
    private string text = "";
    private float size = 48;
    private float weight = 120;
    private float spacing = -45;
    private float lineSpacing = 1.2f;
    private TextAlign align = TextAlign.Center;
    private TextAnchor anchor = TextAnchor.Middle;
    private bool wraps = true;
    private bool hasTags = true;
    private float? minSize;
    private Vector2? frame;
    private Rect arrangedIn;
    private bool isRead;
    private bool isArranged;
    private float shownSize;

    /// <summary>May hold tags: color, size, b, link, br, jump, swing, sketchy.</summary>
    public string Text
    {
        get => text;
        set
        {
            if (text == value)
                return;
            text = value ?? "";
            isRead = false;
            Changed();
        }
    }

    /// <summary>The height from one line's top to its bottom is a little more; capitals are 0.7 of it.</summary>
    public float Size { get => size; set => Set(ref size, value); }

    /// <summary>Set: letters shrink from <see cref="Size"/> down to this one until the text fits its frame.</summary>
    public float? MinSize { get => minSize; set => Set(ref minSize, value); }

    /// <summary>The pen's width in thousandths of the size: 95 for small print, 120 to 150 for titles.</summary>
    public float Weight { get => weight; set => Set(ref weight, value); }

    /// <summary>Between letters, in thousandths of the size.</summary>
    public float Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>From line to line, in sizes.</summary>
    public float LineSpacing { get => lineSpacing; set => Set(ref lineSpacing, value); }

    public TextAlign Align { get => align; set => Set(ref align, value); }

    public TextAnchor Anchor { get => anchor; set => Set(ref anchor, value); }

    /// <summary>Breaks lines at the frame's width.</summary>
    public bool Wraps { get => wraps; set => Set(ref wraps, value); }

    /// <summary>Off: everything is shown as it was typed.</summary>
    public bool HasTags
    {
        get => hasTags;
        set
        {
            isRead = false;
            Set(ref hasTags, value);
        }
    }

    /// <summary>In the world: the room for the text, in virtual pixels. Empty: as much as it needs.</summary>
    public Vector2? Frame { get => frame; set => Set(ref frame, value); }

    /// <summary>Null for none. Lies around the letters.</summary>
    public Color? OutlineColor { get; set; }

    /// <summary>In thousandths of the size.</summary>
    public float OutlineWidth { get; set; } = 60;

    public Color? ShadowColor { get; set; }

    /// <summary>In virtual pixels.</summary>
    public Vector2 ShadowOffset { get; set; } = new(0, -8);

    /// <summary>The size that is shown: smaller than <see cref="Size"/> where the text had to shrink.</summary>
    public float ShownSize
    {
        get
        {
            Arrange();
            return shownSize;
        }
    }

    /// <summary>What the text takes without breaking lines of its own.</summary>
    public Vector2 PreferredSize => Measure(null);

    public float PreferredHeight => Measure(wraps && FrameSize is { } room ? room.X : null).Y;

    public int LineCount
    {
        get
        {
            Arrange();
            return layout.LineCount;
        }
    }

    /// <summary>Without its tags.</summary>
    public string PlainText
    {
        get
        {
            Read();
            var plain = new StringBuilder();
            foreach (var letter in letters)
                plain.Append(letter.Character.ToString());
            return plain.ToString();
        }
    }

    public override Rect Bounds
    {
        get
        {
            Arrange();
            var box = Box;
            var reach = shownSize; // outlines, shadows and jumping letters leave the frame
            return ToUnits(Rect.Around(box.Center, Vector2.Max(box.Size, layout.Size)).Grow(reach));
        }
    }

    /// <summary>What the text itself covers, in the object's own units.</summary>
    public Rect TextBounds
    {
        get
        {
            Arrange();
            var placed = layout.Placed;
            if (placed.Length == 0)
                return new(0, 0, 0, 0);
            var bounds = AreaOf(placed[0]);
            foreach (var letter in placed)
                bounds = bounds.Union(AreaOf(letter));
            return ToUnits(bounds);
        }
    }

    private float Unit => Node.Rect == null ? 1 / Sprite.PixelsPerUnit : 1;

    private Vector2? FrameSize => Node?.Rect?.Size ?? frame;

    private Rect Box => Node.Rect?.Local ?? Rect.Around(default, frame ?? default);

    private TextStyle Style => new(size, weight, spacing, lineSpacing);

    private Rect ToUnits(Rect area) => new(area.X * Unit, area.Y * Unit, area.Width * Unit, area.Height * Unit);

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Changed();
    }

    private void Changed()
    {
        isArranged = false;
        if (Node?.Rect != null)
            Session.LayoutChanged();
    }

    private Vector2 Measure(float? width)
    {
        Read();
        measured ??= new();
        measured.Arrange(Session.Current.Get<Letters>(), letters, Style, width);
        return measured.Size;
    }

    private void Read()
    {
        if (isRead)
            return;
        isRead = true;
        StyledText.Read(text, hasTags, letters);
    }

    private void Arrange()
    {
        var box = Box;
        if (isArranged && box == arrangedIn)
            return;
        isArranged = true;
        arrangedIn = box;
        Read();
        var known = Session.Get<Letters>();
        var room = FrameSize;
        float? width = wraps && room is { X: > 0 } ? room.Value.X : null;
        shownSize = size;
        layout.Arrange(known, letters, Style, width);
        if (minSize is { } least && room is { } limit && !Fits(limit))
        {
            var (fits, tooBig) = (least, size);
            while (tooBig - fits > 0.5f)
            {
                var middle = (fits + tooBig) / 2;
                layout.Arrange(known, letters, Style with { Size = middle }, width);
                if (Fits(limit))
                    fits = middle;
                else
                    tooBig = middle;
            }
            shownSize = fits;
            layout.Arrange(known, letters, Style with { Size = fits }, width);
        }
        layout.Align(box, align, anchor);
    }

    private bool Fits(Vector2 room)
    {
        if (layout.Size.X > room.X + 0.01f || layout.Size.Y > room.Y + 0.01f)
            return false;
        // A broken word is readable only if nothing else helps.
        var placed = layout.Placed;
        for (var i = 1; i < placed.Length; i++)
        {
            if (placed[i].Line != placed[i - 1].Line && placed[i - 1].Letter.Character.Value is not (' ' or '\n'))
                return false;
        }
        return true;
    }

    private static Rect AreaOf(PlacedLetter letter) => new(
        letter.Position.X, letter.Position.Y - letter.Size * 0.25f, letter.Advance, letter.Size);

    /// <summary>The link under a point of the virtual screen, or of the world for a label there.</summary>
    public string? LinkAt(Vector2 point)
    {
        Arrange();
        var place = Node.ToLocal(point.WithZ(0)).XY() / Unit;
        foreach (var letter in layout.Placed)
        {
            if (letter.Letter.Style.Link is { } link && AreaOf(letter).Grow(letter.Size * 0.1f).Contains(place))
                return link;
        }
        return null;
    }

    /// <summary>Where the caret stands before a character of <see cref="Text"/>, in the object's own units.</summary>
    public Vector2 CaretAt(int index)
    {
        Arrange();
        var placed = layout.Placed;
        foreach (var letter in placed)
        {
            if (letter.Letter.Source >= index)
                return letter.Before * Unit;
        }
        if (placed.Length > 0)
            return placed[^1].After * Unit;
        var box = Box;
        return new Vector2(align switch { TextAlign.Left => box.X, TextAlign.Right => box.Right, _ => box.Center.X }, box.Center.Y - shownSize * 0.35f) * Unit;
    }

    /// <summary>The character of <see cref="Text"/> before which a caret at this point would stand.</summary>
    public int IndexAt(Vector2 point)
    {
        Arrange();
        var place = Node.ToLocal(point.WithZ(0)).XY() / Unit;
        var placed = layout.Placed;
        var line = layout.LineCount - 1;
        foreach (var letter in placed)
        {
            if (place.Y <= letter.Position.Y - letter.Size * 0.3f)
                continue;
            line = letter.Line;
            break;
        }
        var nearest = text.Length;
        var distance = placed.Length > 0 && placed[^1].Line == line ? MathF.Abs(placed[^1].After.X - place.X) : float.MaxValue;
        foreach (var letter in placed)
        {
            if (letter.Line == line && MathF.Abs(letter.Before.X - place.X) is var way && way < distance)
                (nearest, distance) = (letter.Letter.Source, way);
        }
        return nearest;
    }

    /// <summary>Whether a caret before this character of <see cref="Text"/> goes on to the left, as in Hebrew and Arabic.</summary>
    public bool IsFromRightAt(int index)
    {
        Arrange();
        var placed = layout.Placed;
        var isFromRight = placed.Length > 0 && placed[0].IsFromRight;
        for (var i = 0; i < placed.Length && placed[i].Letter.Source < index; i++)
            isFromRight = placed[i].IsFromRight;
        return isFromRight;
    }
}
