namespace Activities.RozivedArad;

/// <summary>Marks the middle of a stretch of scenery with meadow and field alone.</summary>
public sealed class OpenCountry : Component;
