/*
 * Builds the menu from the tables in MenuContents: a landscape canvas behind, and a menu canvas
 * whose pages, top bar and spark trails are added in that order, so that later ones lie over
 * earlier ones. Each tab becomes a pair of button and page, which TopUIController gets together
 * with the bar and the promise card. When a tab is entered, its scroll list goes to the landscape,
 * whose hills then follow it. MainMenuManager gets that controller along with the sounds, the
 * landscape's environment and the parents' area.
 */
using MVC_PortraitNavigation.Base;
using Utility.UI;
using Wumbles.Parents;

namespace Wumbles.Shell;

/// <summary>The menu: a bar of tabs over pages of rows of picture cards, in a landscape that moves with them.</summary>
public static class MainMenuScene
{
    /// <summary>
    /// The height that shows: AddBar makes the bar 190 high and raises it by 4, so its lower edge
    /// lies 186 below the window's top.
    /// </summary>
    private const float BarHeight = 186;

    public static void Build(Node scene)
    {
        var sky = MenuContents.Tabs[0].Sky;
        scene.Add("Camera").Add(new Camera { Background = sky, ShowsSurroundings = true });
        var landscape = MenuLandscape.Add(scene.AddCanvas("Landscape", order: -10), sky);
        var menu = FillsWindow.Add(scene.AddCanvas("Menu"), "Window");
        var pages = menu.AddUiFill("Tabs");
        var bar = AddBar(menu);
        var trails = menu.AddUiFill("Trails");
        var buttons = bar.Node.AddUi("Buttons", Vector2.Zero, at: new(44, 6), anchor: new(0, 0.5f));
        buttons.Add(new TabRow());
        var parents = bar.Node.AddRoundButton("Parents", Art.Ui.ButtonParents, 124, new(-106, 4), new(1, 0.5f));

        // Made once and shared, so that the pages and the guide pick from the same activities in
        // the same order.
        var activities = ActivityCatalogue.Make();
        // The query runs right here, as the array is filled, so every page and row exists before
        // AddGuide searches them.
        LinkedTabs[] tabs = [.. MenuContents.Tabs.Select(tab => new LinkedTabs(AddButton(buttons, tab), MenuPages.Add(pages, tab, activities, landscape)))];
        // The button is found by its node's name, which AddButton takes from the tab's title. The
        // two must stay the same, or this lookup gives null.
        AddGuide(pages, trails, MenuContents.RolePlay, activities, buttons.Child(MenuContents.RolePlay.Title)!);

        var promise = MenuPages.AddPromise(menu);
        // The promise's root is reached as the parent of its picture, which relies on AddPicture
        // putting the picture directly under the card.
        var topUI = menu.Add(new TopUIController
        {
            Tabs = tabs,
            PanelBackground = bar,
            ComingSoonCard = promise.Node.Parent!,
            ComingSoonImage = promise,
            ComingSoonSpriteLumiva = Art.Cards.ComingSoon,
            ComingSoonSpriteProfessions = Art.Cards.ComingSoonRolePlay,
            TopPanelHider = menu.Add(new TopPanelHider { TopPanelRectTransform = bar.Node.Rect!, TopPanelCanvasGroup = bar.Node.Add(new UiGroup()) }),
        });
        // Before a tab is entered the landscape has no list, which it treats as one scrolled to
        // the top, so the hills stay down.
        topUI.OnTabEntered += tab => landscape.List = tab.ScrollRect;
        scene.Add("MainMenu").Add(new MainMenuManager
        {
            Environment = landscape.Environment,
            BackgroundMusic = SoundClip.Find("music/Menu"),
            AmbienceSound = SoundClip.Find("sounds/ambience/Menu"),
            TopUI = topUI,
            ParentalAreaManager = ParentsArea.Add(scene, bar.Node, parents),
        });
        // This also holds when there is no loading screen at all: the veil is left out only while
        // one is active.
        if (LoadingScreen.Instance is not { IsLoadingScreenActive: true })
            Veil.Add(scene, sky);
        menu.Add(new MainMenuParticlesPlayer { HighlighterParticles = Effects.Stars.OnCanvas() });
    }

    private static UiImage AddBar(Node menu)
    {
        var bar = menu.AddUiFill("TopBar");
        // A little beyond the window: its drawing's soft edge would show as a line.
        (bar.Rect!.Pivot, bar.Rect.AnchorMin, bar.Rect.SizeDelta, bar.Rect.Offset) = (new(0.5f, 1), new(0, 1), new(8, BarHeight + 4), new(0, 4));
        return bar.Add(new UiImage { Sprite = Art.Ui.PanelBar, Color = MenuContents.Tabs[0].Bar });
    }

    private static ButtonTab AddButton(Node buttons, MenuTab tab)
    {
        // The width of 260 is only a start, replaced below once the title has been measured.
        var node = buttons.AddUi(tab.Title, new(260, 131));
        var plate = node.Add(new UiImage { Sprite = tab.RestPlate });
        var icon = node.AddUi("Icon", new(60), new(64, 7), new(0, 0.5f)).Add(new UiImage { Sprite = tab.Icon, Color = tab.Lettering, CatchesTouches = false });
        var text = node.AddUi("Text", new(10, 60), new(106, 7), new(0, 0.5f), new(0, 0.5f)).Add(new Label { Text = tab.Title, Size = 38, Weight = 130, Color = tab.Lettering, Wraps = false });
        var width = text.PreferredSize.X;
        text.Node.Rect!.SetSize(width, 60);
        // The text starts at 106, right of the icon, and 34 stay free after it: a title 120 wide
        // makes a button of 260.
        node.Rect!.SetSize(106 + width + 34, 131);
        return node.Add(new ButtonTab { TextBgImage = plate, IconImage = icon, HighlightedIcon = tab.Icon, HighlightedTextBg = tab.Plate, HighlightedColor = ButtonColor.CreamText });
    }

    /// <summary>A card among those of the shuffled row, from which sparks fly to a tab that was never opened.</summary>
    private static void AddGuide(Node pages, Node trails, MenuTab tab, IReadOnlyList<MenuActivity> activities, Node tabButton)
    {
        // First throws if no row is shuffled daily, so one row in MenuContents has to keep that
        // mark.
        var row = pages.AllBelow<MainMenuRow>().First(row => row.ShuffleCardsOnNextDay);
        var node = MenuPages.AddDoor(row.ContentParent, tab, activities);
        // Counted from zero, so the guide stands second among the cards.
        node.Index = 1;
        var origin = trails.AddUi("GuideTrail", Vector2.Zero);
        // The sparks live in the trails layer and not in the scrolling row, so their origin has to
        // follow the card.
        origin.Add(new ObjectFollower { Target = node, FollowSpeed = 0, IsUpdating = true });
        var particles = origin.AddUi("Particles", Vector2.Zero).Add(new ParticleSystem
        {
            PlaysOnStart = false,
            Effect = new()
            {
                Sprites = [Art.Particles.Sparkle, Art.Particles.Star],
                Colors = [Palette.SunnyLight, Color.White, Palette.RoseLight],
                Loops = true,
                Rate = 9,
                Size = (26, 48),
                Spin = (-90, 90),
                SizeOverLife = Curve.Through((0, 0.2f), (0.2f, 1), (0.8f, 1), (1, 0.3f)),
            },
        });
        node.Add(new GuideToCategoryButton
        {
            TargetBranchName = tab.Branch,
            TargetCategory = tabButton,
            ParticlesParent = origin,
            ParticlesTrailController = origin.Add(new ParticlesTrailController { Particles = particles, Speed = 10 }),
        });
    }
}
