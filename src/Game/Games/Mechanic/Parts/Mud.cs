using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>All the mud on Granny's car, cut to its paint. Only what lies on the roof sticks out.</summary>
public sealed class Mud : Component
{
    private static readonly (DrawingName Dry, DrawingName Wet)[] drawings = [(Mud1, Mud1Wet), (Mud2, Mud2Wet), (Mud3, Mud3Wet)];

    private static readonly (int Drawing, float X, float Y, float Size, float Angle)[] onPaint =
    [
        (2, 262, 204, 0.7f, -64), (2, 724, 232, 0.7f, 64),
        (0, 168, 386, 0.95f, -8), (1, 320, 372, 0.9f, 0), (0, 566, 424, 0.9f, 0), (1, 770, 420, 0.9f, 0), (0, 926, 396, 0.98f, 12),
        (2, 424, 474, 1, 6), (1, 640, 530, 0.9f, 20), (2, 962, 530, 0.9f, -6),
    ];

    public required IReadOnlyList<MudSpot> Spots { get; init; }

    public static Mud Add(GrannysCar car)
    {
        var mud = car.Body.Add("All mud");
        var shape = CutMud.DrawCar();
        return mud.Add(new Mud { Spots = [.. onPaint.Select(spot => Add(spot, shape)), Add((0, 470, 62, 0.86f, -3), null)] });

        MudSpot Add((int Drawing, float X, float Y, float Size, float Angle) spot, Lazy<PicturePixels>? shape) =>
            MudSpot.Add(mud, drawings[spot.Drawing], new(spot.X, spot.Y), spot.Size, spot.Angle, car.OnPaint, shape);
    }
}
