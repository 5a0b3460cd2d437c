using System.Globalization;
using System.Runtime.InteropServices;
using Microsoft.ML.OnnxRuntime;

namespace Wumbles.Workshop.Sound.Voice;

/// <summary>The neural network that turns phonemes into sound. Its folder lies outside the project.</summary>
public sealed class VoiceModel : IDisposable
{
    public const int Rate = 24000;

    private const int StyleSize = 256, Piece = 600; // samples of one unit of length

    private readonly InferenceSession network;
    private readonly Dictionary<char, long> numbers;
    private readonly Dictionary<Speaker, float[]> voices;

    public VoiceModel(string folder)
    {
        numbers = File.ReadLines(Path.Combine(folder, "phonemes.tsv")).Select(row => row.Split('\t')).ToDictionary(cells => cells[0][0], cells => long.Parse(cells[1], CultureInfo.InvariantCulture));
        voices = Enum.GetValues<Speaker>().ToDictionary(speaker => speaker, speaker =>
            MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(Path.Combine(folder, $"{speaker.ToString().ToLowerInvariant()}.bin"))).ToArray());
        // One thread for each line: it costs the least, and sums come out the same every time.
        using var options = new Microsoft.ML.OnnxRuntime.SessionOptions { IntraOpNumThreads = 1, InterOpNumThreads = 1, LogSeverityLevel = OrtLoggingLevel.ORT_LOGGING_LEVEL_ERROR };
        network = new(Path.Combine(folder, "narrator.onnx"), options);
    }

    /// <summary>Says phonemes, and tells where each of them begins, in samples; the end comes last.</summary>
    /// <param name="phonemes">What is said.</param>
    /// <param name="speeds">One for each phoneme.</param>
    /// <param name="speaker">Whose voice it is.</param>
    /// <param name="manner">Style, pitch and melody.</param>
    public (float[] Samples, int[] Borders) Say(string phonemes, float[] speeds, Speaker speaker, Manner manner)
    {
        // The network wants a silent sign at both ends.
        long[] tokens = [0, .. phonemes.Select(Number), 0];
        float[] pace = [speeds[0], .. speeds, speeds[^1]];
        using var input = OrtValue.CreateTensorValueFromMemory(tokens, [1, tokens.Length]);
        using var style = OrtValue.CreateTensorValueFromMemory(voices[speaker][(manner.Style * StyleSize)..((manner.Style + 1) * StyleSize)], [1, StyleSize]);
        using var speed = OrtValue.CreateTensorValueFromMemory(pace, [pace.Length]);
        using var pitch = OrtValue.CreateTensorValueFromMemory([manner.Pitch], [1]);
        using var melody = OrtValue.CreateTensorValueFromMemory([manner.Melody], [1]);
        using var run = new RunOptions();
        using var output = network.Run(run, ["tokens", "style", "speed", "pitch", "melody"], [input, style, speed, pitch, melody], ["audio", "durations"]);
        var borders = new int[phonemes.Length + 1];
        var lengths = output[1].GetTensorDataAsSpan<long>();
        for (int i = 0, at = 0; i < borders.Length; i++)
            borders[i] = at += (int)lengths[i] * Piece;
        return (output[0].GetTensorDataAsSpan<float>().ToArray(), borders);
    }

    public void Dispose() => network.Dispose();

    private long Number(char phoneme) => numbers.TryGetValue(phoneme, out var number) ? number : throw new InvalidDataException($"'{phoneme}' is no phoneme.");
}
