using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Keeps its object on a figure's bone.</summary>
public sealed class BoneFollower : Component
{
    private Bone? bone;

    public required SkeletonRenderer Figure { get; init; }

    public required string Bone { get; init; }

    /// <summary>Turns with the bone, too.</summary>
    public bool Turns { get; init; }

    /// <summary>Is squeezed with the bone, too, as hair is with a head.</summary>
    public bool Stretches { get; init; }

    protected internal override void OnEnabled()
    {
        bone = Figure.Skeleton.FindBone(Bone);
        if (bone == null)
            Log.Warning($"{this}: {Figure.Figure} has no bone '{Bone}'.");
        Figure.Posed += Follow;
    }

    protected internal override void OnDisabled() => Figure.Posed -= Follow;

    /// <summary>At once, and not only with the next pose.</summary>
    public void Follow()
    {
        if (bone == null)
            return;
        Node.WorldPosition = Figure.PlaceOf(bone) with { Z = Node.WorldPosition.Z };
        var matrix = bone.Matrix;
        if (Stretches)
            Node.Scale = new(new Vector2(matrix.M11, matrix.M12).Length(), new Vector2(matrix.M21, matrix.M22).Length(), 1);
        if (!Turns)
            return;
        Node.WorldAngle = Figure.Node.WorldAngle - MathF.Atan2(matrix.M12, matrix.M11) / Maths.DegreesToRadians;
    }
}
