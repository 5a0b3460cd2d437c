namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Where things come to stand, so that none is lost in the sky, behind a house or beyond the edge.</summary>
public sealed class Ground
{
    private const float Edge = 60, Horizon = 470, LowerEdge = 1570; // on the map
    private const float BeforeHouse = 0.06f;
    private const float HalfAThing = 40; // on the map: who stands that near to a crown would still lie on it
    private const float BesideShop = 1.1f; // or what stands there would be half behind it
    private const float Behind = 1f / 3; // of its height, from above: where a crown lies over the road, what is let go there was meant for that

    private static readonly (float Top, float Low) rails = (Props.At(0, 1058).Y, Props.At(0, 1190).Y); // whose feet are a little before them still hides them
    private static readonly (float Top, float Low) besideRails = (Props.At(0, 1045).Y, Props.At(0, 1230).Y);

    private static readonly (float Top, float Low) road = (Props.At(0, 638).Y, Props.At(0, 748).Y);
    private static readonly float lane = Props.At(0, 706).Y;
    private static readonly (float Top, float Low) kerbs = (Props.At(0, 622).Y, Props.At(0, 762).Y);

    /// <summary>Drawn on the lawn: their crowns, and where their trunks stand.</summary>
    private static readonly (float Left, float Right, float Top, float Foot)[] trees =
    [
        (1022, 1118, 458, 571), (1087, 1157, 499, 582), (1565, 1651, 464, 565), (2129, 2223, 462, 571), (2679, 2761, 482, 578), (3266, 3366, 448, 565), (3335, 3409, 493, 580),
        (3848, 3952, 451, 574), (3921, 3999, 492, 584), (3995, 4085, 460, 565), (4506, 4614, 445, 572), (4599, 4681, 488, 584), (4680, 4780, 448, 565),
        (15, 105, 760, 865), (3379, 3461, 894, 990), (3913, 4007, 856, 965), (4516, 4624, 859, 986), (4609, 4691, 908, 1004), (4690, 4790, 860, 977),
        (993, 1079, 1194, 1295), (1963, 2037, 1197, 1284), (2441, 2519, 1202, 1294), (3423, 3567, 1186, 1334),
    ];

    private static readonly float awnings = Props.At(0, 1370).Y, behindShops = Props.At(0, 1262).Y; // their roofs end between the two

    private readonly Town town;
    private readonly Rect land = Rect.Between(Props.At(Edge, LowerEdge).XY(), Props.At(4800 - Edge, Horizon).XY());
    private readonly PolygonCollider[] waters;

    public Ground(Town town)
    {
        this.town = town;
        waters =
        [
            AddWater((112, 930), (180, 870), (310, 852), (450, 868), (512, 930), (440, 1000), (310, 1016), (180, 996)),
            AddWater((3700, 1600), (3750, 1450), (3840, 1310), (3960, 1225), (4110, 1175), (4300, 1160), (4800, 1170), (4800, 1800), (3700, 1800)),
        ];
    }

    /// <summary>Where feet that are let go here will stand.</summary>
    public Vector3 Below(Vector3 feet)
    {
        var place = Vector2.Clamp(feet.XY(), land.Min, land.Max);
        foreach (var house in town.Places)
        {
            var front = house.Front;
            if (IsShop(house) && MathF.Abs(place.X - house.Node.X) < front.Width / 2 + BesideShop && place.Y > awnings)
                place.Y = MathF.Max(place.Y, behindShops);
            else if (front.Contains(place))
                place.Y = house.Node.Y < road.Low && front.Top > road.Low && front.Top - place.Y < front.Height * Behind ? MathF.Min(front.Top + BeforeHouse, kerbs.Top) : house.Node.Y - BeforeHouse;
        }
        return OffTreetops(place).WithZ(0);
    }

    /// <summary>Where wheels will stand. A car that hangs over the street is meant for it, though they hang lower.</summary>
    public Vector3 BelowCar(Vector3 wheels, Vector3 middle) => Below(IsBetween(kerbs, middle) ? wheels with { Y = MathF.Max(wheels.Y, lane) } : wheels);

    /// <summary>On the lawn between the rails and the lower shops.</summary>
    public bool IsBehindShops(Vector3 feet) => feet.Y >= behindShops && feet.Y <= rails.Low;

    public bool IsOnRails(Vector3 feet) => IsBetween(rails, feet);

    public Vector3 BesideRails(Vector3 feet) => ToNearer(besideRails, feet);

    public bool IsOnRoad(Vector3 feet) => IsBetween(road, feet);

    /// <summary>On the road or its upper pavement.</summary>
    public bool IsOnStreet(Vector3 feet) => feet.Y <= kerbs.Top && feet.Y > road.Low;

    public Vector3 BesideRoad(Vector3 feet) => ToNearer(kerbs, feet);

    public Vector3 AcrossRoad(Vector3 kerb) => kerb with { Y = kerbs.Top + kerbs.Low - kerb.Y };

    public bool IsWater(Vector3 feet) => waters.Any(water => water.IsUnder(feet.XY()));

    // Those that leave some lawn free behind them.
    private static bool IsShop(Place house) => house.Node.Y < rails.Low && house.Front.Width > 0 && house.Front.Top < rails.Low;

    private static bool IsBetween((float Top, float Low) sides, Vector3 feet) => feet.Y < sides.Top && feet.Y > sides.Low;

    private static Vector3 ToNearer((float Top, float Low) sides, Vector3 feet) => feet with { Y = sides.Top - feet.Y < feet.Y - sides.Low ? sides.Top : sides.Low };

    // Before the trunk, with all of their width; behind the shops, where that is out of sight, beside the crown.
    private Vector2 OffTreetops(Vector2 feet)
    {
        foreach (var (left, right, top, foot) in trees)
        {
            var crown = Rect.Between(Props.At(left - HalfAThing, foot).XY(), Props.At(right + HalfAThing, top).XY());
            if (!crown.Contains(feet))
                continue;
            if (IsBehindShops(feet.WithZ(0)))
                feet.X = feet.X < crown.Center.X ? crown.X - BeforeHouse : crown.Right + BeforeHouse;
            else
                feet.Y = crown.Y - BeforeHouse;
        }
        return feet;
    }

    private PolygonCollider AddWater(params (float X, float Y)[] shore) =>
        town.Map.Add("Water").Add(new PolygonCollider { Points = [.. shore.Select(static point => Props.At(point.X, point.Y).XY())], CatchesTouches = false });
}
