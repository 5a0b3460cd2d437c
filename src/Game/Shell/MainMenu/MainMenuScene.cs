using Activities;
using Utility;
using Utility.UI;

namespace Wumbles.Shell;

/// <summary>The menu: a bar of tabs over pages of rows of picture cards, in a landscape that moves with them.</summary>
public static class MainMenuScene
{
    private const float BarHeight = 186;
    private const float CardsLeft = 312;
    private const float RowStep = 353;
    private const float FrameLip = 20; // below the card: its thickness and shadow
    private const float BigCards = 1.16f; // three of them fill a row

    private static readonly Vector2 card = new(396, 297);
    private static readonly Color ink = Color.Hex("#3B2A4A");
    private static readonly Color cream = Color.Hex("#FFF6E6");

    private sealed record Tab(BranchName Branch, string Title, DrawingName Icon, DrawingName Plate, DrawingName LightPlate, Color Ink, Color Sky, Color Bar);

    private static readonly Tab games = new(BranchName.Lumiva, "Games", Art.Icons.TabGames, Art.Ui.PlateTangerine, Art.Ui.PlateTangerineLight,
        Color.Hex("#C25A10"), Color.Hex("#9FDAF8"), Color.White);

    private static readonly Tab rolePlay = new(BranchName.Zudadezadar, "Role-play", Art.Icons.TabRolePlay, Art.Ui.PlateRose, Art.Ui.PlateRoseLight,
        Color.Hex("#C9416F"), Color.Hex("#FFC3CE"), Color.Hex("#FFEFF1"));

    private static readonly Tab videos = new(BranchName.Videos, "Videos", Art.Icons.TabVideos, Art.Ui.PlateSky, Art.Ui.PlateSkyLight,
        Color.Hex("#1F76B4"), Color.Hex("#BDB8F4"), Color.White);

