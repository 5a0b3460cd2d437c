namespace Zudadezadar.Gameplay.Shared;

public enum ActionFunctionalityCallType
{
    OnActionStarted = 0,
    OnActionCompleted = 1,
    StopLoops = 2,
}

/// <summary>Tells all that goes with a step how far that is.</summary>
/// <param name="actionFunctionalityHolders">In the order in which they are told. Those that the step doesn't have are null.</param>
public sealed class ActionFunctionalityHoldersPlayer(params ActionFunctionalityHolderBase?[] actionFunctionalityHolders)
{
    public void PlayOnActionStartedFunctionality() => PlayActionFunctionality(ActionFunctionalityCallType.OnActionStarted);

    public void PlayOnActionCompletedFunctionality() => PlayActionFunctionality(ActionFunctionalityCallType.OnActionCompleted);

    public void StopLoopsFunctionality() => PlayActionFunctionality(ActionFunctionalityCallType.StopLoops);

    public void PlayActionFunctionality(ActionFunctionalityCallType callType)
    {
        foreach (var holder in actionFunctionalityHolders)
        {
            switch (callType)
            {
                case ActionFunctionalityCallType.OnActionStarted: holder?.PlayOnActionStarted(); break;
                case ActionFunctionalityCallType.OnActionCompleted: holder?.PlayOnActionCompleted(); break;
                case ActionFunctionalityCallType.StopLoops: holder?.StopLoops(); break;
            }
        }
    }
}
