/*
 * Writes a fixed on or off state to four lists of nodes and components. Nothing remembers earlier
 * states, so a reverse sets the opposite ones instead of restoring what was there.
 * ObjectsEnableStateSwitchersHandler calls it for a step.
 */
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
        // Off goes first, so a node in both lists ends active, or inactive when reversed.
        SetGameObjectsEnabledState(Off, reverse);
        SetBehaviourEnabledState(BehavioursOff, reverse);
        SetGameObjectsEnabledState(On, !reverse);
        SetBehaviourEnabledState(BehavioursOn, !reverse);
    }

    /// <summary>What it will show isn't there yet.</summary>
    public void DisableEnabledObjects()
    {
        // Only the two On lists are touched; what Apply will switch off stays as it is until then.
        SetGameObjectsEnabledState(On, false);
        SetBehaviourEnabledState(BehavioursOn, false);
    }

    private static void SetGameObjectsEnabledState(IReadOnlyList<Node> objects, bool state)
    {
        foreach (var node in objects)
            node.Active = state;
    }

    private static void SetBehaviourEnabledState(IReadOnlyList<Component> behaviours, bool state)
    {
        foreach (var behaviour in behaviours)
            behaviour.IsEnabled = state;
    }
}
