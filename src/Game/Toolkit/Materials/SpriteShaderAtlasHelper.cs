/*
 * Writes the corners of the sprite's UV rectangle into the renderer's own material, on creation,
 * in each late step or when ApplyUV is called, as the two flags say.
 */
namespace Utility;

/// <summary>Tells a renderer's shader which part of its picture the sprite is.</summary>
public sealed class SpriteShaderAtlasHelper : Component
{
    public required SpriteRenderer SpriteRenderer { get; init; }

    public bool ApplyOnAwake { get; init; } = true;

    /// <summary>For sprites that change.</summary>
    public bool CheckOnUpdate { get; init; }

    public void ApplyUV()
    {
        // Without a renderer or sprite the material stays untouched; with CheckOnUpdate the next
        // step tries again.
        if (!SpriteRenderer.Exists() || SpriteRenderer.Sprite is not { } sprite)
        {
            Log.Info("Cannot apply UVs: SpriteRenderer or sprite is not set.");
            return;
        }
        var material = SpriteRenderer.OwnMaterial("Picture");
        material.Set("_SpriteUvMin", new Vector4(sprite.Uv.Min, 0, 0));
        material.Set("_SpriteUvMax", new Vector4(sprite.Uv.Max, 0, 0));
    }

    protected override void OnCreated()
    {
        if (ApplyOnAwake)
            ApplyUV();
    }

    protected override void OnLateStep()
    {
        if (CheckOnUpdate)
            ApplyUV();
    }
}
