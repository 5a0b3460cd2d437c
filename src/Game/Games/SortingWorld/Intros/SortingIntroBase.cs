namespace Activities.SortingWorld;

/// <summary>How the first boxes come.</summary>
public abstract class SortingIntroBase : Component
{
    /// <summary>Makes room meanwhile.</summary>
    public required WumbleNPCAnimator Watcher { get; init; }

    /// <summary>Who comes to celebrate.</summary>
    public abstract IReadOnlyList<EndScreenGuest> Guests { get; }

    public abstract IEnumerator<Wait?> PlayIntro(IReadOnlyList<SortBox> boxes);

    /// <summary>A box comes down somewhere, or lets go.</summary>
    protected static void PlayDetachSound() => AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/DetachSound"));
}
