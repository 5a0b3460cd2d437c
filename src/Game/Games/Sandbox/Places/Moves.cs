namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Movements that end where they began.</summary>
internal static class Moves
{
    /// <summary>To one side, to the other, and so on.</summary>
    /// <param name="fades">Each time less; otherwise it ends softly.</param>
    public static Motion Swing(this Node node, float angle, int times, float seconds, bool fades = false) =>
        Wave(times, seconds, fades, t => node.Angle = angle * t, node);

    public static Motion Turn(this Node node, float seconds, int times = 1) => Motion.Value(0, -360 * times, seconds, Ease.InOutSine, angle => node.Angle = angle, node);

    /// <summary>Like a coin on its edge.</summary>
    public static Motion Flip(this Node node, float seconds, int times = 1) => Motion.Value(0, 360 * times, seconds, Ease.InOutSine, angle => node.Angles = new(0, angle, 0), node);

    /// <summary>Gives a part a joint of its own, for a movement that never ends beside the one that a tap begins.</summary>
    public static Node OnJoint(this Node part)
    {
        var joint = part.Parent!.Add("Joint", part.Position);
        part.SetParent(joint);
        return joint;
    }

    /// <summary>Round and round for ever.</summary>
    public static void Wheel(this Node node, float seconds) => Motion.Value(0, -360, seconds, Ease.Linear, angle => node.Angle = angle, node).Adorn();

    /// <summary>Crouches, hops and wobbles.</summary>
    public static Motion Hop(this Node node, float height = 0.3f)
    {
        var (place, size) = (node.Position, node.Scale);
        return Motion.Sequence(
            node.ScaleTo(size * new Vector3(1.12f, 0.85f, 1), 0.12f, Ease.OutQuad),
            Motion.Together(
                node.ScaleTo(size * new Vector3(0.95f, 1.07f, 1), 0.12f, Ease.OutQuad),
                Motion.Of(0.4f, Ease.Linear, t => node.Position = place + new Vector3(0, 4 * height * t * (1 - t), 0), node)),
            node.ScaleTo(size * new Vector3(1.12f, 0.85f, 1), 0.08f, Ease.OutQuad),
            node.ScaleTo(size, 0.5f, Ease.OutElastic));
    }

    /// <summary>Swings between -1 and 1, and is 0 at both ends.</summary>
    public static Motion Wave(int times, float seconds, bool fades, Action<float> set, object owner) => Motion.Of(seconds, Ease.Linear, t =>
    {
        var strength = fades ? 1 - t : MathF.Min(1, 5 * MathF.Min(t, 1 - t));
        set(t >= 1 ? 0 : strength * MathF.Sin(t * times * MathF.Tau));
    }, owner);
}
