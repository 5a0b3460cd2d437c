namespace Zudadezadar.Gameplay.Shared;

/// <summary>Waits until nobody speaks.</summary>
public sealed class HearOutAction : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        CompleteWhen(static () => !NarratorPlayer.IsAnyoneSpeaking);
    }
}
