namespace Wumbles.Engine;

/// <summary>
/// Something that can be heard: a sound, a spoken line, a piece of music. Its length is known from the start; the
/// samples are only decoded when somebody listens.
/// </summary>
public sealed class SoundClip
{
    private readonly Func<Stream>? open;
    private readonly Action<string>? complain;
    private volatile SoundSamples? samples;

    private SoundClip(string name, int sampleRate, int channels, int frames)
    {
        Name = name;
        SampleRate = sampleRate;
        Channels = channels;
        Frames = Math.Max(frames, 1);
    }

    internal SoundClip(string name, Func<Stream> open, OggFile file, Action<string> complain) : this(name, file.SampleRate, file.Channels, (int)file.Frames)
    {
        this.open = open;
        this.complain = complain;
    }

    /// <summary>Its key below the content folder, such as "sounds/Pop01".</summary>
    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length => (float)Frames / SampleRate;

    public int SampleRate { get; }

    public int Channels { get; }

    /// <summary>Samples of each channel.</summary>
    public int Frames { get; }

    /// <summary>What is spoken, as far as it is known. Shown where the recording is missing.</summary>
    public string Text { get; internal init; } = "";

    /// <summary>A pause in place of a file that is missing or broken.</summary>
    public bool IsMissing { get; internal init; }

    /// <summary>
    /// The clip under this key; of a spoken line, one of its <see cref="Recordings"/>. One that is missing is reported
    /// once and becomes a pause of fitting length.
    /// </summary>
    public static SoundClip Get(string key) => Session.Current.Get<SoundLibrary>().Get(key);

    /// <summary>The same, or null without a word where there is no such file.</summary>
    public static SoundClip? Find(string key) => Session.Current.Get<SoundLibrary>().Find(key);

    /// <summary>The recordings of one line: "Hello" and "Hello-2", or "Hello-1", "Hello-2" and so on.</summary>
    public static IReadOnlyList<SoundClip> Recordings(string key) => Session.Current.Get<SoundLibrary>().Recordings(key);

    /// <summary>All clips of a folder and the folders below it, in the order of their names.</summary>
    public static IReadOnlyList<string> KeysBelow(string folder) => Session.Current.Get<SoundLibrary>().KeysBelow(folder);

    /// <summary>A pause with a name.</summary>
    public static SoundClip Silence(string name, float seconds) => new(name, SoundMixer.SampleRate, 1, (int)(seconds * SoundMixer.SampleRate));

    /// <summary>A sound that was worked out in place of being recorded.</summary>
    /// <param name="samples">From -1 to 1; with two channels, left and right in turn.</param>
    public static SoundClip FromSamples(string name, ReadOnlySpan<float> samples, int channels = 1, int sampleRate = SoundMixer.SampleRate)
    {
        var clip = new SoundClip(name, sampleRate, channels, samples.Length / channels);
        clip.samples = new SoundSamples(channels, samples);
        return clip;
    }

    internal static SoundClip Missing(string name, string text, float seconds) =>
        new(name, SoundMixer.SampleRate, 1, (int)(seconds * SoundMixer.SampleRate)) { Text = text, IsMissing = true };

    /// <summary>What there is to hear by now; null for a pause.</summary>
    internal SoundSamples? Samples => samples;

    /// <summary>It can be heard at once, or there is nothing to hear.</summary>
    public bool IsReady => samples?.IsReady ?? open == null;

    /// <summary>Begins to decode on another thread.</summary>
    internal void Prepare()
    {
        if (open == null || samples != null)
            return;
        samples = new SoundSamples(Channels, Frames, open, complain!);
    }

    /// <summary>Lets go of the samples until somebody listens again.</summary>
    internal void Release()
    {
        if (open == null)
            return;
        samples?.Abandon();
        samples = null;
    }

    public override string ToString() => Name;
}
