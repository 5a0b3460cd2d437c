using Subscription.BufferingScreen;
using Subscription.ParentalGate;

namespace Wumbles.Shell;

/// <summary>Every template that is fetched by its key, with what builds a copy below a given object.</summary>
public static class LoadableList
{
    public static IReadOnlyDictionary<string, Func<Node, Component>> Templates { get; } = new Dictionary<string, Func<Node, Component>>
    {
        ["WorldHintHand_Prefab"] = Template(HintHand.Add),
        ["ParentalGatePopup_Landscape"] = Template(ParentalGateTemplates.AddLandscape),
        ["ParentalGatePopup_Portrait"] = Template(ParentalGateTemplates.AddPortrait),
        ["BufferingScreen"] = Template(BufferingScreen.Add),
    };

    public static IReadOnlyDictionary<string, Func<ILoadableData>> Data { get; } = new Dictionary<string, Func<ILoadableData>>
    {
        ["GenericSoundsDataset"] = static () => new GenericSoundsDataset(),
    };

    // So it still tells what it builds.
    private static Func<Node, T> Template<T>(Func<Node, T> make) where T : Component => make;
}
