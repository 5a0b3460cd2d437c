namespace Zudadezadar.Gameplay.Shared;

/// <summary>A small, quiet arrow for a child who has had enough of a stage.</summary>
public sealed class MilestoneSkipButton : CustomButtonUI
{
    public static MilestoneSkipButton Add(Node canvas)
    {
        var node = canvas.AddUi("Skip", new(84, 84), at: new(-72, -72), anchor: new(1, 1));
        node.Add(new UiImage { Sprite = Art.Ui.ButtonNext });
        node.Add(new AnimatableButton());
        return node.Add(new MilestoneSkipButton { ActiveAlpha = 0.55f });
    }
}
