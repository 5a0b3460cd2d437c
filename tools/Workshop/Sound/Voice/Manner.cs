namespace Wumbles.Workshop.Sound.Voice;

/// <summary>All that shapes a line's sound apart from its words.</summary>
/// <param name="Before">Phonemes said before it. Nothing is said alone: at the edges of what it says, the model stumbles.</param>
/// <param name="After">Phonemes said after it.</param>
/// <param name="Style">The row of the voice: a later one speaks with more melody and takes its time.</param>
/// <param name="Speed">Below 1 is slower.</param>
/// <param name="Pitch">Above 1 is higher.</param>
/// <param name="Melody">How far the voice rises and falls.</param>
/// <param name="Pause">The speed of the full stop before it: a slow one leaves room to cut.</param>
public sealed record Manner(string Before, string After, int Style, float Speed, float Pitch, float Melody, float Pause = Manner.LongPause)
{
    public const float LongPause = 0.35f;

    private const string Sentence = "sˈA ɪt wɪð mˌi. ", Answer = " jˈɛs!", More = " ænd ðˈɛn ðə nˈɛkst wˈʌn.";

    /// <summary>Its first sound, "p", closes the lips: a clean end for what leads on to it.</summary>
    private const string Pieces = " pˈisᵻz.";

    public static Manner Of(VoiceLine line) => (line.Speaker, line.Tone) switch
    {
        (Speaker.Chief, _) => new(Sentence, Answer, 100, 0.84f, 1.05f, 1.25f),
        (Speaker.Granny, _) => new(Sentence, Answer, 100, 0.72f, 0.97f, 1.4f),
        (Speaker.Child, _) => new(Sentence, Answer, 100, 0.65f, 1.15f, 1.25f),
        (_, Tone.Cheer) => new(Sentence, Answer, 100, 0.84f, 1.12f, 1.35f),
        (_, Tone.Gentle) => new(Sentence, Answer, 100, 0.76f, 1.04f, 1.15f),
        (_, Tone.Word) => new(Sentence, Answer, 60, 0.75f, 1.08f, 1.2f),
        (_, Tone.Lead) => new(Sentence, More, 60, 0.75f, 1.08f, 1.2f),
        (_, Tone.Opening) => new("", Pieces, 60, 0.9f, 1.08f, 1.2f),
        (_, Tone.Sound) when line.Phonemes.IndexOf('{', StringComparison.Ordinal) > 0 => new(Sentence, Answer, 60, 0.85f, 1.08f, 0.6f, Pause: 0.95f),
        (_, Tone.Sound) => new(Sentence, Answer, 60, 0.8f, 1.08f, 1.2f),
        _ => new(Sentence, Answer, 100, 0.81f, 1.08f, 1.2f),
    };
}
