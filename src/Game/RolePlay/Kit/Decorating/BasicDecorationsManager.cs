namespace Zudadezadar.Gameplay.Shared;

/// <summary>A decorating stage whose parts look after themselves.</summary>
public sealed class BasicDecorationsManager : DecorationsManagerBase
{
    public required IReadOnlyList<IResettable> ResettableDecorations { get; init; }

    protected override IEnumerable<IRestorable> Restorables =>
        ResettableDecorations.All(static decoration => decoration is IRestorable) ? ResettableDecorations.Cast<IRestorable>() : [];

    public override void ResetDecorations()
    {
        foreach (var decoration in ResettableDecorations)
            decoration.ResetObject();
        base.ResetDecorations();
    }
}
