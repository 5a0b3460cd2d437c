using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>What the town stands on, and what lies behind it.</summary>
public static class Landscape
{
    private const float GroundSize = 1600;
    private const float FarWidth = 3360, FarHeight = 400, FarSize = 1.07f; // below that, the ground hides them
    private const int Sky = -5000, Clouds = -4900, Hills = -4800, Below = -4700, Ground = -4600;

    private static readonly (DrawingName Drawing, float X, float Y, float Scale, float Seconds)[] clouds =
    [
        (Art.Map.CloudBig, 300, 110, 0.5f, 90), (Art.Map.CloudSmall, 900, 190, 0.6f, 70), (Art.Map.CloudBig, 1500, 90, 0.6f, 110), (Art.Map.CloudSmall, 2050, 170, 0.7f, 80),
        (Art.Map.CloudBig, 2650, 130, 0.5f, 100), (Art.Map.CloudSmall, 3200, 100, 0.8f, 75), (Art.Map.CloudBig, 3800, 150, 0.55f, 95),
    ];

    public static void Add(Town town)
    {
        var map = town.Map;
        var sky = map.Add("Sky");
        sky.Add(new WindowEdge { Eye = town.Eye, Side = 1 });
        sky.Add("Picture", Props.At(960, FarHeight / 2)).Add(new Backdrop { Sprite = Art.Games.Sandbox.Sky, Order = Sky });
        // Far hills move half as fast, and fit the ground when the upper left corner of the town is seen.
        var fromCorner = new Vector2(town.View.X, town.View.Top) - Props.At(0, 0).XY();
        var hills = map.Add("Hills", Props.At(FarWidth / 2, FarHeight / 2) + (fromCorner / 2).WithZ(0));
        hills.Scale = new(FarSize);
        hills.Add(new Backdrop { Sprite = FarHills, Order = Hills });
        hills.Add(new Distance { Nearness = 0.5f });
        foreach (var (drawing, x, y, scale, seconds) in clouds)
            AddCloud(map, drawing, Props.At(x, y), scale, seconds);
        DrawingName[] grounds = [Ground1, Ground2, Ground3];
        for (var i = 0; i < grounds.Length; i++)
        {
            var x = GroundSize * (i + 0.5f);
            var ground = map.Add("Ground", Props.At(x, GroundSize / 2));
            ground.Add(new Backdrop { Sprite = grounds[i], Order = Ground, SidesOnly = true, HeightOnly = true });
            ground.Add(new BoxCollider { Size = new Vector2(GroundSize, 2 * GroundSize) / Sprite.PixelsPerUnit });
            ground.Add(new Lawn { Town = town });
            ground.Add(new NearMiss { Town = town });
            // The shelf pushes the view over the lower edge.
            var below = map.Add("Below", Props.At(x, GroundSize * 1.5f - 3));
            below.Scale = new(1.012f, 1, 1); // no gap between them
            below.Add(new SpriteRenderer { Sprite = grounds[i], Order = Below, FlipY = true });
        }
    }

    // Drifts to and fro, so that it never has to jump back.
    private static void AddCloud(Node map, DrawingName drawing, Vector3 place, float scale, float seconds)
    {
        var layer = map.Add("Cloud", place);
        layer.Add(new Distance { Nearness = 0.4f });
        var cloud = layer.Add("Picture");
        cloud.Scale = new(scale);
        cloud.Add(new SpriteRenderer { Sprite = drawing, Order = Clouds });
        cloud.MoveXTo(9, seconds, Ease.InOutSine).Adorn(Cycle.Yoyo);
    }
}
