using System.Buffers.Binary;

namespace Wumbles.Workshop.Sound.Music;

/// <summary>Writes a part as a standard MIDI file, the language of synthesisers.</summary>
public static class MidiFile
{
    private const int TicksInBeat = 960;

    /// <param name="part">What is played.</param>
    /// <param name="tempo">Beats in a minute.</param>
    /// <param name="beats">The length of the piece.</param>
    /// <param name="times">How often it is played in a row.</param>
    /// <param name="ring">Beats of silence in which the last notes die away.</param>
    public static byte[] Write(Part part, double tempo, double beats, int times, double ring)
    {
        using var track = new MemoryStream();
        var now = 0L;
        // A note that ends when the next of its pitch starts must end first.
        foreach (var (tick, message) in Events(part, tempo, beats, times).OrderBy(entry => entry.Tick).ThenBy(entry => entry.Message[0] & 0xF0))
        {
            WriteDelta(track, tick - now);
            track.Write(message);
            now = tick;
        }
        WriteDelta(track, Math.Max(0, (long)((times * beats + ring) * TicksInBeat) - now));
        track.Write([0xFF, 0x2F, 0]);

        using var file = new MemoryStream();
        file.Write("MThd"u8);
        WriteNumber(file, 6, 4);
        WriteNumber(file, 0, 2);
        WriteNumber(file, 1, 2);
        WriteNumber(file, TicksInBeat, 2);
        file.Write("MTrk"u8);
        WriteNumber(file, (int)track.Length, 4);
        track.WriteTo(file);
        return file.ToArray();
    }

    private static IEnumerable<(long Tick, byte[] Message)> Events(Part part, double tempo, double beats, int times)
    {
        const int drumChannel = 9;
        var channel = part.Instrument is null ? drumChannel : 0;
        var (change, on, off, program) = ((byte)(0xB0 | channel), (byte)(0x90 | channel), (byte)(0x80 | channel), (byte)(0xC0 | channel));
        var microseconds = (int)Math.Round(60_000_000 / tempo);
        yield return (0, [0xFF, 0x51, 3, (byte)(microseconds >> 16), (byte)(microseconds >> 8), (byte)microseconds]);
        yield return (0, [program, (byte)(part.Instrument ?? 0)]);
        yield return (0, [change, 10, (byte)part.Pan]);
        for (var time = 0; time < times; time++)
        {
            foreach (var note in part.Notes)
            {
                var start = (long)((time * beats + note.Start) * TicksInBeat);
                yield return (start, [on, (byte)note.Pitch, (byte)note.Strength]);
                yield return (start + Math.Max(1, (long)(note.Length * TicksInBeat)), [off, (byte)note.Pitch, 0]);
            }
        }
    }

    private static void WriteNumber(MemoryStream stream, int number, int bytes)
    {
        Span<byte> buffer = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(buffer, number);
        stream.Write(buffer[^bytes..]);
    }

    /// <summary>Seven bits a byte; all but the last have the eighth set.</summary>
    private static void WriteDelta(MemoryStream stream, long ticks)
    {
        for (var shift = 21; shift > 0; shift -= 7)
        {
            if (ticks >> shift > 0)
                stream.WriteByte((byte)(0x80 | (ticks >> shift & 0x7F)));
        }
        stream.WriteByte((byte)(ticks & 0x7F));
    }
}
