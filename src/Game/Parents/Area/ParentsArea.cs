/*
 * Builds the nodes for parents and ties them to their controllers. Add makes the child's button
 * and the side panel, gets the area from AddArea and joins them all in a ParentalAreaSidePanel.
 * AddArea makes only the empty area, its curtain and the manager; the cards follow from MakeCards,
 * which the manager calls through MakeViews at its first Prepare. Each layer has a canvas of its
 * own, ordered with the panel lowest, the area over it and the curtain on top.
 */
using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Buttons;
using MVC_PortraitNavigation.ParentalArea.Controllers;
using Wumbles.Shell;

namespace Wumbles.Parents;

/// <summary>Puts into the menu what is for parents: the child's button, its panel, and the cards behind the gate.</summary>
public static class ParentsArea
{
    private const int PanelOrder = 40;
    private const int AreaOrder = 60;
    private const int CurtainOrder = 300; // over the gate, which goes at its own pace
    private const float PanelWidth = 1110;

    /// <param name="bar">Of the menu; the child's name plate goes there.</param>
    /// <param name="door">The menu's button for grown-ups.</param>
    public static ParentalAreaManager Add(Node scene, Node bar, AnimatableButton door)
    {
        var child = AddYourChild(bar);
        var panelCanvas = FillsWindow.Add(scene.AddCanvas("ChildrenPanel", PanelOrder), "Window");
        var overlay = panelCanvas.AddOverlay();
        var panel = AddPanel(panelCanvas);
        // Places count from the panel's middle, so 600 from its left edge is written as 600 - 555
        // = 45. The title and the parents' button use the same sum and stay in one column with the
        // faces; change all three together.
        var children = panel.AddChildren(new(600 - PanelWidth / 2, 20), place: 276, face: 256, nameSize: 54, isForParents: false);
        var parents = AddParentsButton(panel);

        // The panel's own button is passed as a door too, so the manager gives it the gate's
        // action and hides it along with the menu's button while the area is open.
        var area = AddArea(scene, [door, parents]);
        panelCanvas.Add(new ParentalAreaSidePanel
        {
            YourChildButton = child,
            ParentsAreaButtonScene = door,
            ParentalAreaManager = area,
            BackgroundOverlay = overlay,
            SidePanelRectTransform = panel.Rect!,
            ChildrenContainer = children,
            CloseButton = panel.AddRoundButton("Close", Art.Ui.ButtonClose, 120, new(-14, -136), Vector2.One).PressedBy(Key.Escape),
            ParentsArea = parents,
        });
        return area;
    }

    /// <summary>The cards alone, as behind a passed gate.</summary>
    /// <param name="doors">Each asks for a grown-up first.</param>
    public static ParentalAreaManager AddArea(Node scene, IReadOnlyList<AnimatableButton> doors)
    {
        var canvas = scene.AddCanvas("ParentsArea", AreaOrder, showsSurroundings: true);
        var area = canvas.AddUiFill("Area");
        area.Add(new UsesKeyboard());
        area.Active = false;
        // The sheet can't be a part of the area: on closing, the curtain switches the area off
        // under the opaque sheet and only then fades the sheet out.
        var sheet = FillsWindow.Add(scene.AddCanvas("ParentsCurtain", CurtainOrder, showsSurroundings: true), "Sheet");
        var curtain = sheet.Add(new AreaCurtain { Area = area, Sheet = sheet.Add(new UiImage { Color = Color.Hex("#C0B2E800"), CatchesTouches = false }) });
        // Sits on the canvas and not on the area, which is inactive until the curtain opens: the
        // manager has to listen to the doors before that.
        return canvas.Add(new ParentalAreaManager
        {
            OpenParentalAreaButtons = doors,
            MakeViews = () => MakeCards(area),
            Curtain = curtain,
            SafeAreaFitter = canvas.Add(new SafeAreaFitter { Targets = [area.Rect!] }),
        });
    }

    private static List<BaseView> MakeCards(Node area)
    {
        CardBackdrop.Add(area, Art.Parents.BgEvening, Art.Parents.BgEveningWide);
        var viewport = area.AddUiFill("Cards");
        // Added after the cards, so that the windows lie over whichever card is shown.
        var front = area.AddUiFill("Windows");
        var messages = front.AddMessageWindow();
        var question = front.AddConfirmationWindow("", "", "OK", "Back", ButtonColor.Sky);
        var warning = front.AddWarningWindow();
        // Home has to stay first, as MakeViews promises. The windows come before the list because
        // the cards take them as arguments, and some arguments add further windows to the front.
        List<BaseView> cards =
        [
            HomeCard.Add(viewport, messages, question, warning, AccountCards.AddVerifyWithPassword(front)),
            EditChildCard.Add(viewport, warning),
            AccountCards.AddSignIn(viewport, messages, AccountCards.AddForgotPassword(front, messages, warning)),
            AccountCards.AddCreateAccount(viewport, messages),
            SettingsCard.Add(viewport),
            FeedbackCard.Add(viewport, messages),
            ReadingCards.AddNews(viewport),
            ReadingCards.AddPrintables(viewport, messages),
            ReadingCards.AddQuestions(viewport),
        ];
        // Made first, since others need it, but it has to lie on top of them. This must wait until
        // the list above has added its windows: with five children in front, it gets index 4.
        messages.Node.Index = front.Children.Count - 1; // tells how the others ended
        foreach (var part in area.Children)
            part.Wake(); // it may open in this very step
        LoadPictures(area);
        return cards;
    }

