using Activities.Toolkit;

namespace Activities.ShakeThePattern;

/// <summary>The drink that a Wumble thinks of, as it is to be built. Touched, it shows itself.</summary>
public sealed class WumbleCloudNotification : TouchButton
{
    private const float Seconds = 0.5f;
    private const float PictureScale = 1.42f;

    private Tween scaling;

    public required SlushieCup Cup { get; init; }

    public static WumbleCloudNotification Add(Node parent, Vector3 at, int order)
    {
        var node = parent.Add("Cloud", at);
        node.Scale = Vector3.Zero;
        node.Add("Dots", new(1.75f, -1.7f, 0)).Add(new SpriteRenderer { Sprite = Art.Ui.ThoughtDots, Order = order });
        var picture = node.Add("Picture").Add(new SpriteRenderer { Sprite = Art.Ui.Thought1, Order = order });
        picture.Node.Scale = new(PictureScale);
        var cup = node.Add("Wish", new(-0.04f, -1.32f, 0));
        cup.Scale = new(1.06f);
        node.Add(new BoxCollider { Size = new(3.6f, 3.4f) });
        return node.Add(new WumbleCloudNotification { Cup = SlushieCup.Add(cup, order + 1), ClickSound = GenericSoundName.Pop01 });
    }

    public void Show(float delay = 0) => Motion.Sequence(Motion.Pause(delay), Node.ScaleTo(1, Seconds, Ease.OutBack)).Play(ref scaling);

    public void Hide() => Node.ScaleTo(0, Seconds, Ease.OutCubic).Play(ref scaling);

    /// <summary>Shows once more what comes first, and what next.</summary>
    public void Recall() => Cup.SpineAnimationPlayer.PlayDefaultIdle();

    public override void Click()
    {
        base.Click();
        Recall();
    }
}
