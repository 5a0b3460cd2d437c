using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The fire engine with its driver. Its own point is where the rear tyre stands, its measures are those of its drawing.</summary>
public sealed class Engine : Component
{
    public const float Length = 11;

    public const float DriverSize = 0.45f;

    private const float WheelRadius = 0.92f;
    private const float BlinkSeconds = 0.35f;
    private const float LeaveSeconds = 0.5f;

    private static readonly Vector3 Seat = new(7.72f, 2.68f, 0);
    private static readonly Vector3 AtCannon = new(2.66f, 4.06f, 0); // high enough to look over the ladder

    public required Node Cannon { get; init; }

    public required WumbleWorldSpineController Driver { get; init; }

    /// <summary>With the driver's arm on it.</summary>
    public required Node SteeringWheel { get; init; }

    /// <summary>Stands behind the cannon.</summary>
    public WumbleNPCAnimator? Mate { get; init; }

    /// <summary>Holds the cannon's grips.</summary>
    public Node? MatesArm { get; init; }

    public static Engine Add(Node parent, WumbleSkins driver, Vector3 at, float scale, int order, WumbleSkins? mate = null)
    {
        var node = parent.Add("Engine", at);
        node.Scale = new(scale);
        node.PutShadow(new(5.5f, 0.1f, 0), 12, order - 1);
        var body = node.Add("Springs");
        Piece(body, EngineBack, 550, 340, 0);
        var wumble = body.AddWumble("Driver", driver, Seat, 6.4f * DriverSize, order + 1);
        Brigade.DressBody(wumble.Get<SkeletonRenderer>()!);
        Brigade.DressHead(wumble.Get<SkeletonRenderer>()!);
        wumble.Get<SkeletonRenderer>()!.Skeleton.Cover(true, "arm-right"); // it is drawn on the wheel
        wumble.Node.Add(new SpineCharacterIdleAnimator());
        var steering = Piece(body, driver == WumbleSkins.OrangeFluff ? EngineSteeringWheelOrange : EngineSteeringWheel, 550, 340, 2);
        var crew = mate is { } skin ? body.AddWumbleNpc("Mate", skin, AtCannon, 6.4f * 0.5f, order + 1) : null;
        var ladder = Piece(body, Ladder, 24, 184, 2, Vector2.Zero);
        var glow = Piece(body, SirenGlow, 870, 10, Brigade.Behind - 1 - order); // on the houses: friends behind it would turn pale
        glow.Add(new IdleScaleAnimation { ScaleAmount = new(1.15f), ScaleDuration = BlinkSeconds });
        Piece(body, SirenOn, 800, 24, 3, Vector2.Zero).Add(new FireTruckSirenAnimation { TargetAlpha = 0.6f, Duration = BlinkSeconds });
        var cannon = Piece(body, Wumbles.Art.Games.Firefighter.WaterCannon, 470, 226, 3, new(105, 190));
        cannon.Angle = 12;
        Node? arm = null;
        if (crew != null)
        {
            var figure = crew.Get<SkeletonRenderer>()!;
            Brigade.DressBody(figure);
            Brigade.DressHead(figure);
            figure.Skeleton.Cover(true, "arm-right");
            cannon.Put(CannonGrips, 960, 540, 1, order + 3, new(105, 190));
            arm = Piece(body, CannonArm, 222, 222, 3, new(226, 232));
        }
        Piece(body, Wumbles.Art.Games.Firefighter.Engine, 550, 340, 4);
        node.Add(new RoadFeel { Springs = body, Loose = ladder, Exhaust = node.Add("Exhaust", new(0.1f, 1, 0)), Order = order });
        node.Add(new WheelRotator { Wheels = [Piece(node, EngineWheel, 230, 584, 5), Piece(node, EngineWheel, 868, 584, 5)], Radius = WheelRadius });
        return node.Add(new Engine { Driver = wumble, SteeringWheel = steering, Cannon = cannon, Mate = crew, MatesArm = arm });

        Node Piece(Node place, DrawingName drawing, float x, float y, int layer, Vector2? pivot = null) => place.Put(drawing, 960 + x, y - 136, 1, order + layer, pivot);
    }

    /// <summary>The driver leaves the wheel to somebody else, and goes to the cannon.</summary>
    /// <returns>The free seat, in the world.</returns>
    public Vector3 MakeRoom()
    {
        var springs = Driver.Node.Parent!;
        SteeringWheel.Active = false;
        Driver.SkeletonAnimation.Skeleton.Cover(false, "arm-right");
        Driver.Node.HopTo(() => springs.ToWorld(AtCannon), 1.2f, LeaveSeconds, Ease.InOutSine).Play();
        return springs.ToWorld(Seat);
    }
}
