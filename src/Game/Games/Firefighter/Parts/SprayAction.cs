namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Water goes to wherever a finger is, so the hand presses on the flames themselves.</summary>
public sealed class SprayAction : UseToolAction
{
    public override IEnumerable<Chance> Chances => ToolTargets.Where(static flame => !flame.IsCompleted).Select(static flame => new Chance(flame.Node, flame.Node));

    public override void OfferTouches(List<Wumbles.Engine.Testing.RobotTouch> touches)
    {
        if (!IsWorking)
            return;
        foreach (var (flame, _) in Chances)
            touches.Add(HoldAt(DraggableObjects[0], flame, SecondsForEach));
    }
}
