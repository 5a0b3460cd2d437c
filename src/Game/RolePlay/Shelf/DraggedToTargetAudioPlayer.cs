namespace Zudadezadar.Gameplay.Shared;

/// <summary>Heard when its thing has found its place.</summary>
public sealed class DraggedToTargetAudioPlayer : Component
{
    public required AudioPlayerFunctionality AudioPlayer { get; init; }

    protected override void OnStarted() => Get<DraggableToTargetObject>()!.OnDraggedToTarget += _ => AudioPlayer.Play();
}
