namespace Wumbles.Engine;

/// <summary>Several movements, one after the other or together.</summary>
internal sealed class MotionList : Motion
{
    private readonly Motion[] parts;
    private readonly float[] starts;
    private readonly bool[] begun;
    private Node? home;
    private float last = -1;

    public MotionList(Motion[] parts, bool inSequence)
    {
        this.parts = parts;
        starts = new float[parts.Length];
        begun = new bool[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            starts[i] = inSequence ? Length : 0;
            Length = MathF.Max(Length, starts[i] + parts[i].Length);
        }
    }

    public override float Length { get; }

    /// <summary>
    /// When one of those is gone that it still has to move, or the scene of those it has moved. One that was eaten on
    /// the way is no reason: the rest may be what the game waits for.
    /// </summary>
    internal override bool IsOrphaned
    {
        get
        {
            for (var i = 0; i < parts.Length; i++)
            {
                if (!IsDone(i) && parts[i].IsOrphaned)
                    return true;
            }
            return Existence.IsGone(home);
        }
    }

    internal override Node? Home
    {
        get
        {
            foreach (var part in parts)
            {
                if (part.Home is { } found)
                    return found;
            }
            return null;
        }
    }

    protected internal override void Begin()
    {
        last = -1;
        home = Home;
        Array.Clear(begun);
    }

    /// <summary>Puts everything back to where this list found it, for another pass.</summary>
    public void Restart()
    {
        Seek(0, 0);
        last = -1;
    }

    protected internal override void Seek(float time, int pass)
    {
        if (time >= last)
        {
            for (var i = 0; i < parts.Length; i++)
            {
                if (time < starts[i] || IsDone(i))
                    continue;
                if (!begun[i])
                    parts[i].Begin();
                begun[i] = true;
                parts[i].Seek(MathF.Min(time - starts[i], parts[i].Length), pass);
            }
        }
        else
        {
            for (var i = parts.Length - 1; i >= 0; i--)
            {
                if (begun[i] && parts[i] is not MotionCall && time < starts[i] + parts[i].Length && last >= starts[i])
                    parts[i].Seek(MathF.Max(time - starts[i], 0), pass);
            }
        }
        last = time;
    }

    private bool IsDone(int part) => begun[part] && last >= starts[part] + parts[part].Length;
}
