namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Nothing stands in something else: what is in the way of a new thing hops aside, and cars roll on.</summary>
public static class Crowd
{
    private const float Row = 0.45f, CarRow = 1.3f; // whoever is no further before or behind it; a car hides more

    public static void MakeRoom(SandboxDynamicItem item)
    {
        foreach (var side in (int[])[-1, 1])
        {
            var edge = item.Node.X + side * item.Kind.Room;
            foreach (var other in item.Town.Items.Where(other => IsBeside(item, other, side)).OrderBy(other => MathF.Abs(other.Node.X - item.Node.X)).ToArray())
            {
                var x = edge + side * other.Kind.Room;
                if ((other.Node.X - x) * side >= 0)
                    break; // there is a gap
                StepAside(other, x, item);
                edge = x + side * other.Kind.Room;
            }
        }
    }

    private static bool IsBeside(SandboxDynamicItem item, SandboxDynamicItem other, int side) =>
        other != item && !other.IsHeld && (other.Node.X < item.Node.X ? -1 : 1) == side
        && MathF.Abs(other.Node.Y - item.Node.Y) < (item.Kind.HasMotor || other.Kind.HasMotor ? CarRow : Row);

    private static void StepAside(SandboxDynamicItem other, float x, SandboxDynamicItem item)
    {
        var town = other.Town;
        var goal = town.Ground.Below(other.Node.Position with { X = x });
        other.Do(_ => Motion.Sequence(
            other.Kind.HasMotor ? other.Node.MoveTo(goal, 0.6f, Ease.InOutSine) : other.Leap(goal, 0.24f, 0.25f),
            Motion.Call(() => TownMemory.Write(town, item.Node.Position))));
    }
}
