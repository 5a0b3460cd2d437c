namespace Zudadezadar.Gameplay.Shared;

/// <summary>Switches objects on and off together, and back again.</summary>
public sealed record ObjectsEnableStateSwitcher
{
    public IReadOnlyList<Node> On { get; init; } = [];

    public IReadOnlyList<Node> Off { get; init; } = [];

    /// <summary>Parts of objects that stay.</summary>
    public IReadOnlyList<Component> BehavioursOn { get; init; } = [];

    public IReadOnlyList<Component> BehavioursOff { get; init; } = [];

    public void Apply(bool reverse = false)
    {
        Switch(Off, BehavioursOff, reverse);
        Switch(On, BehavioursOn, !reverse);
    }

    /// <summary>What it will show isn't there yet.</summary>
    public void DisableEnabledObjects() => Switch(On, BehavioursOn, false);

    private static void Switch(IReadOnlyList<Node> objects, IReadOnlyList<Component> behaviours, bool state)
    {
        foreach (var node in objects)
            node.Active = state;
        foreach (var behaviour in behaviours)
            behaviour.IsEnabled = state;
    }
}
