namespace Zudadezadar.Gameplay.Shared;

public sealed class WaitAction : ActionBase
{
    public float WaitTime { get; init; } = 1;

    public override void StartAction()
    {
        base.StartAction();
        CompleteAfter(WaitTime, source: this);
    }
}
