/*
 * Watches particle systems from a routine on the requester, looking once a frame until none of
 * them plays, and then calls back. It holds one watch at a time: a new request stops the one
 * before.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Tells when the last particle of several effects has gone.</summary>
public sealed class ParticlesEndDetector
{
    private Routine? detection;

    /// <param name="requester">Hidden or gone, it hears nothing.</param>
    public void DetectParticlesCompletion(Component requester, IReadOnlyList<ParticleSystem> systems, Action onCompletionDetected)
    {
        StopDetection();
        detection = requester.Run(Detect());

        IEnumerator<Wait?> Detect()
        {
            yield return Yielder.EndOfFrame;
            while (IsAnyPlaying(systems))
                yield return Yielder.EndOfFrame;
            // Cleared before the callback, which may ask for a new detection: cleared afterwards,
            // that new routine would be lost to StopDetection.
            detection = null;
            onCompletionDetected();
        }
    }

    public void StopDetection() => detection?.Stop();

    public static bool IsAnyPlaying(IReadOnlyList<ParticleSystem> systems)
    {
        for (var i = 0; i < systems.Count; i++)
        {
            if (systems[i].IsPlaying)
                return true;
        }
        return false;
    }
}
