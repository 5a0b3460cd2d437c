namespace Activities.JumpAndSpell;

/// <summary>Two arrows, one for each side.</summary>
public sealed class JumpAndSpellUI : Component
{
    private const float ButtonSize = 220;

    public required AnimatableButton LeftArrowButton { get; init; }

    public required AnimatableButton RightArrowButton { get; init; }

    public Action<Direction>? OnArrowButtonClick { get; set; }

    public static JumpAndSpellUI Add(Node scene, DrawingName drawing)
    {
        var canvas = scene.AddCanvas("Arrows", order: 8);
        return canvas.Add(new JumpAndSpellUI { LeftArrowButton = AddButton(canvas, drawing, Direction.Left), RightArrowButton = AddButton(canvas, drawing, Direction.Right) });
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

    protected override void OnCreated()
    {
        LeftArrowButton.AddTriggerAction(() => OnArrowButtonClick?.Invoke(Direction.Left));
        RightArrowButton.AddTriggerAction(() => OnArrowButtonClick?.Invoke(Direction.Right));
    }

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
