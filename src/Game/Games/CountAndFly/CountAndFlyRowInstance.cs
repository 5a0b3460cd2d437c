using Pictures = Wumbles.Art.Games.CountAndFly;

namespace Activities.CountAndFly;

/// <summary>One sum: so many wait, so many come flying, and a vehicle asks how many that makes.</summary>
public sealed class CountAndFlyRowInstance
{
    /// <summary>So far that even high windows see only one.</summary>
    public const float DistanceBetweenEquations = 16;

    private const int SignOrder = 28;
    private const float VehicleWidth = 6;

    public required int Index { get; init; }

    public required CountAndFlyEquationObjectPositions Anchors { get; init; }

    public required CountAndFlyEquation Equation { get; init; }

    public required Node Node { get; init; }

    public required CountAndFlySimpleInteractiveObject Left { get; init; }

    /// <summary>In the air the vehicle of the sum before comes here.</summary>
    public CountAndFlyInteractiveNumberBase? Right { get; set; }

    public required Node Plus { get; init; }

    public required Node Equal { get; init; }

    public required CountAndFlyFlyingCarryObject Result { get; init; }

    public Vector3 NumberRight => Anchors.At(Anchors.NumberRight).WithZ(0);

    public Vector3 NumberResult => Anchors.At(Anchors.NumberResult).WithZ(0);

    /// <summary>Out of sight; those that went wrong fly off there, too.</summary>
    public Vector3 ResultComeFromPosition => new(Node.Session.MainCamera!.Outside(Direction.Right, VehicleWidth), NumberResult.Y + 2.5f, 0);

    public static CountAndFlyRowInstance Add(Node parent, int index, CountAndFlyEquation equation, CountAndFlyMapData map, IReadOnlyList<SimpleColorType> colors, IReadOnlyList<int> choices)
    {
        var isGrounded = index == 0;
        var row = parent.Add($"{equation.Left} + {equation.Right} = {equation.Result}", new(0, index * DistanceBetweenEquations, 0));
        var anchors = isGrounded ? CountAndFlyEquationObjectPositions.OnGround : map.Vehicle.InSky;
        var seats = isGrounded ? map.CountAndFlyLandSprites : map.CountAndFlySpaceSprites;
        var instance = new CountAndFlyRowInstance
        {
            Index = index,
            Anchors = anchors,
            Equation = equation,
            Node = row,
            Left = CountAndFlySimpleInteractiveObject.Add(row, anchors.At(anchors.NumberLeft), seats[index % seats.Count], equation.Left, colors[(index + 3) % colors.Count], isGrounded, isGrounded ? equation.Right : 0),
            Right = isGrounded ? CountAndFlySimpleInteractiveObject.Add(row, anchors.At(anchors.NumberRight), seats[1], equation.Right, colors[(index + 5) % colors.Count], isGrounded, equation.Left) : null,
            Plus = AddSign(row, "Plus", Pictures.SignPlus, anchors.At(anchors.SignLeft), anchors.SignScale),
            Equal = AddSign(row, "Equal", Pictures.SignEqual, anchors.At(anchors.SignRight), anchors.SignScale),
            Result = CountAndFlyFlyingCarryObject.Add(row, anchors.At(anchors.NumberResult), map.Vehicle, colors[index % colors.Count], equation.Result, choices, isGrounded),
        };
        instance.Result.Node.Active = false; // until it comes
        if (isGrounded)
            return instance; // there they stand in their own shadows
        CloudShadow.Add(row, anchors.At(anchors.NumberLeft), () => instance.Left.Node);
        CloudShadow.Add(row, anchors.At(anchors.NumberRight), () => instance.Right?.Node);
        CloudShadow.Add(row, anchors.At(anchors.NumberResult), () => instance.Result.Node);
        return instance;
    }

    public void SetCurrentRowMathSymbolsState(bool active)
    {
        foreach (var sign in (Node[])[Plus, Equal])
            sign.ScaleTo(active ? 1 : 0, 0.3f, active ? Ease.OutBack : Ease.InBack).Play();
    }

    private static Node AddSign(Node row, string name, DrawingName drawing, Vector2 at, float scale)
    {
        var sign = row.Add(name, at.WithZ(0));
        sign.Add("Picture").Add(new SpriteRenderer { Sprite = drawing, Order = SignOrder }).Node.Scale = new(scale);
        sign.Scale = Vector3.Zero;
        return sign;
    }
}
