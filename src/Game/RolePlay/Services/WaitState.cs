namespace Zudadezadar;

/// <summary>Is busy for some time.</summary>
public sealed class WaitState : StateBase
{
    private double until;

    /// <summary>Left out, it is busy until it is left.</summary>
    public Span? WaitingTime { get; init; }

    public override bool IsStateWorking() => base.IsStateWorking() && Time.Now < until;

    public override void OnEnter()
    {
        until = WaitingTime is { } time ? Time.Now + time.Draw(Session.Random) : double.MaxValue;
        base.OnEnter();
    }
}
