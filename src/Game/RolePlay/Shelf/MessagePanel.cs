namespace Zudadezadar.Gameplay.Shared;

/// <summary>Drops in from the top with a few words for those who can read.</summary>
public sealed class MessagePanel : Component
{
    private const float HorizontalPadding = 90;
    private const float Shown = -90;
    private const float Hidden = 160;
    private const float DisplayDuration = 2;

    private Label text = null!;
    private Tween moving;
    private Routine? timer;

    public static MessagePanel Add(Node scene)
    {
        var panel = scene.AddCanvas("Message", order: 12).AddUi("Panel", new(400, 110), at: new(0, Hidden), anchor: new(0.5f, 1));
        panel.Add(new UiImage { Sprite = Art.Ui.PillCream, CatchesTouches = false });
        return panel.Add(new MessagePanel { text = panel.AddUiFill("Text").Add(new Label { Size = 54, Weight = 130, Color = Color.Hex("#5B3E9E") }) });
    }

    /// <param name="seconds">Left out, it stays until <see cref="HideMessage"/>.</param>
    public void ShowMessage(string message, float? seconds = DisplayDuration)
    {
        timer?.Stop();
        text.Text = message.ToUpperInvariant();
        Node.Rect!.SizeDelta = new(text.PreferredSize.X + HorizontalPadding, Node.Rect.Size.Y);
        Node.Rect.Offset = new(0, Hidden);
        Slide(Shown, 0.6f, Ease.OutBack);
        if (seconds is { } time)
            timer = Run(HideAfter(time));
    }

    public void HideMessage()
    {
        timer?.Stop();
        Slide(Hidden, 0.48f, Ease.InBack);
    }

    private IEnumerator<Wait?> HideAfter(float seconds)
    {
        yield return Yielder.Wait(seconds);
        Slide(Hidden, 0.48f, Ease.InBack);
    }

    private void Slide(float y, float seconds, Ease ease) =>
        NodeMotions.Between(Node, seconds, ease, () => Node.Rect!.Offset.Y, y, value => Node.Rect!.Offset = new(0, value)).Play(ref moving);
}
