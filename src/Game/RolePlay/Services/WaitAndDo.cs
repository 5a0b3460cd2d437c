namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Does something a little later. With a source it is that one's own affair, and is dropped when that is hidden or gone; it must be
/// there when you ask. What carries a game on never has one.
/// </summary>
public sealed class WaitAndDo : Singleton<WaitAndDo>
{
    public static Routine Wait(float time, Action? onComplete, Component? source = null) => (source ?? Instance).Run(Pause(time, onComplete));

    public static Routine WaitNextFrame(Action? onComplete) => Instance.Run(PauseForFrame(onComplete));

    /// <summary>Then it is never done.</summary>
    public static void Stop(Routine? handle) => handle?.Stop();

    private static IEnumerator<Wait?> Pause(float time, Action? onComplete)
    {
        yield return Yielder.Wait(time);
        onComplete?.Invoke();
    }

    // A step's routines come after all that has happened in it: what is asked for meanwhile must wait for those of the next one.
    private static IEnumerator<Wait?> PauseForFrame(Action? onComplete)
    {
        yield return Yielder.EndOfFrame;
        yield return null;
        onComplete?.Invoke();
    }
}
