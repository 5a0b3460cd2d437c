/*
 * Releases what the given LoadAddressableAction holds and completes at once. When Release returns
 * false it logs a warning, and the step still completes.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Takes away what an earlier step has loaded.</summary>
public sealed class UnloadAddressableAction : ActionBase
{
    public required LoadAddressableAction LoadObjectAction { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        if (!LoadObjectAction.Release())
            ConsoleLogger.LogWarning("References is not assigned in UnloadAddressableAction", this);
        ActionCompleted();
    }
}
