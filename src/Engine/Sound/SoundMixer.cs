using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// Brings all sources of a game together in one stream. The game's side counts time in steps; the loudspeaker's side
/// only follows, and goes on by itself while a step takes long. One lock stands between them, never held for long.
/// </summary>
public sealed class SoundMixer
{
    public const int SampleRate = 48000;

    // Steps without a call of Fill after which nobody seems to listen.
    private const int PatienceSteps = 60;

    /// <summary>Music takes ten megabytes a minute, so it goes as soon as nobody plays it. Shorter clips stay for the scene.</summary>
    private const float LongSeconds = 12;

    private readonly Session session = Session.Current;
    private readonly Dictionary<string, SoundGroup> groups = [];
    private readonly List<SoundGroup> groupList = [];
    private readonly List<SoundSource> playing = [];

    private readonly Lock gate = new();
    private readonly List<Voice> voices = [];
    private readonly Stack<Voice> freeVoices = new();
    private int stepsUnheard = PatienceSteps;
    private float master;
    private bool isHeld;

    public SoundMixer()
    {
        session.Stepped += Step;
        session.SceneUnloaded += _ => ReleaseUnheard();
        session.Paused += paused =>
        {
            lock (gate)
                isHeld = paused;
        };
    }

    /// <summary>Of everything.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Seconds on the clock that scheduled starts are told in.</summary>
    public double Now => session.Clock.UnscaledNow;

    /// <summary>True while a loudspeaker takes samples.</summary>
    public bool IsHeard => stepsUnheard < PatienceSteps;

    /// <summary>The group of this name, made when it is first asked for.</summary>
    public SoundGroup Group(string name)
    {
        if (groups.TryGetValue(name, out var group))
            return group;
        group = new(name);
        groupList.Add(group);
        return groups[name] = group;
    }

    /// <summary>Gets clips ready that will be wanted soon. Costs nothing where nobody listens.</summary>
    public void Prepare(SoundClip clip)
    {
        if (IsHeard)
            clip.Prepare();
    }

    /// <summary>For the loudspeaker: the next samples, left and right in turn, 48,000 of each a second. Any thread.</summary>
    public void Fill(Span<float> output)
    {
        output.Clear();
        lock (gate)
        {
            stepsUnheard = 0;
            if (isHeld && master < 0.0001f)
                return;
            for (var i = voices.Count - 1; i >= 0; i--)
            {
                voices[i].Mix(output);
                if (voices[i] is { IsOver: true, IsFree: true })
                    Free(i);
            }
            var target = isHeld ? 0 : Volume;
            for (var i = 0; i + 1 < output.Length; i += 2)
            {
                master += (target - master) * 0.002f;
                output[i] = Limit(output[i] * master);
                output[i + 1] = Limit(output[i + 1] * master);
            }
        }
    }

    /// <summary>What plays now, loops and music included.</summary>
    public IReadOnlyList<SoundSource> Playing => playing;

    /// <summary>False while a sound is still being decoded: a recording that is faster than time has to wait.</summary>
    public bool IsReady
    {
        get
        {
            lock (gate)
                return voices.TrueForAll(static voice => voice.IsOver || voice.Clip.Samples is null or { IsReady: true });
        }
    }

    /// <summary>In place of a loudspeaker, for those who measure: one kind of sounds apart from all others.</summary>
    public void Record(Span<float> chosen, Span<float> others, Func<SoundGroup?, bool> isChosen)
    {
        chosen.Clear();
        others.Clear();
        lock (gate)
        {
            stepsUnheard = 0;
            for (var i = voices.Count - 1; i >= 0; i--)
            {
                voices[i].Mix(isChosen(voices[i].Group) ? chosen : others);
                if (voices[i] is { IsOver: true, IsFree: true })
                    Free(i);
            }
        }
    }

    // Leaves quiet sounds alone and bends loud ones, so that many at once never crackle.
    private static float Limit(float sample)
    {
        const float bend = 0.75f;
        var size = MathF.Abs(sample);
        return size <= bend ? sample : MathF.CopySign(bend + (1 - bend) * MathF.Tanh((size - bend) / (1 - bend)), sample);
    }

    internal void Started(SoundSource source)
    {
        if (!source.IsListed)
            playing.Add(source);
        source.IsListed = true;
        Prepare(source.Clip!);
    }

    internal void Stopped(SoundSource source)
    {
        if (source.Voice is not { } voice)
            return;
        source.Voice = null;
        lock (gate)
            voice.IsStopping = voice.IsFree = true;
    }

