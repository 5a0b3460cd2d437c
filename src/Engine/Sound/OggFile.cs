using System.Buffers.Binary;

namespace Wumbles.Engine;

/// <summary>What the first and the last page of an Ogg Vorbis file tell, without decoding anything.</summary>
internal readonly record struct OggFile(int SampleRate, int Channels, long Frames)
{
    private const int LongestPage = 65307;
    private const int UsualPage = 8192;

    /// <exception cref="InvalidDataException">The file is none, or is cut off.</exception>
    public static OggFile Read(Stream file)
    {
        Span<byte> head = stackalloc byte[64];
        var length = file.ReadAtLeast(head, head.Length, throwOnEndOfStream: false);
        var start = head[..length].IndexOf("\u0001vorbis"u8);
        if (!head.StartsWith("OggS"u8) || start < 0 || start + 16 > length)
            throw new InvalidDataException("this is no Ogg Vorbis file");
        var channels = head[start + 11];
        var rate = BinaryPrimitives.ReadInt32LittleEndian(head[(start + 12)..]);

        var frames = ReadEnd(file, UsualPage) ?? ReadEnd(file, LongestPage) ?? 0;
        if (channels is < 1 or > 2 || rate is < 4000 or > 192000 || frames is <= 0 or > int.MaxValue)
            throw new InvalidDataException($"its header makes no sense ({channels} channels, {rate} Hz, {frames} samples)");
        return new(rate, channels, frames);
    }

    /// <summary>The last page says how many samples there are.</summary>
    private static long? ReadEnd(Stream file, int most)
    {
        var tail = new byte[Math.Min(file.Length, most)];
        file.Position = file.Length - tail.Length;
        file.ReadExactly(tail);
        var page = tail.AsSpan().LastIndexOf("OggS"u8);
        return page >= 0 && page + 14 <= tail.Length ? BinaryPrimitives.ReadInt64LittleEndian(tail.AsSpan(page + 6)) : null;
    }
}
