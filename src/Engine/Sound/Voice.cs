namespace Wumbles.Engine;

/// <summary>What the loudspeaker hears of one start of a source. Belongs to the mixer's lock.</summary>
internal sealed class Voice
{
    // Volumes glide by this share of the way each sample: a few milliseconds, short to the ear but no click.
    private const float Glide = 1 / 240f;
    private const float Inaudible = 1 / 4000f;

    // Both ends of a sound are rounded off over a millisecond, which keeps the snap of a pop.
    private const int EdgeFrames = 48;

    private double frame;
    private double delay;
    private float left;
    private float right;
    private int age;

    public SoundClip Clip = null!;

    public SoundGroup? Group;

    /// <summary>Goes on with this one, looping, when the clip ends.</summary>
    public SoundClip? Next;

    public float TargetLeft;
    public float TargetRight;
    public double Speed;
    public bool Loop;
    public bool IsStopping;
    public bool IsOver;

    /// <summary>Its source has let go of it, so it may serve another one when it is over.</summary>
    public bool IsFree;

    public void Start(SoundClip clip, double atFrame, double delaySeconds)
    {
        Clip = clip;
        Next = null;
        frame = atFrame;
        delay = Math.Round(delaySeconds * SoundMixer.SampleRate);
        left = TargetLeft;
        right = TargetRight;
        age = 0;
        IsStopping = IsOver = IsFree = false;
    }

    /// <summary>While nobody listens, it keeps to the place that the game believes in.</summary>
    public void Follow(SoundClip clip, double atFrame, double delaySeconds)
    {
        Clip = clip;
        frame = atFrame;
        delay = Math.Round(delaySeconds * SoundMixer.SampleRate);
    }

    /// <summary>Starts where another one is being heard.</summary>
    public void TakeOver(Voice other, SoundClip clip)
    {
        TargetLeft = other.TargetLeft;
        TargetRight = other.TargetRight;
        Speed = other.Speed;
        Loop = other.Loop;
        if (other.Next == null)
            Start(clip, Math.Min(other.frame, clip.Frames - 1), other.delay / SoundMixer.SampleRate);
        else // the loudspeaker still plays the introduction: join where it ends
            Start(clip, 0, (other.Clip.Frames - other.frame) / (other.Clip.SampleRate * Math.Max(other.Speed, 0.01)));
    }

    public void Mix(Span<float> output)
    {
        if (IsOver)
            return;
        var at = 0;
        if (delay > 0)
        {
            var wait = (int)Math.Min(delay, output.Length / 2);
            delay -= wait;
            at = wait * 2;
            if (IsStopping)
                IsOver = true;
        }
        while (at < output.Length && !IsOver)
            at = MixClip(output, at);
        if (IsStopping && left < Inaudible && right < Inaudible)
            IsOver = true;
    }

    /// <returns>Where it stopped: at the end of the output or of the clip.</returns>
    private int MixClip(Span<float> output, int from)
    {
        var step = Speed * Clip.SampleRate / SoundMixer.SampleRate;
        var samples = Clip.Samples;
        if (samples == null)
            return Skip(output.Length, from, step);

        var frames = Clip.Frames;
        var first = 0; // of the page
        short[]? page = null;
        var stereo = samples.Channels == 2;
        var targetLeft = IsStopping ? 0 : TargetLeft;
        var targetRight = IsStopping ? 0 : TargetRight;
        var fadesOut = !Loop && Next == null;
        for (var i = from; i < output.Length; i += 2)
        {
            var whole = (int)frame;
            if (page == null || whole - first >= SoundSamples.PageFrames)
            {
                first = whole - whole % SoundSamples.PageFrames;
                page = samples.Turn(whole / SoundSamples.PageFrames);
                // Not decoded yet. Music keeps time with the game; anything else can wait to be heard whole.
                if (page == null)
                    return fadesOut ? output.Length : Skip(output.Length, i, step);
            }
            var part = (float)(frame - whole);
            left += (targetLeft - left) * Glide;
            right += (targetRight - right) * Glide;
            var edge = age < EdgeFrames ? age++ / (float)EdgeFrames : 1;
            if (fadesOut && frames - whole < EdgeFrames)
                edge *= (frames - whole) / (float)EdgeFrames;
            if (stereo)
            {
                output[i] += Between(page, whole - first, 2, 0, part) * left * edge;
                output[i + 1] += Between(page, whole - first, 2, 1, part) * right * edge;
            }
            else
            {
                var sample = Between(page, whole - first, 1, 0, part) * edge;
                output[i] += sample * left;
                output[i + 1] += sample * right;
            }
            frame += step;
            if (frame >= frames)
            {
                TurnOver();
                return i + 2;
            }
        }
        return output.Length;
    }

    private int Skip(int end, int from, double step)
    {
        if (IsStopping)
            IsOver = true;
        frame += (end - from) / 2 * step;
        if (frame >= Clip.Frames)
            TurnOver();
        return end;
    }

    private void TurnOver()
    {
        if (Next != null)
        {
            frame = (frame - Clip.Frames) * Next.SampleRate / Clip.SampleRate;
            Clip = Next;
            Next = null;
            Loop = true;
        }
        else if (!Loop)
        {
            IsOver = true;
        }
        frame %= Clip.Frames;
    }

    // A curve through four neighbours. Straight lines would make voices hiss when their pitch changes.
    private static float Between(short[] page, int at, int channels, int channel, float part)
    {
        var index = (at + SoundSamples.Lead) * channels + channel;
        var b = page[index];
        if (part == 0)
            return b / 32768f;
        float a = page[index - channels], c = page[index + channels], d = page[index + 2 * channels];
        var slope = (c - a) / 2;
        var bend = a - 2.5f * b + 2 * c - d / 2;
        var twist = (d - a) / 2 + 1.5f * (b - c);
        return (((twist * part + bend) * part + slope) * part + b) / 32768f;
    }
}
