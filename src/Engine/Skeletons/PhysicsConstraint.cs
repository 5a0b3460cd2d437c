using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// How a loose part of one figure, such as an ear, swings after the rest. As long as nobody has changed it the clips do that, and
/// it costs nothing; from then on the part swings by itself.
/// </summary>
public sealed class PhysicsConstraint(Bone bone)
{
    private const float StepSeconds = 1f / 60;
    private const float LeastShare = 0.02f; // of the swing that is left after a second without any damping
    private const float Most = 60; // degrees

    private float swing;
    private float speed;
    private float parentAngle;
    private bool isChanged;

    public string Name => bone.Name;

    /// <summary>The larger, the lighter the part is.</summary>
    public float MassInverse { get; private set; } = 1;

    /// <summary>With more of it, it comes to rest sooner. With 0 it swings on for long.</summary>
    public float Damping { get; private set; } = 1;

    /// <summary>Pulls its end down.</summary>
    public float Gravity { get; private set; }

    /// <summary>Pushes its end to the right.</summary>
    public float Wind { get; private set; }

    /// <summary>How strongly it wants back to its place.</summary>
    public float Strength { get; private set; } = 100;

    /// <summary>1: all of its turning is its own. 0: all comes from the clip.</summary>
    public float Mix { get; private set; } = 1;

    /// <summary>Negative values change nothing.</summary>
    public void Change(float massInverse, float damping, float gravity, float wind, float strength, float mix)
    {
        MassInverse = massInverse < 0 ? MassInverse : massInverse;
        Damping = damping < 0 ? Damping : damping;
        Gravity = gravity < 0 ? Gravity : gravity;
        Wind = wind < 0 ? Wind : wind;
        Strength = strength < 0 ? Strength : strength;
        Mix = mix < 0 ? Mix : mix;
        isChanged = true;
    }

    /// <summary>Once in each pose, when the bone from which it grows is in place.</summary>
    /// <returns>False while the clips do it.</returns>
    internal bool Swing()
    {
        if (!isChanged)
            return false;
        var parent = bone.Parent?.Matrix ?? Matrix3x2.Identity;
        var angle = MathF.Atan2(parent.M12, parent.M11) / Maths.DegreesToRadians;
        swing -= MathF.IEEERemainder(angle - parentAngle, 360); // it stays behind
        parentAngle = angle;
        speed += (Gravity * MathF.Sin(-(angle + swing) * Maths.DegreesToRadians) + Wind - Strength * swing) * MassInverse * StepSeconds;
        speed *= MathF.Pow(LeastShare, Damping * StepSeconds);
        swing = Math.Clamp(swing + speed * StepSeconds, -Most, Most);
        bone.Angle = bone.Angle * (1 - Mix) + swing * Mix;
        return true;
    }
}
