namespace Zudadezadar.Gameplay.Shared;

/// <summary>What a step switches on and off.</summary>
public sealed class ActionObjectsEnablersHolder : ActionFunctionalityHolderBase
{
    public ObjectsEnableStateSwitcher? OnActionStartedEnabler { get; init; }

    public ObjectsEnableStateSwitcher? OnActionCompletedEnabler { get; init; }

    public override void PlayOnActionStarted() => OnActionStartedEnabler?.Apply();

    public override void PlayOnActionCompleted() => OnActionCompletedEnabler?.Apply();
}
