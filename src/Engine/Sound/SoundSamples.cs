using NVorbis;

namespace Wumbles.Engine;

/// <summary>
/// The samples of one clip. They can be heard while the rest is still being decoded, so that long music starts at once.
/// </summary>
internal sealed class SoundSamples(int channels, int frames)
{
    private const int FramesAtATime = 4096;

    private volatile int ready;
    private volatile bool abandoned;

    public short[] Data { get; } = new short[channels * frames];

    public int Channels => channels;

    public int Frames => frames;

    /// <summary>How many frames can be heard by now.</summary>
    public int Ready => ready;

    public void Abandon() => abandoned = true;

    public void Fill(ReadOnlySpan<float> samples)
    {
        for (var i = 0; i < samples.Length; i++)
            Data[i] = ToShort(samples[i]);
        ready = frames;
    }

    /// <summary>Never throws: what can't be decoded stays silent.</summary>
    public void Decode(string path, Action<string> complain)
    {
        try
        {
            using var reader = new VorbisReader(path);
            var buffer = new float[FramesAtATime * channels];
            var at = 0;
            while (at < Data.Length && !abandoned)
            {
                var count = Math.Min(reader.ReadSamples(buffer, 0, buffer.Length), Data.Length - at);
                if (count <= 0)
                    break;
                for (var i = 0; i < count; i++)
                    Data[at + i] = ToShort(buffer[i]);
                at += count;
                ready = at / channels;
            }
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or ArgumentException or InvalidOperationException or IndexOutOfRangeException)
        {
            complain(exception.Message);
        }
        ready = frames;
    }

    private static short ToShort(float sample) => (short)(Math.Clamp(sample, -1, 1) * short.MaxValue);
}
