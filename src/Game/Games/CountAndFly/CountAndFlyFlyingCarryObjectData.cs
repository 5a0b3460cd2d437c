namespace Activities.CountAndFly;

/// <summary>Where the parts of a sum are: who joins, plus, who is here, equals, the new vehicle. Pixels of the screen.</summary>
public sealed record CountAndFlyEquationObjectPositions(float NumberLeft, float SignLeft, float NumberRight, float SignRight, float NumberResult, float Height, float SignScale)
{
    public static CountAndFlyEquationObjectPositions OnGround { get; } = new(212, 456, 700, 980, 1400, 730, 0.62f);

    public Vector2 At(float x) => new Vector2(x - 960, 540 - Height) / 100;
}

/// <summary>A kind of vehicle. Places are pixels of its drawing.</summary>
/// <param name="Name">Of its drawings, before the colour.</param>
/// <param name="Pivot">About which it sways.</param>
/// <param name="Board">Where the board with the numbers hangs.</param>
/// <param name="Chins">The height of the front row's.</param>
public sealed record CountAndFlyFlyingCarryObjectData(string Name, Vector2 Size, Vector2 Pivot, Vector2 Number, Vector2 Board, float BoardScale, float Chins, CountAndFlyEquationObjectPositions InSky)
{
    private const float FeetBelowChins = 45;

    public static CountAndFlyFlyingCarryObjectData Balloon { get; } = new("balloon", new(500, 650), new(250, 20), new(250, 572), new(250, 636), 1, 472, new(212, 470, 768, 1076, 1430, 718, 0.62f));

    public static CountAndFlyFlyingCarryObjectData Plane { get; } = new("plane", new(576, 410), new(280, 300), new(276, 314), new(276, 392), 1, 238, new(212, 460, 790, 1184, 1524, 628, 0.56f));

    public static CountAndFlyFlyingCarryObjectData Rocket { get; } = new("shuttle", new(520, 640), new(260, 590), new(260, 506), new(260, 612), 0.92f, 416, new(212, 468, 800, 1150, 1500, 698, 0.62f));

    /// <summary>Five in front, the others behind them on the bench. Nobody shrinks when more come.</summary>
    public static CountAndFlyWumbleSlotPositions Seats { get; } = new(78, 0.225f, RowRise: 90);

    public Vector2 Feet => new(Number.X, Chins + FeetBelowChins);

    /// <summary>From one place of the drawing to another, in world units.</summary>
    public static Vector2 Way(Vector2 from, Vector2 to) => new Vector2(to.X - from.X, from.Y - to.Y) / 100;
}
