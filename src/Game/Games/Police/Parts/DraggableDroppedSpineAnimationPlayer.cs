/*
 * Plays one fixed reaction, a bad choice unless set otherwise, on the given Wumble whenever the
 * detector on this node reports a drop.
 */
namespace Zudadezadar.Gameplay.Police;

/// <summary>Somebody who looks on reacts to it.</summary>
public sealed class DraggableDroppedSpineAnimationPlayer : DraggableDroppedFunctionalityBase
{
    public required WumbleNPCAnimator SpineAnimationsPlayer { get; init; }

    public NPCResponseType Reaction { get; init; } = NPCResponseType.BadChoice;

    protected override void OnDraggableDropped(DraggableObject thing) => SpineAnimationsPlayer.PlayReaction(Reaction);
}
