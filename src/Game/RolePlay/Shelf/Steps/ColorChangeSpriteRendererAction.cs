/*
 * Makes one linear colour motion for each entry, all of the same duration.
 */
namespace Zudadezadar.Gameplay.Shared;

public enum ChangeType
{
    ToColor = 0,

    /// <summary>The drawing's own.</summary>
    ToOriginalColor = 1,
}

/// <summary>Colours pictures, each in its way.</summary>
public sealed class ColorChangeSpriteRendererAction(params IReadOnlyList<ColorChangeSpriteRendererAction.Settings> settings) : MotionAction
{
    public float ChangeDuration { get; init; } = 0.3f;

    /// <summary>
    /// Each motion ends at ToColor or at white, the tint that shows a picture in its own colours.
    /// </summary>
    protected override IEnumerable<Motion> MakeMotions() => settings.Select(each =>
        NodeMotions.Between(each.SpriteRenderer, ChangeDuration, Ease.Linear, () => each.SpriteRenderer.Color, each.ChangeType == ChangeType.ToColor ? each.ToColor : Color.White, color => each.SpriteRenderer.Color = color));

    /// <summary>
    /// ToColor only counts together with ChangeType.ToColor; given just a renderer, an entry leads
    /// back to white.
    /// </summary>
    public sealed record Settings(Renderer SpriteRenderer, ChangeType ChangeType = ChangeType.ToOriginalColor, Color ToColor = default);
}