    internal void Exchange(SoundSource source)
    {
        Prepare(source.Clip!);
        lock (gate)
        {
            var old = source.Voice!;
            source.Voice = TakeVoice();
            source.Voice.TakeOver(old, source.Clip!);
            old.IsStopping = old.IsFree = true;
        }
    }

    internal void Join(SoundSource source, SoundSource other)
    {
        if (other.Voice == null)
            return; // both start with the end of this step
        lock (gate)
        {
            source.Voice = TakeVoice();
            source.Voice.TakeOver(other.Voice, source.Clip!);
        }
    }

    private void Step()
    {
        stepsUnheard = Math.Min(stepsUnheard + 1, PatienceSteps);
        for (var i = 0; i < groupList.Count; i++)
            groupList[i].Step();
        if (playing.Count == 0 && voices.Count == 0)
            return;
        lock (gate)
        {
            var kept = 0;
            for (var i = 0; i < playing.Count; i++)
            {
                var source = playing[i];
                if (source.IsPlaying && source.Step())
                {
                    Tell(source);
                    playing[kept++] = source;
                    continue;
                }
                source.IsListed = false;
                if (source.Voice != null)
                    source.Voice.IsFree = true; // the loudspeaker is a little behind and plays the rest
                source.Voice = null;
            }
            playing.RemoveRange(kept, playing.Count - kept);
            for (var i = IsHeard ? -1 : voices.Count - 1; i >= 0; i--)
            {
                if (voices[i].IsFree)
                    Free(i);
            }
        }
    }

    private void Tell(SoundSource source)
    {
        var isNew = source.Voice == null;
        var voice = source.Voice ??= TakeVoice();
        var (near, pan) = Hear(source);
        var volume = source.IsMuted ? 0 : source.Volume * near * (source.Group?.Volume ?? 1);
        voice.TargetLeft = volume * MathF.Min(1, 1 - pan);
        voice.TargetRight = volume * MathF.Min(1, 1 + pan);
        voice.Speed = Math.Max(source.Pitch, 0);
        voice.Group = source.Group;
        if (isNew)
            voice.Start(source.Clip!, source.Frame, source.LeadSeconds);
        else if (!IsHeard)
            voice.Follow(source.Clip!, source.Frame, source.LeadSeconds);
        if (voice.Clip == source.Clip) // otherwise it is on its way from one clip to the next
            (voice.Loop, voice.Next) = (source.Loop, source.Next);
        if (IsHeard)
            source.Clip!.Prepare();
    }

    /// <summary>A game has hundreds of spoken lines; the next scene wants others.</summary>
    private void ReleaseUnheard()
    {
        lock (gate)
        {
            foreach (var clip in session.Get<SoundLibrary>().Opened)
            {
                if (!voices.Exists(voice => voice.Clip == clip || voice.Next == clip))
                    clip.Release();
            }
        }
    }

    private Voice TakeVoice()
    {
        var voice = freeVoices.TryPop(out var free) ? free : new Voice();
        voices.Add(voice);
        return voice;
    }

    private (float Near, float Pan) Hear(SoundSource source)
    {
        if (!source.Place.Exists())
            return (1, source.Pan);
        // Half the way to the side is enough: small speakers stand close together.
        if (source.Place.Rect != null)
            return (1, Math.Clamp(source.Pan + source.Place.WorldPosition.X / session.Screen.Width - 0.5f, -1, 1));
        if (session.MainCamera is not { } ears)
            return (1, source.Pan);
        var offset = (source.Place.WorldPosition - ears.Node.WorldPosition).XY();
        var view = new Vector2(ears.Size * ears.Aspect, ears.Size);
        var beyond = Vector2.Max(Vector2.Abs(offset) - view, default).Length();
        var near = 1 - Math.Clamp(beyond / MathF.Max(source.Reach, 0.001f), 0, 1);
        return (near * near * (3 - 2 * near), Math.Clamp(source.Pan + 0.5f * offset.X / view.X, -1, 1));
    }

    private void Free(int index)
    {
        var voice = voices[index];
        voices[index] = voices[^1];
        voices.RemoveAt(voices.Count - 1);
        var clip = voice.Clip;
        for (var i = 0; i < voices.Count; i++)
        {
            if (voices[i].Clip == clip)
                clip = null;
        }
        if (clip?.Length >= LongSeconds)
            clip.Release();
        voice.Clip = null!;
        freeVoices.Push(voice);
    }
}
