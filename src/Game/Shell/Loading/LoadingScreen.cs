using Wumbles.Shell;

namespace Utility.UI;

/// <summary>
/// Covers every change of scene: a coloured sheet closes around an icon, stays as long as is needed, and opens again
/// when the new scene asks. Whoever shows it loads from the callback; whoever was loaded hides it. It runs on real time:
/// a game that stands still must not keep it closed.
/// </summary>
public sealed class LoadingScreen : Singleton<LoadingScreen>
{
    private const float MinShowingDuration = 2;
    private const float BackgroundOpenDuration = 0.9f;
    private const float BackgroundCloseDuration = 0.9f;
    private const float TextRevealDuration = 0.65f;
    private const float TextHideDuration = 0.3f;
    private const float CenterImageRevealDuration = 0.3f;
    private const float CenterImageHideDuration = 0.25f;
    internal const float MaskImageWidthMax = 4096;
    private const float CenterImageWidth = 420;
    private const string DefaultLoadingText = "Loading";

    private readonly List<Tween> tweens = [];
    private LoadingSheet sheet = null!;
    private UiImage centerImage = null!;
    private Label loadingText = null!;
    private Routine? sequence;
    private Action? onAnimationCompleted;

    public Sprite DefaultLoadingSprite { get; init; } = Art.Screens.LoadingWumble;

    public Color DefaultBackgroundColor { get; init; } = Palette.Plum;

    public SoundClip? DefaultTransitionInSound { get; init; } = SoundClip.Find("sounds/Transition01");

    public SoundClip? DefaultTransitionOutSound { get; init; } = SoundClip.Find("sounds/Transition02");

    /// <summary>The text jumps.</summary>
    public bool IsTextEffectsInstalled { get; init; } = true;

    /// <summary>From a wish to show it until it has opened again.</summary>
    public bool IsLoadingScreenActive => Node.Active;

    public bool IsAnimationInProgress => sequence is { IsRunning: true };

    /// <summary>Closed, and waiting for somebody to open it.</summary>
    public static bool IsWaiting => Instance is { IsLoadingScreenActive: true, IsAnimationInProgress: false };

    /// <summary>Builds it for the whole run of the app.</summary>
    public static LoadingScreen Add(Node parent)
    {
        var canvas = parent.AddCanvas("LoadingScreen", order: 1000, showsSurroundings: true);
        var frame = FillsWindow.Add(canvas, "Frame", keepsSize: true); // the screen may turn while it is closed
        var middle = new Vector2(0, 90);
        var sheet = LoadingSheet.Add(frame, middle);
        var icon = frame.AddUi("Icon", new(CenterImageWidth, CenterImageWidth), middle).Add(new UiImage { KeepsProportions = true, CatchesTouches = false });
        var text = frame.AddUi("Text", new(1600, 240), at: new(0, -270)).Add(new Label { Size = 150, Weight = 140, ShadowOffset = new(0, -8) });
        return canvas.Add(new LoadingScreen { sheet = sheet, centerImage = icon, loadingText = text });
    }

    /// <returns>False when there is none: then load at once.</returns>
    public static bool TryShowLoadingScreen(Action? onMinTimePassed, float minTime = MinShowingDuration, bool instantBg = false, string customLoadingText = "") =>
        Instance is { } screen
        && screen.RequestShowLoadingScreen(null, screen.DefaultBackgroundColor, screen.DefaultTransitionInSound, onMinTimePassed, minTime, instantBg, customLoadingText);

    public static bool TryShowLoadingScreen(Sprite? centerImage, Color bgColor, SoundClip? transitionInSound, Action? onMinTimePassed, float minTime = MinShowingDuration, bool instantBg = false, string customLoadingText = "") =>
        Instance?.RequestShowLoadingScreen(centerImage, bgColor, transitionInSound, onMinTimePassed, minTime, instantBg, customLoadingText) ?? false;

