/*
 * Resets each listed decoration in order and only then lets the base raise OnReset, so listeners
 * find them already reset.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>A decorating stage whose parts look after themselves.</summary>
public sealed class BasicDecorationsManager : DecorationsManagerBase
{
    public required IReadOnlyList<IResettable> ResettableDecorations { get; init; }

    public override void ResetDecorations()
    {
        foreach (var decoration in ResettableDecorations)
            decoration.ResetObject();
        base.ResetDecorations();
    }
}
