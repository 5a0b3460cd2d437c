namespace Wumbles.Analytics;

/// <summary>Pictures over a time. A slow computer makes fewer than there are steps.</summary>
public struct FrameCount()
{
    private long seenFrames = Session.Current.Clock.Frames;

    public double Seconds { get; private set; }

    public long Frames { get; private set; }

    /// <summary>Pictures per second, halves to the even neighbour. 0 before any time has passed.</summary>
    public readonly int Average => Seconds > 0 ? (int)Math.Round(Frames / Seconds) : 0;

    /// <summary>To be called in every step.</summary>
    public void Add(double seconds)
    {
        var frames = Session.Current.Clock.Frames;
        Frames += frames - seenFrames;
        seenFrames = frames;
        Seconds += seconds;
    }
}
