namespace Zudadezadar.Gameplay.Shared;

/// <summary>What a step switches on and off.</summary>
public sealed class ActionObjectsEnablersHolder : ActionFunctionalityHolderBase
{
    public ObjectsEnableStateSwitchersHandler? OnActionStartedEnabler { get; init; }

    public ObjectsEnableStateSwitchersHandler? OnActionCompletedEnabler { get; init; }

    public void SceneStarted()
    {
        OnActionStartedEnabler?.SceneStarted();
        OnActionCompletedEnabler?.SceneStarted();
    }

    public override void PlayOnActionStarted() => OnActionStartedEnabler?.Apply();

    public override void PlayOnActionCompleted() => OnActionCompletedEnabler?.Apply();
}
