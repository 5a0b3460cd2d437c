using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Stirs until there is not one lump.</summary>
public sealed class WhiskMoveAndAnimate : MoveAndAnimate
{
    private const int RobotsCorners = 90;

    private Node? aim;

    private WhiskDraggableObject Whisk => (WhiskDraggableObject)DraggableObject;

    public override IEnumerable<Chance> Chances => [new(Whisk.Node, FindAim())];

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsWorking)
            touches.Add(RobotTouch.Trace([.. Enumerable.Range(0, RobotsCorners).Select(i => OnScreen(Whisk.Center.WorldPosition + new Vector3(MathF.Cos(i * 0.6f) * Whisk.Room.X, MathF.Sin(i * 0.6f) * Whisk.Room.Y, 0) * 0.7f))], "round and round"));
    }

    /// <summary>Across the bowl: who follows the hand stirs.</summary>
    private Node FindAim()
    {
        var middle = Whisk.Center.WorldPosition;
        aim ??= Node.Add("Aim");
        aim.WorldPosition = middle + new Vector3(Whisk.Node.WorldPosition.X < middle.X ? 0.8f * Whisk.Room.X : -0.8f * Whisk.Room.X, 0, 0);
        return aim;
    }
}
