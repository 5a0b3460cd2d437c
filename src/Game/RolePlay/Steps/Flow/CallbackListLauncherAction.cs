namespace Zudadezadar.Gameplay.Shared;

/// <summary>Calls what a scene has to do by itself.</summary>
public sealed class CallbackListLauncherAction(params IReadOnlyList<Action> callbacks) : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        foreach (var callback in callbacks)
            callback();
        ActionCompleted();
    }
}