    private static readonly Tab mindfulness = new(BranchName.Mindfulness, "Mindfulness", Art.Icons.TabMindfulness, Art.Ui.PlateLeaf, Art.Ui.PlateLeafLight,
        Color.Hex("#2F7A38"), Color.Hex("#FFDFA0"), Color.Hex("#FBFFF0"));

    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera { Background = games.Sky, ShowsSurroundings = true });
        var landscape = MenuLandscape.Add(scene.AddCanvas("Landscape", order: -10), games.Sky);
        var menu = FillsWindow.Add(scene.AddCanvas("Menu"), "Window");
        var pages = menu.AddUiFill("Tabs");
        var bar = AddBar(menu);
        var trails = menu.AddUiFill("Trails");
        var buttons = bar.Node.AddUi("Buttons", new(1720, 130), at: new(0, 6));
        buttons.Add(new RowLayout { Spacing = 72 }); // the open tab's button is larger

        var activities = ActivityCatalogue.Make();
        LinkedTabs[] tabs =
        [
            new(AddButton(buttons, games), AddGames(pages, activities)),
            new(AddButton(buttons, rolePlay), AddRolePlay(pages, activities, landscape.City)),
            new(AddButton(buttons, videos), AddAnnouncement(pages, videos, Art.Screens.ComingSoonVideos)),
            new(AddButton(buttons, mindfulness), AddAnnouncement(pages, mindfulness, Art.Screens.ComingSoonMindfulness)),
        ];
        foreach (var tab in tabs)
            landscape.Follow(tab.MainMenuTab!.ScrollRect);
        AddGuide(tabs[0].MainMenuTab!, trails, tabs[1].ButtonTab!.Node);

        var end = menu.AddUi("MoreSoon", card * 1.2f);
        end.Active = false;
        var promise = AddPicture(end);
        AddRibbon(end, new(0, -150), 0.9f);
        scene.Add("MainMenu").Add(new MainMenuManager
        {
            Environment = landscape.Environment,
            BackgroundMusic = SoundClip.Find("music/Menu"),
            AmbienceSound = SoundClip.Find("sounds/ambience/Menu"),
            TopUI = menu.Add(new TopUIController
            {
                Tabs = tabs,
                PanelBackground = bar,
                ComingSoonCard = end,
                ComingSoonImage = promise,
                ComingSoonSpriteLumiva = Art.Cards.ComingSoon,
                ComingSoonSpriteProfessions = Art.Cards.ComingSoonRolePlay,
                TopPanelHider = menu.Add(new TopPanelHider { TopPanelRectTransform = bar.Node.Rect!, TopPanelCanvasGroup = bar.Node.Add(new UiGroup()) }),
            }),
        });
        if (LoadingScreen.Instance is not { IsLoadingScreenActive: true })
            Veil.Add(scene, games.Sky);
        menu.Add(new MainMenuParticlesPlayer { HighlighterParticles = Effects.Stars.OnCanvas() });
    }

    // ---- The top bar

    private static UiImage AddBar(Node menu)
    {
        var bar = menu.AddUiFill("TopBar");
        // A little beyond the window: its drawing's soft edge would show as a line.
        (bar.Rect!.Pivot, bar.Rect.AnchorMin, bar.Rect.SizeDelta, bar.Rect.Offset) = (new(0.5f, 1), new(0, 1), new(8, BarHeight + 4), new(0, 4));
        return bar.Add(new UiImage { Sprite = Art.Ui.PanelBar, Color = games.Bar });
    }

    private static ButtonTab AddButton(Node buttons, Tab tab)
    {
        var node = buttons.AddUi(tab.Title, new(372, 108));
        var plate = node.Add(new UiImage { Sprite = tab.LightPlate });
        var content = node.AddUiFill("Content");
        content.Add(new RowLayout { Spacing = 14, Padding = new(0, 10, 0, 0) });
        var icon = content.AddUi("Icon", new(64, 64)).Add(new UiImage { Sprite = tab.Icon, Color = tab.Ink, CatchesTouches = false });
        var text = content.AddUi("Text", new(10, 60));
        text.Add(new Label { Text = tab.Title, Size = 40, Weight = 130, Color = tab.Ink, Wraps = false });
        text.Add(new FitContent { Width = true });
        return node.Add(new ButtonTab { TextBgImage = plate, IconImage = icon, HighlightedIcon = tab.Icon, HighlightedTextBg = tab.Plate, HighlightedColor = cream });
    }

    // ---- The pages

    private static MainMenuTabBase AddGames(Node pages, IReadOnlyList<MenuActivity> activities)
    {
        var (page, rows) = AddPage(pages, games);
        AddRow(rows, "Numbers", Art.Icons.SkillMath, Art.Ui.RoundTomato, Of(SkillCategoryName.Math));
        AddRow(rows, "Letters", Art.Icons.SkillLetters, Art.Ui.RoundPlum, Of(SkillCategoryName.Letters));
        AddRow(rows, "Every day", Art.Icons.SkillEveryday, Art.Ui.RoundLagoon, [.. Of(SkillCategoryName.Attention), .. Of(SkillCategoryName.Hygiene)], isShuffled: true);
        AddRow(rows, "Puzzles", Art.Icons.SkillLogic, Art.Ui.RoundTangerine, Of(SkillCategoryName.Logic));
        AddRow(rows, "Sorting", Art.Icons.SkillSorting, Art.Ui.RoundSky, Of(SkillCategoryName.Sorting));
        return page.Node.Add(new MainMenuTabBase { ScrollRect = page, BranchName = games.Branch, TabColor = games.Sky, TopPanelColor = games.Bar });

        MenuActivity[] Of(SkillCategoryName skill) => [.. activities.Where(activity => activity.Data.SkillsCategory == skill)];
    }

    private static MenuTabProfessions AddRolePlay(Node pages, IReadOnlyList<MenuActivity> activities, Node city)
    {
        var (page, rows) = AddPage(pages, rolePlay);
        var jobs = activities.Where(activity => activity.Name >= ActivityName.Professions_Firefighter).ToArray();
        AddRow(rows, "Helpers", Art.Icons.TabRolePlay, Art.Ui.RoundTomato, jobs[..3], BigCards);
        AddRow(rows, "Dreams", Art.Icons.TabRolePlay, Art.Ui.RoundPlum, jobs[3..], BigCards);
        return page.Node.Add(new MenuTabProfessions { ScrollRect = page, BranchName = rolePlay.Branch, TabColor = rolePlay.Sky, TopPanelColor = rolePlay.Bar, CityImage = city });
    }

    /// <summary>A tab that has nothing to open yet.</summary>
    private static MainMenuTabBase AddAnnouncement(Node pages, Tab tab, DrawingName drawing)
    {
        var page = pages.AddUiFill(tab.Title).AddScroll(new ExtendedScrollRect { Horizontal = false });
        var picture = page.Node.AddUi("Picture", new(900, 640), at: new(0, -60));
        picture.Add(new UiImage { Sprite = drawing, KeepsProportions = true });
        picture.Add(new AnimatableButton { ScaleDownMultiplier = 0.95f });
        AddRibbon(page.Node, new(0, -412), 1.5f);
        return page.Node.Add(new MainMenuTabBase { ScrollRect = page, BranchName = tab.Branch, TabColor = tab.Sky, TopPanelColor = tab.Bar, TopPanelHiderEnabled = false });
    }

    private static (ExtendedScrollRect Page, Node Rows) AddPage(Node pages, Tab tab)
    {
        var page = pages.AddUiFill(tab.Title).AddScroll(new ExtendedScrollRect { Horizontal = false });
        page.Content!.Add(new ColumnLayout { FitsHeight = true, Padding = new(0, 70, 0, 222 - (RowStep - card.Y) / 2), Align = new(0.5f, 1), Spacing = 30 });
        var rows = page.Content!.AddUiFill("Rows");
        (rows.Rect!.AnchorMin, rows.Rect.SizeDelta) = (new(0, 1), default);
        rows.Add(new ColumnLayout { FitsHeight = true, Stretches = true, Align = new(0, 1) });
        return (page, rows);
    }

    private static void AddRow(Node rows, string title, DrawingName icon, DrawingName disc, IReadOnlyList<MenuActivity> activities, float scale = 1, bool isShuffled = false)
    {
        // Measured from the first row and the first card: that is where scrolling brings a row or a card.
        var view = rows.AddUi(title, new(1920, RowStep * scale), pivot: new(0, 1), anchor: new(0, 1)).AddScroll(new NestedScrollRect { Vertical = false });
        view.Node.Get<ClipArea>()!.IsEnabled = false; // it reaches from edge to edge, and stars may fly out of it
        view.Content!.Add(new RowLayout { FitsWidth = true, Spacing = CardsLeft - 44 - 226, Padding = new(44, 0, 44, 0) });
        AddTitle(view.Content!, title, icon, disc);
        var cards = view.Content!.AddUi("Cards", new(0, card.Y * scale), anchor: new(0, 0.5f));
        cards.Add(new UiImage { Color = Color.Clear });
        cards.Add(new RowLayout { FitsWidth = true, Spacing = 42 });
        view.Node.Add(new MainMenuRow
        {
            ScrollRect = view,
            ContentParent = cards,
            ActivityCards = [.. activities.Select(activity => AddCard(cards, activity, scale))],
            ShuffleCardsOnNextDay = isShuffled,
        });
    }

    private static void AddTitle(Node row, string title, DrawingName icon, DrawingName disc)
    {
        var plate = row.AddUi("Title", new(226, card.Y));
        plate.Add(new UiImage { Color = Color.White.WithAlpha(0.62f), Radius = 44 });
        plate.AddUi("Disc", new(176, 176), at: new(0, 34)).Add(new UiImage { Sprite = disc, CatchesTouches = false });
        plate.AddUi("Icon", new(100, 100), at: new(0, 40)).Add(new UiImage { Sprite = icon, KeepsProportions = true, CatchesTouches = false });
        plate.AddUi("Text", new(206, 60), at: new(0, -96)).Add(new Label { Text = title, Size = 42, MinSize = 30, Weight = 125, Color = ink, Wraps = false });
    }

    private static ActivityCard AddCard(Node cards, MenuActivity activity, float scale)
    {
        var node = cards.AddUi("Card", card * scale, anchor: new(0, 0.5f));
        var picture = AddPicture(node);
        var button = node.Add(new ActivityCard
        {
            ActivityImage = picture,
            TintImage = node.AddUiFill("Tint", 9).Add(new UiImage { Color = Color.Clear, Radius = 36, CatchesTouches = false }),
            IsComingSoon = !activity.IsBuilt,
            ScaleDownMultiplier = 0.95f,
        });
        button.UpdateCardWithData(activity.Data, activity.Card);
        if (!activity.IsBuilt)
            AddRibbon(node, new(0, -126 * scale), 0.74f * scale);
        return button;
    }

    private static UiImage AddPicture(Node card)
    {
        var frame = card.AddUiFill("Frame");
        frame.Add(new UiImage { Sprite = Art.Ui.PanelPicture });
        frame.Rect!.OffsetMin = new(0, -FrameLip);
        return card.AddUiFill("Picture", 9).Add(new UiImage { CatchesTouches = false });
    }

    private static void AddRibbon(Node parent, Vector2 at, float scale)
    {
        var ribbon = parent.AddUi("ComingSoon", new(472, 92), at);
        ribbon.Scale = new(scale);
        ribbon.Add(new UiImage { Sprite = Art.Cards.RibbonComingSoon, CatchesTouches = false });
        ribbon.AddUi("Text", new(300, 60), at: new(0, 7)).Add(new Label { Text = "Coming soon", Size = 46, Weight = 125, Color = Color.Hex("#6B3E07"), Wraps = false });
    }

    // ---- The way to the other tab

    /// <summary>A button among the cards from which sparks fly to a tab that was never opened.</summary>
    private static void AddGuide(MainMenuTabBase tab, Node trails, Node target)
    {
        var row = tab.Node.AllBelow<MainMenuRow>().First(row => row.ShuffleCardsOnNextDay);
        var node = row.ContentParent.AddUi("Guide", new(220, 220));
        node.Index = 1;
        node.Add(new UiImage { Sprite = rolePlay.Plate });
        node.AddUi("Icon", new(120, 120), at: new(0, 8)).Add(new UiImage { Sprite = rolePlay.Icon, CatchesTouches = false });
        var origin = trails.AddUi("GuideTrail", Vector2.Zero);
        origin.Add(new ObjectFollower { Target = node, FollowSpeed = 0, IsUpdating = true });
        var particles = origin.AddUi("Particles", Vector2.Zero).Add(new ParticleSystem
        {
            PlaysOnStart = false,
            Effect = new()
            {
                Sprites = [Art.Particles.Sparkle, Art.Particles.Star],
                Colors = [Color.Hex("#FFE486"), Color.White, Color.Hex("#FFBDD0")],
                Loops = true,
                Rate = 5,
                Size = (22, 44),
                Spin = (-90, 90),
            },
        });
        node.Add(new GuideToCategoryButton
        {
            TargetBranchName = rolePlay.Branch,
            TargetCategory = target,
            ParticlesParent = origin,
            ParticlesTrailController = origin.Add(new ParticlesTrailController { Particles = particles }),
        });
    }
}
