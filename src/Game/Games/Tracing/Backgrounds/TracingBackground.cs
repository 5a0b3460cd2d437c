using System.Text.RegularExpressions;

namespace Activities.Tracing;

/// <summary>A place to write in: its picture, and things that stand still until it comes alive.</summary>
public sealed partial class TracingBackground : Component
{
    private const int Order = -50;
    private const float SlideSeconds = 0.4f;
    private const float LightSeconds = 0.2f;
    private const float FurnitureWidth = 2.6f;

    private static readonly Color cord = Color.Hex("#9DACC9");

    private readonly List<TracingAnimatedBackgroundPart> tracingAnimatedParts = [];
    private readonly List<TracingParticleSystem> particles = [];
    private readonly List<SpriteRenderer> lights = [];
    private readonly List<(Node Thing, float Home)> furniture = [];

    /// <summary>A value of <see cref="TracingLetterTheme"/> or <see cref="TracingNumberTheme"/>.</summary>
    public required Enum Theme { get; init; }

    public required DrawingName Ground { get; init; }

    /// <summary>Calm until the place comes alive.</summary>
    public List<WindController> WindAffectedObjects { get; } = [];

    /// <summary>Hidden until its letter or number comes.</summary>
    public static TracingBackground Add(Node parent, Enum theme, DrawingName ground, Action<TracingBackground> furnish)
    {
        var place = parent.Add(theme.ToString()).Add(new TracingBackground { Theme = theme, Ground = ground });
        place.Node.Active = false;
        furnish(place);
        return place;
    }

    /// <param name="kind">"letter" or "number".</param>
    public static DrawingName GroundOf(string kind, Enum theme) => new($"games/Tracing/bg-{kind}-{WordBreak().Replace(theme.ToString(), "-").ToLowerInvariant()}");

    /// <summary>From -1 to 1 and back.</summary>
    public static float Wave(float time, float seconds) => MathF.Sin(time * MathF.Tau / seconds);

    /// <param name="skipDelay">All begins at once.</param>
    public void SetAnimations(bool idle, bool skipDelay = false)
    {
        foreach (var light in lights)
            light.Alpha = 1;
        foreach (var part in tracingAnimatedParts)
            part.SetActive(!idle, skipDelay);
        foreach (var thing in WindAffectedObjects)
            thing.SetWindSettings(active: !idle, skipDelay);
        foreach (var air in particles)
            air.SetActive(!idle);
    }

    public void SetAnimationsActive() => SetAnimations(idle: false);

    /// <summary>Nothing moves, and everything is at its place.</summary>
    public void SetAnimationsIdle() => SetAnimations(idle: true);

    /// <summary>Until the place comes alive anew.</summary>
    public void SwitchOffLights()
    {
        foreach (var light in lights)
            light.FadeTo(0, LightSeconds, Ease.OutSine).Play();
    }

    /// <summary>What stands where a card will stand slides out to both sides.</summary>
    public void MakeRoom()
    {
        foreach (var (thing, home) in furniture)
            thing.MoveXTo(Session.MainCamera!.Outside(home < 0 ? Direction.Left : Direction.Right, FurnitureWidth), SlideSeconds, Ease.InSine).Play();
        foreach (var air in particles)
            air.ParticleSystem.Stop();
    }

    /// <summary>The next place comes, and what stands outside the window would pass in front of it.</summary>
    public void Leave()
    {
        SwitchOffLights();
        foreach (var (thing, _) in furniture)
            thing.Active = MathF.Abs(thing.X) < Session.MainCamera!.WideView.Width / 2;
    }

    public void PutBack()
    {
        foreach (var (thing, home) in furniture)
            thing.MoveXTo(home, SlideSeconds, Ease.OutSine).Play();
    }

    /// <summary>It makes room for a card.</summary>
    public Node AddFurniture(DrawingName drawing, Vector2 place)
    {
        var thing = AddThing(drawing, place, 1);
        furniture.Add((thing, place.X));
        return thing;
    }

