namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Done when the rocket has come to the end of its way. The hand leads it there bit by bit.</summary>
public sealed class FlyAlongAction(RocketShip rocket, RocketShipTutorialHandMovementHelper ahead) : DragToTargetAction
{
    public override IEnumerable<Chance> Chances => rocket.IsDraggedToTarget ? [] : [new(rocket.Node, ahead.Node)];
}
