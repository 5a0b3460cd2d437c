using Subscription.BufferingScreen;
using Subscription.ParentalGate;

namespace Wumbles.Shell;

/// <summary>Every template that is fetched by its key, with what builds a copy below a given object.</summary>
public static class LoadableList
{
    public static IReadOnlyDictionary<string, Func<Node, Component>> Templates { get; } = new Dictionary<string, Func<Node, Component>>
    {
        ["WorldHintHand_Prefab"] = HintHand.Add,
        ["ParentalGatePopup_Landscape"] = ParentalGateTemplates.AddLandscape,
        ["ParentalGatePopup_Portrait"] = ParentalGateTemplates.AddPortrait,
        ["BufferingScreen"] = BufferingScreen.Add,
    };

    public static IReadOnlyDictionary<string, Func<ILoadableData>> Data { get; } = new Dictionary<string, Func<ILoadableData>>
    {
        ["GenericSoundsDataset"] = static () => new GenericSoundsDataset(),
    };
}
