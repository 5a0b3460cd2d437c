using System.Numerics;
using System.Runtime.CompilerServices;

namespace Wumbles.Engine;

/// <summary>The usual movements of objects. Each needs a <see cref="Motion.Play(Action?, bool)"/> or a place in a sequence.</summary>
public static class NodeMotions
{
    private static readonly ConditionalWeakTable<Node, Swung> swungPositions = [];
    private static readonly ConditionalWeakTable<Node, Swung> swungScales = [];
    private static readonly ConditionalWeakTable<Node, Swung> swungAngles = [];

    public static Motion MoveTo(this Node node, Vector3 to, float seconds, Easing ease) =>
        Between(node, seconds, ease, () => node.Position, to, value => node.Position = value);

    public static Motion MoveWorldTo(this Node node, Vector3 to, float seconds, Easing ease) =>
        Between(node, seconds, ease, () => node.WorldPosition, to, value => node.WorldPosition = value);

    public static Motion MoveXTo(this Node node, float to, float seconds, Easing ease) =>
        Between(node, seconds, ease, () => node.X, to, value => node.X = value);

    public static Motion MoveYTo(this Node node, float to, float seconds, Easing ease) =>
        Between(node, seconds, ease, () => node.Y, to, value => node.Y = value);

    public static Motion ScaleTo(this Node node, Vector3 to, float seconds, Easing ease) =>
        Between(node, seconds, ease, () => node.Scale, to, value => node.Scale = value);

    public static Motion ScaleTo(this Node node, float to, float seconds, Easing ease) =>
        node.ScaleTo(new Vector3(to), seconds, ease);

    public static Motion TurnTo(this Node node, Vector3 to, float seconds, Easing ease) =>
        Between(node, seconds, ease, () => node.Angles, to, value => node.Angles = value);

    public static Motion TurnTo(this Node node, float angle, float seconds, Easing ease) =>
        Between(node, seconds, ease, () => node.Angle, angle, value => node.Angle = value);

    /// <summary>Flies there in an arc.</summary>
    /// <param name="to">In the world; it may move on meanwhile.</param>
    /// <param name="height">How far above the straight way it is in the middle.</param>
    public static Motion HopTo(this Node node, Func<Vector3> to, float height, float seconds, Easing ease)
    {
        var from = Vector3.Zero;
        return Motion.Of(seconds, ease, t => node.WorldPosition = Vector3.Lerp(from, to(), t) + new Vector3(0, 4 * height * t * (1 - t), 0), node, () => from = node.WorldPosition);
    }

    public static Motion HopTo(this Node node, Vector3 to, float height, float seconds, Easing ease) => node.HopTo(() => to, height, seconds, ease);

    public static Motion FadeTo(this Renderer renderer, float alpha, float seconds, Easing ease) =>
        Between(renderer, seconds, ease, () => renderer.Alpha, alpha, value => renderer.Alpha = value);

    /// <summary>Swings out and back several times, each time less, and ends where it began.</summary>
    /// <param name="strength">How far the first swing goes.</param>
    /// <param name="frequency">Swings a second.</param>
    public static Motion PunchPosition(this Node node, Vector3 strength, float seconds, float frequency = 10, bool fades = true, Ease ease = Ease.OutQuad) =>
        Swing(node, strength, seconds, frequency, fades, ease, swungPositions, () => node.Position, value => node.Position = value, null);

    public static Motion PunchScale(this Node node, Vector3 strength, float seconds, float frequency = 10, bool fades = true, Ease ease = Ease.OutQuad) =>
        Swing(node, strength, seconds, frequency, fades, ease, swungScales, () => node.Scale, value => node.Scale = value, null);

    public static Motion PunchAngles(this Node node, Vector3 strength, float seconds, float frequency = 10, bool fades = true, Ease ease = Ease.OutQuad) =>
        Swing(node, strength, seconds, frequency, fades, ease, swungAngles, () => node.Angles, value => node.Angles = value, null);

    /// <summary>Like a punch, but every swing goes somewhere else.</summary>
    public static Motion ShakePosition(this Node node, Vector3 strength, float seconds, float frequency = 10, bool fades = true, Ease ease = Ease.OutQuad) =>
        Swing(node, strength, seconds, frequency, fades, ease, swungPositions, () => node.Position, value => node.Position = value, node.Session.Random);

    public static Motion ShakeAngles(this Node node, Vector3 strength, float seconds, float frequency = 10, bool fades = true, Ease ease = Ease.OutQuad) =>
        Swing(node, strength, seconds, frequency, fades, ease, swungAngles, () => node.Angles, value => node.Angles = value, node.Session.Random);

    public static Motion ShakeScale(this Node node, Vector3 strength, float seconds, float frequency = 10, bool fades = true, Ease ease = Ease.OutQuad) =>
        Swing(node, strength, seconds, frequency, fades, ease, swungScales, () => node.Scale, value => node.Scale = value, node.Session.Random);

    public static Motion Between(object owner, float seconds, Easing ease, Func<float> get, float to, Action<float> set)
    {
        var from = 0f;
        return Motion.Of(seconds, ease, t => set(Maths.Lerp(from, to, t)), owner, () => from = get());
    }

    public static Motion Between(object owner, float seconds, Easing ease, Func<Vector2> get, Vector2 to, Action<Vector2> set)
    {
        var from = Vector2.Zero;
        return Motion.Of(seconds, ease, t => set(from + (to - from) * t), owner, () => from = get());
    }

    public static Motion Between(object owner, float seconds, Easing ease, Func<Vector3> get, Vector3 to, Action<Vector3> set)
    {
        var from = Vector3.Zero;
        return Motion.Of(seconds, ease, t => set(from + (to - from) * t), owner, () => from = get());
    }

    public static Motion Between(object owner, float seconds, Easing ease, Func<Color> get, Color to, Action<Color> set)
    {
        var from = Color.White;
        return Motion.Of(seconds, ease, t => set(Color.Lerp(from, to, t)), owner, () => from = get());
    }

    private static Motion Swing(Node node, Vector3 strength, float seconds, float frequency, bool fades, Ease ease, ConditionalWeakTable<Node, Swung> swung, Func<Vector3> get, Action<Vector3> set, Random? random)
    {
        var own = new Swung();
        var swings = Math.Max(1, (int)MathF.Round(seconds * frequency));
        var targets = new Vector3[swings + 1];
        return Motion.Of(seconds, Ease.Linear, t =>
        {
            var place = Math.Clamp(t, 0, 1) * swings;
            var swing = Math.Min((int)place, swings - 1);
            own.Latest = own.Rest + Vector3.Lerp(targets[swing], targets[swing + 1], Eases.At(ease, place - swing));
            set(own.Latest);
        }, node, () =>
        {
            own = swung.GetOrCreateValue(node);
            // Children drum on things. Who begins in the middle of another swing must not take that for its rest.
            if (own.Latest != get())
                own.Rest = own.Latest = get();
            for (var i = 1; i < swings; i++)
            {
                var size = fades ? 1 - (i - 1f) / swings : 1;
                targets[i] = random == null
                    ? strength * (i % 2 == 1 ? size : -size)
                    : new Vector3(strength.X * random.Range(-size, size), strength.Y * random.Range(-size, size), strength.Z * random.Range(-size, size));
            }
        });
    }

    /// <summary>Where something was before it swung, and where the latest swing has left it.</summary>
    private sealed class Swung
    {
        public Vector3 Rest { get; set; }

        public Vector3 Latest { get; set; }
    }
}
