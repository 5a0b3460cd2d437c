using Utility;

namespace Activities.Scenery;

/// <summary>The picture closes to a point and opens again on another one.</summary>
public sealed class IrisTransition : Component
{
    private const float OpenScale = 3;
    private const float Seconds = 0.7f;
    private const float ClosedSeconds = 0.2f;

    public required Node Hole { get; init; }

    public static IrisTransition Add(Node scene, Color color)
    {
        var canvas = scene.AddCanvas("Iris", order: 3, showsSurroundings: true);
        var hole = canvas.AddUi("Hole", new(1000));
        var mask = hole.Add(new UiImage { Sprite = scene.Session.Get<Drawings>().Sprite(Wumbles.Art.Games.Shared.Iris, "hole"), CatchesTouches = false, Alpha = 0 });
        canvas.AddUiFill("Cover", margin: -2000).Add(new InvertedUIMask { Mask = mask, Color = color, CatchesTouches = false });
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
        Hole.ScaleTo(0, Seconds, Ease.InBack).Play();
        yield return Wait.Seconds(Seconds);
        whenClosed();
        yield return Wait.Seconds(ClosedSeconds);
        Hole.Rect.Offset = default;
        Hole.ScaleTo(OpenScale, Seconds, Ease.InSine).Play();
        yield return Wait.Seconds(Seconds);
        canvas.Active = false;
    }
}
