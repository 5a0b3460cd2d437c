namespace Activities.ZoreVazAzo;

/// <summary>A row of things on the belt.</summary>
/// <param name="Foot">Where they stand.</param>
public readonly record struct ItemLayer(float Foot, float Scale, int Order);
