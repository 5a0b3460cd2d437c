namespace Activities.RozivedArad;

/// <summary>The farm below the plane. It never ends, and in rainbow mode it turns colourful.</summary>
public sealed class RozivedAradInfiniteScrollController : InfiniteScrollController
{
    private const float SkySeconds = 0.4f;
    private const float WidestMargin = 4; // of windows beside the game's own screen
    private const float DashSpeed = 14;
    private const float LeastDashSeconds = 0.9f;

    private Tween skyBlend;
    private IReadOnlyList<RozivedAradCloud> clouds = [];
    private float dashDistance;
    private float dashSeconds;
    private float dashTime;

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
                AddLayer(farm, "Clouds", 0.1f, 300, -95, AddClouds),
                AddLayer(farm, "Hills", 0.25f, 620, -90, new Piece(Art.Games.RozivedArad.Hills, Behind: Art.Games.RozivedArad.HillsRainbow, BehindAt: -268, Rise: 0.6f).Build),
                AddLayer(farm, "Fields", 0.5f, 640, -80,
                    new Piece(Art.Games.RozivedArad.Farm1, Before: Art.Games.RozivedArad.Farm1Rainbow, Open: [-4.1f, 6.85f]).Build,
                    new Piece(Art.Games.RozivedArad.Farm2, Before: Art.Games.RozivedArad.Farm2Rainbow, HasMill: true, Open: [7.05f]).Build),
                AddLayer(farm, "Meadow", 1, 840, -70,
                    new Piece(Art.Games.RozivedArad.Field, Behind: Art.Games.RozivedArad.FieldRainbowBack, Before: Art.Games.RozivedArad.FieldRainbow, Crop: Art.Games.RozivedArad.FieldCorn).Build),
            ],
        });
    }

    public override void Init()
    {
        base.Init();
        clouds = [.. Node.AllBelow<RozivedAradCloud>()];
    }

    /// <summary>On to the next letter.</summary>
    public void MoveOn(ScrollSpeedTween speed)
    {
        dashSeconds = 0;
        TweenSpeed(speed);
        foreach (var cloud in clouds)
            cloud.Return();
    }

    /// <summary>A last dash to where only meadow and field lie behind the big egg. The clouds make way for it.</summary>
    /// <returns>How many seconds it takes.</returns>
    public float StopInOpenCountry()
    {
        dashDistance = 0;
        foreach (var layer in ScrollLayers)
            dashDistance = MathF.Max(dashDistance, ((RozivedAradInfiniteScrollLayer)layer).DistanceToOpenCountry() / layer.Parallax);
        dashTime = 0;
        dashSeconds = LeastDashSeconds + dashDistance / DashSpeed;
        foreach (var cloud in clouds)
            cloud.DriftAway();
        return dashSeconds;
    }

    public void SetGameMode(RozivedAradGameMode mode)
    {
        var isRainbow = mode == RozivedAradGameMode.RainbowMode;
        RainbowSky.Node.Active = true;
        RainbowSky.FadeTo(isRainbow ? 1 : 0, SkySeconds, Ease.InOutSine).Play(ref skyBlend, () => RainbowSky.Node.Active = isRainbow);
        foreach (var layer in ScrollLayers)
            (layer as RozivedAradInfiniteScrollLayer)?.SetMode(mode);
    }

    protected override void OnStep()
    {
        if (dashSeconds > 0 && !Paused)
        {
            var before = DashShare;
            dashTime += Time.Delta;
            GlobalSpeed = (DashShare - before) * dashDistance / Time.Delta;
            if (before >= 1)
                dashSeconds = 0;
        }
        base.OnStep();
    }

    private float DashShare => Eases.At(Ease.InOutSine, MathF.Min(dashTime / dashSeconds, 1));

    private static Node AddClouds(Node row, int order)
    {
        var piece = row.Add("Piece").AddParts(Art.Games.RozivedArad.Clouds, order);
        foreach (var picture in piece.AllBelow<SpriteRenderer>().ToList())
            picture.Node.Add(new RozivedAradCloud { Picture = picture });
        return piece;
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
    /// <param name="Open">Where neither trees nor houses are near, from its middle.</param>
    /// <param name="Crop">Stands up from the ground, so the plane's shadow lies behind it.</param>
    /// <param name="BehindAt">How much lower it begins, in virtual pixels.</param>
    private sealed record Piece(DrawingName Picture, DrawingName? Behind = null, float BehindAt = 0, float Rise = 0, DrawingName? Before = null, DrawingName? Crop = null, bool HasMill = false, params IReadOnlyList<float> Open)
    {
        private const float EdgeShare = 0.002f;
        private const float Overlap = 0.04f;

        public Node Build(Node row, int order)
        {
            var piece = row.Add("Piece");
            AddPicture(piece, Picture, 0, order);
            foreach (var x in Open)
                piece.Add("OpenCountry", new(x, 0, 0)).Add(new OpenCountry());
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
