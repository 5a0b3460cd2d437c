/*
 * Follows the flour in each step and passes its progress on through GotOn. The bag does the
 * tipping and counting itself; this action only switches its detection, decides when enough has
 * fallen, and sends it back.
 */
using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Done when enough flour has fallen out of the bag.</summary>
public sealed class DustAction : ChildsTurnAction
{
    private const float NearlyAll = 0.85f; // nobody sees that something is left

    private float latest;

    public required FlourController FlourController { get; init; }

    /// <summary>From 0 to 1.</summary>
    public event Action<float>? GotOn;

    public override IEnumerable<Chance> Chances => [new(FlourController.Node)];

    private float PercentsDone => FlourController.RotateState.PercentsDone;

    public override void StartAction()
    {
        base.StartAction();
        FlourController.InteractionDetector.SetDetectionAllowed(true);
    }

    public override void StopAction()
    {
        base.StopAction();
        PutAway();
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        // A tap stops the flour as well as starting it, so none is offered while the bag is on.
        if (!FlourController.IsOn)
            base.OfferTouches(touches);
    }

    protected override void OnCreated() => FlourController.InteractionDetector.SetDetectionAllowed(false);

    protected override void OnStep()
    {
        if (!IsWorking || PercentsDone == 0)
            return;
        if (PercentsDone > latest)
        {
            GotOn?.Invoke(latest = PercentsDone);
            NoteProgress();
        }
        // A bag that is on has to reach 1; one that was put back is done from 0.85. Stopped at 0.9
        // it completes, stopped at 0.5 it waits for another tap.
        if (PercentsDone < (FlourController.IsOn ? 1 : NearlyAll))
            return;
        GotOn?.Invoke(1);
        PutAway();
        ActionCompleted();
    }

    private void PutAway()
    {
        FlourController.InteractionDetector.SetDetectionAllowed(false);
        // Only for a bag that is on: otherwise the same tap would tip it over again.
        if (FlourController.IsOn)
            FlourController.Tap(); // it flies back
    }
}
