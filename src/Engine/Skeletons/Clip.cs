using System.Numerics;

namespace Wumbles.Engine;

internal enum Channel
{
    Rotate,
    Move,
    Scale,
}

/// <summary>One channel of one bone. The ease shapes the way to its key.</summary>
internal readonly record struct BoneKey(float Time, Vector2 Value, Ease Ease);

internal sealed record BoneKeys(int Bone, Channel Channel, BoneKey[] Keys)
{
    public Vector2 At(float time)
    {
        var keys = Keys;
        if (time <= keys[0].Time)
            return keys[0].Value;
        if (time >= keys[^1].Time)
            return keys[^1].Value;
        var (before, after) = (0, keys.Length - 1);
        while (after - before > 1)
        {
            var middle = (before + after) / 2;
            if (keys[middle].Time <= time)
                before = middle;
            else
                after = middle;
        }
        ref var from = ref keys[before];
        ref var to = ref keys[after];
        return Vector2.Lerp(from.Value, to.Value, Eases.At(to.Ease, (time - from.Time) / (to.Time - from.Time)));
    }
}

internal sealed record SlotKeys(int Slot, (float Time, bool Shown)[] Keys)
{
    public bool At(float time)
    {
        var shown = Keys[0].Shown;
        foreach (var key in Keys)
        {
            if (key.Time > time)
                break;
            shown = key.Shown;
        }
        return shown;
    }
}

/// <param name="Until">Zero for a motion that runs to its own end.</param>
/// <param name="Fade">Seconds in which it comes (a little too far at first, as living things move) and goes.</param>
internal readonly record struct Include(Clip Motion, float Start, float Strength, float Until, float Fade)
{
    public float Speed { get; private init; } = 1;

    /// <summary>A motion that repeats in a looping clip is made a little faster or slower, so that its end meets its start.</summary>
    public Include Fitted(float clipSeconds) => !Motion.Loops || Until > 0 || Motion.Seconds >= clipSeconds
        ? this
        : this with { Speed = Motion.Seconds * MathF.Round(clipSeconds / Motion.Seconds) / clipSeconds };

    public float StrengthAt(float time)
    {
        if (Until <= 0)
            return Strength;
        if (time - Start < Fade)
            return Strength * Eases.At(Ease.OutBack, Eases.At(Ease.InOutSine, (time - Start) / Fade));
        return Until - time < Fade ? Strength * Eases.At(Ease.InOutSine, (Until - time) / Fade) : Strength;
    }
}

public readonly record struct ClipEvent(float Time, string Name);

/// <summary>A movement of a figure, or a small motion that others include.</summary>
public sealed class Clip
{
    private BoneKeys[] bones;
    private readonly SlotKeys[] slots;
    private readonly Include[] includes;
    private readonly bool trails;
    private (int Bone, Channel Channel)[] touched;
    private bool isReady;

    internal Clip(string name, float seconds, bool loops, BoneKeys[] bones, SlotKeys[] slots, Include[] includes, ClipEvent[] events, bool trails)
    {
        Name = name;
        Seconds = seconds;
        Loops = loops;
        this.bones = bones;
        this.slots = slots;
        this.includes = loops ? [.. includes.Select(include => include.Fitted(seconds))] : includes;
        Events = events;
        this.trails = trails;
        touched = [.. bones.Select(keys => (keys.Bone, keys.Channel)).Concat(includes.SelectMany(include => include.Motion.touched)).Distinct()];
    }

    public string Name { get; }

    public float Seconds { get; }

    /// <summary>Made to be repeated: its end joins its start.</summary>
    public bool Loops { get; }

    public IReadOnlyList<ClipEvent> Events { get; }

    /// <summary>Works out, before it is first played, how loose parts swing after the others.</summary>
    internal void MakeReady(Figure figure)
    {
        if (isReady)
            return;
        isReady = true;
        if (!trails)
            return;
        var swings = Trails.Work(figure, this);
        bones = [.. bones, .. swings];
        touched = [.. touched.Union(swings.Select(keys => (keys.Bone, keys.Channel)))];
    }

    /// <summary>Lays this clip over a pose: what it moves is its own, the rest stays.</summary>
    internal void Apply(float time, Pose pose)
    {
        foreach (var (bone, channel) in touched)
        {
            switch (channel)
            {
                case Channel.Rotate: pose.Angles[bone] = 0; break;
                case Channel.Move: pose.Moves[bone] = default; break;
                default: pose.Scales[bone] = Vector2.One; break;
            }
        }
        Add(time, 1, pose);
    }

    private void Add(float time, float strength, Pose pose)
    {
        foreach (var keys in bones)
        {
            var value = keys.At(time);
            switch (keys.Channel)
            {
                case Channel.Rotate: pose.Angles[keys.Bone] += value.X * strength; break;
                case Channel.Move: pose.Moves[keys.Bone] += value * strength; break;
                default: pose.Scales[keys.Bone] *= Vector2.One + (value - Vector2.One) * strength; break;
            }
        }
        foreach (var keys in slots)
            pose.Shown[keys.Slot] = keys.At(time);
        foreach (var include in includes)
        {
            var own = (time - include.Start) * include.Speed;
            if (own < 0 || include.Until > 0 && time > include.Until || !include.Motion.Loops && own > include.Motion.Seconds)
                continue;
            include.Motion.Add(include.Motion.Loops ? own % include.Motion.Seconds : own, include.StrengthAt(time) * strength, pose);
        }
    }

    /// <summary>The same with left and right exchanged.</summary>
    internal Clip Mirror(string name, Func<int, int> otherBone, Func<int, int> otherSlot) => new(
        name,
        Seconds,
        Loops,
        [.. bones.Select(keys => new BoneKeys(otherBone(keys.Bone), keys.Channel, [.. keys.Keys.Select(key => key with
        {
            Value = keys.Channel == Channel.Scale ? key.Value : key.Value * new Vector2(-1, 1),
        })]))],
        [.. slots.Select(keys => keys with { Slot = otherSlot(keys.Slot) })],
        [.. includes.Select(include => include with { Motion = include.Motion.Mirror(include.Motion.Name, otherBone, otherSlot) })],
        [.. Events],
        trails);

    public override string ToString() => Name;
}
