namespace Activities.CountAndFly;

/// <summary>A vehicle in one colour. Places are pixels of its drawing.</summary>
/// <param name="Name">Of its drawings, before the colour.</param>
/// <param name="Pivot">About which it sways.</param>
/// <param name="Board">Where the board with the numbers hangs.</param>
/// <param name="Chins">The height of the front row's.</param>
public sealed record CountAndFlyFlyingCarryObjectData(FlyingCarryObjectType FlyingCarryObjectType, string Name, Vector2 Size, Vector2 Pivot, Vector2 Number, Vector2 Board, float BoardScale, float Chins, CountAndFlyEquationObjectPositions InSky)
{
    private const float FeetBelowChins = 45;

    public static CountAndFlyFlyingCarryObjectData Balloon { get; } = new(FlyingCarryObjectType.Balloon, "balloon",
        new(500, 650), new(250, 20), new(250, 572), new(250, 636), 1, 472, new(212, 470, 768, 1076, 1430, 718, 0.62f));

    public static CountAndFlyFlyingCarryObjectData Plane { get; } = new(FlyingCarryObjectType.Plane, "plane",
        new(576, 410), new(280, 300), new(276, 314), new(276, 392), 1, 238, new(212, 460, 790, 1184, 1524, 628, 0.56f));

    public static CountAndFlyFlyingCarryObjectData Rocket { get; } = new(FlyingCarryObjectType.Rocket, "shuttle",
        new(520, 640), new(260, 590), new(260, 506), new(260, 612), 0.92f, 416, new(212, 468, 800, 1150, 1500, 698, 0.62f));

    public SimpleColorType SimpleColorType { get; init; } = SimpleColorType.Orange;

    public DrawingName SkinName => SimpleColorType.Drawing(Name);

    /// <summary>Of its smoke, as the next one.</summary>
    public Color PrimaryColor => SimpleColorType.Tint();

    public Color SecondaryColor => Color.Lerp(PrimaryColor, Color.White, 0.5f);

    /// <summary>From the number, which is its place in a sum.</summary>
    public Vector2 FlyingObjectPivotOffset => Way(Number, Pivot);

    public Vector2 Feet => new(Number.X, Chins + FeetBelowChins);

    public IReadOnlyList<CountAndFlyFlyingCarryObjectData> InAllColors() => [.. SimpleColors.All.Select(color => this with { SimpleColorType = color })];

    /// <summary>From one place of the drawing to another, in world units.</summary>
    public static Vector2 Way(Vector2 from, Vector2 to) => new Vector2(to.X - from.X, from.Y - to.Y) / 100;
}
