using NVorbis;

namespace Wumbles.Engine;

/// <summary>
/// The samples of one clip, decoded on another thread page by page. A short clip stays whole; of music there is only what
/// will be heard next, as a minute of it takes ten megabytes.
/// </summary>
internal sealed class SoundSamples
{
    /// <summary>Two thirds of a second.</summary>
    public const int PageFrames = 1 << 15;

    /// <summary>A page begins with the last frame of the one before and ends with two of the next: curves need neighbours.</summary>
    public const int Lead = 1;

    private const int Shared = Lead + 2;
    private const int PagesAhead = 4;

    private const int Idle = 0;
    private const int Working = 1;
    private const int CalledAgain = 2;

    private readonly short[]?[] pages;
    private readonly Stack<short[]> spare = new();
    private readonly Func<Stream>? open;
    private readonly Action<string>? complain;
    private readonly short[] shared;
    private readonly float[] buffer;
    private VorbisReader? reader;
    private int next; // the page that the reader has come to
    private int work;
    private volatile int wanted;
    private volatile bool isAbandoned;

    /// <summary>Begins to decode. What can't be decoded stays silent.</summary>
    public SoundSamples(int channels, int frames, Func<Stream> open, Action<string> complain) : this(channels, frames)
    {
        (this.open, this.complain) = (open, complain);
        CallDecoder();
    }

    /// <param name="samples">From -1 to 1; with two channels, left and right in turn.</param>
    public SoundSamples(int channels, ReadOnlySpan<float> samples) : this(channels, samples.Length / channels)
    {
        for (var page = 0; page < pages.Length; page++)
        {
            var data = pages[page] = NewPage();
            var first = (page * PageFrames - Lead) * channels;
            for (var i = Math.Max(-first, 0); i < data.Length && first + i < samples.Length; i++)
                data[i] = ToShort(samples[first + i]);
        }
    }

    private SoundSamples(int channels, int frames)
    {
        Channels = channels;
        pages = new short[(frames + PageFrames - 1) / PageFrames][];
        shared = new short[Shared * channels];
        buffer = new float[4096 * channels];
    }

    public int Channels { get; }

    /// <summary>All of a short clip, or the first seconds of a long one.</summary>
    public bool IsReady => FindMissing() == null;

    private bool IsShort => pages.Length <= PagesAhead + 2;

    /// <summary>The loudspeaker has come to this page and will want those after it, then the first one again.</summary>
    /// <returns>Null while it isn't decoded yet.</returns>
    public short[]? Turn(int page)
    {
        if (wanted != page && !IsShort)
        {
            wanted = page;
            CallDecoder();
        }
        return Volatile.Read(ref pages[page]);
    }

    public void Abandon()
    {
        isAbandoned = true;
        CallDecoder(); // it still holds the file
    }

    private void CallDecoder()
    {
        if (open != null && Interlocked.Exchange(ref work, CalledAgain) == Idle)
            ThreadPool.UnsafeQueueUserWorkItem(static samples => samples.Work(), this, preferLocal: false);
    }

    private void Work()
    {
        do
        {
            Interlocked.Exchange(ref work, Working);
            try
            {
                while (!isAbandoned && FindMissing() is { } page)
                    Decode(page);
            }
            catch (Exception exception) when (exception is IOException or InvalidDataException or ArgumentException or InvalidOperationException or IndexOutOfRangeException)
            {
                complain!(exception.Message);
                for (var i = 0; i < pages.Length; i++)
                    pages[i] ??= NewPage();
            }
            if (isAbandoned || IsShort)
                Close();
        }
        while (Interlocked.CompareExchange(ref work, Idle, Working) != Working);
    }

    private int? FindMissing()
    {
        for (var i = 0; i < Math.Min(pages.Length, IsShort ? pages.Length : PagesAhead); i++)
        {
            var page = (wanted + i) % pages.Length;
            if (Volatile.Read(ref pages[page]) == null)
                return page;
        }
        return null;
    }

    private void Decode(int page)
    {
        if (!IsShort)
            TakeBack();
        var data = spare.TryPop(out var old) ? old : NewPage();
        Array.Clear(data);
        int at;
        if (reader != null && next == page && page > 0)
        {
            shared.CopyTo(data, 0);
            at = shared.Length;
        }
        else
        {
            reader ??= new VorbisReader(open!());
            at = page == 0 ? Lead * Channels : 0;
            if (page > 0 || next > 0)
                reader.SeekTo(Math.Max(page * PageFrames - Lead, 0));
        }
        while (at < data.Length && reader.ReadSamples(buffer, 0, Math.Min(buffer.Length, data.Length - at)) is > 0 and var count)
        {
            for (var i = 0; i < count; i++)
                data[at++] = ToShort(buffer[i]);
        }
        data.AsSpan(data.Length - shared.Length).CopyTo(shared);
        next = page + 1;
        Volatile.Write(ref pages[page], data);
    }

    /// <summary>Pages that have been heard serve those to come. The latest may still be in use.</summary>
    private void TakeBack()
    {
        for (var i = PagesAhead; i < pages.Length - 1; i++)
        {
            if (Interlocked.Exchange(ref pages[(wanted + i) % pages.Length], null) is { } page)
                spare.Push(page);
        }
    }

    private void Close()
    {
        reader?.Dispose();
        reader = null;
    }

    private short[] NewPage() => new short[(PageFrames + Shared) * Channels];

    private static short ToShort(float sample) => (short)(Math.Clamp(sample, -1, 1) * short.MaxValue);
}
