namespace Zudadezadar.Gameplay.Shared;

/// <summary>The place's cover, which can be another one on the way.</summary>
public sealed class TransitionScreenManager(TransitionScreenController defaultTransitionScreen)
{
    private TransitionScreenController? customTransitionScreen;

    public bool OnScreen => GetTransitionScreen().OnScreen || defaultTransitionScreen.OnScreen;

    public bool IsFading => GetTransitionScreen().IsFading;

    /// <summary>From now on; null for the first one again.</summary>
    public void SetCustomTransitionScreen(TransitionScreenController? customScreen) => customTransitionScreen = customScreen;

    public TransitionScreenController GetTransitionScreen() => customTransitionScreen.Exists() ? customTransitionScreen : defaultTransitionScreen;

    public void FadeTransitionScreen(TransitionScreenFadeType fadeType, Action? onComplete = null)
    {
        var selected = GetTransitionScreen();
        TryHideDefaultTransitionScreen(selected, fadeType);
        selected.FadeTransitionScreen(fadeType, onComplete);
    }

    public void FadeIn() => FadeTransitionScreen(TransitionScreenFadeType.FadeIn);

    public void FadeOut() => FadeTransitionScreen(TransitionScreenFadeType.FadeOut);

    // What one cover has closed another one opens: it takes its place.
    private void TryHideDefaultTransitionScreen(TransitionScreenController selected, TransitionScreenFadeType fadeType)
    {
        if (fadeType != TransitionScreenFadeType.FadeOut || selected == defaultTransitionScreen || !defaultTransitionScreen.OnScreen)
            return;
        selected.ShowScreenWithoutAnimation();
        defaultTransitionScreen.HideScreenWithoutAnimation();
    }
}
