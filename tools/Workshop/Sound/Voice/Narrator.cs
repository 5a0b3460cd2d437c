namespace Wumbles.Workshop.Sound.Voice;

/// <summary>Speaks the lines of the script with the voice model.</summary>
public sealed class Narrator(string folder) : IDisposable
{
    private const double SpeechLoudness = -17;
    private const float Around = 0.95f; // the speed of what is only said to be cut off

    /// <summary>What is heard comes this much earlier than the model tells.</summary>
    private const int Ahead = 2100;

    /// <summary>After these, the voice may hum before it goes on: "six" would sound like "sixteen".</summary>
    private const string Hisses = "sʃʧzʤ";

    /// <summary>What follows a sound that can't be held, "b", is gone after this much of it: "buh-a-tuh" is no "bat".</summary>
    private const int Fading = 1920;

    private readonly Pronunciations pronunciations = Pronunciations.Read(Path.Combine(folder, "pronunciations.tsv"));
    private readonly VoiceModel model = new(folder);

    /// <summary>All that shapes the sound apart from the model.</summary>
    public static string Recipe(VoiceLine line) => $"{line.Speaker} {line.Tone} {line.Text} {line.Phonemes} {Manner.Of(line)} {SpeechLoudness}";

    /// <summary>How a line is pronounced. Fails where nobody knows.</summary>
    public string Pronounce(VoiceLine line) => line.Phonemes.Length > 0 ? line.Phonemes : pronunciations.Of(line.Text);

    public Wave Speak(VoiceLine line) => Say(line).ToWave().AtLoudness(SpeechLoudness);

    public void Dispose() => model.Dispose();

    /// <summary>The finished line at the model's own rate.</summary>
    public float[] Say(VoiceLine line)
    {
        var manner = Manner.Of(line);
        var (words, mark) = WithMark(line, Pronounce(line));
        var (opening, closing) = (words.IndexOf('{', StringComparison.Ordinal), words.IndexOf('}', StringComparison.Ordinal) - 1);
        words = words.Replace("{", "", StringComparison.Ordinal).Replace("}", "", StringComparison.Ordinal);
        var (first, last) = (manner.Before.Length, manner.Before.Length + words.Length);
        var phonemes = manner.Before + words + mark + manner.After;
        var speeds = phonemes.Select((_, i) => i >= first && i < last ? manner.Speed : Around).ToArray();
        if (first > 0)
            speeds[first - 2] = manner.Pause; // ". "
        if (mark.Length > 0)
            speeds[last] = Manner.LongPause;

        var (samples, borders) = model.Say(phonemes, speeds, line.Speaker, manner);
        if (mark.Length == 0)
            return samples[..samples.Quietest(borders[last + 1] - Ahead - Seconds(0.06), borders[last + 1] - Ahead + Seconds(0.1))].Trimmed(360, 240).Faded(120, 240);
        var end = samples.Quietest(borders[last] - Seconds(0.06), borders[last + 1] - Seconds(0.1));
        var begin = samples.Quietest(borders[first] - Seconds(0.35), borders[first] - Seconds(0.12));
        if (opening == 0)
            return samples[begin..(borders[first + closing] - Ahead + Fading)].Trimmed(360, 0).Faded(120, Fading);
        if (opening > 0)
            return Held(samples[(borders[first + opening] - Ahead)..(closing < words.Length ? borders[first + closing] - Ahead : end)]);
        var cut = samples[begin..end];
        if (Hisses.Contains(words[^1], StringComparison.Ordinal))
            cut = cut.WithoutHum(from: borders[last - 2] - Ahead - begin);
        if (line.Speaker == Speaker.Child)
            cut = cut.Resampled(30000); // makes the speaker small
        return cut.Trimmed(360, 1200).Faded(120, 600);
    }

    /// <summary>A consonant that can be held, "sss", is drawn out until it lasts long enough.</summary>
    private static float[] Held(float[] samples)
    {
        const double shortest = 0.45, spoilt = 0.035; // of what sox is given, the end comes out broken
        var length = Seconds(shortest);
        var sound = samples[480..].UntilFaded(0.3f);
        if (sound.Length < length)
            sound = sound.Resampled(VoiceModel.Rate, "tempo", "-s", FormattableString.Invariant($"{(sound.Length - Seconds(spoilt)) / (double)length:0.0000}"))[..length];
        return sound.Faded(360, 1920);
    }

    /// <summary>Every line ends with a mark, so that there is a pause to cut in; only an opening runs on into the next word.</summary>
    private static (string Words, string Mark) WithMark(VoiceLine line, string phonemes)
    {
        var words = phonemes.TrimEnd(Pronunciations.Marks.ToCharArray());
        return (line.Speaker, line.Tone) switch
        {
            (Speaker.Narrator, Tone.Opening) => (words, ""),
            (Speaker.Narrator, Tone.Lead) => (words, ","),
            _ => (words, phonemes.Length > words.Length ? phonemes[^1..] : "."),
        };
    }

    private static int Seconds(double seconds) => (int)(seconds * VoiceModel.Rate);
}
