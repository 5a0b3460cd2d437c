namespace Wumbles.Parents;

/// <summary>Comes out from behind the paper whenever its card is shown: from below, or from the right on a lying screen.</summary>
public sealed class LooksOver : Component
{
    private const float Seconds = 0.45f;
    private const float LyingWay = 434;

    private Tween tween;

    /// <summary>As far as it ducks.</summary>
    public required float Depth { get; init; }

    protected override void OnEnabled()
    {
        Node.Position = Session.Screen.IsPortrait ? new(0, -Depth, 0) : new(LyingWay / Node.Parent!.Scale.X, 0, 0);
        Node.MoveTo(Vector3.Zero, Seconds, Ease.OutBack).Play(ref tween);
    }
}
