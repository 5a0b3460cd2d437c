using Activities;

namespace Wumbles.Shell;

/// <summary>Every template that is fetched by its key, with what builds a copy below a given object.</summary>
public static class LoadableList
{
    public static IReadOnlyDictionary<string, Func<Node, Component>> Templates { get; } = new Dictionary<string, Func<Node, Component>>
    {
        ["WorldHintHand_Prefab"] = HintHand.Add,
    };
}
