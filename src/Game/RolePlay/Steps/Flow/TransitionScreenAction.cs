namespace Zudadezadar.Gameplay.Shared;

/// <summary>Covers the scene, or opens it again.</summary>
public sealed class TransitionScreenAction : ActionBase
{
    public required TransitionScreenManager TransitionScreen { get; init; }

    public required TransitionScreenFadeType FadeType { get; init; }

    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        TransitionScreen.FadeTransitionScreen(FadeType, () =>
        {
            if (IsWorking)
                ActionCompleted();
        });
    }
}
