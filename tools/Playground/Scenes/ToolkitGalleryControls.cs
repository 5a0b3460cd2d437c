/*
 * Fills the gallery's sections on buttons, scroll views and particles. Add runs once and its order
 * is the order on the page, since every page.Add takes the next free place. Each helper puts its
 * example into the field it is given, under Ui for interface nodes or under World for sprites with
 * colliders, and wires events to lambdas that keep working after the helper has returned. The
 * dimmer also needs the scene, because it has to lie over the whole page.
 */
using static Wumbles.Playground.ToolkitGalleryScene;

namespace Wumbles.Playground;

/// <summary>What fingers press, pull and push.</summary>
internal static class ToolkitGalleryControls
{
    private static readonly DrawingName[] foods =
        [Art.Foods.Apple, Art.Foods.Banana, Art.Foods.Carrot, Art.Foods.Cherry, Art.Foods.Grapes, Art.Foods.Lemon, Art.Foods.Pear, Art.Foods.Strawberry];

    public static void Add(ToolkitGalleryPage page, Node scene)
    {
        page.Section("Buttons", Art.Ui.PillTangerine);
        AddButtons(page);
        AddDimmer(page.Add("BackgroundOverlay", 423), scene);
        page.Section("Scroll views", Art.Ui.PillSky);
        AddEndlessRow(page.Add("ExtendedScrollRect, in a circle"));
        AddCards(page.Add("NestedScrollRect, inside this page"));
        AddCards(page.Add("StretchyHorizontalScrollRect, pulled past its ends")).Add(new StretchyHorizontalScrollRect());
        page.Section("Particles", Art.Ui.PillPlum);
        AddEffects(page);
    }

    /// <summary>
    /// Fields of 423 go four to a row: 4 * 423 plus three gaps of 36 is 1800, the page's 1920 less
    /// two margins of 60. The dimmer's field, added next, completes the second row with three.
    /// </summary>
    private static void AddButtons(ToolkitGalleryPage page)
    {
        var play = page.Add("AnimatableButton", 423).Ui.AddImage("Button", Art.Ui.ButtonPlay, size: new(200, 200));
        play.Node.Add(new AnimatableButton { ClickParticles = Effects.Sparkle });

        var choice = page.Add("SelectableButton", 423).Ui.AddUi("Button", new(320, 130)).Add(new UiImage { Sprite = Art.Ui.PillCream });
        choice.Node.AddUiFill("Text").Add(new Label { Text = "Dinosaurs", Size = 52, Weight = 125 });
        var selectable = choice.Node.Add(new SelectableButton
        {
            ButtonFill = choice,
            SelectedFillSprite = Art.Ui.PillLeaf,
            SelectedTextColor = Color.White,
            DeselectedTextColor = Color.Hex("#3B2A4A"),
            IsSelected = true,
        });
        // The button shakes itself, so a tap has a visible answer without any other listener.
        selectable.OnClick += selectable.ShakeButton;

        var apple = page.Add("DraggableWorldObject", 423).World.AddSprite(Art.Foods.Apple, 1.8f, order: 5).Node;
        apple.Add(new CircleCollider { Radius = 1.8f });
        apple.Add(new DraggableWorldObject { ReturnOnRelease = true });

        var field = page.Add("SwipeDetector", 423);
        var pear = field.World.AddSprite(Art.Foods.Pear, 1.8f, order: 5).Node;
        pear.Add(new CircleCollider { Radius = 1.8f });
        // Order 2 is below the pear's 5, so the text with the direction lies behind the pear and
        // shows when it is pulled aside.
        var way = field.World.Add("Way", new(0, -0.1f, 0)).Add(new Label { Size = 60, Order = 2, Color = Color.Hex("#3B2A4A") });
        pear.Add(new SwipeDetector { ReturnOnRelease = true }).OnNewSwipeDetected += direction => way.Text = $"{direction}";

        // The variable is used again for the next fields, so lambdas here capture the label or
        // sprite they need; one that captured the field would see the last one assigned.
        field = page.Add("SpriteTapCounter", 423);
        var star = field.World.AddSprite(Art.ItemStar, 2).Node;
        star.Add(new CircleCollider { Radius = 1.8f });
        var counter = star.Add(new SpriteTapCounter());
        var number = field.World.Add("Number", new(0, -0.1f, 0)).Add(new Label { Size = 70, Order = 2, Color = Color.Hex("#A35A0B") });
        // The count is polled, not announced, so the number may trail a tap by about a tenth of a
        // second.
        star.Add(new Every(0.1f, () => number.Text = $"{counter.TapCount}"));

        field = page.Add("ColliderClickChecker", 423);
        var sock = field.World.AddSprite(Art.ItemSock, 2).Node;
        sock.Add(new BoxCollider { Size = new(2, 2) });
        sock.Add(new ColliderClickChecker { ActionOnClick = () => sock.PunchAngles(new(0, 0, 25), 0.6f, 4).Play() });
    }

