namespace Activities.CountAndFly;

/// <summary>A kind of vehicle. Places are pixels of its drawing.</summary>
/// <param name="Name">Of its drawings, before the colour.</param>
/// <param name="Pivot">About which it sways.</param>
/// <param name="Board">Where the board with the numbers hangs.</param>
public sealed record FlyingCarryObjectData(string Name, Vector2 Size, float Scale, Vector2 Pivot, Vector2 Number, Vector2 Board, SeatPlan Seats)
{
    public static FlyingCarryObjectData Balloon { get; } = new("balloon", new(480, 680), 0.94f, new(240, 20), new(240, 590), new(240, 656), new(new(240, 568), 80, 46, 0.28f, 3));

    public static FlyingCarryObjectData Plane { get; } = new("plane", new(640, 460), 0.86f, new(320, 300), new(330, 300), new(330, 394), new(new(330, 298), 90, 46, 0.29f, 3));

    public static FlyingCarryObjectData Rocket { get; } = new("rocket", new(460, 620), 0.9f, new(230, 566), new(230, 500), new(230, 604), new(new(230, 464), 70, 62, 0.265f, 3));

    /// <summary>From one place of the drawing to another, in world units.</summary>
    public Vector2 Way(Vector2 from, Vector2 to) => new Vector2(to.X - from.X, from.Y - to.Y) * Scale / 100;
}
