namespace Activities.JumpAndSpell;

/// <summary>Two arrows, one for each side.</summary>
public sealed class JumpAndSpellUI : Component
{
    private const float ButtonSize = 220;
    private const float AsleepAlpha = 0.4f;
    private const float SleepSeconds = 0.15f;

    private Tween fading;

    public required UiGroup Group { get; init; }

    public required AnimatableButton LeftArrowButton { get; init; }

    public required AnimatableButton RightArrowButton { get; init; }

    public Action<Direction>? OnArrowButtonClick { get; set; }

    public static JumpAndSpellUI Add(Node scene, DrawingName drawing)
    {
        var canvas = scene.AddCanvas("Arrows", order: 8);
        return canvas.Add(new JumpAndSpellUI
        {
            Group = canvas.Add(new UiGroup()),
            LeftArrowButton = AddButton(canvas, drawing, Direction.Left),
            RightArrowButton = AddButton(canvas, drawing, Direction.Right),
        });
    }

    public void ShowArrowButtons(float seconds)
    {
        foreach (var button in (AnimatableButton[])[LeftArrowButton, RightArrowButton])
        {
            button.IsInteractive = true;
            button.Show(seconds);
        }
    }

    public void HideArrowButtons(float seconds)
    {
        foreach (var button in (AnimatableButton[])[LeftArrowButton, RightArrowButton])
        {
            button.IsInteractive = false;
            button.Hide(seconds, Ease.OutSine);
        }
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
        LeftArrowButton.AddTriggerAction(() => OnArrowButtonClick?.Invoke(Direction.Left));
        RightArrowButton.AddTriggerAction(() => OnArrowButtonClick?.Invoke(Direction.Right));
    }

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
        return button.Add(new AnimatableButton { ClickSound = Audio.GenericSoundName.None });
    }
}
