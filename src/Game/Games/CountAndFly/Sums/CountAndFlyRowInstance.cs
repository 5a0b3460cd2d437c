namespace Activities.CountAndFly;

/// <summary>One sum: so many wait, so many come flying, and a vehicle asks how many that makes.</summary>
public sealed class CountAndFlyRowInstance
{
    private const float VehicleWidth = 6;

    public required int Index { get; init; }

    public required CountAndFlyEquationObjectPositions Anchors { get; init; }

    public required CountAndFlyEquation Equation { get; init; }

    public required Node Node { get; init; }

    public required CountAndFlySimpleInteractiveObject Left { get; init; }

    /// <summary>In the air the vehicle of the sum before comes here.</summary>
    public CountAndFlyInteractiveNumberBase? Right { get; set; }

    public required CountAndFlyMathSymbol Plus { get; init; }

    public required CountAndFlyMathSymbol Equal { get; init; }

    /// <summary>It goes on to the next sum.</summary>
    public required CountAndFlyFlyingCarryObject Result { get; init; }

    public Vector3 NumberRight => Anchors.At(Anchors.NumberRight).WithZ(0);

    public Vector3 NumberResult => Anchors.At(Anchors.NumberResult).WithZ(0);

    /// <summary>Out of sight; those that went wrong fly off there, too.</summary>
    public Vector3 ResultComeFromPosition => new(Node.Session.MainCamera!.Outside(Direction.Right, VehicleWidth), NumberResult.Y + 2.5f, 0);
}
