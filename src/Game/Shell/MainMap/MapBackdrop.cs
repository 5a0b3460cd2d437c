/*
 * Stacks the scenery from the sky at order -100 to the grass at 50, with some clouds and the seeds
 * still before that. Sky, clouds and hills are layers of three equal tiles, which DistantLayer
 * shifts sideways by their nearness. It leaves their height alone, so the camera really sinks past
 * the high clouds in the intro. Sun and seeds hang on the camera and go with it everywhere.
 */
namespace MainMap;

/// <summary>Everything behind the landmarks, and the grass before them.</summary>
public static class MapBackdrop
{
    /// <summary>Above all clouds.</summary>
    public static readonly Color HighSky = Color.Hex("#62BCF3");

    /// <summary>
    /// Upper edge of the view when the camera is down at 0 and its size is 5.4, as on a 16:9
    /// screen.
    /// </summary>
    private const float Top = 5.4f;

    public static void Add(Node scene, Node camera)
    {
        // Nearness 0 keeps it level with the camera sideways only. High up in the intro the
        // picture lies below the view, and the camera's background in HighSky fills the screen.
        AddLayer(scene, camera, "Sky", 0, 0, tile =>
            tile.Add("Gradient").Add(new SpriteRenderer { Sprite = Art.Map.Sky, Size = new Vector2(MapGround.Width, 2 * Top) + MapGround.Seam, Order = -100 }));
        var sun = camera.Add("Sun", new(-7.4f, 3.9f, 0)).Add(new SpriteRenderer { Sprite = Art.Map.Sun, Order = -95 });
        sun.Node.Scale = new(0.85f);
        sun.Node.ScaleTo(0.91f, 3, Ease.InOutSine).Adorn(Cycle.Yoyo);
        camera.Add("Seeds").Add(new ParticleSystem { Effect = Seeds, Order = 60 });

        // Drifts to the left; at 0.12 units a second a cloud needs 160 seconds for one tile of
        // 19.2.
        AddLayer(scene, camera, "HighClouds", 0.1f, -0.12f, tile =>
        {
            AddCloud(tile, Art.Map.CloudSmall, -7, 4.2f, 0.75f, -90);
            AddCloud(tile, Art.Map.CloudSmall, 1.5f, 4.7f, 0.6f, -90);
            AddCloud(tile, Art.Map.CloudBig, -4, 9, 0.9f, -90);
            AddCloud(tile, Art.Map.CloudSmall, 6, 11, 1.1f, -90);
            AddCloud(tile, Art.Map.CloudBig, 2, 15, 1, -90);
        });
        AddPicture(scene, camera, Art.Map.FarMountains, 170, 0.2f, -80);
        AddLayer(scene, camera, "LowClouds", 0.3f, -0.25f, tile =>
        {
            AddCloud(tile, Art.Map.CloudBig, -2.2f, 3.2f, 0.8f, -75);
            AddCloud(tile, Art.Map.CloudBig, 6.6f, 3.9f, 1, -75);
            // From here on the order is 55, before the grass, so these clouds pass in front of
            // everything but the seeds as the camera comes down.
            AddCloud(tile, Art.Map.CloudBig, 7, 7.5f, 1.4f, 55);
            AddCloud(tile, Art.Map.CloudBig, -6, 12, 1.7f, 55);
            AddCloud(tile, Art.Map.CloudBig, 4, 17, 1.5f, 55);
            AddCloud(tile, Art.Map.CloudBig, -6, 21, 1.3f, 55);
            AddCloud(tile, Art.Map.CloudSmall, 6, 22.5f, 1.4f, 55);
        });
        AddPicture(scene, camera, Art.Map.FarHills, 330, 0.45f, -70);
        AddPicture(scene, camera, Art.Map.NearHills, 360, 0.7f, -60);
        AddPicture(scene, camera, Art.Map.FrontGrass, 980, 1.25f, 50);
    }

    /// <summary>
    /// Made anew at each reading. The dots fade in over the first fifth of their life and out from
    /// 0.7 on, so none appears or vanishes suddenly.
    /// </summary>
    private static ParticleEffect Seeds => new()
    {
        Sprites = [Art.Particles.Dot, Art.Particles.Bubble],
        Colors = [Color.White.WithAlpha(0.75f), Color.Hex("#FFF3B8").WithAlpha(0.8f)],
        Loops = true,
        IsOrnament = true,
        Rate = 2,
        Life = (7, 12),
        Speed = (0.2f, 0.6f),
        Direction = (0, 160),
        Size = (0.08f, 0.2f),
        Shape = EmitterShape.Box,
        EmitterSize = new(20, 9),
        AlphaOverLife = new(new(0, 0), new(0.2f, 1), new(0.7f, 1), new(1, 0)),
        Most = 30,
    };

    /// <param name="top">Of the drawing, in virtual pixels from the screen's.</param>
    private static void AddPicture(Node scene, Node camera, DrawingName drawing, float top, float nearness, int order)
    {
        Sprite picture = drawing;
        // The node sits at the picture's middle, hence half the height. With an offset of 1 unit
        // and a picture 4 units high, y is 5.4 - 1 - 2 = 2.4.
        var y = Top - top / Sprite.PixelsPerUnit - picture.WorldSize.Y / 2;
        AddLayer(scene, camera, drawing.ToString(), nearness, 0, tile => tile.Add("Picture", new(0, y, 0)).Add(new SpriteRenderer { Sprite = picture, Size = picture.WorldSize + MapGround.Seam, Order = order }));
    }

    private static void AddLayer(Node scene, Node camera, string name, float nearness, float drift, Action<Node> build)
    {
        var layer = scene.Add(name);
        // Three tiles span 57.6 units, more than the view of 19.2 and one tile together. Their
        // names do not tell their places: with the camera at 0, DistantLayer puts the third one at
        // -19.2.
        Node[] tiles = [layer.Add("Left"), layer.Add("Middle"), layer.Add("Right")];
        foreach (var tile in tiles)
            build(tile);
        layer.Add(new DistantLayer { CameraTransform = camera, TileWidth = MapGround.Width, Tiles = tiles, Nearness = nearness, Drift = drift });
    }

    private static void AddCloud(Node tile, DrawingName drawing, float x, float y, float scale, int order)
    {
        var cloud = tile.Add("Cloud", new(x, y, 0)).Add(new SpriteRenderer { Sprite = drawing, Order = order });
        cloud.Node.Scale = new(scale);
    }
}
