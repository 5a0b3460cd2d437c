using Activities;
using Wumbles.Characters;
using Zudadezadar.Gameplay.Shared;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Stands by the road, and jumps for joy when the car comes.</summary>
public sealed class Friend : Component
{
    private const float Sight = 7;

    private bool hasCheered;

    public required Node Car { get; init; }

    public required WumbleNPCAnimator Wumble { get; init; }

    public static Friend Add(Node road, WumbleSkins skin, float x, Node car)
    {
        var wumble = road.AddWumbleNpc("Friend", skin, new(x, Props.At(0, 756).Y, 0), 2.4f, Garage.Behind + 1);
        return wumble.Node.Add(new Friend { Car = car, Wumble = wumble });
    }

    protected override void OnStep()
    {
        if (hasCheered || MathF.Abs(Car.WorldPosition.X - Node.WorldPosition.X) > Sight)
            return;
        hasCheered = true;
        Wumble.PlayReaction(NPCResponseType.Success);
    }
}
