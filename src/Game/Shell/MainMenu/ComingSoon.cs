namespace Wumbles.Shell;

/// <summary>Says what the ribbon says, as children can't read it.</summary>
public static class ComingSoon
{
    private sealed class Last
    {
        public double End;
    }

    /// <summary>Small children tap in bursts: a line that is being said is said to its end.</summary>
    public static void Say()
    {
        var last = Session.Current.Get<Last>();
        if (Time.Now < last.End)
            return;
        AudioController.TryPlayRandomNarratorSound(SoundClip.Recordings("voice/Menu/ComingSoon"), out var seconds);
        last.End = Time.Now + seconds;
    }
}
