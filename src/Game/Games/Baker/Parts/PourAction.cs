/*
 * Lets a container be dragged and poured from until the pouring reports a share of 1. StartAction
 * frees the container and listens to Poured, and PutAway undoes both, whether the action is
 * stopped or completed. Smaller shares are only noted as progress.
 */
using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Done when the container is empty, however often it is put down meanwhile.</summary>
public sealed class PourAction : ChildsTurnAction
{
    private const int RobotsPatience = 30;

    public required DraggableObject Container { get; init; }

    public required PoursWhileHeld Pouring { get; init; }

    public override IEnumerable<Chance> Chances => [new(Container.Node, Pouring.Goal.Node)];

    public override void StartAction()
    {
        base.StartAction();
        Container.SetIsDraggingAllowed(true);
        Pouring.Poured += GetOn;
    }

    public override void StopAction()
    {
        base.StopAction();
        PutAway();
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (!IsWorking)
            return;
        var (from, to) = (OnScreen(Middle(Container.Node)), OnScreen(Middle(Pouring.Goal.Node)));
        touches.Add(RobotTouch.Trace([from, .. Enumerable.Repeat(to, RobotsPatience)], $"{Container.Node.Path} to {Pouring.Goal.Node.Name}"));
    }

    protected override void OnCreated() => Container.SetIsDraggingAllowed(false);

    private void GetOn(float share)
    {
        NoteProgress();
        if (share < 1)
            return;
        // Stops listening before it reports the end, so that a further report can't complete it
        // twice.
        PutAway();
        ActionCompleted();
    }

    private void PutAway()
    {
        // Removing a handler that isn't there does nothing, so this may run twice.
        Pouring.Poured -= GetOn;
        Container.SetIsDraggingAllowed(false); // and it flies home
    }
}
