namespace Activities.SortingWorld;

/// <summary>How the boxes come, and how the full ones go.</summary>
public abstract class SortingIntroBase : Component
{
    /// <summary>Makes room meanwhile.</summary>
    public required WumbleNPCAnimator Watcher { get; init; }

    /// <summary>Who comes to celebrate.</summary>
    public abstract IReadOnlyList<EndScreenGuest> Guests { get; }

    /// <param name="full">None before the first part.</param>
    /// <param name="fresh">None after the last one. They are already in their parts, which show.</param>
    public abstract IEnumerator<Wait?> PlayIntro(IReadOnlyList<SortBox> full, IReadOnlyList<SortBox> fresh);

    /// <summary>A box comes down somewhere, or lets go.</summary>
    protected static void PlayDetachSound() => AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/DetachSound"));
}
