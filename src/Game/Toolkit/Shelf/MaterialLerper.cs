namespace Utility;

/// <summary>Blends a renderer's material softly into another look.</summary>
public sealed class MaterialLerper : Component
{
    private Material? runtimeMaterial;
    private Routine? blendRoutine;

    public float TransitionDuration { get; init; } = 0.2f;

    /// <summary>A copy of its own for the renderer, which the blends change.</summary>
    public Material GetBlendingMaterial(Material source) => runtimeMaterial = source.Copy();

    public void BlendToMaterial(Material target)
    {
        blendRoutine?.Stop();
        blendRoutine = Run(Blend(target));
    }

    private IEnumerator<Wait?> Blend(Material target)
    {
        if (runtimeMaterial is not { } material)
            throw new InvalidOperationException($"{this} has no material yet. Call {nameof(GetBlendingMaterial)} first.");
        for (var t = 0f; t < 1;)
        {
            t += Time.Delta / TransitionDuration;
            // From the look reached so far, not from the first one: fast at the start, then settling.
            material.Blend(target, Math.Clamp(t, 0, 1));
            yield return null;
        }
        material.Blend(target, 1);
    }
}
