namespace Utility;

/// <summary>Keeps the dots of ways.</summary>
public sealed class SplineVisualizerPool : AbstractObjectPooler<SplineVisualPart>;
