namespace Activities.NumbersParty;

/// <summary>One look of what a Wumble comes in.</summary>
/// <param name="Wrapper">Its groups "back" and "front" lie behind and before the Wumble.</param>
/// <param name="Burst">Its groups are the pieces that fly apart.</param>
public sealed record ItemVisualData(DrawingName Wrapper, DrawingName Burst, Color ParticlesColor);
