/*
 * Writes both colours into the renderer's material on enabling. A colour that is set later shows
 * only after another call of Apply, which does nothing without a renderer.
 */
namespace Utility;

/// <summary>Gives a renderer's material a colour at the top and one at the bottom.</summary>
public sealed class GradientController : Component
{
    public Renderer? TargetRenderer { get; init; }

    public Color TopColor { get; set; } = Color.White;

    public Color BottomColor { get; set; } = Color.Black;

    /// <summary>
    /// This and BottomColorPropertyId must be names that the material's shader reads.
    /// </summary>
    public string TopColorPropertyId { get; init; } = "_ColorTop";

    public string BottomColorPropertyId { get; init; } = "_ColorBottom";

    public void Apply()
    {
        if (!TargetRenderer.Exists())
            return;
        var material = TargetRenderer.OwnMaterial("Gradient");
        material.Set(TopColorPropertyId, TopColor);
        material.Set(BottomColorPropertyId, BottomColor);
    }

    protected override void OnEnabled() => Apply();
}
