using MVC_PortraitNavigation.Base;

namespace Wumbles.Parents;

/// <summary>
/// What all cards of the parents' area are built from: a paper, a Wumble that looks over it or stands beside it, white
/// rows. Places are those of the drawing board: from the upper left corner of 1080 x 1920.
/// </summary>
internal static class Paper
{
    public const float Bottom = 1822;

    public static readonly Edges ListPadding = new(0, 80, 0, 30);

    private const float HiddenShare = 0.27f; // of the Wumble, behind the upright paper
    private const float LyingBottom = 1024;
    private const float Lip = 22;
    private const float LeastShrink = 0.85f; // smaller, and two lines are easier to read

    public static readonly Color Link = Palette.PlumShade;
    public static readonly Color Line = Color.Hex("#F1DDC0");

    public static Vector2 At(float x, float y) => new(x - 540, 960 - y);

    /// <summary>A card with its paper from a height down.</summary>
    /// <param name="lyingTop">The same where the screen lies. From the uppermost the paper grows with the window.</param>
    /// <param name="guest">Who looks over the paper's upper edge, or stands at its left.</param>
    public static Node AddCard(this Node viewport, string name, float top, float lyingTop, float bottom = Bottom, Guest? guest = null, bool grows = false)
    {
        var card = viewport.AddUiFill(name);
        var layout = LyingLayout.Of(card);
        layout.GrowsWithWindow = grows;
        if (guest != null)
            AddGuest(card, guest, top);
        var paper = card.AddUi("Paper", new(976, bottom - top), At(540, (top + bottom) / 2));
        paper.Add(new UiImage { Sprite = Art.Parents.PanelSheet });
        layout.Put(paper, 608, lyingTop, 1216, LyingBottom - lyingTop, lip: Lip).Growing();
        if (guest != null)
            AddPaws(card, guest.Skin, At(guest.X, top), guest.Height).ForEach(paw => layout.Show(paw, whenLying: false));
        return card;
    }

    private static void AddGuest(Node card, Guest guest, float edge)
    {
        var place = card.AddUi("Guest", Vector2.Zero, At(guest.X, edge + guest.Height * HiddenShare));
        var layout = LyingLayout.Of(card).Set(place, new(326 - 960, 540 - 1016), scale: guest.LyingHeight / guest.Height).AtBottom();
        layout.Show(place.AddShadow(Vector2.Zero, new Vector2(0.62f, 0.08f) * guest.Height), whenLying: true);
        var wumble = place.AddUiWumble("Wumble", guest.Skin, height: guest.Height).Node;
        wumble.Add(new WatchesFinger { Wumble = wumble.Get<SkeletonRenderer>()! });
        wumble.Add(new LooksOver { Depth = guest.Height * (1.05f - HiddenShare) });
    }

    /// <summary>Holds on to an edge.</summary>
    public static List<Node> AddPaws(Node parent, WumbleSkins skin, Vector2 edge, float height)
    {
        var look = WumbleLooks.All.First(look => look.Skin == skin);
        var fur = look.Paws ?? look.Fur;
        var size = new Vector2(95, 69) * height / 520;
        var paws = new List<Node>();
        foreach (var side in (int[])[-1, 1])
        {
            var paw = parent.AddUi("Paw", size, edge + new Vector2(side * height * 0.28f, -12));
            paw.Add(new UiImage { Color = Color.Hex(fur.Shade), Radius = size.Y / 2, CatchesTouches = false });
            paw.AddUi("Fur", size - new Vector2(6, 9), new(-3, 4.5f)).Add(new UiImage { Color = Color.Hex(fur.Base), Radius = size.Y / 2, CatchesTouches = false });
            paws.Add(paw);
        }
        return paws;
    }

    public static Node AddShadow(this Node parent, Vector2 at, Vector2 size)
    {
        var shadow = parent.AddUi("Shadow", new(size.X), at);
        shadow.Scale = new(1, size.Y / size.X, 1);
        shadow.Add(new UiImage { Color = Color.Hex("#5A2A66").WithAlpha(0.16f), Radius = size.X / 2, CatchesTouches = false });
        return shadow;
    }

    public static BackButton AddBack(this Node card) => card.AddBackButton(At(116, 122));

    /// <param name="lyingLines">Of the title beside the paper, where there is less room.</param>
    public static Label AddTitle(this Node card, string text, float y, float size = 92, int lyingLines = 1, float x = 540, TextAlign align = TextAlign.Center)
    {
        var title = card.AddLine(text, new(x, y), align == TextAlign.Center ? 860 : 640, size, ButtonColor.Ink, align, 125);
        LyingLayout.Of(card).Put(title.Node, 96, 205, 470, 96 * lyingLines, 78, align: TextAlign.Left).AtTop();
        return title;
    }

