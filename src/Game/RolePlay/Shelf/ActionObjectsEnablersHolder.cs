/*
 * Applies one switcher when a step starts and another when it completes. What the first switched
 * stays so unless the second changes it.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>What a step switches on and off.</summary>
public sealed class ActionObjectsEnablersHolder : ActionFunctionalityHolderBase
{
    public ObjectsEnableStateSwitcher? OnActionStarted { get; init; }

    public ObjectsEnableStateSwitcher? OnActionCompleted { get; init; }

    public override void PlayOnActionStarted() => OnActionStarted?.Apply();

    public override void PlayOnActionCompleted() => OnActionCompleted?.Apply();
}
