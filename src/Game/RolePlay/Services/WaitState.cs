namespace Zudadezadar;

public enum WaitType
{
    FixedTime,
    RandomTime,
    Forever,
}

/// <summary>Is busy for some time. Then it is still the current state, until a transition leads on.</summary>
public sealed class WaitState : StateBase
{
    private Routine? waitCoroutine;

    public WaitType WaitType { get; init; }

    /// <summary>Seconds of a fixed time.</summary>
    public float WaitingTime { get; init; }

    /// <summary>Seconds among which chance chooses.</summary>
    public Span WaitingTimeRange { get; init; }

    public override void OnEnter()
    {
        base.OnEnter();
        if (WaitType != WaitType.Forever)
            waitCoroutine = WaitAndDo.Wait(GetWaitingTime(), WaitingCompleted);
    }

    public override void OnExit()
    {
        TryStopCoroutine();
        base.OnExit();
    }

    protected override void OnDestroyed() => TryStopCoroutine();

    private float GetWaitingTime() => WaitType == WaitType.RandomTime ? WaitingTimeRange.Draw(Session.Random) : WaitingTime;

    private void WaitingCompleted() => IsWorking = false;

    private void TryStopCoroutine()
    {
        WaitAndDo.Stop(waitCoroutine);
        waitCoroutine = null;
    }
}
