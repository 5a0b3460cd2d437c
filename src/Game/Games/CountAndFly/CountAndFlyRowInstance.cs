using Pictures = Wumbles.Art.Games.CountAndFly;

namespace Activities.CountAndFly;

/// <summary>One sum: so many wait, so many come flying, and a vehicle asks how many that makes.</summary>
public sealed class CountAndFlyRowInstance
{
    public const float DistanceBetweenEquations = 10.8f;

    private const int SignOrder = 28;
    private const float SignScale = 0.78f;
    private const float VehicleWidth = 6;

    private static readonly float[] groundXs = [-7.35f, -4.75f, -2.15f, 0.55f, 4.6f];
    private static readonly float[] skyXs = [-6.98f, -4.5f, -1.8f, 1.2f, 5.1f];
    private const float GroundY = -2.44f;
    private const float SkyY = -1.52f;

    public required int Index { get; init; }

    public required CountAndFlyEquation Equation { get; init; }

    public required Node Node { get; init; }

    public required CountAndFlySimpleInteractiveObject Left { get; init; }

    /// <summary>In the air the vehicle of the sum before comes here.</summary>
    public CountAndFlyInteractiveNumberBase? Right { get; set; }

    public required Node Plus { get; init; }

    public required Node Equal { get; init; }

    public required CountAndFlyFlyingCarryObject Result { get; init; }

    public Vector3 NumberRight => new((Index == 0 ? groundXs : skyXs)[2], Index == 0 ? GroundY : SkyY, 0);

    public Vector3 NumberResult => new((Index == 0 ? groundXs : skyXs)[4], Index == 0 ? GroundY : SkyY, 0);

    /// <summary>Out of sight; those that went wrong fly off there, too.</summary>
    public Vector3 ResultComeFrom => new(Node.Session.MainCamera!.Outside(Direction.Right, VehicleWidth), NumberResult.Y + 2.5f, 0);

    public static CountAndFlyRowInstance Add(Node parent, int index, CountAndFlyEquation equation, CountAndFlyMapData map, IReadOnlyList<SimpleColorType> colors, IReadOnlyList<int> choices)
    {
        var isGrounded = index == 0;
        var row = parent.Add($"{equation.Left} + {equation.Right} = {equation.Result}", new(0, index * DistanceBetweenEquations, 0));
        var (xs, y) = isGrounded ? (groundXs, GroundY) : (skyXs, SkyY);
        var seats = isGrounded ? map.LandSeats : map.SkySeats;
        var instance = new CountAndFlyRowInstance
        {
            Index = index,
            Equation = equation,
            Node = row,
            Left = CountAndFlySimpleInteractiveObject.Add(row, new(xs[0], y), seats[index % seats.Count], equation.Left, colors[(index + 3) % colors.Count], isGrounded),
            Right = isGrounded ? CountAndFlySimpleInteractiveObject.Add(row, new(xs[2], y), seats[1], equation.Right, colors[(index + 5) % colors.Count], isGrounded) : null,
            Plus = AddSign(row, "Plus", Pictures.SignPlus, new(xs[1], y)),
            Equal = AddSign(row, "Equal", Pictures.SignEqual, new(xs[3], y)),
            Result = CountAndFlyFlyingCarryObject.Add(row, new(xs[4], y), map.Vehicle, colors[index % colors.Count], equation.Result, choices, isGrounded),
        };
        instance.Result.Node.Active = false; // until it comes
        if (isGrounded)
            return instance; // there they stand in their own shadows
        CloudShadow.Add(row, new(xs[0], y), () => instance.Left.Node);
        CloudShadow.Add(row, new(xs[2], y), () => instance.Right?.Node);
        CloudShadow.Add(row, new(xs[4], y), () => instance.Result.Node);
        return instance;
    }

    public void SetMathSymbolsState(bool active)
    {
        foreach (var sign in (Node[])[Plus, Equal])
            sign.ScaleTo(active ? 1 : 0, 0.3f, active ? Ease.OutBack : Ease.InBack).Play();
    }

    private static Node AddSign(Node row, string name, DrawingName drawing, Vector2 at)
    {
        var sign = row.Add(name, at.WithZ(0));
        sign.Add("Picture").Add(new SpriteRenderer { Sprite = drawing, Order = SignOrder }).Node.Scale = new(SignScale);
        sign.Scale = Vector3.Zero;
        return sign;
    }
}
