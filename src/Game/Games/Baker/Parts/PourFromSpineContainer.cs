/*
 * Lets a container be poured from until it says that it is empty. StartAction refills it, frees it
 * and listens to its two events; PutAway stops listening and locks it, on stopping as on
 * completing.
 */
using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Done when the container is empty, however often it is put down meanwhile.</summary>
public sealed class PourFromSpineContainer : ChildsTurnAction
{
    private const int RobotsPatience = 40;

    public required SpineDraggableObject SpineDraggableObject { get; init; }

    public override IEnumerable<Chance> Chances => [TutorialHelper.Chance];

    /// <summary>
    /// Made when first asked for, since the container is set only after construction, and then
    /// kept.
    /// </summary>
    private TutorialPourFromSpineContainerHelper TutorialHelper => field ??= new(SpineDraggableObject);

    public override void StartAction()
    {
        base.StartAction();
        // Sets its progress back to 0, so that a container emptied before can pour again.
        SpineDraggableObject.Initialize();
        SpineDraggableObject.SetIsDraggingAllowed(true);
        SpineDraggableObject.OnPoured += GetOn;
        SpineDraggableObject.OnContainerEmpty += ContainerEmpty;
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
        var (thing, goal) = (SpineDraggableObject.Node, SpineDraggableObject.Goal);
        touches.Add(RobotTouch.Trace([OnScreen(Middle(thing)), .. Enumerable.Repeat(OnScreen(Middle(goal)), RobotsPatience)], $"{thing.Path} to {goal.Name}"));
    }

    protected override void OnCreated() => SpineDraggableObject.SetIsDraggingAllowed(false);

    /// <summary>
    /// The value isn't needed: at 1 the container raises OnContainerEmpty right after this event.
    /// </summary>
    private void GetOn(float progress) => NoteProgress();

    private void ContainerEmpty()
    {
        // Lets go of both events before the end is reported.
        PutAway();
        ActionCompleted();
    }

    private void PutAway()
    {
        SpineDraggableObject.OnPoured -= GetOn;
        SpineDraggableObject.OnContainerEmpty -= ContainerEmpty;
        SpineDraggableObject.SetIsDraggingAllowed(false); // and it flies home
    }
}
