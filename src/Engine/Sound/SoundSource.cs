namespace Wumbles.Engine;

/// <summary>
/// Plays one clip at a time. Its place in the clip is counted in steps of the game, so it ends at the same moment
/// whether or not there is a loudspeaker.
/// </summary>
public sealed class SoundSource
{
    private readonly SoundMixer mixer = Session.Current.Get<SoundMixer>();
    private SoundClip? clip;
    private double frame;
    private double lead; // steps until a scheduled start, not always whole
    private bool isFresh;

    internal Voice? Voice;
    internal SoundClip? Next;
    internal bool IsListed;

    /// <summary>Taking another clip stops the one that plays.</summary>
    public SoundClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            Stop();
            clip = value;
            frame = 0;
        }
    }

    public float Volume { get; set; } = 1;

    /// <summary>Speed and height together: 2 is an octave up and half as long.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>From -1, left, to 1, right.</summary>
    public float Pan { get; set; }

    public bool Loop { get; set; }

    public bool IsMuted { get; set; }

    public SoundGroup? Group { get; set; }

    /// <summary>Where it is heard from; null is everywhere. What is in the picture is heard in full.</summary>
    public Node? Place { get; set; }

    /// <summary>How far beyond the picture it can still be heard, in world units.</summary>
    public float Reach { get; set; } = 2;

    /// <summary>Also true while it waits for a scheduled start.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds from the start of the clip.</summary>
    public float Time
    {
        get => clip == null ? 0 : (float)(frame / clip.SampleRate);
        set => Position = clip == null ? 0 : (int)(value * clip.SampleRate);
    }

    /// <summary>Samples from the start of the clip.</summary>
    public int Position
    {
        get => (int)frame;
        set
        {
            frame = clip == null ? 0 : Math.Clamp(value, 0, clip.Frames - 1);
            mixer.Stopped(this); // fades out at the old place, and with the next step in at the new one
        }
    }

    /// <summary>From the start, or from the place that was set while it stood still.</summary>
    public void Play() => PlayAt(0);

    /// <param name="time">On the clock of <see cref="SoundMixer.Now"/>. Sources with the same time start together.</param>
    public void PlayAt(double time)
    {
        if (clip == null)
            return;
        if (IsPlaying)
            Stop();
        IsPlaying = isFresh = true;
        Next = null;
        lead = Math.Max(0, (time - mixer.Now) * Clock.StepsPerSecond);
        mixer.Started(this);
    }

    /// <summary>Starts at the place where another source is, and stays with it, sample for sample.</summary>
    public void PlayWith(SoundSource other)
    {
        if (clip == null || !other.IsPlaying)
            return;
        Play();
        isFresh = false;
        frame = other.frame % clip.Frames;
        lead = other.lead;
        mixer.Join(this, other);
    }

    /// <summary>Goes on with another clip, looping, at the very end of this one.</summary>
    public void Then(SoundClip next)
    {
        Next = next;
        mixer.Prepare(next);
    }

    /// <summary>The next start is from the beginning.</summary>
    public void Stop()
    {
        if (IsPlaying)
        {
            IsPlaying = false;
            mixer.Stopped(this);
        }
        frame = 0;
    }

    /// <summary>Goes on at the same place in another clip: for layers of one piece that must stay in step.</summary>
    public void Exchange(SoundClip other)
    {
        clip = other;
        frame = Math.Min(frame, other.Frames - 1);
        if (Voice != null)
            mixer.Exchange(this);
    }

    internal double Frame => frame;

    internal double LeadSeconds => lead * Clock.StepSeconds;

    /// <returns>False when the clip has ended.</returns>
    internal bool Step()
    {
        if (isFresh)
        {
            isFresh = false; // started within this step: its time runs from the step's end
            return true;
        }
        var steps = 1.0;
        if (lead > 0)
        {
            steps -= lead;
            lead = Math.Max(0, lead - 1);
            if (steps <= 0)
                return true;
        }
        frame += steps * Math.Max(Pitch, 0) * clip!.SampleRate / Clock.StepsPerSecond;
        // A length of 90 steps shall end with the 90th, whatever the last bit of the sum says.
        if (frame < clip.Frames - 0.5)
            return true;
        if (Next != null)
        {
            frame = Math.Max(0, frame - clip.Frames) * Next.SampleRate / clip.SampleRate;
            clip = Next;
            Next = null;
            Loop = true;
        }
        if (Loop)
        {
            frame %= clip.Frames;
            return true;
        }
        frame = 0;
        IsPlaying = false;
        return false;
    }
}