    /// <summary>
    /// Opens and closes a screen-wide overlay: the button in the field fades it in over 0.3
    /// seconds, and a click on the overlay fades it out again.
    /// </summary>
    private static void AddDimmer(GalleryField field, Node scene)
    {
        // A canvas of its own with order 10 puts the image above the page. It starts clear and
        // lets touches through, or it would block every field below.
        var image = scene.AddCanvas("Dimmer", 10).AddUiFill("Image").Add(new UiImage { Color = Color.Clear, CatchesTouches = false });
        var overlay = image.Node.Add(new BackgroundOverlay { TargetImage = image });
        overlay.OnOverlayClicked += () => overlay.DisableOverlay(0.3f);
        var button = field.Ui.AddImage("Button", Art.Ui.ButtonSettings, size: new(200, 200)).Node.Add(new AnimatableButton());
        button.OnClick += () => overlay.EnableOverlay(0.3f);
    }

    private static void AddEndlessRow(GalleryField field)
    {
        // Sixteen items of 230 make 3680, well over the 1740 in view. The space between pictures
        // is part of each item (230 around 180) and Spacing is zero, so the distance stays even
        // where the row's end meets its start.
        var row = field.Ui.AddUi("Row", new(1740, 230)).AddScroll(new ExtendedScrollRect { Vertical = false, IsInfiniteScroll = true });
        row.Content!.Add(new RowLayout { FitsWidth = true, Spacing = 0 });
        for (var i = 0; i < 16; i++)
            row.Content.AddUi("Item", new(230, 230)).AddImage("Picture", foods[i % foods.Length], size: new(180, 180));
    }

    /// <summary>
    /// Returns the node that carries the scroll view, so that Add can put the stretching component
    /// on that same node for the second row.
    /// </summary>
    private static Node AddCards(GalleryField field)
    {
        DrawingName[] cards = [Art.Cards.NumbersParty, Art.Cards.HappyScales, Art.Cards.ColorCups, Art.Cards.CountingBites, Art.Cards.ShoppingList, Art.Cards.TeethCleaning];
        var row = field.Ui.AddUi("Row", new(1740, 270)).AddScroll(new NestedScrollRect { Vertical = false });
        row.Content!.Add(new RowLayout { FitsWidth = true, Spacing = 30, Padding = 10 });
        // Twelve cards from six drawings: the index wraps, so card 6 shows cards[0] again. The row
        // must be wider than 1740 to have something to scroll.
        for (var i = 0; i < 12; i++)
            row.Content.AddImage("Card", cards[i % cards.Length], size: new(333, 250)).Node.Add(new AnimatableButton());
        return row.Node;
    }

    private static void AddEffects(ToolkitGalleryPage page)
    {
        (string, ParticleTemplate)[] effects =
        [
            ("Sparkle", Effects.Sparkle), ("Pop", Effects.Pop), ("Dust", Effects.Dust), ("Stars", Effects.Stars), ("Confetti", Effects.Confetti), ("ConfettiRain", Effects.ConfettiRain),
        ];
        foreach (var (name, effect) in effects)
        {
            // Six fields of 270 with five gaps of 36 fill exactly 1800, one row. A seventh effect
            // would start another.
            var field = page.Add($"Effects.{name}", 270, 300, dark: true).World;
            // Rain is placed by the camera, not by its field, so on a timer it would fall over
            // whatever section is in view; it plays on a tap alone. The others also repeat every
            // 2.5 seconds at their field.
            var isRain = name == "ConfettiRain";
            var bubble = field.AddSprite(Art.Particles.Bubble, 1.2f).Node;
            bubble.Add(new CircleCollider { Radius = 1.4f });
            bubble.Add(new AnimatableButton()).OnClick += Play;
            if (!isRain)
                field.Add(new Every(2.5f, Play));

            // Rain falls from above what is seen, whatever part of the page that is.
            void Play() => ParticlesPlayer.PlayParticlesSimple(effect, isRain ? CameraUtils.MainCameraWorldPosition + new Vector3(0, 6, 0) : field.WorldPosition);
        }
    }
}
