using System.Numerics;

namespace Wumbles.Engine;

/// <summary>From where particles start.</summary>
public enum EmitterShape
{
    Point,

    /// <summary>Anywhere within <see cref="ParticleEffect.EmitterSize"/> as radii.</summary>
    Circle,

    /// <summary>On the rim of that circle.</summary>
    Ring,
    Box,
}

/// <summary>A range from which each particle draws its own value.</summary>
public readonly record struct Span(float Min, float Max)
{
    public static implicit operator Span(float value) => new(value, value);

    public static implicit operator Span((float Min, float Max) range) => new(range.Min, range.Max);

    public float Draw(Random random) => Min == Max ? Min : random.Range(Min, Max);
}

/// <summary>How an effect looks and moves. Lengths are world units, or virtual pixels below a canvas.</summary>
public sealed record ParticleEffect
{
    /// <summary>Each particle shows one of them.</summary>
    public required IReadOnlyList<Sprite> Sprites { get; init; }

    /// <summary>Each particle takes one of them.</summary>
    public IReadOnlyList<Color> Colors { get; init; } = [Color.White];

    public Blend Blend { get; init; }

    /// <summary>Seconds in which new ones come.</summary>
    public float Duration { get; init; } = 1;

    public bool Loops { get; init; }

    /// <summary>It only fills the air, and may stand still where the computer is slow or nobody plays.</summary>
    public bool IsOrnament { get; init; }

    /// <summary>All at once at the start.</summary>
    public int Burst { get; init; }

    /// <summary>New ones each second.</summary>
    public float Rate { get; init; }

    public Span Life { get; init; } = 1;

    public Span Speed { get; init; } = 1;

    /// <summary>Degrees against the clock from the right.</summary>
    public Span Direction { get; init; } = (0, 360);

    /// <summary>Straight away from the middle of the shape rather than in a drawn direction.</summary>
    public bool FliesApart { get; init; }

    /// <summary>Added to the speed each second.</summary>
    public Vector2 Force { get; init; }

    /// <summary>The share of the speed lost each second.</summary>
    public float Drag { get; init; }

    /// <summary>The longer side at the start.</summary>
    public Span Size { get; init; } = 0.2f;

    /// <summary>Times the size, over the life from 0 to 1.</summary>
    public Curve? SizeOverLife { get; init; }

    /// <summary>Times the colour's own, over the life from 0 to 1.</summary>
    public Curve AlphaOverLife { get; init; } = new(new(0, 1), new(0.7f, 1), new(1, 0));

    public Span Angle { get; init; }

    /// <summary>Degrees a second.</summary>
    public Span Spin { get; init; }

    /// <summary>How often a flat piece of paper flips over in a second.</summary>
    public Span Flips { get; init; }

    public EmitterShape Shape { get; init; }

    public Vector2 EmitterSize { get; init; }

    /// <summary>Particles move along with the object; otherwise they stay where they came out.</summary>
    public bool MovesAlong { get; init; }

    /// <summary>Most at one time.</summary>
    public int Most { get; init; } = 200;

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var sprite in Sprites)
            needs.Add(sprite);
    }
}
