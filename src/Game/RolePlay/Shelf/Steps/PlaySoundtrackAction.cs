/*
 * Starts a piece of music and completes at once, without waiting for it to end.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class PlaySoundtrackAction : ActionBase
{
    public required SoundClip? Soundtrack { get; init; }

    /// <summary>Otherwise both sound together.</summary>
    public bool OverrideCurrentlyPlayingSoundtrack { get; init; } = true;

    /// <summary>The usual one if left out.</summary>
    public float? CustomVolume { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        // A missing clip only gives a warning, and the script still goes on. A custom volume of 0
        // is kept as it is, since only null selects the default.
        if (Soundtrack == null)
            ConsoleLogger.LogWarning($"Soundtrack not found in {Node.Name}");
        else
            AudioManager.PlaySoundtrack(Soundtrack, CustomVolume ?? AudioManager.DefaultSoundtracksVolume, OverrideCurrentlyPlayingSoundtrack);
        ActionCompleted();
    }
}
