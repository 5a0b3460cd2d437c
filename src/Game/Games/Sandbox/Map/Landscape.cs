using Utility;
using Wumbles;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>What the town stands on, and what lies behind it.</summary>
public static class Landscape
{
    private const float GroundSize = 1600;
    private const int Sky = -5000, Clouds = -4900, Hills = -4800, Below = -4700, Ground = -4600;

    /// <param name="eye">The camera, where the visit begins.</param>
    public static void Add(Node map, Vector3 eye)
    {
        AddFar(map, Art.Games.Sandbox.Sky, eye, Sky, nearness: 0);
        // Far hills move half as fast, and fit the ground in the upper left corner of the town.
        var fromCorner = eye - Props.At(960, 540);
        AddFar(map, FarHills, Props.At(3360 / 2, 700 / 2) + fromCorner / 2, Hills, nearness: 0.5f);
        foreach (var (drawing, x, y, scale, seconds) in clouds)
            AddCloud(map, drawing, Props.At(x, y), scale, seconds);
        DrawingName[] grounds = [Ground1, Ground2, Ground3];
        for (var i = 0; i < grounds.Length; i++)
        {
            var x = GroundSize * (i + 0.5f);
            map.Add("Ground", Props.At(x, GroundSize / 2)).Add(new Backdrop { Sprite = grounds[i], Order = Ground, SidesOnly = true, HeightOnly = true });
            // The tray pushes the view over the lower edge.
            map.Add("Below", Props.At(x, GroundSize * 1.5f - 3)).Add(new SpriteRenderer { Sprite = grounds[i], Order = Below, FlipY = true });
        }
    }

    private static readonly (DrawingName Drawing, float X, float Y, float Scale, float Seconds)[] clouds =
    [
        (Art.Map.CloudBig, 500, 120, 0.55f, 90), (Art.Map.CloudSmall, 1150, 190, 0.6f, 70), (Art.Map.CloudBig, 1900, 90, 0.7f, 110),
        (Art.Map.CloudSmall, 2600, 210, 0.7f, 80), (Art.Map.CloudBig, 3200, 130, 0.5f, 100), (Art.Map.CloudSmall, 3900, 100, 0.8f, 75),
    ];

    private static void AddFar(Node map, DrawingName drawing, Vector3 place, int order, float nearness)
    {
        var layer = map.Add("Far", place);
        layer.Add(new Backdrop { Sprite = drawing, Order = order });
        layer.Add(new Distance { Nearness = nearness });
    }

    // Drifts to and fro, so that it never has to jump back.
    private static void AddCloud(Node map, DrawingName drawing, Vector3 place, float scale, float seconds)
    {
        var layer = map.Add("Cloud", place);
        layer.Add(new Distance { Nearness = 0.4f });
        var cloud = layer.Add("Picture");
        cloud.Scale = new(scale);
        cloud.Add(new SpriteRenderer { Sprite = drawing, Order = Clouds });
        cloud.MoveXTo(9, seconds, Ease.InOutSine).Loop(Cycle.Yoyo);
    }
}
