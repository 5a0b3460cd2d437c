using System.Numerics;

namespace Wumbles.Engine;

/// <summary>A loose part, such as an ear, that swings after the one it grows from.</summary>
/// <param name="Turn">How much it lags behind turns.</param>
/// <param name="Lift">Degrees of lag for each unit that its joint is lifted.</param>
internal readonly record struct Trail(int Bone, float Turn, float Lift);

/// <summary>Works out the swing of loose parts once for a clip, so that playing it costs no more than other keys.</summary>
internal static class Trails
{
    private const int StepsPerSecond = 60;
    private const int StepsPerKey = 3;
    private const float Stiffness = 180;
    private const float Damping = 11;
    private const float Most = 26;

    public static BoneKeys[] Work(Figure figure, Clip clip)
    {
        var steps = Math.Max(2, (int)MathF.Round(clip.Seconds * StepsPerSecond));
        var pull = Pull(figure, clip, steps);
        return [.. figure.Trails.Select((trail, i) => new BoneKeys(trail.Bone, Channel.Rotate, Swing(pull[i], clip)))];
    }

    /// <summary>For each loose part and moment: how its joint stands, as one angle.</summary>
    private static float[][] Pull(Figure figure, Clip clip, int steps)
    {
        var result = figure.Trails.Select(_ => new float[steps + 1]).ToArray();
        var pose = new Pose(figure.Bones.Count, figure.Slots.Count);
        var places = new Matrix3x2[figure.Bones.Count];
        var turns = new float[figure.Trails.Count];
        for (var step = 0; step <= steps; step++)
        {
            pose.Rest(figure);
            clip.Apply(clip.Seconds * step / steps, pose);
            for (var i = 0; i < places.Length; i++)
            {
                var own = Bone.MatrixOf(figure.Bones[i].At, pose.Angles[i], pose.Moves[i], pose.Scales[i]);
                places[i] = figure.Bones[i].Parent < 0 ? own : own * places[figure.Bones[i].Parent];
            }
            for (var i = 0; i < result.Length; i++)
            {
                var bone = figure.Bones[figure.Trails[i].Bone];
                var above = places[bone.Parent];
                var lift = bone.At.Y - Vector2.Transform(bone.At, above).Y;
                var turn = MathF.Atan2(above.M12, above.M11) / Maths.DegreesToRadians;
                turns[i] += MathF.IEEERemainder(turn - turns[i], 360); // goes on past half a turn
                result[i][step] = turns[i] * figure.Trails[i].Turn + lift * figure.Trails[i].Lift;
            }
        }
        return result;
    }

    private static BoneKey[] Swing(float[] pull, Clip clip)
    {
        var steps = pull.Length - 1;
        var keys = new List<BoneKey>();
        var (angle, speed) = (0f, 0f);
        const float dt = 1f / StepsPerSecond;
        // A loop is gone through twice, so that its start continues its end.
        for (var step = clip.Loops ? -steps : 0; step <= steps; step++)
        {
            var at = (step + steps) % steps;
            if (step == steps)
                at = steps;
            if (step >= 0 && (step % StepsPerKey == 0 || step == steps))
                keys.Add(new(clip.Seconds * step / steps, new(Math.Clamp(angle, -Most, Most), 0), Ease.Linear));
            var before = at > 0 ? pull[at - 1] : clip.Loops ? pull[steps - 1] : pull[0];
            var after = at < steps ? pull[at + 1] : clip.Loops ? pull[1] : pull[steps];
            var push = (after - 2 * pull[at] + before) / (dt * dt);
            speed += (-Stiffness * angle - Damping * speed - push) * dt;
            angle += speed * dt;
        }
        // Ends meet: a loop exactly, other clips in the rest pose.
        var gap = (clip.Loops ? keys[0].Value : default) - keys[^1].Value;
        return [.. keys.Select(key => key with { Value = key.Value + gap * MathF.Pow(key.Time / clip.Seconds, 4) })];
    }
}
