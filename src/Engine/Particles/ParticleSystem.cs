using System.Numerics;

namespace Wumbles.Engine;

/// <summary>What a particle system does when its last particle has gone.</summary>
public enum StopAction
{
    None,
    Disable,
    DestroyObject,
    Callback,
}

/// <summary>Plays a <see cref="ParticleEffect"/> at its object.</summary>
public sealed class ParticleSystem : Renderer, IUsesPictures
{
    private const float GoldenAngle = 2.4f; // turned by it again and again, a ring fills evenly

    private Particle[] particles = [];
    private int count;
    private float age;
    private float owed; // the part of a particle that the rate has not yet filled
    private float turn;
    private Random random = null!;

    public required ParticleEffect Effect { get; set; }

    public bool PlaysOnStart { get; init; } = true;

    public StopAction StopAction { get; set; }

    /// <summary>Replaces the effect's colours.</summary>
    public Color? StartColor { get; set; }

    /// <summary>Particles fly there and are gone when they arrive, also when the place moves.</summary>
    public Func<Vector3>? Target { get; set; }

    /// <summary>Of the effect's rate, for what blows harder at times.</summary>
    public float RateMultiplier { get; set; } = 1;

    public bool IsPlaying { get; private set; }

    public bool IsPaused { get; set; }

    public int Count => count;

    /// <summary>Only with <see cref="StopAction.Callback"/>.</summary>
    public event Action? Stopped;

    public override Rect Bounds => Rect.Everywhere;

    public void ListPictures(PictureNeeds needs) => Effect.ListPictures(needs);

    protected internal override void OnCreated()
    {
        // A source of its own: how an effect looks must not change how the game goes on.
        random = new Random(Session.Random.Next());
        particles = new Particle[Effect.Most];
        if (PlaysOnStart)
            Play();
    }

    public void Play()
    {
        age = 0;
        owed = 0;
        IsPlaying = true;
        for (var i = 0; i < Effect.Burst; i++)
            Emit();
    }

    /// <param name="clear">Takes away those that are still flying.</param>
    public void Stop(bool clear = false)
    {
        age = float.MaxValue;
        if (clear)
            count = 0;
    }

    public void Emit(int number)
    {
        IsPlaying = true;
        for (var i = 0; i < number; i++)
            Emit();
    }

    protected internal override void OnStep()
    {
        if (!IsPlaying || IsPaused)
            return;
        var delta = Effect.IsOrnament ? Session.Ornaments.Delta : Session.Clock.Delta;
        if (delta > 0)
            Advance(delta);
    }

    /// <summary>With a long time at once it looks as if it had been playing for a while.</summary>
    public void Advance(float delta)
    {
        for (var i = count - 1; i >= 0; i--)
        {
            if (!Move(ref particles[i], delta))
                particles[i] = particles[--count];
        }
        age += delta;
        if (age < Effect.Duration || Effect.Loops && age < float.MaxValue)
        {
            for (owed += Effect.Rate * RateMultiplier * delta; owed >= 1; owed--)
                Emit();
        }
        else if (count == 0)
        {
            IsPlaying = false;
            End();
        }
    }

    /// <summary>Turns all that fly just now.</summary>
    /// <param name="turn">From the velocity and the angle of each, in degrees, to its new angle.</param>
    public void Turn(Func<Vector2, float, float> turn)
    {
        for (var i = 0; i < count; i++)
            particles[i].Angle = turn(particles[i].Velocity, particles[i].Angle);
    }

    private void End()
    {
        switch (StopAction)
        {
            case StopAction.Disable: Node.Active = false; break;
            case StopAction.DestroyObject: Node.Destroy(); break;
            case StopAction.Callback: Stopped?.Invoke(); break;
        }
    }

