/*
 * Turns a MenuTab into a page: a vertical list that holds either an announcement or one sideways
 * scrolling row for each MenuRow. Rows choose their activities by their Holds test, and their
 * cards, the promise and the guide's door share the same framed picture. The page component goes
 * on the list's own node, and later finds its rows by searching below it. Sizes are worked out
 * from the card size and the constants here, so a change to one of them moves several things at
 * once.
 */
using MVC_PortraitNavigation.Base;

namespace Wumbles.Shell;

/// <summary>Builds the pages of the menu: rows of cards, each with its title, or an announcement.</summary>
internal static class MenuPages
{
    /// <summary>
    /// Where the first card begins in an unscrolled row, from the row's left edge.
    /// </summary>
    private const float CardsLeft = 312;
    /// <summary>
    /// Height of a row at scale 1: 56 more than a card, which leaves 28 above and below it.
    /// </summary>
    private const float RowStep = 353;
    private const float FrameLip = 20; // below the card: its thickness and shadow
    private const float CardsTop = 222; // clear of the top bar
    private const float Gap = 30; // between the rows and the promise
    private const float PromiseScale = 1.2f;
    private const float SignHop = 44;

    private static readonly Vector2 card = new(396, 297);

    /// <param name="landscape">Has a town for the role-play tab.</param>
    public static MainMenuTabBase Add(Node pages, MenuTab tab, IReadOnlyList<MenuActivity> activities, MenuLandscape landscape)
    {
        var list = pages.AddUiFill(tab.Title).AddScroll(new ExtendedScrollRect { Horizontal = false });
        if (tab.Announcement is { } addPicture)
        {
            // Goes on the list's node and not into its content, so the announcement doesn't
            // scroll.
            addPicture(list.Node);
            AddRibbon(list.Node, new(0, -452), 1.5f);
        }
        else
        {
            AddRows(list.Content!, tab, activities);
        }
        // The role-play page alone gets the towns, and keeps the default by which the top bar
        // makes room. Other pages turn that off when they hold an announcement, as they have no
        // rows to scroll.
        return list.Node.Add(tab.Branch == BranchName.Zudadezadar
            ? new MenuTabProfessions { ScrollRect = list, BranchName = tab.Branch, TabColor = tab.Sky, TopPanelColor = tab.Bar, CityImage = landscape.City, FarTown = landscape.FarTown }
            : new MainMenuTabBase { ScrollRect = list, BranchName = tab.Branch, TabColor = tab.Sky, TopPanelColor = tab.Bar, TopPanelHiderEnabled = tab.Announcement == null });
    }

    /// <summary>A Wumble in a gift box at a page's end, who says that more is coming. Its picture depends on the page.</summary>
    public static UiImage AddPromise(Node menu)
    {
        var promise = menu.AddUi("MoreSoon", card * PromiseScale);
        // Hidden from the start; TopUIController gets the node as its ComingSoonCard.
        promise.Active = false;
        var picture = AddPicture(promise);
        var button = promise.Add(new AnimatableButton { ScaleDownMultiplier = 0.95f, ClickParticles = Effects.Stars.OnCanvas() });
        button.OnClick += () =>
        {
            // The children are read at each click, so the ribbon, though added further down,
            // swells along with frame and picture.
            foreach (var layer in promise.Children) // the frame too, or the picture swells over it
                layer.PunchScale(new(0.12f), 0.6f, 5).Play();
            ComingSoon.Say();
        };
        // Half the card's height down, at -178.2, so the ribbon's middle lies on the lower edge.
        AddRibbon(promise, new(0, -card.Y * PromiseScale / 2), 0.8f);
        // Still without a sprite: the caller hands TopUIController this image and the two pictures
        // for it.
        return picture;
    }

