namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Nothing stands in something else: what is in the way of a new thing hops aside, and cars roll on. Nobody walks to where somebody stands.</summary>
public static class Crowd
{
    private const float Row = 0.45f, FriendRow = 0.8f, CarRow = 1.3f; // whoever is no further before or behind it; a car hides more, and a face must be seen
    private const float BeforeRiders = 1.2f;
    private static readonly float[] shifts = [0, 0.6f, -0.6f, 1.2f, -1.2f, 1.8f, -1.8f, 2.4f, -2.4f];

    public static void MakeRoom(SandboxDynamicItem item)
    {
        foreach (var side in (int[])[-1, 1])
        {
            var edge = item.Node.X + side * item.Kind.Room;
            foreach (var other in item.Town.Items.Where(other => IsBeside(item, other, side)).OrderBy(other => MathF.Abs(other.Node.X - item.Node.X)).ToArray())
            {
                var x = edge + side * other.Kind.Room;
                if ((other.Node.X - x) * side >= 0)
                    continue; // there is a gap, but a wider one may stand behind it
                StepAside(other, x);
                edge = x + side * other.Kind.Room;
            }
        }
    }

    /// <summary>Nobody stands there, and it hides none who ride.</summary>
    public static bool IsFree(SandboxDynamicItem item, Vector3 place)
    {
        foreach (var other in item.Town.Items)
        {
            if (other != item && !other.IsHeld && MathF.Abs(other.Spot.X - place.X) < item.Kind.Room + other.Kind.Room && MathF.Abs(other.Spot.Y - place.Y) < RowOf(item, other))
                return false;
        }
        foreach (var house in item.Town.Places)
        {
            if ((house.Riders != null || house.Node.Get<Attraction>() != null) && place.X > house.Front.X && place.X < house.Front.Right && place.Y < house.Node.Y && place.Y > house.Node.Y - BeforeRiders)
                return false;
        }
        return true;
    }

    /// <summary>The nearest free place on dry land beside it, or itself where all is full.</summary>
    public static Vector3 FreeNear(SandboxDynamicItem item, Vector3 place)
    {
        foreach (var shift in shifts)
        {
            var other = place with { X = place.X + shift };
            if (item.Town.Ground.Below(other) == other && !item.Town.Ground.IsWater(other) && IsFree(item, other))
                return other;
        }
        return place;
    }

    private static float RowOf(SandboxDynamicItem one, SandboxDynamicItem other) =>
        one.Kind.HasMotor || other.Kind.HasMotor ? CarRow : one.Kind.IsAlive || other.Kind.IsAlive ? FriendRow : Row;

    private static bool IsBeside(SandboxDynamicItem item, SandboxDynamicItem other, int side) =>
        other != item && !other.IsHeld && (other.Node.X < item.Node.X ? -1 : 1) == side && MathF.Abs(other.Node.Y - item.Node.Y) < RowOf(item, other);

    // Nobody is pushed into the water or out of it.
    private static void StepAside(SandboxDynamicItem other, float x)
    {
        var ground = other.Town.Ground;
        var aside = other.Node.Position with { X = x };
        var goal = ground.Below(aside);
        if (other.Kind.HasMotor && MathF.Abs(goal.Y - aside.Y) > 0.1f)
            goal = ClearView.AlongStreet(other, aside) ?? other.Node.Position; // it doesn't drive through a house
        if (!ground.IsWater(goal))
            goal = ClearView.From(other, goal) ?? goal;
        if (ground.IsWater(goal) == other.IsAfloat)
            other.Do(_ => Motion.Sequence(other.GoTo(goal), Motion.Call(() => TownMemory.Write(other.Town, other.Node.Position))));
    }
}
