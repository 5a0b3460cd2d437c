using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// What can't be used now isn't dead: it gives way under the finger like a cushion, more on the side where it is pressed, and springs
/// back. It is only drawn so. Whatever else moves the thing, or counts on its size, notices nothing.
/// </summary>
internal sealed class SoftThings(Session session)
{
    private const float Sinks = 0.14f; // world units
    private const float MostSunk = 0.12f; // of its height
    private const float Leans = 0.1f; // world units at its top

    private readonly List<SoftThing> pressed = [];

    /// <param name="unheard">What has the finger, but doesn't listen now.</param>
    public void Press(int finger, Vector2 screen, Node? unheard)
    {
        if (session.MainCamera is not { } camera || unheard is { Rect: not null })
            return;
        var place = camera.ScreenToWorld(screen).XY();
        if (session.ThingAt(place, unheard) is not var (node, area))
            return;
        if (pressed.Find(other => other.Node == node) is not { } thing)
        {
            pressed.Add(thing = new()
            {
                Node = node,
                Foot = node.ToLocal(new(area.Center.X, area.Y, 0)),
                Sinks = MathF.Min(Sinks / area.Height, MostSunk),
                Leans = Leans / area.Height * Math.Clamp(2 * (place.X - area.Center.X) / area.Width, -1, 1),
            });
        }
        thing.Hold(finger);
    }

    public void Release(int finger)
    {
        foreach (var thing in pressed)
            thing.LetGo(finger);
    }

    public void Step()
    {
        for (var i = pressed.Count - 1; i >= 0; i--)
        {
            if (!pressed[i].Step())
                pressed.RemoveAt(i);
        }
    }

    /// <param name="view">As this picture would be seen otherwise.</param>
    public Matrix3x2 Bend(Renderer picture, in Matrix3x2 view)
    {
        foreach (var thing in pressed)
        {
            if (picture.Node.IsBelow(thing.Node))
                return thing.Bend * view;
        }
        return view;
    }

    private sealed class SoftThing
    {
        private const float SinkSeconds = 0.08f;
        private const float SpringSeconds = 0.5f;

        private int? finger;
        private float depth;
        private float letGoAt;
        private float sprung; // seconds

        public required Node Node { get; init; }

        public required Vector3 Foot { get; init; }

        /// <summary>At most, in shares of its height.</summary>
        public required float Sinks { get; init; }

        /// <summary>To the right, for each unit of its height.</summary>
        public required float Leans { get; init; }

        public Matrix3x2 Bend
        {
            get
            {
                var foot = Node.ToWorld(Foot).XY();
                var bend = new Matrix3x2(1 + depth * Sinks / 2, 0, depth * Leans, 1 - depth * Sinks, 0, 0);
                return Matrix3x2.CreateTranslation(-foot) * bend * Matrix3x2.CreateTranslation(foot);
            }
        }

        public void Hold(int by) => finger = by;

        public void LetGo(int by)
        {
            if (finger == by)
                (finger, letGoAt, sprung) = (null, depth, 0);
        }

        /// <returns>False when it is as it was.</returns>
        public bool Step()
        {
            sprung += Clock.StepSeconds;
            depth = finger != null ? MathF.Min(depth + Clock.StepSeconds / SinkSeconds, 1) : letGoAt * (1 - Eases.At(Ease.OutElastic, MathF.Min(sprung / SpringSeconds, 1)));
            return Node.ActiveInTree && (finger != null || sprung < SpringSeconds);
        }
    }
}
