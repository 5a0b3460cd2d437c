namespace Activities.CountAndFly;

/// <summary>Where the parts of a sum are: who joins, plus, who is here, equals, the new vehicle. Pixels of the screen.</summary>
public sealed record CountAndFlyEquationObjectPositions(float NumberLeft, float SignLeft, float NumberRight, float SignRight, float NumberResult, float Height, float SignScale)
{
    public static CountAndFlyEquationObjectPositions OnGround { get; } = new(212, 456, 700, 980, 1400, 730, 0.62f);

    public Vector2 At(float x) => new Vector2(x - 960, 540 - Height) / 100;
}
