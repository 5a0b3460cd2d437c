namespace Activities.JumpAndSpell;

/// <summary>Two arrows, one for each side.</summary>
public sealed class JumpAndSpellUI : Component
{
    private const float ButtonSize = 220;
    private const float AsleepAlpha = 0.4f;
    private const float SleepSeconds = 0.15f;

    private Tween fading;

    /// <summary>Both buttons.</summary>
    public required UiGroup Group { get; init; }

    public required AnimatableButton LeftArrowButton { get; init; }

    public required AnimatableButton RightArrowButton { get; init; }

    public Action<Direction>? OnArrowButtonClick { get; set; }

    public static JumpAndSpellUI Add(Node scene, DrawingName drawing)
    {
        var canvas = scene.AddCanvas("Arrows", order: 8);
        var buttons = canvas.AddUi("Buttons", Vector2.Zero);
        return canvas.Add(new JumpAndSpellUI
        {
            Group = buttons.Add(new UiGroup()),
            LeftArrowButton = AddButton(buttons, drawing, Direction.Left),
            RightArrowButton = AddButton(buttons, drawing, Direction.Right),
        });
    }

    public void ShowArrowButtons(float seconds)
    {
        SetArrowButtonsInteractive(true);
        LeftArrowButton.Show(seconds);
        RightArrowButton.Show(seconds);
    }

    public void HideArrowButtons(float seconds)
    {
        SetArrowButtonsInteractive(false);
        LeftArrowButton.Hide(seconds, Ease.OutSine);
        RightArrowButton.Hide(seconds, Ease.OutSine);
    }

    /// <summary>Pale: one sees that the Wumble can't listen now.</summary>
    public void FallAsleep() => Fade(AsleepAlpha);

    public void WakeUp()
    {
        Fade(1);
        LeftArrowButton.Pulsate(1.08f, 2, SleepSeconds);
        RightArrowButton.Pulsate(1.08f, 2, SleepSeconds);
    }

    protected override void OnCreated()
    {
        LeftArrowButton.AddTriggerAction(NotifyLeftArrowClick);
        RightArrowButton.AddTriggerAction(NotifyRightArrowClick);
    }

    private void NotifyLeftArrowClick() => OnArrowButtonClick?.Invoke(Direction.Left);

    private void NotifyRightArrowClick() => OnArrowButtonClick?.Invoke(Direction.Right);

    private void SetArrowButtonsInteractive(bool areInteractive) => LeftArrowButton.IsInteractive = RightArrowButton.IsInteractive = areInteractive;

    private void Fade(float alpha) =>
        NodeMotions.Between(this, SleepSeconds, Ease.OutSine, () => Group.Alpha, alpha, value => Group.Alpha = value).Play(ref fading);

    private static AnimatableButton AddButton(Node canvas, DrawingName drawing, Direction side)
    {
        var isLeft = side == Direction.Left;
        var button = canvas.AddUi($"{side} arrow", new(ButtonSize));
        button.Add(new UiImage { Sprite = drawing, KeepsProportions = true });
        var arrow = button.AddUi("Arrow", new(110), at: new(0, 8));
        arrow.Add(new UiImage { Sprite = Art.Ui.ArrowLeft, KeepsProportions = true, CatchesTouches = false });
        arrow.Scale = new(isLeft ? 1 : -1, 1, 1);
        // A small finger wanders while it presses: all that matters is that it lets go on the arrow.
        return button.Add(new AnimatableButton { ClickSound = Audio.GenericSoundName.None, ClickCancelThreshPixels = ButtonSize });
    }
}
