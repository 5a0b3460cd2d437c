namespace Zudadezadar.Gameplay.Shared;

/// <summary>What lies where it belongs is done with.</summary>
public sealed class DraggableToTargetObjectSpriteFader : DraggableObjectSpriteFader
{
    protected override ObjectFadeGraphicsTypes FadeType => DraggableObject is DraggableToTargetObject { IsDraggedToTarget: true } ? ObjectFadeGraphicsTypes.Active : base.FadeType;
}
