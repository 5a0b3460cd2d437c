namespace Zudadezadar.Gameplay.Shared;

/// <summary>Takes a photo, and is done when the flash has gone. A stage that is skipped takes the same one without a flash.</summary>
public sealed class TakePhotoAction : ActionBase
{
    /// <summary>What it sees in the moment of the flash.</summary>
    public required Func<Snapshot> CameraForPhoto { get; init; }

    /// <summary>Gets the print.</summary>
    public required Action<Snapshot> SpriteToSetPhoto { get; init; }

    public TakePhotoAnimation? Flash { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        SpriteToSetPhoto(CameraForPhoto());
        Flash?.PlayAnimation();
        CompleteWhen(() => Flash is not { IsPlaying: true });
    }

    public override void StopAction()
    {
        base.StopAction();
        Flash?.StopAnimation();
    }
}
