namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Done when the rocket has come to the end of its way. The hand leads it there, around each bend.</summary>
public sealed class FlyAlongAction(RocketShip rocket, RocketShipTutorialHandMovementHelper ahead) : DragToTargetAction, IShowsByHand
{
    public override IEnumerable<Chance> Chances => rocket.IsDraggedToTarget ? [] : [new(rocket.Node, ahead.Node)];

    public IHintHandController? ShowByHand() => rocket.IsDraggedToTarget ? null : HintHandManager.HintAlong(ahead.WayLeft, rocket.Node);
}
