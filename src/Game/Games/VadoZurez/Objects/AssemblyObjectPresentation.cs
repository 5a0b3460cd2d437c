namespace Activities.VadoZurez;

/// <summary>How a part of the game shows its things.</summary>
/// <param name="TargetScaleMultiplier">Small ones are shown larger.</param>
/// <param name="IsInteractive">Fingers can take them.</param>
public sealed record AssemblyObjectPresentation(Func<AssemblyObjectData, float> TargetScaleMultiplier, int Order, float ShowDuration = 0, bool IsInteractive = false);
