namespace Activities.RozivedArad;

/// <summary>The farm below the plane. It never ends, and in rainbow mode it turns colourful.</summary>
public sealed class RozivedAradInfiniteScrollController : InfiniteScrollController
{
    private const float SkySeconds = 0.4f;
    private const float WidestMargin = 4; // of windows beside the game's own screen

    private Tween skyBlend;

    /// <summary>Over the usual sky.</summary>
    public required SpriteRenderer RainbowSky { get; init; }

    /// <summary>Nearest last.</summary>
    public static RozivedAradInfiniteScrollController Add(Node scene)
    {
        scene.AddBackdrop(Art.Games.RozivedArad.BgSky);
        var sky = scene.AddBackdrop(Art.Games.RozivedArad.BgSkyRainbow).Get<SpriteRenderer>()!;
        sky.Order = -99;
        sky.Alpha = 0;
        sky.Node.Active = false;
        var farm = scene.Add("Farm");
        return farm.Add(new RozivedAradInfiniteScrollController
        {
            RainbowSky = sky,
            ExtraBuffer = WidestMargin,
            ScrollLayers =
            [
                AddLayer(farm, "Clouds", 0.1f, 300, -95, static (row, order) => row.Add("Piece").AddParts(Art.Games.RozivedArad.Clouds, order)),
                AddLayer(farm, "Hills", 0.25f, 620, -90, new Piece(Art.Games.RozivedArad.Hills, Behind: Art.Games.RozivedArad.HillsRainbow, BehindAt: -268, Rise: 0.6f).Build),
                AddLayer(farm, "Fields", 0.5f, 640, -80,
                    new Piece(Art.Games.RozivedArad.Farm1, Before: Art.Games.RozivedArad.Farm1Rainbow).Build,
                    new Piece(Art.Games.RozivedArad.Farm2, Before: Art.Games.RozivedArad.Farm2Rainbow, HasMill: true).Build),
                AddLayer(farm, "Meadow", 1, 840, -70,
                    new Piece(Art.Games.RozivedArad.Field, Behind: Art.Games.RozivedArad.FieldRainbowBack, Before: Art.Games.RozivedArad.FieldRainbow, Crop: Art.Games.RozivedArad.FieldCorn).Build),
            ],
        });
    }

    public void SetGameMode(RozivedAradGameMode mode)
    {
        var isRainbow = mode == RozivedAradGameMode.RainbowMode;
        RainbowSky.Node.Active = true;
        RainbowSky.FadeTo(isRainbow ? 1 : 0, SkySeconds, Ease.InOutSine).Play(ref skyBlend, () => RainbowSky.Node.Active = isRainbow);
        foreach (var layer in ScrollLayers)
            (layer as RozivedAradInfiniteScrollLayer)?.SetMode(mode);
    }

    /// <param name="top">Of the drawings, from the screen's upper edge in virtual pixels; the middle of those that are cut into parts.</param>
    private static RozivedAradInfiniteScrollLayer AddLayer(Node farm, string name, float parallax, float top, int order, params Func<Node, int, Node>[] pieces) =>
        farm.Add(name, new(0, 5.4f - top / Sprite.PixelsPerUnit, 0)).Add(new RozivedAradInfiniteScrollLayer
        {
            Parallax = parallax,
            SegmentPrefabsOrdered = [.. pieces.Select(piece => (Func<Node, Node>)(row => piece(row, order)))],
        });

    /// <summary>One piece of a row. Its drawings share their upper edge.</summary>
    /// <param name="Behind">In rainbow mode only, as the next one.</param>
    /// <param name="Crop">Stands up from the ground, so the plane's shadow lies behind it.</param>
    /// <param name="BehindAt">How much lower it begins, in virtual pixels.</param>
    private sealed record Piece(DrawingName Picture, DrawingName? Behind = null, float BehindAt = 0, float Rise = 0, DrawingName? Before = null, DrawingName? Crop = null, bool HasMill = false)
    {
        private const float EdgeShare = 0.002f;
        private const float Overlap = 0.04f;

        public Node Build(Node row, int order)
        {
            var piece = row.Add("Piece");
            AddPicture(piece, Picture, 0, order);
            if (HasMill)
                AddSails(piece, order);
            if (Behind is { } behind)
                piece.Add(new RozivedAradBackgroundDetailHandler { RainbowDetail = AddPicture(piece, behind, BehindAt, order - 1), Rise = Rise });
            if (Before is { } before)
                piece.Add(new RozivedAradBackgroundDetailHandler { RainbowDetail = AddPicture(piece, before, 0, order + 1) });
            if (Crop is { } crop)
                piece.Add("Crop", new(0, -((Sprite)crop).WorldSize.Y / 2, 0)).AddParts(crop, PlaneTemplate.ShadowOrder + 1);
            return piece;
        }

        // The very edge of a picture is half see-through, and two that only touch may leave out a pixel: where they meet, the sky would show as a line.
        private static SpriteRenderer AddPicture(Node piece, Sprite sprite, float top, int order) =>
            piece.Add("Picture", new(0, -top / Sprite.PixelsPerUnit, 0)).Add(new SpriteRenderer
            {
                Sprite = sprite with { Pivot = new(0.5f, 1), Uv = new(EdgeShare, 0, 1 - 2 * EdgeShare, 1) },
                Size = sprite.WorldSize + new Vector2(Overlap, 0),
                Order = order,
            });

        private static void AddSails(Node piece, int order)
        {
            var sails = piece.Add("Sails", new(3.3f, -0.85f, 0)); // the axle's place in the drawing
            sails.Scale = new(0.85f);
            sails.Add(new SpriteRenderer { Sprite = Art.Map.MillSails, Order = order + 2 });
            sails.Add(new ZRotateAnimator { StartRotateOnStart = true, RotateLoop = true, RotateDurationSeconds = 8 });
        }
    }
}
