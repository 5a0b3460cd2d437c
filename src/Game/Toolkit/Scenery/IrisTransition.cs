namespace Activities.Scenery;

/// <summary>The picture closes around somebody, looks a moment, and opens again on another one.</summary>
public class IrisTransition : Component
{
    private const float OpenScale = 3;
    private const float RimWidth = 36;
    private const float LookScale = 0.36f;
    private const float CloseSeconds = 0.5f;
    private const float LookSeconds = 0.4f;
    private const float ShutSeconds = 0.25f;
    private const float ClosedSeconds = 0.15f;
    private const float OpenSeconds = 0.7f;

    private Node hole = null!;

    /// <param name="transition">A new one.</param>
    public static T Add<T>(Node scene, T transition, Color color) where T : IrisTransition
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
        transition.hole = hole;
        return scene.Add("Transition").Add(transition);
    }

    /// <param name="around">Where it closes, on the virtual screen from its middle.</param>
    public IEnumerator<Wait?> StartTransition(Vector2 around, Action whenClosed)
    {
        var canvas = hole.Parent!;
        canvas.Active = true;
        hole.Rect!.Offset = around;
        hole.Scale = new(OpenScale);
        hole.ScaleTo(LookScale, CloseSeconds, Ease.OutSine).Play();
        yield return Wait.Seconds(CloseSeconds + LookSeconds);
        hole.ScaleTo(0, ShutSeconds, Ease.InBack).Play();
        yield return Wait.Seconds(ShutSeconds);
        whenClosed();
        yield return Wait.Seconds(ClosedSeconds);
        hole.Rect.Offset = default;
        hole.ScaleTo(OpenScale, OpenSeconds, Ease.InSine).Play();
        yield return Wait.Seconds(OpenSeconds);
        canvas.Active = false;
    }
}
