using System.Buffers.Binary;
using System.Globalization;
using System.Runtime.InteropServices;
using NVorbis;

namespace Wumbles.Workshop.Sound;

/// <summary>Recordings as files: WAV between the programs, Ogg Vorbis for the game.</summary>
public static class WaveFile
{
    /// <summary>Reads WAV with 32-bit floating-point samples, as <see cref="Sox"/> writes it.</summary>
    public static Wave FromWav(byte[] wav)
    {
        var channels = BinaryPrimitives.ReadInt16LittleEndian(wav.AsSpan(22));
        var rate = BinaryPrimitives.ReadInt32LittleEndian(wav.AsSpan(24));
        if (rate != Wave.Rate)
            throw new InvalidDataException($"The recording has {rate} samples a second, not {Wave.Rate}: resample it first.");
        var data = wav.AsSpan().IndexOf("data"u8) + 8;
        return Split(MemoryMarshal.Cast<byte, float>(wav.AsSpan(data, (wav.Length - data) / 4 * 4)), channels);
    }

    public static byte[] ToWav(Wave wave)
    {
        var size = wave.Length * wave.Channels.Length * sizeof(float);
        using var stream = new MemoryStream(44 + size);
        using var writer = new BinaryWriter(stream);
        writer.Write("RIFF"u8);
        writer.Write(36 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)3); // floating point
        writer.Write((short)wave.Channels.Length);
        writer.Write(Wave.Rate);
        writer.Write(Wave.Rate * wave.Channels.Length * sizeof(float));
        writer.Write((short)(wave.Channels.Length * sizeof(float)));
        writer.Write((short)32);
        writer.Write("data"u8);
        writer.Write(size);
        for (var i = 0; i < wave.Length; i++)
        {
            foreach (var channel in wave.Channels)
                writer.Write(channel[i]);
        }
        return stream.ToArray();
    }

    public static void SaveOgg(Wave wave, string path, double quality)
    {
        // A fixed serial number, so that the same sound gives the same file.
        var ogg = ExternalProgram.Run("oggenc", ["--quiet", "--serial", "1", "--quality", quality.ToString("0.0", CultureInfo.InvariantCulture), "-o", "-", "-"], ToWav(wave));
        Project.MakeRoomFor(path);
        File.WriteAllBytes(path, ogg);
    }

    public static Wave LoadOgg(string path)
    {
        using var reader = new VorbisReader(path);
        var samples = new float[reader.TotalSamples * reader.Channels];
        for (int read = 0, more = 1; more > 0; read += more)
            more = reader.ReadSamples(samples, read, samples.Length - read);
        return Split(samples, reader.Channels);
    }

    private static Wave Split(ReadOnlySpan<float> samples, int channels)
    {
        var split = new float[channels][];
        for (var c = 0; c < channels; c++)
        {
            split[c] = new float[samples.Length / channels];
            for (var i = 0; i < split[c].Length; i++)
                split[c][i] = samples[i * channels + c];
        }
        return new(split);
    }
}
