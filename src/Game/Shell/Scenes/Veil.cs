namespace Wumbles.Shell;

/// <summary>
/// Softens the way into a scene and out of it: a sheet in the colour that the window shows before it, and after it.
/// </summary>
public sealed class Veil : Component
{
    private const float Seconds = 0.3f;

    private Tween tween;

    public required UiImage Sheet { get; init; }

    public required Color ColorAfter { get; init; }

    public static Veil Add(Node scene, Color after)
    {
        var sheet = FillsWindow.Add(scene.AddCanvas("Veil", order: 100), "Sheet");
        return sheet.Add(new Veil { Sheet = sheet.Add(new UiImage { Color = scene.Session.Background, CatchesTouches = false }), ColorAfter = after });
    }

    protected override void OnStarted() => Fade(0, null);

    /// <summary>Nothing is touched from now on.</summary>
    public void Close(Action onClosed)
    {
        Sheet.CatchesTouches = true;
        Sheet.Color = ColorAfter.WithAlpha(Sheet.Alpha);
        Fade(1, onClosed);
    }

    private void Fade(float alpha, Action? onDone)
    {
        tween.Stop();
        tween = NodeMotions.Between(this, Seconds, Ease.InOutSine, () => Sheet.Alpha, alpha, value => Sheet.Alpha = value).Play(onDone, unscaled: true);
    }
}
