using Wumbles;
using Theme = Activities.Tracing.TracingNumberTheme;

namespace Activities.Tracing;

/// <summary>What stands around a number: still while it is traced, in full swing when it dances.</summary>
public sealed class TracingBackground : Component
{
    private const int Order = -50;

    private const float BeamTop = 7.8f; // above the highest window
    private const float BeamSize = 1.35f;

    private readonly List<TracingAnimatedBackgroundPart> parts = [];
    private readonly List<ParticleSystem> particles = [];

    public required Theme Theme { get; init; }

    /// <summary>Hidden until its number comes.</summary>
    public static TracingBackground Add(Node parent, Theme theme)
    {
        var background = parent.Add(theme.ToString()).Add(new TracingBackground { Theme = theme });
        background.Node.Active = false;
        background.Fill();
        return background;
    }

    public void Activate()
    {
        foreach (var part in parts)
            part.IsActive = true;
        foreach (var air in particles)
            air.Play();
    }

    protected override void OnDisabled()
    {
        foreach (var air in particles)
            air.Stop(clear: true);
    }

    private void Fill()
    {
        switch (Theme)
        {
            case Theme.Stage:
                AddBeams();
                break;
            case Theme.Disco:
                AddBeams();
                var ball = AddThing(Art.Games.Tracing.MovingDiscoBall, new(5.9f, 5.5f), 0.9f, pivot: new(128, 0));
                Animate(ball, (time, strength) => ball.Angle = 3 * strength * Wave(time, 2.4f));
                AddAir(TracingAir.DiscoLights);
                break;
            case Theme.Winter:
                var snowman = AddThing(Art.Games.Tracing.MovingSnowman, new(5.6f, -3.6f), 0.95f, pivot: new(128, 246));
                Animate(snowman, (time, strength) => Hop(snowman, -3.6f, 0.95f, time, strength));
                AddAir(TracingAir.Snow);
                break;
            case Theme.Camp:
                var fire = Node.Add("Campfire", new(5.4f, -3.2f, 0));
                fire.AddParts(Art.Games.Tracing.MovingCampfire, Order);
                var flame = fire.Part("flame");
                Animate(flame, (time, strength) => flame.Scale = new(1 - 0.05f * strength * Wave(time, 0.3f), 1 + strength * (0.08f + 0.07f * Wave(time, 0.4f)), 1));
                AddAir(TracingAir.Sparks);
                break;
            case Theme.Autumn:
                AddAir(TracingAir.Leaves);
                break;
            case Theme.Pool:
                var ring = AddThing(Art.Games.Tracing.MovingSwimRing, new(5.6f, -3.4f), 0.9f);
                Animate(ring, (time, strength) => (ring.Y, ring.Angle) = (-3.4f + 0.14f * strength * Wave(time, 1.6f), 6 * strength * Wave(time, 2.2f)));
                AddAir(TracingAir.Bubbles);
                break;
            case Theme.SkatePark:
                var board = AddThing(Art.Games.Tracing.MovingSkateboard, new(5.6f, -4.2f), 0.9f);
                Animate(board, (time, strength) =>
                {
                    var way = MathF.Cos(time * MathF.Tau / 2.8f);
                    board.X = 5.6f * way;
                    board.Angle = 12 * strength * way * way * way; // up the ramps
                });
                break;
            case Theme.Spring:
                var kite = AddThing(Art.Games.Tracing.MovingKite, new(5.9f, 2.4f), 0.9f, pivot: new(128, 196));
                Animate(kite, (time, strength) => (kite.Angle, kite.Y) = (8 * strength * Wave(time, 2), 2.4f + 0.25f * strength * Wave(time, 3.1f)));
                AddButterfly(new(-5.6f, 1.6f), 0);
                AddButterfly(new(4.4f, -1.4f), 0.4f);
                break;
        }
    }

    private static float Wave(float time, float seconds) => MathF.Sin(time * MathF.Tau / seconds);

    private static void Hop(Node node, float ground, float size, float time, float strength)
    {
        var rise = MathF.Abs(Wave(time, 1.5f)) * strength;
        node.Y = ground + 0.5f * rise;
        node.Scale = new(size * (1 + 0.08f * strength * (0.5f - rise)), size * (1 - 0.1f * strength * (0.5f - rise)), 1);
    }

    /// <summary>Light from above that swings over the dancer.</summary>
    private void AddBeams()
    {
        foreach (var side in (int[])[-1, 1])
        {
            var beam = AddThing(Art.Games.Tracing.BeamSpot, new(3.9f * side, BeamTop), BeamSize, pivot: new(256, 0));
            Animate(beam, (time, strength) =>
            {
                beam.Scale = new(BeamSize * strength, BeamSize, 1);
                beam.Angle = side * (-12 + 8 * Wave(time, 3));
            });
        }
    }

    private void AddButterfly(Vector2 place, float delay)
    {
        var butterfly = Node.Add("Butterfly", place.WithZ(0));
        butterfly.Scale = new(0.45f);
        butterfly.AddParts(Art.Games.Tracing.MovingButterfly, Order);
        var (left, right) = (butterfly.Part("wing-left"), butterfly.Part("wing-right"));
        Animate(butterfly, (time, strength) =>
        {
            left.Scale = right.Scale = new(1 - 0.7f * strength * (0.5f + 0.5f * Wave(time, 0.3f)), 1, 1);
            butterfly.Position = (place + strength * new Vector2(0.8f * Wave(time, 3.4f), 0.5f * Wave(time, 2.1f))).WithZ(0);
        }, delay);
    }

    /// <param name="pivot">In the drawing, from its upper left corner; its middle if left out.</param>
    private Node AddThing(DrawingName drawing, Vector2 place, float size, Vector2? pivot = null)
    {
        Sprite sprite = drawing;
        if (pivot is { } joint)
            sprite = sprite with { Pivot = new(joint.X / sprite.Size.X, 1 - joint.Y / sprite.Size.Y) };
        var node = Node.Add(drawing.Path, place.WithZ(0));
        node.Scale = new(size);
        node.Add(new SpriteRenderer { Sprite = sprite, Order = Order });
        return node;
    }

    private void Animate(Node node, Action<float, float> move, float delay = 0) =>
        parts.Add(node.Add(new TracingAnimatedBackgroundPart { Move = move, ActivationDelay = delay }));

    private void AddAir(ParticleEffect effect) => particles.Add(Node.Add("Air").Add(new ParticleSystem { Effect = effect, Order = Order + 1, PlaysOnStart = false }));
}
