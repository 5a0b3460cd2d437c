using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// A joint of one living figure. Code that moves it does so in <see cref="Skeleton.Posed"/>, as the clips write all
/// values anew in each step.
/// </summary>
public sealed class Bone(FigureBone data, Bone? parent)
{
    public string Name => data.Name;

    public Bone? Parent { get; } = parent;

    /// <summary>The joint at rest, in the drawing's units.</summary>
    public Vector2 At => data.At;

    /// <summary>From rest; degrees, clockwise.</summary>
    public float Angle { get; set; }

    public Vector2 Move { get; set; }

    public Vector2 Scale { get; set; } = Vector2.One;

    /// <summary>From the resting drawing to where this bone has carried it, in the drawing's units.</summary>
    public Matrix3x2 Matrix { get; private set; } = Matrix3x2.Identity;

    /// <summary>Where the joint is now, in the drawing's units.</summary>
    public Vector2 Place => Vector2.Transform(At, Matrix);

    internal void UpdateMatrix()
    {
        var (sin, cos) = Angle == 0 ? (0f, 1f) : MathF.SinCos(Angle * Maths.DegreesToRadians);
        var own = new Matrix3x2(Scale.X * cos, Scale.X * sin, -Scale.Y * sin, Scale.Y * cos, 0, 0);
        own.Translation = At + Move - Vector2.Transform(At, own);
        Matrix = Parent == null ? own : own * Parent.Matrix;
    }

    public override string ToString() => Name;
}
