/*
 * Moves a cloud aside while it fades, and later fades it in again at the place it had when
 * created.
 */
namespace Activities.RozivedArad;

/// <summary>Makes way for the big egg, and comes back with the next letter.</summary>
public sealed class RozivedAradCloud : Component
{
    private const float Seconds = 1;
    private const float Aside = 3;

    private float home;
    private Tween drifting;

    public required SpriteRenderer Picture { get; init; }

    /// <summary>
    /// Goes to the nearer side: left of the middle by -3, otherwise, also at exactly 0, by 3.
    /// </summary>
    public void DriftAway() => Motion.Together(
        Node.MoveXTo(home + (Node.WorldPosition.X < 0 ? -Aside : Aside), Seconds, Ease.InOutSine),
        Picture.FadeTo(0, Seconds, Ease.InOutSine)).Play(ref drifting);

    public void Return()
    {
        // Jumps back at once; only the fading takes time.
        Node.X = home;
        Picture.FadeTo(1, Seconds, Ease.InOutSine).Play(ref drifting);
    }

    protected override void OnCreated() => home = Node.X;
}
