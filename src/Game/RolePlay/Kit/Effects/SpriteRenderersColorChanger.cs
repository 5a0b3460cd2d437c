/*
 * Writes one colour to the listed renderers when SetColor is called; renderers listed later keep
 * theirs until the next call.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Pictures that always have the same colour.</summary>
public sealed class SpriteRenderersColorChanger : Component
{
    public required IReadOnlyList<SpriteRenderer> RenderersToChangeColor { get; set; }

    public void SetColor(Color color)
    {
        for (var i = 0; i < RenderersToChangeColor.Count; i++)
            RenderersToChangeColor[i].Color = color;
    }
}