    public static bool TryHideLoadingScreen(SoundClip? transitionOutSound = null, Action? onComplete = null)
    {
        Instance?.HideLoadingScreen(transitionOutSound, onComplete);
        return Instance != null;
    }

    protected override void ValidAwake()
    {
        Node.KeepAcrossScenes();
        ResetToInitialValues();
        Node.Active = false;
    }

    public bool RequestShowLoadingScreen(Sprite? icon, Color bgColor, SoundClip? transitionInSound, Action? onMinTimePassed, float minTime, bool instantBg, string customLoadingText)
    {
        Node.Active = true;
        CancelSequence();
        sheet.Hole = centerImage.Sprite = icon ?? DefaultLoadingSprite;
        sheet.Color = bgColor;
        loadingText.ShadowColor = LoadingSheet.EdgeOf(bgColor);
        onAnimationCompleted = onMinTimePassed;
        var text = customLoadingText.Length == 0 ? DefaultLoadingText : customLoadingText;
        loadingText.Text = IsTextEffectsInstalled ? $"<jump><sketchy>{text}</></>" : text;
        AudioController.TryFadeAllAudioSources(0);
        AudioController.TryAllowVoices(false); // the scene behind it plays on for a while
        AudioController.TryPlaySound(transitionInSound);
        sequence = Run(Close(minTime, instantBg));
        return true;
    }

    public void HideLoadingScreen(SoundClip? transitionOutSound, Action? onComplete)
    {
        if (!IsLoadingScreenActive)
        {
            onComplete?.Invoke();
            return;
        }
        CancelSequence();
        AudioController.TryAllowVoices(true);
        onAnimationCompleted = onComplete;
        AudioController.TryPlaySound(transitionOutSound ?? DefaultTransitionOutSound);
        sequence = Run(Open());
    }

    private IEnumerator<Wait?> Close(float minTime, bool instantBg)
    {
        var start = Session.Clock.UnscaledNow;
        if (instantBg)
            sheet.HoleWidth = 0;
        else
            Play(HoleTo(0, BackgroundCloseDuration));
        while (sheet.HoleWidth > CenterImageWidth)
            yield return null;
        Play(loadingText.Node.ScaleTo(1, TextRevealDuration, Ease.OutBack));
        Play(centerImage.Node.ScaleTo(1, CenterImageRevealDuration, Ease.OutBounce));
        yield return Wait.RealSeconds(CenterImageRevealDuration);
        if (Session.Clock.UnscaledNow - start < minTime)
            yield return Wait.RealSeconds(minTime - (float)(Session.Clock.UnscaledNow - start));
        sequence = null;
        CallBack();
    }

    private IEnumerator<Wait?> Open()
    {
        Play(HoleTo(MaskImageWidthMax, BackgroundOpenDuration));
        Play(loadingText.Node.ScaleTo(0, TextHideDuration, Ease.InBack));
        Play(centerImage.Node.ScaleTo(0, CenterImageHideDuration, Ease.InBack));
        yield return Wait.RealSeconds(BackgroundOpenDuration);
        sequence = null;
        // Switched off first: the callback may want to show it again.
        ResetToInitialValues();
        Node.Active = false;
        CallBack();
    }

    // From the width it has: a game that can't start turns it round half-way.
    private Motion HoleTo(float width, float seconds) =>
        NodeMotions.Between(this, seconds, Ease.InSine, () => sheet.HoleWidth, width, value => sheet.HoleWidth = value);

    private void Play(Motion motion) => tweens.Add(motion.Play(unscaled: true));

    private void CancelSequence()
    {
        sequence?.Stop();
        sequence = null;
        foreach (var tween in tweens)
            tween.Stop();
        tweens.Clear();
    }

    private void CallBack()
    {
        var callback = onAnimationCompleted;
        onAnimationCompleted = null;
        callback?.Invoke();
    }

    private void ResetToInitialValues()
    {
        sheet.HoleWidth = MaskImageWidthMax;
        centerImage.Node.Scale = Vector3.Zero;
        loadingText.Node.Scale = Vector3.Zero;
    }
}
