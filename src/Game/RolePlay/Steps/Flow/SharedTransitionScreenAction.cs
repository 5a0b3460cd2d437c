namespace Zudadezadar.Gameplay.Shared;

/// <summary>Opens the app's loading screen: the first step of each scene.</summary>
public sealed class SharedTransitionScreenAction : ActionBase
{
    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        Run(Open());
    }

    private IEnumerator<Wait?> Open()
    {
        // What the start has added may still lack its pictures.
        while (Session.IsReadyToWake?.Invoke(Session.Scene) == false)
            yield return null;
        if (global::Shared.Services.LoadingScreen?.TryHideLoadingScreen(Complete) != true)
            Complete();
    }

    private void Complete()
    {
        if (IsWorking)
            ActionCompleted();
    }
}
