namespace Activities.Scenery;

/// <summary>The picture closes around somebody, looks a moment, and opens again on another one.</summary>
public sealed class IrisTransition : Component
{
    private const float OpenScale = 3;
    private const float RimWidth = 36;
    private const float LookScale = 0.36f;
    private const float CloseSeconds = 0.5f;
    private const float LookSeconds = 0.4f;
    private const float ShutSeconds = 0.25f;
    private const float ClosedSeconds = 0.15f;
    private const float OpenSeconds = 0.7f;

    public required Node Hole { get; init; }

    public static IrisTransition Add(Node scene, Color color)
    {
        var shape = scene.Session.Get<Drawings>().Sprite(Wumbles.Art.Games.Shared.Iris, "hole");
        var canvas = scene.AddCanvas("Iris", order: 3, showsSurroundings: true);
        var hole = canvas.AddUi("Hole", new(1000));
        // The second one leaves a little more free, so a white edge remains around the hole.
        foreach (var (rim, fill) in (ReadOnlySpan<(float, Color)>)[(0, Color.White), (RimWidth, color)])
        {
            var mask = hole.AddUiFill("Shape", margin: -rim).Add(new UiImage { Sprite = shape, CatchesTouches = false, Alpha = 0 });
            canvas.AddUiFill("Cover", margin: -2000).Add(new InvertedUIMask { Mask = mask, Color = fill, CatchesTouches = false });
        }
        canvas.Active = false;
        return scene.Add("Transition").Add(new IrisTransition { Hole = hole });
    }

    /// <param name="around">Where it closes, on the virtual screen from its middle.</param>
    public IEnumerator<Wait?> Play(Vector2 around, Action whenClosed)
    {
        var canvas = Hole.Parent!;
        canvas.Active = true;
        Hole.Rect!.Offset = around;
        Hole.Scale = new(OpenScale);
        Hole.ScaleTo(LookScale, CloseSeconds, Ease.OutSine).Play();
        yield return Wait.Seconds(CloseSeconds + LookSeconds);
        Hole.ScaleTo(0, ShutSeconds, Ease.InBack).Play();
        yield return Wait.Seconds(ShutSeconds);
        whenClosed();
        yield return Wait.Seconds(ClosedSeconds);
        Hole.Rect.Offset = default;
        Hole.ScaleTo(OpenScale, OpenSeconds, Ease.InSine).Play();
        yield return Wait.Seconds(OpenSeconds);
        canvas.Active = false;
    }
}
