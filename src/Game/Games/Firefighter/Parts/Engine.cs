using Wumbles.Characters;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The fire engine with its driver. Its own point is where the rear tyre stands, its measures are those of its drawing.</summary>
public sealed class Engine : Component
{
    private const float WheelRadius = 0.92f;

    private float latestX;

    public required Node[] Wheels { get; init; }

    public required Node Cannon { get; init; }

    public static Engine Add(Node parent, WumbleSkins driver, Vector3 at, float scale, int order)
    {
        var node = parent.Add("Engine", at);
        node.Scale = new(scale);
        Piece(EngineBack, 550, 340, 0);
        var wumble = node.AddWumble("Driver", driver, new(7.86f, 2.7f, 0), 6.4f * 0.52f, order + 1);
        Brigade.DressHead(wumble.Get<SkeletonRenderer>()!);
        Piece(EngineSteeringWheel, 550, 340, 2);
        Piece(Ladder, 24, 172, 2, Vector2.Zero);
        var glow = Piece(SirenGlow, 870, 10, 0);
        glow.ScaleTo(1.15f, 0.35f, Ease.InOutSine).Loop(Cycle.Yoyo);
        Piece(SirenOn, 800, 24, 3, Vector2.Zero);
        var cannon = Piece(WaterCannon, 470, 226, 3, new(105, 190));
        cannon.Angle = 12;
        Piece(Wumbles.Art.Games.Firefighter.Engine, 550, 340, 4);
        return node.Add(new Engine { Wheels = [Piece(EngineWheel, 230, 584, 5), Piece(EngineWheel, 868, 584, 5)], Cannon = cannon });

        Node Piece(DrawingName drawing, float x, float y, int layer, Vector2? pivot = null) => node.Put(drawing, 960 + x, y - 136, 1, order + layer, pivot);
    }

    protected override void OnStep()
    {
        var way = Node.WorldPosition.X - latestX;
        latestX += way;
        foreach (var wheel in Wheels)
            wheel.Angle -= way / (WheelRadius * Node.Scale.X) / Maths.DegreesToRadians;
    }
}
