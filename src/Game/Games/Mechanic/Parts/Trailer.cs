using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>One more seat, behind the car, on a wheel like the car's own.</summary>
public sealed class Trailer : Component
{
    /// <summary>From the car's middle to its rear end.</summary>
    public const float Length = 9.2f;

    private const float WheelSize = 0.62f;
    private const float Rocks = 2; // degrees
    private const float Beat = 2.6f; // units of the road

    private static readonly Vector3 behindCar = new(-7.7f, 0, 0);
    private static readonly Vector3 axle = new(0, 0.77f, 0);

    private readonly GrannysCar car;
    private readonly int order;
    private readonly Node body;
    private readonly Node wheel;

    private Trailer(GrannysCar car, Node own, int order)
    {
        (this.car, this.order) = (car, order);
        own.PutShadow(default, 4, order);
        body = own.Add("Body", axle);
        body.Add("Tub", new(0.5f, 0.73f, 0)).AddParts(Wumbles.Art.Games.Mechanic.Trailer, order + 1).Part("front").Get<SpriteRenderer>()!.Order = order + 3;
        wheel = own.Put(WheelPlain, 960, 540, WheelSize, order + 4);
        wheel.Position = axle;
    }

    /// <summary>Where one sits, in the world.</summary>
    public Vector3 Seat => body.ToWorld(new(0, 0.35f, 0));

    public static Trailer Add(GrannysCar car, int order)
    {
        var node = car.Node.Add("Trailer", behindCar);
        node.Active = false;
        return node.Add(new Trailer(car, node, order));
    }

    public void HitchUp()
    {
        Node.Active = true;
        if (car.Find(CarParts.Wheels)?.Part.Drawing is { } chosen)
            wheel.Get<SpriteRenderer>()!.Sprite = chosen;
    }

    public void Carry(WumbleNPCAnimator passenger)
    {
        passenger.Node.SetParent(body);
        passenger.Get<SkeletonRenderer>()!.Order = order + 2;
    }

    protected override void OnStep()
    {
        wheel.Angle = car.Wheels.Wheels[0].Angle;
        body.Angle = Rocks * MathF.Sin(Node.WorldPosition.X / Beat * MathF.Tau);
    }
}
