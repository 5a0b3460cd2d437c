using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Where an object is. Smaller z is nearer; turns are in degrees, positive z against the clock.</summary>
public sealed partial class Node
{
    private Vector3 position;
    private Vector3 angles;
    private Vector3 scale = Vector3.One;
    private Matrix3x2 worldMatrix = Matrix3x2.Identity;
    private float worldDepth;
    private bool moved = true;

    /// <summary>The frame of an object of the user interface, if it has one.</summary>
    public UiRect? Rect { get; internal set; }

    public Vector3 Position
    {
        get => position;
        set
        {
            if (position == value)
                return;
            position = value;
            MarkMoved();
        }
    }

    /// <summary>
    /// Turns about the three axes. The view has no perspective, so a turn about x or y only makes a flat thing
    /// narrower, and by 180 degrees shows it mirrored.
    /// </summary>
    public Vector3 Angles
    {
        get => angles;
        set
        {
            if (angles == value)
                return;
            angles = value;
            MarkMoved();
        }
    }

    /// <summary>The turn in the plane.</summary>
    public float Angle
    {
        get => angles.Z;
        set => Angles = angles with { Z = value };
    }

    public Vector3 Scale
    {
        get => scale;
        set
        {
            if (scale == value)
                return;
            scale = value;
            MarkMoved();
        }
    }

    public float X
    {
        get => position.X;
        set => Position = position with { X = value };
    }

    public float Y
    {
        get => position.Y;
        set => Position = position with { Y = value };
    }

    public float Z
    {
        get => position.Z;
        set => Position = position with { Z = value };
    }

    /// <summary>From this object's own units to the world's (for the user interface: the screen's).</summary>
    public Matrix3x2 WorldMatrix
    {
        get
        {
            if (moved)
                UpdateWorld();
            return worldMatrix;
        }
    }

    public Vector3 WorldPosition
    {
        get
        {
            if (moved)
                UpdateWorld();
            return new(worldMatrix.M31, worldMatrix.M32, worldDepth);
        }
        set => Position = Parent == null ? value : Parent.ToLocal(value);
    }

    public float WorldAngle
    {
        get
        {
            var turn = 0f;
            for (var node = this; node != null; node = node.Parent)
                turn += node.angles.Z;
            return turn;
        }
        set => Angle = value - (Parent?.WorldAngle ?? 0);
    }

    /// <summary>The sizes of all objects above, multiplied.</summary>
    public Vector3 WorldScale
    {
        get
        {
            var result = scale;
            for (var node = Parent; node != null; node = node.Parent)
                result *= node.scale;
            return result;
        }
    }

    public void SetWorldScale(Vector3 value)
    {
        var above = Parent?.WorldScale ?? Vector3.One;
        Scale = new(Divide(value.X, above.X), Divide(value.Y, above.Y), Divide(value.Z, above.Z));
        static float Divide(float a, float b) => b == 0 ? a : a / b;
    }

    public Vector3 ToWorld(Vector3 local)
    {
        var flat = Vector2.Transform(local.XY(), WorldMatrix);
        return new(flat, worldDepth + local.Z);
    }

    public Vector3 ToLocal(Vector3 world)
    {
        var matrix = WorldMatrix;
        // An object of size zero has no inverse; its own middle is as good an answer as any.
        var flat = Matrix3x2.Invert(matrix, out var inverse) ? Vector2.Transform(world.XY(), inverse) : default;
        return new(flat, world.Z - worldDepth);
    }

    internal void MarkMoved()
    {
        if (moved)
            return;
        moved = true;
        for (var i = 0; i < children.Count; i++)
            children[i].MarkMoved();
    }

    private void UpdateWorld()
    {
        var x = scale.X;
        var y = scale.Y;
        if (angles.Y != 0)
            x *= MathF.Cos(angles.Y * Maths.DegreesToRadians);
        if (angles.X != 0)
            y *= MathF.Cos(angles.X * Maths.DegreesToRadians);
        var (sin, cos) = angles.Z == 0 ? (0f, 1f) : MathF.SinCos(angles.Z * Maths.DegreesToRadians);
        var local = new Matrix3x2(x * cos, x * sin, -y * sin, y * cos, position.X, position.Y);
        if (Parent == null)
        {
            worldMatrix = local;
            worldDepth = position.Z;
        }
        else
        {
            worldMatrix = local * Parent.WorldMatrix;
            worldDepth = Parent.worldDepth + position.Z;
        }
        moved = false;
    }
}
