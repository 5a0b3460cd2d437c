using System.Diagnostics.CodeAnalysis;
using Wumbles.Parents;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// What a stage or scene hands on to a later one: values under keys, in memory alone, and for each child its own. Objects that are
/// handed over (or components, or lists of both) outlive their scene here, unseen, until somebody takes them.
/// </summary>
public sealed class DataTransferService
{
    private sealed class Children
    {
        public readonly Dictionary<int, DataTransferService> Services = [];
        public readonly Node Shelf = Session.Current.Kept.Add("Handed over");

        public Children() => Shelf.Active = false;
    }

    private readonly Dictionary<string, object> storedData = [];
    private readonly Node shelf;

    private DataTransferService(Node shelf) => this.shelf = shelf;

    /// <summary>The chosen child's.</summary>
    public static DataTransferService Current
    {
        get
        {
            var children = Session.Current.Get<Children>();
            var child = ProfileDataController.CurrentSelectedProfile.ID;
            if (!children.Services.TryGetValue(child, out var service))
                children.Services.Add(child, service = new(children.Shelf));
            return service;
        }
    }

    public void Set<T>(string key, T data) where T : notnull
    {
        Node[] objects = [.. ObjectsIn(data)];
        // What nobody has taken would stay for ever.
        if (storedData.TryGetValue(key, out var old))
        {
            foreach (var forgotten in ObjectsIn(old).Except(objects).ToArray())
                forgotten.Destroy();
        }
        storedData[key] = data;
        foreach (var node in objects)
            node.SetParent(shelf);
    }

    public bool TryGet<T>(string key, [MaybeNullWhen(false)] out T value)
    {
        value = default;
        if (!storedData.TryGetValue(key, out var data))
            return false;
        if (data is T found)
        {
            value = found;
            return true;
        }
        ConsoleLogger.LogWarning($"DataTransferService: Value for key '{key}' is not of type {typeof(T).Name}. Returning default value.");
        return false;
    }

    /// <summary>Its objects belong to the running scene from then on.</summary>
    public bool TryGetAndRemove<T>(string key, [MaybeNullWhen(false)] out T value)
    {
        if (!TryGet(key, out value))
            return false;
        storedData.Remove(key);
        foreach (var node in ObjectsIn(value!).ToArray())
            node.SetParent(Session.Current.Scene);
        return true;
    }

    private static IEnumerable<Node> ObjectsIn(object data)
    {
        IEnumerable<Node?> objects = data switch
        {
            Node node => [node],
            Component component => [component.Node],
            IEnumerable<Node?> nodes => nodes,
            IEnumerable<Component?> components => components.Select(static component => component?.Node),
            _ => [],
        };
        return objects.OfType<Node>().Where(static node => !node.IsDestroyed).Distinct();
    }
}
