/*
 * Fills the gallery's sections on fills and masks, materials and backgrounds. Add reserves the
 * fields in reading order and passes each helper the Ui or World node it builds under; the glass
 * gets the whole field, as its picture is in the world and its pane in the interface. What changes
 * over time is driven by looping motions or by Every, whose lambdas keep their state in captured
 * local variables.
 */
using static Wumbles.Playground.ToolkitGalleryScene;

namespace Wumbles.Playground;

/// <summary>Fills, masks, materials and backgrounds.</summary>
internal static class ToolkitGalleryLooks
{
    private const float Width = 423;

    public static void Add(ToolkitGalleryPage page)
    {
        page.Section("Fills and masks", Art.Ui.PillSunny);
        // 882 is two fields of 423 and the gap of 36 between them, so this one and the next two
        // fill a row.
        AddPips(page.Add("AnimatedImageFillSpawner", 882).Ui);
        AddMask(page.Add("InvertedUIMask", Width).Ui);
        AddGlass(page.Add("FrostedGlassController", Width));

        page.Section("Materials", Art.Ui.PillLagoon);
        var belt = page.Add("UITextureScroller", Width).Ui.AddImage("Belt", Art.Particles.ConfettiStripSky, size: new(330, 120));
        belt.Sprite = Art.Foods.Salami;
        belt.Node.Add(new UITextureScroller { TargetImage = belt, ScrollSpeed = new(0.5f, 0) });

        var card = page.Add("GradientController", Width).World.AddSprite(Art.Particles.Heart, 2.2f);
        card.Node.Add(new GradientController { TargetRenderer = card, TopColor = Color.Hex("#FFCB3D"), BottomColor = Color.Hex("#F2604F") });

        AddWind(page.Add("WindController", Width).World);
        AddLerper(page.Add("MaterialLerper", Width).World);

        page.Section("Backgrounds", Art.Ui.PillTomato);
        AddLandscape(page.Add("InfiniteScrollController", height: 420).World);
    }

    /// <summary>
    /// Runs a cycle of filling, resting and starting over, one step each 0.8 seconds.
    /// </summary>
    private static void AddPips(Node ui)
    {
        var row = ui.AddUi("Row", new(800, 150));
        row.Add(new RowLayout { Spacing = 20 });
        var spawner = row.Add(new AnimatedImageFillSpawner { AnimatedImageFillPrefab = AddPip });
        // Starts as if all were filled. With no pips spawned yet, the first call skips the rest
        // and goes straight to spawning.
        var filled = spawner.DefaultCount;
        row.Add(new Every(0.8f, () =>
        {
            if (filled++ < spawner.DefaultCount)
            {
                spawner.FillNext();
                return;
            }
            // With a count of 5, five calls fill and leave filled at 5; the next three raise it to
            // 6, 7 and 8 and return here; the fourth reaches 9 and spawns a new row.
            if (filled < spawner.DefaultCount + 4 && spawner.SpawnedFills.Count > 0)
                return; // time for the wave of joy
            filled = 0;
            spawner.SpawnDefault();
            spawner.PlayInitialScaleAnimations();
        }));
    }

    /// <summary>
    /// Serves as the spawner's prefab: called with a parent, it builds one pip. The star is added
    /// after the empty disc so that it lies over it.
    /// </summary>
    private static AnimatedImageFill AddPip(Node parent)
    {
        var pip = parent.AddUi("Pip", new(130, 130));
        var empty = pip.AddUi("Empty", new(100, 100)).Add(new UiImage { Color = Color.Hex("#E8CBA6"), Radius = 50 });
        var fill = pip.AddImage("Full", Art.ItemStar, size: new(130, 130));
        return pip.Add(new AnimatedImageFill { EmptyImageToFill = empty, FillImage = fill });
    }

    private static void AddMask(Node ui)
    {
        ui.AddImage("Picture", Art.Cards.ShoppingList, size: new(333, 250));
        // The hole only lends its shape to the cover, so it is clear itself. It must exist before
        // the cover, which takes it as its mask.
        var hole = ui.AddUi("Hole", new(150, 150)).Add(new UiImage { Sprite = Art.ItemStar, Color = Color.Clear, CatchesTouches = false });
        ui.AddUi("Cover", new(333, 250)).Add(new InvertedUIMask { Mask = hole, Color = Color.Hex("#3A2A78C0"), Radius = 30, CatchesTouches = false });
        // Moving 90 to either side, the hole of half width 75 reaches 165 and stays just inside
        // the cover's 166.5.
        Motion.Sequence(hole.Node.MoveXTo(90, 1.5f, Ease.InOutSine), hole.Node.MoveXTo(-90, 1.5f, Ease.InOutSine)).Loop();
    }

