using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// A joint of one living figure. Code that moves it does so in <see cref="Skeleton.Posed"/>, as the clips write all
/// values anew in each step.
/// </summary>
public sealed class Bone(FigureBone data, Bone? parent, Bone? companion = null)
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

    /// <summary>Puts the joint to a place in the drawing, whatever its parents do.</summary>
    public void MoveTo(Vector2 place)
    {
        if (Parent == null)
            Move = place - At;
        else if (data.IsUpright)
            Move = place - Vector2.Transform(At, Parent.Matrix);
        else if (Matrix3x2.Invert(Parent.Matrix, out var inverse))
            Move = Vector2.Transform(place, inverse) - At;
    }

    internal void UpdateMatrix()
    {
        var own = MatrixOf(At, Angle, companion == null ? Move : Move + companion.Move * data.With!.Value.Share, Scale);
        if (Parent == null)
            Matrix = own;
        else if (data.IsUpright)
            Matrix = own * Matrix3x2.CreateTranslation(Vector2.Transform(At, Parent.Matrix) - At);
        else
            Matrix = own * Parent.Matrix;
    }

    /// <summary>Scales about the joint, then turns about it, then moves.</summary>
    internal static Matrix3x2 MatrixOf(Vector2 joint, float angle, Vector2 move, Vector2 scale)
    {
        var (sin, cos) = angle == 0 ? (0f, 1f) : MathF.SinCos(angle * Maths.DegreesToRadians);
        var own = new Matrix3x2(scale.X * cos, scale.X * sin, -scale.Y * sin, scale.Y * cos, 0, 0);
        own.Translation = joint + move - Vector2.Transform(joint, own);
        return own;
    }

    public override string ToString() => Name;
}
