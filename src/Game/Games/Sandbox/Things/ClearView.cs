namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>
/// What was let go behind a roof moves on to where all of it is seen. Cars also leave the edge of what one rides on, and what
/// would block the road stands beside it.
/// </summary>
public static class ClearView
{
    private const float MostHidden = 0.2f, Trace = 0.02f; // of a thing; who moves on shows all of it
    private const float BeforeHouse = 0.06f;
    private const float Edge = 0.5f;
    private const float Step = 0.3f;
    private const int Steps = 40;

    /// <returns>Null when it stands well.</returns>
    public static Vector3? From(SandboxDynamicItem item)
    {
        var feet = item.Node.Position;
        if (item.IsAfloat)
            return null;
        if (item.Kind.HasMotor)
            return IsClear(item, feet, MostHidden) ? null : AlongLane(item, feet, place => Crowd.IsFree(item, place)) ?? AlongLane(item, feet, static _ => true);
        if (item.Kind.BlocksRoad && item.Town.Ground.IsOnRoad(feet))
        {
            var kerb = item.Town.Ground.BesideRoad(feet);
            return HouseBefore(item, kerb) == null ? kerb : item.Town.Ground.AcrossRoad(kerb);
        }
        if (HouseBefore(item, feet) is not { } house)
            return null;
        var doorstep = item.Town.Ground.Below(feet with { Y = house.Node.Y - BeforeHouse });
        var isSeen = item.Town.View.Contains(doorstep.XY()) && !item.Town.Tray.IsOver(doorstep);
        return isSeen ? doorstep : AlongLane(item, feet, static _ => true); // or the child would look for it
    }

    private static Vector3? AlongLane(SandboxDynamicItem item, Vector3 feet, Func<Vector3, bool> suits)
    {
        var ground = item.Town.Ground;
        for (var i = 1; i <= Steps; i++)
        {
            foreach (var side in (int[])[1, -1])
            {
                var place = feet with { X = feet.X + side * i * Step };
                if (ground.Below(place) == place && !ground.IsWater(place) && IsClear(item, place, Trace) && suits(place))
                    return place;
            }
        }
        return null;
    }

    private static bool IsClear(SandboxDynamicItem car, Vector3 feet, float mostHidden) => HouseBefore(car, feet, mostHidden) == null && !IsAtEdge(car, feet);

    private static Place? HouseBefore(SandboxDynamicItem item, Vector3 feet, float mostHidden = MostHidden)
    {
        var body = Rect.Between(new(feet.X - item.Kind.Room, feet.Y), new(feet.X + item.Kind.Room, feet.Y + 2 * item.Kind.Size));
        return item.Town.Places.Find(house => house.Front.Width > 0 && house.Node.Y < feet.Y && house.Node.Components.OfType<Collider>().Any(part => Hides(part.WorldBounds)));

        bool Hides(Rect part) => part.Overlaps(body) && Area(part.Intersect(body)) > mostHidden * Area(body);

        static float Area(Rect area) => area.Width * area.Height;
    }

    private static bool IsAtEdge(SandboxDynamicItem car, Vector3 feet) => car.Town.Places.Exists(place =>
        place.Machine != null && place.Node.Y >= feet.Y && place.Node.Y - feet.Y < Edge && MathF.Abs(place.Node.X - feet.X) < place.Front.Width / 2 + car.Kind.Room);
}
