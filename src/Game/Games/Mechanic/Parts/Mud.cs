using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>
/// The mud on Granny's car, each time on other places, and cut to its paint. Only what lies on the roof sticks out. None lies low at
/// its back, where the bucket hides it.
/// </summary>
public sealed class Mud : Component
{
    private static readonly (int Drawing, float X, float Y, float Size, float Angle) onRoof = (0, 470, 62, 0.86f, -3);

    private static readonly (DrawingName Dry, DrawingName Wet)[] drawings = [(Mud1, Mud1Wet), (Mud2, Mud2Wet), (Mud3, Mud3Wet)];

    private const int Most = 9;

    private static readonly (int Drawing, float X, float Y, float Size, float Angle)[] places =
    [
        (2, 262, 204, 0.7f, -64), (2, 724, 232, 0.7f, 64),
        (0, 168, 386, 0.95f, -8), (1, 320, 372, 0.9f, 0), (0, 566, 424, 0.9f, 0), (1, 770, 420, 0.9f, 0), (0, 926, 396, 0.98f, 12),
        (2, 424, 474, 1, 6), (1, 640, 530, 0.9f, 20), (2, 962, 530, 0.9f, -6),
        onRoof,
    ];

    public required IReadOnlyList<MudSpot> Spots { get; init; }

    public static Mud Add(GrannysCar car)
    {
        var mud = car.Body.Add("All mud");
        var shape = CutMud.DrawCar();
        var chosen = Enumerable.Range(0, places.Length).Shuffled().Take(Most).Order().Select(static i => places[i]);
        return mud.Add(new Mud { Spots = [.. chosen.Select(spot => MudSpot.Add(mud, drawings[spot.Drawing], new(spot.X, spot.Y), spot.Size, spot.Angle, car.OnPaint, spot == onRoof ? null : shape))] });
    }
}
