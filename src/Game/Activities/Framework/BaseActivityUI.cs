/*
 * Connects the corner buttons, the level label and the progress bar of an activity with the
 * controller that runs it. Initialize stores the controller's four actions and sets the starting
 * look; a tap then goes through the handler of its button into Click, which locks all buttons
 * before it calls the stored action. Progress arrives as a share and is animated from wherever the
 * bar stands. Buttons, label and bar are each optional, so a scene may supply only some of them.
 * Showing and hiding the whole overlay is done by animation, with one tween kept for each animated
 * thing.
 */
using Utility.UI;
using Wumbles.Shell;

namespace Activities;

/// <summary>What lies over every activity: menu and restart buttons, the level, a progress bar that rises with a bop.</summary>
public class BaseActivityUI : Component, ILeadsOut
{
    private const float ProgressUpdateDurationSeconds = 0.5f;
    private const float ShowDurationSeconds = 0.2f;
    private const string LevelTextPrefix = "Level";

    private Tween progressBarScaleTween;
    private Tween progressBarFillTween;
    private Tween levelTextScaleTween;
    private Action? onMenuButtonClick;
    private Action? onRestartButtonClick;
    private Action? onNextButtonClick;
    private Action? onPreviousButtonClick;

    public bool DisableProgressBar { get; init; }

    public bool DisableLevelTexts { get; init; }

    public AnimatableButton? MenuButton { get; init; }

    public AnimatableButton? RestartButton { get; init; }

    public AnimatableButton? NextButton { get; init; }

    public AnimatableButton? PreviousButton { get; init; }

    public Label? LevelText { get; init; }

    public Node? ProgressBarObject { get; init; }

    public StarBar? ProgressBar { get; init; }

    public UiImage? ProgressBarFill => ProgressBar?.Fill;

    public SoundClip? FillBopSound { get; init; } = SoundClip.Find("sounds/shared/fill-bop");

    public bool PlayFillSoundOnProgressUpdate { get; set; } = true;

    /// <summary>
    /// Reaches the buttons that exist. A click sets it to false and nothing in this class sets it
    /// back, so a scene that stays open after a click has to do that itself.
    /// </summary>
    public virtual bool AreButtonsInteractive
    {
        set
        {
            foreach (var button in Buttons)
                button.IsInteractive = value;
        }
    }

    /// <summary>
    /// OfType drops the nulls, so loops over this need no check for buttons a scene lacks.
    /// </summary>
    private IEnumerable<AnimatableButton> Buttons => new[] { MenuButton, RestartButton, NextButton, PreviousButton }.OfType<AnimatableButton>();

    /// <summary>Builds the usual one.</summary>
    public static BaseActivityUI Add(Node scene)
    {
        var canvas = FillsWindow.Add(scene.AddCanvas("ActivityUI", order: 10, showsSurroundings: true), "Corners", keepsSize: true);
        var isUpright = scene.Session.Screen.IsPortrait; // then there is less room beside the buttons
        var barFrame = canvas.AddUi("Progress", new(720, 104), at: isUpright ? new(-250, -84) : new(0, -80), anchor: new(isUpright ? 1 : 0.5f, 1));
        // The upright shrinking sits on the frame, not on the bar inside it: ScaleProgressBar
        // animates the bar to 1 and would otherwise undo the 0.6.
        barFrame.Scale = new(isUpright ? 0.6f : 1);
        var bar = barFrame.AddUiFill("ProgressBar");
        return canvas.Add(new BaseActivityUI
        {
            MenuButton = AddButton(canvas, "Menu", Art.Ui.ButtonHome, 88, mostSliding: AnimatableButton.SlidingTap),
            RestartButton = AddButton(canvas, "Restart", Art.Ui.ButtonRestart, 226),
            LevelText = canvas.AddUi("Level", new(360, 90), at: new(312, -84), anchor: new(0, 1), pivot: new(0, 0.5f)).Add(new Label
            {
                Size = isUpright ? 56 : 64,
                Weight = 130,
                Align = TextAlign.Left,
                Color = Palette.PlumShade,
                OutlineColor = Color.White,
                OutlineWidth = 170, // behind it may be anything, also violet
            }),
            ProgressBarObject = bar,
            ProgressBar = StarBar.Add(bar),
        });
    }

    /// <summary>
    /// Handlers are attached here and not the actions themselves, since these are read only at the
    /// click. Enabling may therefore come before Initialize, and a later Initialize can replace the
    /// actions without attaching anything anew.
    /// </summary>
    protected override void OnEnabled()
    {
        MenuButton?.AddTriggerAction(OnMenuButtonClicked);
        RestartButton?.AddTriggerAction(OnRestartButtonClicked);
        NextButton?.AddTriggerAction(OnNextButtonClicked);
        PreviousButton?.AddTriggerAction(OnPreviousButtonClicked);
    }

    /// <summary>
    /// Mirrors OnEnabled handler by handler; one left out would be attached twice after the next
    /// enabling.
    /// </summary>
    protected override void OnDisabled()
    {
        MenuButton?.RemoveTriggerAction(OnMenuButtonClicked);
        RestartButton?.RemoveTriggerAction(OnRestartButtonClicked);
        NextButton?.RemoveTriggerAction(OnNextButtonClicked);
        PreviousButton?.RemoveTriggerAction(OnPreviousButtonClicked);
    }

