namespace Zudadezadar.Gameplay.Shared;

/// <summary>Starts something that goes on beside the script.</summary>
public sealed class InitializeScriptAction : ActionBase
{
    public required IInitializable InitializableReference { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        InitializableReference.Initialize();
        ActionCompleted();
    }
}
