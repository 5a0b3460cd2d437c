using System.Globalization;
using System.Text;

namespace Wumbles.Workshop.Sound.Voice;

/// <summary>
/// Speaks lines with the "slt" voice. Festival works out how a text is pronounced; hts_engine turns that into sound
/// and, unlike festival itself, lets the melody of speech be widened, which keeps it from sounding read off.
/// </summary>
public sealed class Narrator : IDisposable
{
    private const string Voice = "/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice";
    private const double SpeechLoudness = -17;
    private const long LabelUnits = 10_000_000; // a second, as labels count time

    /// <summary>Said after a word that leads on to another and then cut off. The closed lips of its "p" make a clean end.</summary>
    private const string Follower = "pieces", FollowerLabel = "-p+iy=s";

    private readonly string folder = Directory.CreateTempSubdirectory("wumbles-voice-").FullName;

    /// <summary>All that shapes the sound apart from the line itself.</summary>
    public static string Manner(Tone tone) => $"{string.Join(' ', Melody(tone))} {string.Join(' ', Warmth)} {SpeechLoudness}";

    /// <summary>Half-tones above the voice's own, its pace, and how far the melody rises and falls.</summary>
    private static string[] Melody(Tone tone) => tone switch
    {
        Tone.Cheer => ["-fm", "4", "-r", "0.84", "-jf", "2.8"],
        Tone.Gentle => ["-fm", "2.6", "-r", "0.82", "-jf", "2"],
        Tone.Word => ["-fm", "3", "-r", "0.8", "-jf", "2"],
        Tone.Lead => ["-fm", "3", "-r", "0.56", "-jf", "2"],
        _ => ["-fm", "3", "-r", "0.84", "-jf", "2.4"],
    };

    private static string[] Warmth => ["highpass", "85", "equalizer", "240", "0.9q", "1.5", "equalizer", "3200", "1q", "2", "treble", "-2", "9000"];

    public void Speak(IReadOnlyList<VoiceLine> lines, Action<VoiceLine, Wave> finished)
    {
        if (lines.Count > 0)
            Pronounce(lines);
        Parallel.For(0, lines.Count, new ParallelOptions { MaxDegreeOfParallelism = 3 }, i => finished(lines[i], Speak(lines[i], i)));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private Wave Speak(VoiceLine line, int number)
    {
        var (labels, timed, sound) = (LabelFile(number), Path.Combine(folder, $"{number}.timed"), Path.Combine(folder, $"{number}.wav"));
        string[] timing = [];
        if (Phones(line.Spoken) is { Length: > 0 } phones)
        {
            SetLengths(labels, phones);
            timing = ["-vp"];
        }
        ExternalProgram.Run("hts_engine", ["-m", Voice, "-b", "0.15", .. Melody(line.Tone), .. timing, "-od", timed, "-ow", sound, labels]);
        var wave = Sox.Read(sound, Warmth);
        if (LeadsOn(line))
            wave = wave.Slice(0, (int)(StartOfFollower(timed) * Wave.Rate));
        return wave.Trimmed().AtLoudness(SpeechLoudness);
    }

    /// <summary>One run of festival for all lines writes a file of labelled phones for each.</summary>
    private void Pronounce(IReadOnlyList<VoiceLine> lines)
    {
        var script = new StringBuilder("(voice_cmu_us_slt_arctic_hts)\n")
            .AppendLine("(define (label words file) (let ((u (eval (list 'Utterance 'Text words)))) (utt.synth u) (hts_dump_feats u hts_feats_list file)))");
        for (var i = 0; i < lines.Count; i++)
        {
            var words = LeadsOn(lines[i]) ? $"{lines[i].Spoken} {Follower}" : lines[i].Spoken;
            if (Phones(words) is { Length: > 0 } phones)
            {
                // A made-up word that consists of just these phones.
                words = "qx" + string.Concat(i.ToString(CultureInfo.InvariantCulture).Select(digit => (char)('a' + digit - '0')));
                script.AppendLine(CultureInfo.InvariantCulture, $"(lex.add.entry '(\"{words}\" nil ((({string.Join(' ', phones.Select(phone => phone.Name))}) 1))))");
            }
            script.AppendLine(CultureInfo.InvariantCulture, $"(label \"{Quoted(words)}\" \"{Quoted(LabelFile(i))}\")");
        }
        var file = Path.Combine(folder, "lines.scm");
        File.WriteAllText(file, script.ToString());
        ExternalProgram.Run("festival", ["-b", file]);
    }

    private static bool LeadsOn(VoiceLine line) => line.Tone is Tone.Lead or Tone.Opening;

    private static string Quoted(string text) => text.Replace("\\", "\\\\").Replace("\"", "\\\"");

    private static (string Name, int Milliseconds)[] Phones(string spoken) => spoken.StartsWith('[')
        ? [.. spoken.Trim('[', ']').Split(' ').Chunk(2).Select(phone => (phone[0], int.Parse(phone[1], CultureInfo.InvariantCulture)))]
        : [];

    /// <summary>Sets the lengths by hand: a label starts with its phone's first and last moment. Before and after the phones is a pause.</summary>
    private static void SetLengths(string labels, (string Name, int Milliseconds)[] phones)
    {
        var rows = File.ReadAllLines(labels);
        var moment = 0L;
        for (var i = 0; i < rows.Length; i++)
        {
            var length = i == 0 || i > phones.Length ? 150 : phones[i - 1].Milliseconds;
            rows[i] = $"{moment} {moment += length * LabelUnits / 1000} {rows[i].Split(' ', StringSplitOptions.RemoveEmptyEntries)[2]}";
        }
        File.WriteAllLines(labels, rows);
    }

    private static double StartOfFollower(string labels)
    {
        var label = File.ReadLines(labels).Last(row => row.Contains(FollowerLabel, StringComparison.Ordinal));
        return double.Parse(label.Split(' ', StringSplitOptions.RemoveEmptyEntries)[0], CultureInfo.InvariantCulture) / LabelUnits;
    }

    private string LabelFile(int line) => Path.Combine(folder, $"{line}.lab");
}