    /// <summary>
    /// Next and previous are hidden even where the scene has them, though their actions are stored.
    /// Code that wants to offer them must activate their nodes after this call.
    /// </summary>
    public virtual void Initialize(int currentLevel, DifficultyRating currentDifficultyRating, Action onMenuButtonClick, Action onRestartButtonClick, Action onNextButtonClick, Action onPreviousButtonClick)
    {
        this.onMenuButtonClick = onMenuButtonClick;
        this.onRestartButtonClick = onRestartButtonClick;
        this.onNextButtonClick = onNextButtonClick;
        this.onPreviousButtonClick = onPreviousButtonClick;
        Hide(NextButton?.Node);
        Hide(PreviousButton?.Node);
        if (DisableProgressBar)
            Hide(ProgressBarObject);
        // Empties the bar at once, without the tween that later updates use.
        ProgressBar?.Show(0);
        if (DisableLevelTexts)
            Hide(LevelText?.Node);
        else if (LevelText != null)
            LevelText.Text = $"{LevelTextPrefix} {currentLevel}";
    }

    public void UpdateProgressBar(float targetProgress)
    {
        if (DisableProgressBar || ProgressBar == null)
            return;
        // The start is read from the bar itself. If it has come to 0.4 on its way to 0.5 when 0.75
        // arrives, it goes on from 0.4 without a jump.
        NodeMotions.Between(this, ProgressUpdateDurationSeconds, Ease.OutSine, () => ProgressBar.Fill.Fill, targetProgress, ProgressBar.Show).Play(ref progressBarFillTween);
        PlayPitchedFillSound(targetProgress, ProgressUpdateDurationSeconds);
    }

    /// <summary>Rises the higher, the further the bar has come.</summary>
    public void PlayPitchedFillSound(float progress, float durationSeconds)
    {
        // Looped, because the pitch glides for as long as the bar moves. If no sound comes back,
        // the pitch step is skipped.
        if (PlayFillSoundOnProgressUpdate)
            AudioController.TryPlaySound(FillBopSound, loop: true)?.UpdateSoundPitch(progress, durationSeconds);
    }

    public void ShowUI()
    {
        foreach (var button in Buttons)
            button.Show(ShowDurationSeconds);
        ScaleLevelText(1);
        ScaleProgressBar(1);
    }

    /// <summary>
    /// Nodes are shrunk and not deactivated here in the case of label and bar, so ShowUI can bring
    /// them back by scale alone.
    /// </summary>
    public void HideUI()
    {
        foreach (var button in Buttons)
            button.Hide(ShowDurationSeconds, Ease.OutSine);
        ScaleLevelText(0);
        ScaleProgressBar(0);
    }

    public void ScaleProgressBar(float targetScale)
    {
        // A disabled bar is left alone, so ShowUI cannot bring it back; a scene without one ends
        // here too.
        if (DisableProgressBar || !ProgressBarObject.Exists())
            return;
        ProgressBarObject.ScaleTo(targetScale, ShowDurationSeconds, Ease.OutSine).Play(ref progressBarScaleTween);
    }

    private void ScaleLevelText(float targetScale)
    {
        // The running tween has to stop first, or two would write the same scale. Without a label
        // the field falls back to default.
        levelTextScaleTween.Stop();
        levelTextScaleTween = LevelText?.Node.ScaleTo(targetScale, ShowDurationSeconds, Ease.OutSine).Play() ?? default;
    }

    private void OnMenuButtonClicked() => Click(onMenuButtonClick);

    private void OnRestartButtonClicked() => Click(onRestartButtonClick);

    private void OnNextButtonClicked() => Click(onNextButtonClick);

    private void OnPreviousButtonClicked() => Click(onPreviousButtonClick);

    /// <summary>
    /// Locks first and acts second: a quick second tap finds the buttons dead while the scene is
    /// changing, and an action that wants them alive can switch them on, as it has the last word.
    /// </summary>
    private void Click(Action? action)
    {
        AreButtonsInteractive = false;
        action?.Invoke();
    }

    /// <summary>
    /// Measures x from the left edge and hangs the button below the top one. Menu at 88 and restart
    /// at 226 are 138 apart, which leaves a gap of 10 between buttons 128 wide.
    /// </summary>
    private static AnimatableButton AddButton(Node canvas, string name, Sprite picture, float x, float mostSliding = InputRouter.DragThreshold)
    {
        var button = canvas.AddUi(name, new(128, 128), at: new(x, -82), anchor: new(0, 1));
        button.Add(new UiImage { Sprite = picture });
        return button.Add(new AnimatableButton { ClickCancelThreshPixels = mostSliding });
    }

    /// <summary>
    /// Accepts null, so callers can pass the node of a button or label that may be missing.
    /// </summary>
    private static void Hide(Node? node)
    {
        if (node.Exists())
            node.Active = false;
    }
}