    private void Emit()
    {
        if (count == particles.Length)
            return;
        var place = Effect.Shape switch
        {
            EmitterShape.Box => new Vector2(random.Range(-0.5f, 0.5f), random.Range(-0.5f, 0.5f)) * Effect.EmitterSize,
            EmitterShape.Circle => OnCircle(MathF.Sqrt(random.Range(0f, 1f))),
            EmitterShape.Ring => OnCircle(1),
            _ => default,
        };
        var direction = Effect.FliesApart ? MathF.Atan2(place.Y, place.X) : Effect.Direction.Draw(random) * Maths.DegreesToRadians;
        var (sin, cos) = MathF.SinCos(direction);
        var speed = Effect.Speed.Draw(random);
        var scale = 1f;
        if (!Effect.MovesAlong)
        {
            place = Vector2.Transform(place, Node.WorldMatrix);
            scale = MathF.Abs(Node.WorldScale.Y);
        }
        var life = Effect.Life.Draw(random);
        if (Target != null)
        {
            var way = Target().XY() - place;
            life = MathF.Max(way.Length() / MathF.Max(speed * scale, 0.01f), 0.05f);
            (cos, sin) = (way.X / (life * speed * scale), way.Y / (life * speed * scale));
        }
        particles[count++] = new Particle
        {
            Place = place,
            Velocity = new Vector2(cos, sin) * speed * scale,
            Life = life,
            Size = Effect.Size.Draw(random) * scale,
            Angle = Effect.Angle.Draw(random),
            Spin = Effect.Spin.Draw(random),
            Flips = Effect.Flips.Draw(random),
            Sprite = Effect.Sprites[random.Next(Effect.Sprites.Count)],
            Color = StartColor ?? Effect.Colors[random.Next(Effect.Colors.Count)],
        };
    }

    private Vector2 OnCircle(float distance)
    {
        // Those that fly apart start apart, too: by chance alone some would always fly in a clump.
        turn = Effect.FliesApart ? turn + GoldenAngle + random.Range(-0.2f, 0.2f) : random.Range(0f, MathF.Tau);
        var (sin, cos) = MathF.SinCos(turn);
        return new Vector2(cos, sin) * distance * Effect.EmitterSize;
    }

    /// <returns>False when its life is over.</returns>
    private bool Move(ref Particle particle, float delta)
    {
        particle.Age += delta;
        if (particle.Age >= particle.Life)
            return false;
        if (Target != null)
            particle.Velocity = (Target().XY() - particle.Place) / MathF.Max(particle.Life - particle.Age + delta, delta);
        else
            particle.Velocity += (Effect.Force - particle.Velocity * Effect.Drag) * delta;
        particle.Place += particle.Velocity * delta;
        particle.Angle += particle.Spin * delta;
        return true;
    }

    protected internal override void Draw(DrawList list)
    {
        var light = Effect.IsOrnament ? Session.Ornaments.Light : 1;
        if (light == 0)
            return;
        var matrix = Effect.MovesAlong ? Node.WorldMatrix : Matrix3x2.Identity;
        for (var i = 0; i < count; i++)
        {
            ref readonly var particle = ref particles[i];
            var life = particle.Age / particle.Life;
            var size = particle.Size * (Effect.SizeOverLife?.At(life) ?? 1);
            var shape = particle.Sprite.Size;
            var half = shape * (size / MathF.Max(shape.X, shape.Y) / 2);
            var (sin, cos) = MathF.SinCos(particle.Angle * Maths.DegreesToRadians);
            var flip = particle.Flips == 0 ? 1 : MathF.Cos(particle.Age * particle.Flips * MathF.Tau);
            var own = new Matrix3x2(cos, sin, -sin * flip, cos * flip, particle.Place.X, particle.Place.Y);
            var color = particle.Color * Color;
            color = color.WithAlpha(color.A * light * Effect.AlphaOverLife.At(life));
            list.Quad(particle.Sprite.Picture, particle.Sprite.Uv, new(-half.X, -half.Y, half.X * 2, half.Y * 2), own * matrix, color, Effect.Blend, Material);
        }
    }

    private struct Particle
    {
        public Vector2 Place;
        public Vector2 Velocity;
        public float Age;
        public float Life;
        public float Size;
        public float Angle;
        public float Spin;
        public float Flips;
        public Sprite Sprite;
        public Color Color;
    }
}
