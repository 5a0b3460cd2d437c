namespace Zudadezadar.Gameplay.Shared;

/// <summary>A cover that leaves the shape of its mask free.</summary>
public sealed class CutoutMaskUI : InvertedUIMask;
