/*
 * Asks AudioManager to stop all looped sounds, then completes at once.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class StopAllLoopedAudioAction : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        AudioManager.StopAllLoopedSounds();
        ActionCompleted();
    }
}
