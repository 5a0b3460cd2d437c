/*
 * Calls AudioController.TryFadeBackgroundMusic with 0 and completes in the same call, without
 * waiting for a fade.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class StopSoundtracksAction : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        AudioController.TryFadeBackgroundMusic(0);
        ActionCompleted();
    }
}
