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
        (1, 420, 470, 0.95f, 160), (1, 640, 530, 0.9f, 20), (2, 962, 530, 0.9f, -6),
    ];

    public required IReadOnlyList<MudSpot> Spots { get; init; }

    public static Mud Add(GrannysCar car)
    {
        var mud = car.Body.Add("All mud");
        var paint = mud.Add("Paint");
        paint.Add(new TreeRenderer { Order = car.OnPaint });
        paint.Add(new AroundCar());
        paint.Add(new CutOut());
        MudSpot[] spots = [.. onPaint.Select(spot => Add(paint, spot)), Add(mud, (0, 470, 62, 0.86f, -3))];
        car.CutToBody(paint);
        return mud.Add(new Mud { Spots = spots });

        MudSpot Add(Node parent, (int Drawing, float X, float Y, float Size, float Angle) spot) =>
            MudSpot.Add(parent, drawings[spot.Drawing], new(spot.X, spot.Y), spot.Size, spot.Angle, car.OnPaint);
    }

    /// <summary>No more than the car has to be cut, which saves much of the work.</summary>
    private sealed class AroundCar : Component, IDrawScope
    {
        void IDrawScope.BeginDraw(DrawList list) => list.PushClip(new Rect(-5, -0.2f, 10, 5.6f).Transform(Node.WorldMatrix * list.View));

        void IDrawScope.EndDraw(DrawList list) => list.PopClip();
    }
}