    /// <summary>A card that leads to another tab: it shows four of those that wait there, and the tab's own sign.</summary>
    public static Node AddDoor(Node cards, MenuTab tab, IReadOnlyList<MenuActivity> activities)
    {
        const float gap = 8;
        var door = cards.AddUi("Guide", card);
        var ground = AddPicture(door);
        (ground.Color, ground.Radius) = (Palette.RoseLight, 36);
        // The picture area is 9 smaller on each side, and three gaps go around and between two
        // pictures: (396 - 42) / 2 = 177 wide and (297 - 42) / 2 = 127.5 high.
        var size = (card - new Vector2(18 + 3 * gap)) / 2;
        // The first four in the catalogue's order, not in that of the rows. With fewer, the last
        // places stay empty.
        var shown = activities.Where(activity => tab.Rows.Any(row => row.Holds(activity.Data))).Take(4).ToList();
        for (var i = 0; i < shown.Count; i++)
        {
            // Even ones go left and the first two up: number 0 lies at (-92.5, 67.75), number 3 at
            // (92.5, -67.75).
            var at = (size + new Vector2(gap)) / 2 * new Vector2(i % 2 == 0 ? -1 : 1, i < 2 ? 1 : -1);
            ground.Node.AddUi("Picture", size, at).Add(new UiImage { Sprite = shown[i].Card, CatchesTouches = false });
        }
        var sign = door.AddUi("Sign", new(128));
        sign.Add(new UiImage { Sprite = tab.Plate, CatchesTouches = false });
        sign.AddUi("Icon", new(76), at: new(0, 5)).Add(new UiImage { Sprite = tab.Icon, CatchesTouches = false });
        return door;
    }

    private static void AddRows(Node list, MenuTab tab, IReadOnlyList<MenuActivity> activities)
    {
        // A card begins 28 below its row's top, so the padding is 222 - 28 = 194 to put the first
        // one at CardsTop. Larger cards have a larger margin and begin slightly lower.
        list.Add(new ColumnLayout { FitsHeight = true, Padding = new(0, 2 * Gap, 0, CardsTop - (RowStep - card.Y) / 2), Align = new(0.5f, 1), Spacing = Gap });
        // A column of its own keeps the padding out of the rows' positions, from which
        // MainMenuTabBase works out where to scroll. The first row lies at 0 and gives 1, the top;
        // one 353 lower, with 1000 to scroll, gives 0.647.
        var rows = list.AddUiFill("Rows");
        (rows.Rect!.AnchorMin, rows.Rect.SizeDelta) = (new(0, 1), default);
        rows.Add(new ColumnLayout { FitsHeight = true, Stretches = true, Align = new(0, 1) });
        foreach (var row in tab.Rows)
            AddRow(rows, row, activities.Where(activity => row.Holds(activity.Data)), tab.CardScale);
    }

    private static void AddRow(Node rows, MenuRow row, IEnumerable<MenuActivity> activities, float scale)
    {
        // Measured from the first row and the first card: that is where scrolling brings a row or a card.
        var view = rows.AddUi(row.Title, new(1920, RowStep * scale), pivot: new(0, 1), anchor: new(0, 1)).AddScroll(new NestedScrollRect { Vertical = false });
        view.Node.Get<ClipArea>()!.IsEnabled = false; // it reaches from edge to edge, and stars may fly out of it
        // 312 - 44 - 226 = 42 between title and cards, the same as between two cards, so the first
        // card begins at CardsLeft.
        view.Content!.Add(new RowLayout { FitsWidth = true, Spacing = CardsLeft - 44 - 226, Padding = new(44, 0, 44, 0) });
        AddTitle(view.Content!, row);
        var cards = view.Content!.AddUi("Cards", new(0, card.Y * scale), anchor: new(0, 0.5f));
        // Unseen, but its touches aren't turned off as they are for the pictures, so a touch
        // between two cards still lands on the row.
        cards.Add(new UiImage { Color = Color.Clear });
        cards.Add(new RowLayout { FitsWidth = true, Spacing = 42 });
        // The cards are made while this list is filled, in the catalogue's order, and placed by
        // the layout added above.
        view.Node.Add(new MainMenuRow
        {
            ScrollRect = view,
            ContentParent = cards,
            ActivityCards = [.. activities.Select(activity => AddCard(cards, activity, scale))],
            ShuffleCardsOnNextDay = row.IsShuffledDaily,
        });
    }

