namespace Zudadezadar.Gameplay.Shared;

public sealed class StopScriptAction : ActionBase
{
    public required IStoppable Script { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        Script.Stop();
        ActionCompleted();
    }
}
