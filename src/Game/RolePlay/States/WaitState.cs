namespace Zudadezadar.Gameplay.Shared;

/// <summary>Is busy for some time.</summary>
public sealed class WaitState : StateBase
{
    private Routine? waiting;

    /// <summary>Left out, it is busy until it is left.</summary>
    public Span? WaitingTime { get; init; }

    public override void OnEnter()
    {
        base.OnEnter();
        if (WaitingTime is { } time)
            waiting = Run(Wait(time.Draw(Session.Random)));
    }

    public override void OnExit()
    {
        base.OnExit();
        waiting?.Stop();
    }

    private IEnumerator<Wait?> Wait(float seconds)
    {
        yield return Wumbles.Engine.Wait.Seconds(seconds);
        IsWorking = false;
    }
}
