/*
 * Fades a renderer's alpha to a given value or to zero, both through Fade and the tween field.
 * Without a renderer it only logs an error, so DisableOverlay then leaves the node active.
 */
namespace Utility;

/// <summary>Lays a sprite over others and takes it away again, softly.</summary>
public sealed class SpriteOverlay : Component
{
    private Tween fade;

    public SpriteRenderer? SpriteRenderer { get; init; }

    public void EnableOverlay(float alpha, float duration) => Fade(alpha, duration, null);

    public void DisableOverlay(float duration, bool disableOnComplete) =>
        Fade(0, duration, disableOnComplete ? () => Node.Active = false : null);

    private void Fade(float alpha, float duration, Action? onDone)
    {
        if (!SpriteRenderer.Exists())
        {
            Log.Error($"{this} has no sprite renderer to fade");
            return;
        }
        // The start is read from the renderer, so a call in mid-fade goes on from the alpha
        // reached.
        NodeMotions.Between(SpriteRenderer, duration, Ease.Linear, () => SpriteRenderer.Alpha, alpha, value => SpriteRenderer.Alpha = value).Play(ref fade, onDone);
    }
}
