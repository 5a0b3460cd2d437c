using MVC_PortraitNavigation.Base;

namespace Wumbles.Parents;

/// <summary>
/// What all cards of the parents' area are built from: a tall paper, a Wumble that looks over it, white rows. Places are
/// those of the drawing board: from the upper left corner of 1080 x 1920.
/// </summary>
internal static class Paper
{
    public const float Bottom = 1822;

    public static readonly Edges ListPadding = new(0, 80, 0, 30);

    private const float HiddenShare = 0.27f; // of the Wumble, behind the paper

    public static readonly Color Link = Color.Hex("#6C50B8");
    public static readonly Color Line = Color.Hex("#F1DDC0");

    public static Vector2 At(float x, float y) => new(x - 540, 960 - y);

    /// <summary>A card with its paper from a height down.</summary>
    /// <param name="guest">Who looks over the paper's upper edge.</param>
    public static Node AddCard(this Node viewport, string name, float top, float bottom = Bottom, Guest? guest = null)
    {
        var card = viewport.AddUiFill(name);
        if (guest != null)
            AddGuest(card, guest, top);
        card.AddUi("Paper", new(976, bottom - top), At(540, (top + bottom) / 2)).Add(new UiImage { Sprite = Art.Parents.PanelSheet });
        if (guest != null)
            AddPaws(card, guest, top);
        return card;
    }

    private static void AddGuest(Node card, Guest guest, float edge)
    {
        var wumble = card.AddUiWumble("Wumble", guest.Skin, At(guest.X, edge + guest.Height * HiddenShare), guest.Height).Node;
        wumble.Add(new WatchesFinger { Wumble = wumble.Get<SkeletonRenderer>()! });
        wumble.Add(new LooksOver { Depth = guest.Height * (1.05f - HiddenShare) });
    }

    private static void AddPaws(Node card, Guest guest, float edge)
    {
        var look = WumbleLooks.All.First(look => look.Skin == guest.Skin);
        var fur = look.Paws ?? look.Fur;
        var size = new Vector2(95, 69) * guest.Height / 520;
        foreach (var side in (int[])[-1, 1])
        {
            var paw = card.AddUi("Paw", size, At(guest.X + side * guest.Height * 0.28f, edge + 12));
            paw.Add(new UiImage { Color = Color.Hex(fur.Shade), Radius = size.Y / 2, CatchesTouches = false });
            paw.AddUi("Fur", size - new Vector2(6, 9), new(-3, 4.5f)).Add(new UiImage { Color = Color.Hex(fur.Base), Radius = size.Y / 2, CatchesTouches = false });
        }
    }

    public static BackButton AddBack(this Node card) => card.AddBackButton(At(116, 122));

    public static Label AddTitle(this Node card, string text, float y, float size = 92) =>
        card.AddLine(text, new(540, y), 860, size, ButtonColor.Ink, TextAlign.Center, 125);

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

    /// <summary>Scrolls within the paper, into which its lower end fades. Its content needs a layout with <see cref="ListPadding"/>.</summary>
    public static ExtendedScrollRect AddView(this Node card, float top)
    {
        const float bottom = Bottom - 52;
        const float fade = 110;
        var view = card.AddUi("List", new(900, bottom - top), At(540, (top + bottom) / 2)).AddScroll(new ExtendedScrollRect { Horizontal = false });
        card.AddUi("Fade", new(900, fade), At(540, bottom - fade / 2 + 2)).Add(new UiImage { Sprite = Art.Parents.ListFade, CatchesTouches = false });
        return view;
    }
}

/// <summary>A Wumble that looks over a card.</summary>
internal sealed record Guest(WumbleSkins Skin, float X = 540, float Height = 520);
