namespace MainMap;

/// <summary>A group of links.</summary>
public sealed record LinkedActivities(string Name, IReadOnlyList<ActivityLink> Links);
