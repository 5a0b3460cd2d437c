/*
 * Writes one alpha to all the listed renderers, without a fade and without limiting the value, and
 * completes in the same call.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>The same at once.</summary>
public sealed class SetSpriteRendererAlphaAction : ActionBase
{
    public required float AlphaToSet { get; init; }

    public required IReadOnlyList<Renderer> SpriteRenderers { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var renderer in SpriteRenderers)
            renderer.Alpha = AlphaToSet;
        ActionCompleted();
    }
}
