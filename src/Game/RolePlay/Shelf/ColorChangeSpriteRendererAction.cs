/*
 * Fades all listed renderers to one colour over the same time, with a motion for each.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Colours pictures; white gives them their own colours back.</summary>
public sealed class ColorChangeSpriteRendererAction : MotionAction
{
    public required IReadOnlyList<Renderer> Renderers { get; init; }

    public Color ToColor { get; init; } = Color.White;

    public float ChangeDuration { get; init; } = 0.3f;

    /// <summary>
    /// Select is lazy: motions are made while the sequence is walked through, and walking through
    /// it again makes new ones.
    /// </summary>
    protected override IEnumerable<Motion> MakeMotions() => Renderers.Select(renderer =>
        NodeMotions.Between(renderer, ChangeDuration, Ease.Linear, () => renderer.Color, ToColor, color => renderer.Color = color));
}
