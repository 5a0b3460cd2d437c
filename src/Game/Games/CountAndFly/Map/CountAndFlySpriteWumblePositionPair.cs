namespace Activities.CountAndFly;

/// <summary>What Wumbles stand on who want to join.</summary>
/// <param name="FeetY">In pixels of the drawing.</param>
public sealed record CountAndFlySpriteWumblePositionPair(DrawingName Sprite, float FeetY = 108);