    private static void AddTitle(Node content, MenuRow row)
    {
        var plate = content.AddUi("Title", new(226, card.Y));
        plate.Add(new UiImage { Color = Color.White.WithAlpha(0.62f), Radius = 44 });
        var sign = plate.AddUi("Disc", new(176, 176), at: new(0, 34));
        sign.Add(new UiImage { Sprite = row.Disc, CatchesTouches = false });
        sign.AddUi("Icon", new(100, 100), at: new(0, 6)).Add(new UiImage { Sprite = row.Icon, KeepsProportions = true, CatchesTouches = false });
        plate.AddUi("Text", new(206, 60), at: new(0, -96)).Add(new Label { Text = row.Title, Size = 42, MinSize = 30, Weight = 125, Color = ButtonColor.Ink, Wraps = false });
        // It leads nowhere, but looks as if one could press it.
        var (home, hop) = (sign.Position, default(Tween));
        // The resting place was noted before any hop and is turned into world coordinates through
        // a function, so neither a press in mid-hop nor a scrolled row shifts it. The squash
        // begins at 0.4 seconds, just before the landing at 0.45.
        plate.Add(new AnimatableButton { ScaleDownMultiplier = 0.95f }).OnClick += () => Motion.Together(
            sign.HopTo(() => plate.ToWorld(home), SignHop, 0.45f, Ease.Linear),
            Motion.Sequence(Motion.Pause(0.4f), sign.PunchScale(new(0.12f, -0.12f, 0), 0.4f, 3))).Play(ref hop);
    }

    private static ActivityCard AddCard(Node cards, MenuActivity activity, float scale)
    {
        // At the role-play scale of 1.16 a card is about 459 wide: three with their gaps end near
        // 1774, within the row's 1920.
        var node = cards.AddUi("Card", card * scale, anchor: new(0, 0.5f));
        // Picture first and tint second, so that the tint lies over the picture.
        var button = node.Add(new ActivityCard
        {
            ActivityImage = AddPicture(node),
            TintImage = node.AddUiFill("Tint", 9).Add(new UiImage { Color = Color.Clear, Radius = 36, CatchesTouches = false }),
            ScaleDownMultiplier = 0.95f,
            ClickCancelThreshPixels = ActivityCard.MostSliding,
        });
        // Comes last, when the card already has its images.
        button.UpdateCardWithData(activity.Data, activity.Card);
        return button;
    }

    private static UiImage AddPicture(Node card)
    {
        // Added before the picture, so it lies behind and shows as a border 9 wide. It keeps its
        // touches, while the picture lets them through.
        var frame = card.AddUiFill("Frame");
        frame.Add(new UiImage { Sprite = Art.Ui.PanelPicture });
        frame.Rect!.OffsetMin = new(0, -FrameLip);
        return card.AddUiFill("Picture", 9).Add(new UiImage { CatchesTouches = false });
    }

    private static void AddRibbon(Node parent, Vector2 at, float scale)
    {
        // The offset is from the parent's middle, and the scale enlarges the text too.
        var ribbon = parent.AddUi("ComingSoon", new(472, 92), at);
        ribbon.Scale = new(scale);
        ribbon.Add(new UiImage { Sprite = Art.Cards.RibbonComingSoon });
        ribbon.Add(new AnimatableButton { ScaleDownMultiplier = 0.95f }).OnClick += ComingSoon.Say;
        ribbon.AddUi("Text", new(300, 60), at: new(0, 7)).Add(new Label { Text = "Coming soon", Size = 46, Weight = 125, Color = Color.Hex("#6B3E07"), Wraps = false });
    }
}