    /// <summary>A few words below the title.</summary>
    /// <param name="lyingTop">Beside the paper, where they take three lines.</param>
    public static Label AddLead(this Node card, string text, Vector2 at, float lyingTop, float width = 800, int lines = 1, TextAlign align = TextAlign.Center)
    {
        var lead = card.AddLine(text, at, width, 42, ButtonColor.SoftInk, align, 100, lines);
        (lead.LineSpacing, lead.Anchor) = (1.3f, TextAnchor.Top);
        LyingLayout.Of(card).Put(lead.Node, 96, lyingTop, 480, 244, 44, align: TextAlign.Left).AtTop();
        return lead;
    }

    /// <param name="at">Its left, middle or right end, as it is aligned.</param>
    public static Label AddLine(this Node card, string text, Vector2 at, float width, float size, Color color, TextAlign align = TextAlign.Left, float weight = 105, int lines = 1)
    {
        var pivot = new Vector2(align switch { TextAlign.Left => 0, TextAlign.Right => 1, _ => 0.5f }, 0.5f);
        return card.AddUi("Text", new(width, size * (1.2f * lines + 0.2f)), At(at.X, at.Y), pivot: pivot)
            .Add(new Label { Text = text, Size = size, MinSize = size / 2, Weight = weight, Color = color, Align = align });
    }

    /// <summary>Words that can be tapped.</summary>
    public static AnimatableButton AddLink(this Node card, string text, Vector2 at, Vector2 size, float textSize = 42, Color? color = null, TextAlign align = TextAlign.Center)
    {
        var node = card.AddUi(text, size, At(at.X, at.Y));
        node.Add(new UiImage { Color = Color.Clear });
        node.AddUiFill("Text").Add(new Label { Text = text, Size = textSize, MinSize = textSize / 2, Weight = 110, Color = color ?? Link, Align = align });
        return node.Add(new AnimatableButton());
    }

    /// <summary>White, with a thick lower edge.</summary>
    public static Node AddRow(this Node parent, string name, Vector2 size, Vector2 at = default)
    {
        var row = parent.AddUi(name, size, at);
        row.Add(new UiImage { Sprite = Art.Parents.Row });
        return row;
    }

    /// <summary>A list that scrolls within the paper.</summary>
    public static ExtendedScrollRect AddList(this Node card, float top, float spacing = 26)
    {
        var list = card.AddView(top);
        list.Content!.Add(new ColumnLayout { FitsHeight = true, Spacing = spacing, Padding = ListPadding, Align = new(0.5f, 1) });
        return list;
    }

    /// <summary>Scrolls within the paper, into which its ends fade. Its content needs a layout with <see cref="ListPadding"/>.</summary>
    public static ExtendedScrollRect AddView(this Node card, float top)
    {
        const float bottom = Bottom - 52;
        const float fade = 110;
        var view = card.AddUi("List", new(900, bottom - top), At(540, (top + bottom) / 2)).AddScroll(new ExtendedScrollRect { Horizontal = false });
        var start = card.AddUi("UpperFade", new(900, fade), At(540, top + fade / 2 - 2));
        var end = card.AddUi("Fade", new(900, fade), At(540, bottom - fade / 2 + 2));
        EndFade.Add(start, view, isUpper: true);
        EndFade.Add(end, view);
        // The paper's own, which the fade would cover but for its end.
        var shine = card.AddUi("Shine", new(160, 110));
        shine.Add(new UiImage { Sprite = Art.Parents.PanelShine, CatchesTouches = false });
        LyingLayout.Of(card)
            .Put(view.Node, 640, 66, 1152, 938).Growing()
            .Put(start, 640, 64, 1152, fade).AtTop()
            .Put(end, 640, 896, 1152, fade).AtBottom()
            .Put(shine, 600, 40, 160, 110).AtTop().Show(shine, whenLying: true);
        return view;
    }

    /// <summary>Shows a name as large as it can be, in two lines if it is long.</summary>
    public static void ShowName(this Label label, string name)
    {
        label.Text = name;
        label.Wraps = false;
        if (label.PreferredSize.X * LeastShrink <= label.Node.Rect!.Size.X)
            return;
        var breaks = Enumerable.Range(1, Math.Max(0, name.Length - 2)).Where(i => name[i] is ' ' or '-').ToList();
        if (breaks.Count > 0)
        {
            var middle = breaks.MinBy(i => Math.Abs(2 * i - name.Length));
            label.Text = name[..(middle + 1)].TrimEnd() + "\n" + name[(middle + 1)..];
        }
        label.Wraps = label.PreferredSize.X * label.MinSize / label.Size > label.Node.Rect.Size.X; // a broken word is better than one that lies over others
    }
}

/// <summary>A Wumble that keeps a parent company.</summary>
/// <param name="LyingHeight">Beside the paper.</param>
internal sealed record Guest(WumbleSkins Skin, float X = 540, float Height = 520, float LyingHeight = 410);
