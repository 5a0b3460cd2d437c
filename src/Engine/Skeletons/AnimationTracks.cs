namespace Wumbles.Engine;

/// <summary>One clip on one track, from when it was set until it has faded out.</summary>
public sealed class TrackEntry
{
    internal TrackEntry(int track, Clip? clip, bool loops, float mixSeconds)
    {
        Track = track;
        Clip = clip;
        Loops = loops;
        MixSeconds = mixSeconds;
    }

    public int Track { get; }

    /// <summary>None for the empty animation, which shows what lies below.</summary>
    public Clip? Clip { get; }

    public bool Loops { get; }

    public float Speed { get; set; } = 1;

    /// <summary>How long the change from the clip before takes.</summary>
    public float MixSeconds { get; set; }

    /// <summary>Since it was set, in the clip's own seconds. Can be set, to begin in the middle.</summary>
    public float Time { get; set; }

    /// <summary>The moment of the clip with which each pass begins.</summary>
    public float Start { get; set; }

    /// <summary>The moment of the clip with which each pass ends; its own end if left out.</summary>
    public float? End { get; set; }

    /// <summary>At the end of each pass.</summary>
    public event Action<TrackEntry>? Completed;

    internal TrackEntry? From { get; set; }

    internal float Mixed { get; set; }

    /// <summary>The moment of the clip that is shown.</summary>
    public float ClipTime => Clip switch
    {
        null => 0,
        _ when !Loops => Start + MathF.Min(Time, Length),
        _ when Length > 0 => Start + Time % Length,
        _ => Start,
    };

    /// <summary>Seconds of one pass.</summary>
    public float Length => Clip == null ? 0 : MathF.Max((End ?? Clip.Seconds) - Start, 0);

    internal void Complete() => Completed?.Invoke(this);
}

/// <summary>
/// The clips that a figure plays: track 0 moves all of it, those above are laid over. A clip follows the one before
/// with a short mix.
/// </summary>
public sealed class AnimationTracks
{
    public const int Count = 3;

    /// <summary>Older clips of a quick succession no longer show.</summary>
    private const int DeepestMix = 3;

    private readonly Figure figure;
    private readonly TrackEntry?[] tracks = new TrackEntry?[Count];
    private readonly Pose[] spare;
    private readonly Blinking? blinking;
    private readonly SteadyFace face;

    internal AnimationTracks(Figure figure)
    {
        this.figure = figure;
        face = new(figure.Slots.Count);
        blinking = figure.Blinks is { } blinks ? new(blinks) : null;
        spare = [.. Enumerable.Range(0, DeepestMix).Select(_ => new Pose(figure.Bones.Count, figure.Slots.Count))];
    }

    public float DefaultMix { get; set; } = 0.15f;

    public event Action<TrackEntry>? Started;

    /// <summary>A clip came to one of its named moments.</summary>
    public event Action<TrackEntry, string>? EventReached;

    public TrackEntry? this[int track] => tracks[track];

    /// <param name="start">With <paramref name="end"/>, for a part of the clip: its moments.</param>
    public TrackEntry Set(int track, string clip, bool loop, float start = 0, float? end = null) => Set(track, figure.Clip(clip), loop, start, end);

    /// <inheritdoc cref="Set(int, string, bool, float, float?)"/>
    public TrackEntry Set(int track, Clip clip, bool loop, float start = 0, float? end = null)
    {
        clip.MakeReady(figure);
        var entry = new TrackEntry(track, clip, loop, DefaultMix) { Start = start, End = end };
        if (track == 0 && tracks[0] == null)
            face.BeginAnew();
        // The first movement starts at once; a layer fades in over what is there.
        Follow(entry, tracks[track] ?? (track == 0 ? null : new(track, null, false, 0)));
        Started?.Invoke(entry);
        return entry;
    }

    /// <summary>Fades to what lies below this track.</summary>
    public void SetEmpty(int track, float mixSeconds)
    {
        if (tracks[track] is { } current)
            Follow(new(track, null, false, mixSeconds), current);
    }

    public void Clear(int track) => tracks[track] = null;

    public void Clear()
    {
        Array.Clear(tracks);
        face.BeginAnew();
    }

    private void Follow(TrackEntry entry, TrackEntry? before)
    {
        entry.From = before;
        tracks[entry.Track] = entry;
        for (var depth = 1; before != null; before = before.From, depth++)
        {
            if (depth == DeepestMix)
                before.From = null;
        }
    }

    internal void Advance(float seconds)
    {
        blinking?.Advance(seconds);
        for (var i = 0; i < Count; i++)
        {
            if (tracks[i] is not { } entry)
                continue;
            for (var from = entry.From; from != null; from = from.From)
                from.Time += seconds * from.Speed;
            entry.Mixed += seconds;
            if (entry.From != null && entry.Mixed >= entry.MixSeconds)
                entry.From = null;
            if (entry.Clip == null)
            {
                if (entry.From == null)
                    tracks[i] = null;
                continue;
            }
            var start = entry.Time;
            entry.Time += seconds * entry.Speed;
            Announce(entry, entry.Clip.Events, start, entry.Time);
        }
    }

    private void Announce(TrackEntry entry, IReadOnlyList<ClipEvent> moments, float start, float end)
    {
        var length = entry.Length;
        if (length <= 0)
            return;
        var pass = MathF.Floor(start / length);
        if (!entry.Loops && pass > 0)
            return;
        for (var offset = pass * length; offset <= end; offset += length)
        {
            for (var i = 0; i < moments.Count; i++)
            {
                var own = moments[i].Time - entry.Start;
                if (own >= 0 && own <= length && offset + own >= start && offset + own < end)
                    EventReached?.Invoke(entry, moments[i].Name);
            }
            if (end >= offset + length)
                entry.Complete();
            if (!entry.Loops)
                return;
        }
    }

    internal void Apply(Pose pose)
    {
        pose.Rest(figure);
        foreach (var entry in tracks)
        {
            if (entry != null)
                Apply(entry, pose, 0);
        }
        blinking?.Apply(pose);
        face.Apply(pose.Shown);
    }

    private void Apply(TrackEntry entry, Pose pose, int depth)
    {
        if (entry.From == null || depth == DeepestMix)
        {
            entry.Clip?.Apply(entry.ClipTime, pose);
            return;
        }
        var before = spare[depth];
        before.CopyFrom(pose);
        Apply(entry.From, before, depth + 1);
        entry.Clip?.Apply(entry.ClipTime, pose);
        pose.BlendFrom(before, Eases.At(Ease.InOutSine, Math.Clamp(entry.Mixed / entry.MixSeconds, 0, 1)));
    }
}
