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

    /// <summary>Where the vehicle of the sum before comes to.</summary>
    public Vector3 GetNumberRightAnchor() => Anchors.At(Anchors.NumberRight).WithZ(0);

    public Vector3 NumberResult => Anchors.At(Anchors.NumberResult).WithZ(0);

    /// <summary>Out of sight, as the next two.</summary>
    public Vector3 ResultComeFromPosition => Outside(2.5f);

    /// <summary>A vehicle that got a wrong number is off, and up.</summary>
    public Vector3 FailedAttemptFlyTo => Outside(5);

    /// <summary>It comes back lower: as another one.</summary>
    public Vector3 FailedAttemptFlyBackFrom => Outside(0);

    private Vector3 Outside(float rise) => new(Node.Session.MainCamera!.Outside(Direction.Right, VehicleWidth), NumberResult.Y + rise, 0);
}
