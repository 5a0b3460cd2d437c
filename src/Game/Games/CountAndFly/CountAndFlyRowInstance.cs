/*
 * Builds one sum and keeps its parts together with the places they belong to. Add decides by the
 * index whether the row is on the ground or in the sky, and takes anchors, seats and shadows
 * accordingly. On the ground both numbers are seats; in the sky Right stays null until the vehicle
 * of the sum before is put there. The result vehicle is made at once but stays inactive until it
 * is its turn.
 */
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

    public required CountAndFlyFlyingCarryObject Result { get; init; }

    /// <summary>
    /// In the row's own units: on the ground (700 - 960) / 100 = -2.6 across and (540 - 730) / 100
    /// = -1.9 up.
    /// </summary>
    public Vector3 NumberRight => Anchors.At(Anchors.NumberRight).WithZ(0);

    public Vector3 NumberResult => Anchors.At(Anchors.NumberResult).WithZ(0);

    /// <summary>Out of sight; those that went wrong fly off there, too.</summary>
    public Vector3 ResultComeFromPosition => new(Node.Session.MainCamera!.Outside(Direction.Right, VehicleWidth), NumberResult.Y + 2.5f, 0);

    public static CountAndFlyRowInstance Add(Node parent, int index, Vector3 at, CountAndFlyEquation equation, CountAndFlyMapData map, IReadOnlyList<SimpleColorType> colors, IReadOnlyList<int> choices)
    {
        var isGrounded = index == CountAndFlyEquationController.LandRowIndex;
        var row = parent.Add($"{equation.Left} + {equation.Right} = {equation.Result}", at);
        var anchors = isGrounded ? CountAndFlyEquationObjectPositions.OnGround : map.Vehicle.InSky;
        // The vehicle takes the colour at the index, the seats those 3 and 5 further on, going
        // round at the list's end: with 6 colours, row 4 has colour 4 for its vehicle and 7 % 6 =
        // 1 for Left.
        var instance = new CountAndFlyRowInstance
        {
            Index = index,
            Anchors = anchors,
            Equation = equation,
            Node = row,
            Left = AddNumber(anchors.NumberLeft, equation.Left, equation.Right, colors[(index + 3) % colors.Count]),
            Right = isGrounded ? AddNumber(anchors.NumberRight, equation.Right, equation.Left, colors[(index + 5) % colors.Count]) : null,
            Plus = CountAndFlyMathSymbol.Add(row, MathSymbolType.Plus, anchors.At(anchors.SignLeft), anchors.SignScale),
            Equal = CountAndFlyMathSymbol.Add(row, MathSymbolType.Equal, anchors.At(anchors.SignRight), anchors.SignScale),
            Result = CountAndFlyFlyingCarryObject.Add(row, anchors.At(anchors.NumberResult), map.Vehicle, colors[index % colors.Count], equation.Result, choices, isGrounded),
        };
        instance.Result.Node.Active = false; // until it comes
        if (isGrounded)
            return instance; // there they stand in their own shadows
        // The shadows get functions instead of nodes, because Right is still null here and is set
        // later; a node read now would miss it.
        CloudShadow.Add(row, anchors.At(anchors.NumberLeft), () => instance.Left.Node);
        CloudShadow.Add(row, anchors.At(anchors.NumberRight), () => instance.Right?.Node);
        CloudShadow.Add(row, anchors.At(anchors.NumberResult), () => instance.Result.Node);
        return instance;

        // Passes on the count across the plus only on the ground; in the sky it is 0, as the other
        // side there is a vehicle and not a second seat.
        CountAndFlySimpleInteractiveObject AddNumber(float x, int count, int other, SimpleColorType color)
        {
            var pair = isGrounded ? map.GetRandomLandSpriteWumbleSlotPair() : map.GetRandomSpaceSpriteWumbleSlotPair();
            return CountAndFlySimpleInteractiveObject.Add(row, anchors.At(x), pair, count, color, isGrounded, isGrounded ? other : 0);
        }
    }
}
