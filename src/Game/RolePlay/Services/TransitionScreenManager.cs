namespace Zudadezadar.Gameplay.Shared;

/// <summary>The place's cover, which can be another one on the way.</summary>
public sealed class TransitionScreenManager(TransitionScreenController defaultTransitionScreen)
{
    private TransitionScreenController? customTransitionScreen;
    private TransitionScreenController? latest;

    public bool OnScreen => Latest.OnScreen;

    public bool IsFading => Latest.IsFading;

    /// <summary>Covers the scene, or did at last.</summary>
    private TransitionScreenController Latest => latest.Exists() ? latest : defaultTransitionScreen;

    /// <summary>From now on; null for the first one again.</summary>
    public void SetCustomTransitionScreen(TransitionScreenController? customScreen) => customTransitionScreen = customScreen;

    public TransitionScreenController GetTransitionScreen() => customTransitionScreen.Exists() ? customTransitionScreen : defaultTransitionScreen;

    public void FadeTransitionScreen(TransitionScreenFadeType fadeType, Action? onComplete = null)
    {
        // One that moves already, as over a skip, or is closed has no need of a second one.
        if (!IsFading && !(OnScreen && fadeType == TransitionScreenFadeType.FadeIn))
            TryHideDefaultTransitionScreen(GetTransitionScreen());
        Latest.FadeTransitionScreen(fadeType, onComplete);
    }

    public void FadeIn() => FadeTransitionScreen(TransitionScreenFadeType.FadeIn);

    public void FadeOut() => FadeTransitionScreen(TransitionScreenFadeType.FadeOut);

    // What one cover has closed, as a rule the default one, another one opens: it takes its place.
    private void TryHideDefaultTransitionScreen(TransitionScreenController selected)
    {
        if (selected != Latest && OnScreen)
        {
            selected.ShowScreenWithoutAnimation();
            Latest.HideScreenWithoutAnimation();
        }
        latest = selected;
    }
}
