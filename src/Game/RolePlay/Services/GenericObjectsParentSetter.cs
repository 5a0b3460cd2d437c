namespace Zudadezadar.Gameplay.Shared;

/// <summary>Knows which objects belong to a value, and where they hang while it is handed on.</summary>
public sealed class GenericObjectsParentSetter(Node shelf)
{
    public static IReadOnlyList<Node> FindObjects(object data)
    {
        IEnumerable<Node?> objects = data switch
        {
            Node node => [node],
            Component component => [component.Node],
            IEnumerable<Node?> nodes => nodes,
            IEnumerable<Component?> components => components.Select(static component => component?.Node),
            IContainGameObjects container => container.GetGameObjects(),
            _ => [],
        };
        return [.. objects.OfType<Node>().Where(static node => !node.IsDestroyed).Distinct()];
    }

    public void PutAway(object data)
    {
        foreach (var node in FindObjects(data))
            node.SetParent(shelf);
    }

    /// <summary>Into the running scene.</summary>
    public void BringBack(object data)
    {
        foreach (var node in FindObjects(data))
            node.SetParent(node.Session.Scene);
    }
}
