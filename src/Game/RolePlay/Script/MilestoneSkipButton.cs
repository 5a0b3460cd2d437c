using Utility;
using Wumbles;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>A small, quiet arrow for a child who has had enough of a stage.</summary>
public sealed class MilestoneSkipButton : CustomButtonUI
{
    public static MilestoneSkipButton Add(Node canvas)
    {
        var node = canvas.AddUi("Skip", new(96, 96), at: new(-78, -78), anchor: new(1, 1));
        node.AddUiFill("Arrow").Add(new UiImage { Sprite = Art.Ui.ArrowLeft });
        node.Child("Arrow")!.Angle = 180;
        node.Add(new AnimatableButton());
        return node.Add(new MilestoneSkipButton { ActiveAlpha = 0.55f });
    }
}
