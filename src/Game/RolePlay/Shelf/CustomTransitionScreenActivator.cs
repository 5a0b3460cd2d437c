namespace Zudadezadar.Gameplay.Shared;

/// <summary>For a part of a place that brings a cover of its own: it is the place's from the moment that this is there.</summary>
public sealed class CustomTransitionScreenActivator : Component
{
    public required TransitionScreenManager TransitionScreenManager { get; init; }

    public required TransitionScreenController TransitionScreenController { get; init; }

    public void ActivateTransitionScreen() => TransitionScreenManager.SetCustomTransitionScreen(TransitionScreenController);

    protected override void OnStarted() => ActivateTransitionScreen();
}
