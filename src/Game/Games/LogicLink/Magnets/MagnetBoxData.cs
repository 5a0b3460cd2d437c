using Own = Wumbles.Art.Games.LogicLink;

namespace Activities.LogicLink;

/// <summary>What the box of one row looks like, and the claw that holds it there.</summary>
/// <param name="Position">Its row.</param>
public sealed record MagnetBoxData(Direction Position, string Name, DrawingName Box, DrawingName Neck, DrawingName Claw)
{
    /// <summary>From the box's middle.</summary>
    public required float NeckY { get; init; }

    /// <summary>0 hangs down.</summary>
    public required float NeckAngle { get; init; }

    /// <summary>Where the claw touches the box, from the upper edge of its drawing.</summary>
    public required float ClawGrip { get; init; }

    /// <summary>Claws come from behind the rail or the belt.</summary>
    public required int ClawOrder { get; init; }

    public static MagnetBoxData Top(DrawingName box, DrawingName neck) =>
        new(Direction.Up, "TopBox", box, neck, Own.ClawTop) { NeckY = -1.044f, NeckAngle = 0, ClawGrip = 286, ClawOrder = 4 };

    public static MagnetBoxData Bottom(DrawingName box, DrawingName neck) =>
        new(Direction.Down, "BottomBox", box, neck, Own.ClawBottom) { NeckY = 1.062f, NeckAngle = 180, ClawGrip = 36, ClawOrder = 0 };
}
