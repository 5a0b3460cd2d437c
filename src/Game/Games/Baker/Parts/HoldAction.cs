using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Goes on as long as a finger rests there, and waits when it leaves.</summary>
public sealed class HoldAction : ChildsTurnAction
{
    private const float NearlyAll = 0.85f; // nobody sees that something is left

    private float held;
    private int fingers;

    public required InteractionDetector Place { get; init; }

    public required float Seconds { get; init; }

    /// <summary>Nobody has to hold on: a tap starts it, the next one stops it.</summary>
    public bool IsSwitch { get; init; }

    /// <summary>Each time that a finger comes or the last one goes.</summary>
    public event Action<bool>? Changed;

    /// <summary>From 0 to 1.</summary>
    public event Action<float>? GotOn;

    public override IEnumerable<Chance> Chances => [new(Place.Node, IsSwitch ? null : Place.Node)]; // the hand holds on, too

    public override void StartAction()
    {
        base.StartAction();
        (held, fingers) = (0, 0);
        Place.SetDetectionAllowed(true);
    }

    public override void StopAction()
    {
        base.StopAction();
        LetGo();
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsWorking && !(IsSwitch && fingers > 0))
            touches.Add(IsSwitch ? RobotTouch.Tap(OnScreen(Middle(Place.Node)), Place.Node.Path) : RobotTouch.Trace([.. Enumerable.Repeat(OnScreen(Middle(Place.Node)), 40)], Place.Node.Path));
    }

    protected override void OnCreated()
    {
        Place.SetDetectionAllowed(false);
        Place.OnTouchDown += (_, _) => Count(IsSwitch && fingers > 0 ? -1 : 1);
        Place.OnTouchUp += (_, _) =>
        {
            if (!IsSwitch)
                Count(-1);
        };
    }

    protected override void OnStep()
    {
        if (!IsWorking || fingers == 0)
            return;
        held += Time.Delta;
        GotOn?.Invoke(MathF.Min(1, held / Seconds));
        NoteProgress();
        if (held >= Seconds)
            Finish();
    }

    private void Count(int change)
    {
        if (!IsWorking)
            return;
        fingers = Math.Max(0, fingers + change);
        if (fingers == 0 && held >= NearlyAll * Seconds)
            Finish();
        else
            Changed?.Invoke(fingers > 0);
    }

    private void Finish()
    {
        GotOn?.Invoke(1);
        LetGo();
        ActionCompleted();
    }

    private void LetGo()
    {
        fingers = 0;
        Changed?.Invoke(false);
        Place.SetDetectionAllowed(false);
    }
}
