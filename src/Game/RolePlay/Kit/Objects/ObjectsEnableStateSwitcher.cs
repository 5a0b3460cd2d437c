namespace Zudadezadar.Gameplay.Shared;

/// <summary>Switches objects on and off together, and back again.</summary>
public sealed record ObjectsEnableStateSwitcher
{
    public IReadOnlyList<Node> On { get; init; } = [];

    public IReadOnlyList<Node> Off { get; init; } = [];

    public void Apply(bool reverse = false)
    {
        foreach (var node in Off)
            node.Active = reverse;
        foreach (var node in On)
            node.Active = !reverse;
    }
}