    // The parent is still typing a year of birth.
    private static void LoadPictures(Node area)
    {
        var session = area.Session;
        if (!session.IsSeen)
            return;
        var needs = new PictureNeeds(session.Screen.PictureScale);
        // Walks the finished tree, so it has to run after all cards are built; a picture added
        // later isn't among these wishes.
        needs.AddTree(area);
        foreach (var wish in needs.Wishes)
            session.Get<PictureLoader>().Load(wish);
    }

    private static YourChildButton AddYourChild(Node bar)
    {
        var node = bar.AddUi("YourChild", new(350, 128), new(-363, 4), new(1, 0.5f));
        // Invisible, but it gives the button a surface to be tapped on, as the plate and the
        // avatar let touches through.
        node.Add(new UiImage { Color = Color.Clear });
        var plate = node.AddUi("Plate", new(302, 96), new(24, 0));
        plate.Add(new UiImage { Sprite = Art.Parents.NamePlate, Color = Color.White, CatchesTouches = false });
        var name = plate.AddUi("Name", new(192, 84), new(24, 3));
        var avatar = node.AddUi("Avatar", new(128), new(64, 0), new(0, 0.5f));
        return node.Add(new YourChildButton
        {
            NameText = name.Add(new Label { HasTags = false, Size = 46, MinSize = 24, Weight = 115, LineSpacing = 1.1f, Color = ButtonColor.Ink, Align = TextAlign.Center }),
            AvatarImage = avatar.Add(new UiImage { CatchesTouches = false }),
            FurlessFace = FurlessFace.Add(avatar, 128),
            AvatarDataset = ChildPieces.Avatars,
            ClickCancelThreshPixels = AnimatableButton.SlidingTap,
        });
    }

    private static Node AddPanel(Node window)
    {
        // Starts one panel width to the left, the same place that ParentalAreaSidePanel works out
        // as hidden. The next line stretches it over the window's full height and adds 80: in a
        // window 1080 high it is 1160, 40 beyond each edge.
        var panel = window.AddUi("Panel", new(PanelWidth, 0), new(-PanelWidth, 0), new(0, 0.5f), new(0, 0.5f));
        (panel.Rect!.AnchorMin, panel.Rect.AnchorMax, panel.Rect.SizeDelta) = (default, new(0, 1), new(PanelWidth, 80));
        panel.Add(new UiImage { Sprite = Art.Parents.PanelSide });
        // Keeps 36 from the panel's lower edge, 46 from the right and 60 from the top. The hills
        // are wider than the panel, so without the clip they would stick out at its sides.
        var meadow = panel.AddUiFill("Meadow");
        (meadow.Rect!.OffsetMin, meadow.Rect.OffsetMax) = (new(0, 36), new(-46, -60));
        meadow.Add(new ClipArea());
        AddHill(meadow, new(1500, 620), new(640, 10), Color.Hex("#EDF0CF"));
        AddHill(meadow, new(1700, 560), new(300, -90), Color.Hex("#D6E6B4"));
        panel.AddUi("Title", new(860, 130), new(600 - PanelWidth / 2, 404)).Add(new Label { Text = "Who is playing?", Size = 104, MinSize = 60, Weight = 125, Color = ButtonColor.Ink });
        // TryOpenPanel switches it on. The controller sits on the canvas above and so can run
        // while the panel is off.
        panel.Active = false;
        return panel;
    }

    /// <param name="at">Its middle, from the lower left.</param>
    private static void AddHill(Node meadow, Vector2 size, Vector2 at, Color color)
    {
        // An ellipse made from a circle: a hill of 1500 x 620 is a square of 1500 with a radius of
        // 750, pressed to 620 / 1500, about 0.41 of its height. A rounded box of that size would
        // keep a straight stretch.
        var hill = meadow.AddUi("Hill", new(size.X), at, new(0, 0));
        hill.Scale = new(1, size.Y / size.X, 1);
        hill.Add(new UiImage { Color = color, Radius = size.X / 2, CatchesTouches = false });
    }

    private static AnimatableButton AddParentsButton(Node panel)
    {
        // The button's own label stays empty, as the icon and the words are put on its face one by
        // one.
        var button = panel.AddPlateButton("Parents", new(652, 136), ButtonColor.Plum, new Vector2(600 - PanelWidth / 2, -376), "", isPill: true);
        var face = PlateButtons.FaceOf(button);
        face.AddUi("Icon", new(92), new(-232, 0)).Add(new UiImage { Sprite = Art.Icons.Parents, Color = ButtonColor.CreamText, CatchesTouches = false });
        face.AddUi("Text", new(450, 90), new(56, 0)).Add(new Label { Text = "For grown-ups", Size = 62, Weight = 125, Color = ButtonColor.CreamText });
        return button;
    }
}
