using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>How a strip lies by itself: how much it has of each pose. What comes later in <see cref="HairPose"/> covers the rest.</summary>
public sealed class HairStripPoseController
{
    private readonly BonesHolder bonesHolder;
    private readonly IReadOnlyList<PoseData> poses;
    private readonly float[] shares = new float[(int)HairPose.Wet + 1];
    private Tween poseTween;

    /// <param name="poses">In the order of their names.</param>
    public HairStripPoseController(BonesHolder bonesHolder, IReadOnlyList<PoseData> poses)
    {
        (this.bonesHolder, this.poses) = (bonesHolder, poses);
        shares[(int)HairPose.Tangled] = 1;
        Lie();
    }

    /// <summary>From 0 to 1.</summary>
    public float this[HairPose pose]
    {
        get => shares[(int)pose];
        set
        {
            shares[(int)pose] = value;
            Lie();
        }
    }

    public bool TryFindPoseByIdentifier(HairPose pose, [NotNullWhen(true)] out PoseData? data)
    {
        data = poses.FirstOrDefault(each => each.PoseIdentifier == pose);
        if (data == null)
            ConsoleLogger.LogWarning($"A strip of hair has no pose {pose}, only {string.Join(", ", poses.Select(static each => each.PoseIdentifier))}.");
        return data != null;
    }

    /// <summary>A strip that moves gets there by itself. One that is still takes these seconds, and goes a little too far.</summary>
    public void AnimateToPose(HairPose pose, float animationDuration)
    {
        poseTween.Stop();
        if (!TryFindPoseByIdentifier(pose, out _))
            return;
        Approach(pose, 1);
        float[] from = [.. bonesHolder.Bones];
        if (animationDuration <= 0)
            Turn(1);
        else
            Motion.Of(animationDuration, Ease.OutBack, Turn).Play(ref poseTween);

        void Turn(float share)
        {
            for (var i = 0; i < from.Length; i++)
                bonesHolder.Bones[i] = Maths.Lerp(from[i], bonesHolder.DefaultRotations[i], share);
        }
    }

    /// <summary>Comes nearer to a pose. Wet hair stays wet.</summary>
    /// <param name="step">1 for all of the way.</param>
    public void Approach(HairPose pose, float step)
    {
        Approach(shares, pose, step);
        Lie();
    }

    /// <returns>Degrees between a bone and where it would lie in a pose.</returns>
    public float AngleTo(HairPose pose, int bone)
    {
        Span<float> there = stackalloc float[shares.Length];
        shares.CopyTo(there);
        Approach(there, pose, 1);
        return Rotation(bone, there) - bonesHolder.DefaultRotations[bone];
    }

    /// <summary>Lies as another strip does, each in its own way.</summary>
    public void Follow(HairStripPoseController other)
    {
        other.shares.CopyTo(shares, 0);
        Lie();
    }

    private static void Approach(Span<float> shares, HairPose pose, float step)
    {
        Move(ref shares[(int)HairPose.Combed], pose == HairPose.Tangled ? 0 : 1);
        Move(ref shares[(int)HairPose.Styled], pose == HairPose.Styled ? 1 : 0);
        if (pose == HairPose.Wet)
            Move(ref shares[(int)HairPose.Wet], 1);

        void Move(ref float share, float to) => share += Math.Clamp(to - share, -step, step);
    }

    private void Lie()
    {
        for (var i = 0; i < BonesHolder.Count; i++)
            bonesHolder.DefaultRotations[i] = Rotation(i, shares);
        var scale = 1f;
        for (var i = 0; i < poses.Count; i++)
            scale = Maths.Lerp(scale, poses[i].LocalScale, shares[(int)poses[i].PoseIdentifier]);
        bonesHolder.Scale = scale;
    }

    private float Rotation(int bone, ReadOnlySpan<float> shares)
    {
        var rotation = 0f;
        for (var i = 0; i < poses.Count; i++)
            rotation = Maths.Lerp(rotation, poses[i].LocalRotations[bone], shares[(int)poses[i].PoseIdentifier]);
        return rotation;
    }
}
