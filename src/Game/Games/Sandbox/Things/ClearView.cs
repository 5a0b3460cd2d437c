namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>
/// What was let go behind a roof moves on to where all of it is seen. Cars also leave the edge of what one rides on, and what
/// would block the road stands beside it.
/// </summary>
public static class ClearView
{
    private const float MostHidden = 0.2f, Trace = 0.02f; // of a thing; who moves on shows all of it
    private const float MostBehindSign = 0.5f;
    private const float BeforeHouse = 0.06f;
    private const float OnRoof = 0.3f; // whose feet are no higher above it seem to stand on it
    private const float Edge = 0.5f;
    private const float Step = 0.3f;
    private const int Steps = 40;

    /// <returns>Null when it stands well.</returns>
    public static Vector3? From(SandboxDynamicItem item) => From(item, item.Node.Position);

    /// <returns>Null when it would stand well there.</returns>
    public static Vector3? From(SandboxDynamicItem item, Vector3 feet)
    {
        if (item.IsAfloat)
            return null;
        if (item.Kind.HasMotor)
            return IsClear(item, feet, MostHidden) ? null : AlongStreet(item, feet);
        if (item.Kind.BlocksRoad && item.Town.Ground.IsOnRoad(feet))
        {
            var kerb = item.Town.Ground.BesideRoad(feet);
            return HouseBefore(item, kerb) == null ? kerb : item.Town.Ground.AcrossRoad(kerb);
        }
        if (item.Town.Ground.IsBehindShops(feet))
            return IsBehindSign(item, feet, MostBehindSign) ? AlongLane(item, feet, place => !IsBehindSign(item, place, Trace)) : null;
        if (HouseBefore(item, feet) is not { } house)
            return null;
        if (item.Town.Ground.IsOnStreet(feet))
            return AlongStreet(item, feet);
        var doorstep = item.Town.Ground.Below(feet with { Y = house.Node.Y - BeforeHouse });
        var isSeen = item.Town.View.Contains(doorstep.XY()) && !item.Town.Tray.IsOver(doorstep);
        return isSeen ? doorstep : AlongLane(item, feet, place => IsClear(item, place, Trace)); // or the child would look for it
    }

    /// <summary>The nearest free place in a car's lane where all of it is seen.</summary>
    public static Vector3? AlongStreet(SandboxDynamicItem item, Vector3 feet)
    {
        var middle = item.Middle - item.Node.Position;
        return AlongLane(item, feet, place => IsClear(item, place, Trace) && Crowd.IsFree(item, place) && item.Town.ItemAt((place + middle).XY(), except: item) == null) ?? AlongLane(item, feet, place => IsClear(item, place, Trace));
    }

    private static Vector3? AlongLane(SandboxDynamicItem item, Vector3 feet, Func<Vector3, bool> suits)
    {
        var ground = item.Town.Ground;
        for (var i = 1; i <= Steps; i++)
        {
            foreach (var side in (int[])[1, -1])
            {
                var place = feet with { X = feet.X + side * i * Step };
                if (ground.Below(place) == place && !ground.IsWater(place) && suits(place))
                    return place;
            }
        }
        return null;
    }

    private static bool IsClear(SandboxDynamicItem car, Vector3 feet, float mostHidden) => HouseBefore(car, feet, mostHidden) == null && !IsAtEdge(car, feet);

    private static Place? HouseBefore(SandboxDynamicItem item, Vector3 feet, float mostHidden = MostHidden)
    {
        var body = BodyOf(item, feet);
        return item.Town.Places.Find(house => house.Front.Width > 0 && house.Node.Y < feet.Y && house.Node.Components.OfType<Collider>().Any(part => Hides(part.WorldBounds, body, mostHidden) || Carries(part.WorldBounds)));

        bool Carries(Rect part) => part.X < feet.X && part.Right > feet.X && part.Top <= feet.Y && part.Top > feet.Y - OnRoof;
    }

    // The shop itself hides nothing there, only what stands on its roof.
    private static bool IsBehindSign(SandboxDynamicItem item, Vector3 feet, float mostHidden)
    {
        var body = BodyOf(item, feet);
        return item.Town.Places.Exists(shop => shop.Node.Y < feet.Y && shop.Node.Components.OfType<Collider>().Skip(1).Any(sign => Hides(sign.WorldBounds, body, mostHidden)));
    }

    private static Rect BodyOf(SandboxDynamicItem item, Vector3 feet) => Rect.Between(new(feet.X - item.Kind.Room, feet.Y), new(feet.X + item.Kind.Room, feet.Y + 2 * item.Kind.Size));

    private static bool Hides(Rect part, Rect body, float mostHidden)
    {
        return part.Overlaps(body) && Area(part.Intersect(body)) > mostHidden * Area(body);

        static float Area(Rect area) => area.Width * area.Height;
    }

    private static bool IsAtEdge(SandboxDynamicItem car, Vector3 feet) => car.Town.Places.Exists(place =>
        place.Machine != null && place.Node.Y >= feet.Y && place.Node.Y - feet.Y < Edge && MathF.Abs(place.Node.X - feet.X) < place.Front.Width / 2 + car.Kind.Room);
}
