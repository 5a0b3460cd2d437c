/*
 * Asks AudioManager to stop the soundtracks, then completes at once.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class StopSoundtracksAction : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        AudioManager.StopSoundtracks();
        ActionCompleted();
    }
}