    private static void AddGlass(GalleryField field)
    {
        field.World.AddSprite(Art.Cards.CountingBites, 3.4f);
        var pane = field.Ui.AddUi("Pane", new(170, 190));
        pane.Add(new FrostedGlassController());
        Motion.Sequence(pane.MoveXTo(80, 2, Ease.InOutSine), pane.MoveXTo(-80, 2, Ease.InOutSine)).Loop();
    }

    private static void AddWind(Node world)
    {
        var leaf = world.AddSprite(Art.Foods.Lettuce, 2.2f);
        var wind = leaf.Node.Add(new WindController
        {
            TargetRenderer = leaf,
            WindSettings = [new(true, 0.06f, 1, 4, 1, true), new(false, 0.005f, 1, 1, 1, true)],
        });
        var blows = false;
        // The assignment flips the flag and passes on the new value, so calls alternate between
        // true, first, and false.
        world.Add(new Every(2, () => wind.SetWindSettings(blows = !blows)));
    }

    private static void AddLerper(Node world)
    {
        // ToArray matters: it makes the two materials once, and the timer then picks from the same
        // pair.
        var looks = new[] { ("#58B5F0", "#8F70D9"), ("#FFCB3D", "#FF8FB0") }.Select(colors =>
        {
            var look = new Material("Gradient");
            look.Set("_ColorTop", Color.Hex(colors.Item1));
            look.Set("_ColorBottom", Color.Hex(colors.Item2));
            return look;
        }).ToArray();
        var star = world.AddSprite(Art.Particles.Star, 2.2f);
        var lerper = world.Add(new MaterialLerper { TransitionDuration = 1 });
        // The star wears the lerper's blending material, not looks[0] itself; otherwise later
        // blends would not reach it.
        star.Material = lerper.GetBlendingMaterial(looks[0]);
        var next = 0;
        // The index is raised before use, so the first blend goes to looks[1], the next back to
        // looks[0]. Each takes 1 second of the 1.6, leaving a short rest.
        world.Add(new Every(1.6f, () => lerper.BlendToMaterial(looks[++next % 2])));
    }

    private static void AddLandscape(Node world)
    {
        // From here on world means the window, slightly smaller than the field, so the clip and
        // both layers hang below it and moving segments are cut at its edge.
        world = world.AddUi("Window", new(17.7f, 3.9f));
        world.Add(new TreeRenderer());
        world.Add(new ClipArea());
        var far = world.Add("Far").Add(new InfiniteScrollLayer { Parallax = 0.4f, SegmentPrefabsOrdered = [Land(Art.Map.GroundMeadow), Land(Art.Map.GroundForest), Land(Art.Map.GroundLake)] });
        var near = world.Add("Near").Add(new InfiniteScrollLayer { SegmentPrefabsOrdered = [Thing(Art.Foods.Broccoli), Thing(Art.Foods.Mushroom), Thing(Art.Foods.Corn)] });
        world.Add(new InfiniteScrollController { ScrollLayers = [far, near], GlobalSpeed = 2 });
    }

    /// <summary>
    /// Returns a recipe, not a node: each call with a parent builds a fresh segment. The place is
    /// returned rather than the sprite, so its width of 6.36, not the drawing's 6.4, measures the
    /// segment.
    /// </summary>
    private static Func<Node, Node> Land(DrawingName drawing) => parent =>
    {
        var place = parent.AddUi("Place", new(6.36f, 1)); // a little narrower, or their soft edges would show
        place.AddSprite(drawing, 6.4f, new(0, -0.75f), 1);
        return place;
    };

    private static Func<Node, Node> Thing(DrawingName drawing) => parent =>
    {
        var place = parent.AddUi("Place", new(4, 1)); // room around it
        place.AddSprite(drawing, 1.3f, new(0, -1.1f), 2);
        return place;
    };
}