    /// <param name="pivot">In the drawing, from its upper left corner; its middle if left out.</param>
    public Node AddThing(DrawingName drawing, Vector2 place, float size, Vector2? pivot = null)
    {
        Sprite sprite = drawing;
        if (pivot is { } joint)
            sprite = sprite with { Pivot = new(joint.X / sprite.Size.X, 1 - joint.Y / sprite.Size.Y) };
        var node = Node.Add(drawing.Path, place.WithZ(0));
        node.Scale = new(size);
        node.Add(new SpriteRenderer { Sprite = sprite, Order = Order });
        return node;
    }

    /// <summary>Shines while a number dances.</summary>
    /// <inheritdoc cref="AddThing"/>
    public Node AddLight(DrawingName drawing, Vector2 place, float size, Vector2 pivot)
    {
        var light = AddThing(drawing, place, size, pivot);
        lights.Add(light.Get<SpriteRenderer>()!);
        return light;
    }

    /// <summary>From here up to the edge of the highest window.</summary>
    public void AddCord(Vector2 end) => Node.Add("Cord", end.WithZ(0)).Add(new PenRenderer
    {
        Strokes = [SplineData.Read("M0 0 L0 3", Matrix3x2.Identity)],
        Layers = [new(cord, 0.09f)],
        Order = Order - 1,
        IsFine = true,
    });

    /// <summary>The same with its groups as children.</summary>
    public Node AddThingOfParts(DrawingName drawing, Vector2 place, float size)
    {
        var node = Node.Add(drawing.Path, place.WithZ(0));
        node.Scale = new(size);
        return node.AddParts(drawing, Order);
    }

    /// <param name="move">Gets the seconds since the place came alive, and how much of the movement there is yet, from 0 to 1.</param>
    public void Animate(Node node, Action<float, float> move, float delay = 0) =>
        tracingAnimatedParts.Add(node.Add(new TracingAnimatedBackgroundPart { Move = move, ActivationDelay = delay }));

    /// <param name="source">Where it comes from; the place itself if left out.</param>
    /// <param name="prewarmOnIdle">It hangs there, still, until the place comes alive.</param>
    public void AddAir(ParticleEffect effect, Vector2 place = default, Node? source = null, bool prewarmOnIdle = false)
    {
        var air = (source ?? Node).Add("Air", place.WithZ(0)).Add(new ParticleSystem { Effect = effect, Order = Order + 1, PlaysOnStart = false });
        particles.Add(new(air, prewarmOnIdle));
    }

    /// <summary>It flutters, but for its upper end.</summary>
    public void AddWind(Node thing) => WindAffectedObjects.Add(thing.Add(new WindController
    {
        TargetRenderer = thing.Get<SpriteRenderer>(),
        WindSettings = [new(Active: true, WindIntensity: 0.05f, WindScale: 1, WindSpeed: 4, YMaskInfluence: 1), new(Active: false)],
    }));

    public void AddButterfly(Vector2 home, float delay)
    {
        var butterfly = AddThingOfParts(Art.Games.Tracing.MovingButterfly, home, 0.45f);
        var (left, right) = (butterfly.Part("wing-left"), butterfly.Part("wing-right"));
        Animate(butterfly, (time, strength) =>
        {
            left.Scale = right.Scale = new(1 - 0.7f * strength * (0.5f + 0.5f * Wave(time, 0.3f)), 1, 1);
            butterfly.Position = (home + strength * new Vector2(0.8f * Wave(time, 3.4f), 0.5f * Wave(time, 2.1f))).WithZ(0);
        }, delay);
    }

    protected override void OnDisabled()
    {
        foreach (var (thing, home) in furniture)
            (thing.X, thing.Active) = (home, true);
        SetAnimationsIdle();
    }

    [GeneratedRegex("(?<!^)(?=[A-Z])")]
    private static partial Regex WordBreak();
}
