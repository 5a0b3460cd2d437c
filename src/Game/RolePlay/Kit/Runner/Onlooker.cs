/*
 * Compares its x with the car's in each step. Nearer than 14 it begins to follow the car with a
 * bone; within 7 it stops that, plays its reaction and raises Cheered. A flag for each lets both
 * happen once.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Stands by the road, looks at the car, and jumps for joy when it comes.</summary>
public sealed class Onlooker : Component
{
    private const float Sight = 7;

    private bool hasSeen;
    private bool hasCheered;

    public required Node Car { get; init; }

    public required WumbleNPCAnimator Wumble { get; init; }

    public event Action? Cheered;

    public static Onlooker Add(Node road, WumbleSkins skin, Vector3 at, float height, Node car, int order)
    {
        var wumble = road.AddWumbleNpc("Onlooker", skin, at, height, order);
        wumble.Node.PutShadow(default, height * 0.8f, order - 1);
        return wumble.Node.Add(new Onlooker { Car = car, Wumble = wumble });
    }

    protected override void OnStep()
    {
        var way = Node.WorldPosition.X - Car.WorldPosition.X;
        // Positive while the car is still to the left: for an onlooker at 33, a car at 20 is seen
        // (13), and one at 26 is cheered (7).
        if (!hasSeen && way < 2 * Sight)
        {
            hasSeen = true;
            Wumble.BeginFollowingWithBone(Car);
        }
        if (hasCheered || MathF.Abs(way) > Sight)
            return;
        hasCheered = true;
        Wumble.StopFollowingWithBone();
        Wumble.PlayReaction(NPCResponseType.Success);
        Cheered?.Invoke();
    }
}
