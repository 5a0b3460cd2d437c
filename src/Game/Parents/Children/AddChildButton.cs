namespace MVC_PortraitNavigation.ParentalArea.Buttons;

/// <summary>The place for one more child. Until somebody has described the first one, it asks for a name.</summary>
public sealed class AddChildButton : AnimatableButton
{
    /// <summary>Seen until the first child is described.</summary>
    public required IReadOnlyList<Node> First { get; init; }

    /// <summary>Seen from then on.</summary>
    public required IReadOnlyList<Node> Further { get; init; }

    public void Ask(bool isFirst)
    {
        foreach (var node in First)
            node.Active = isFirst;
        foreach (var node in Further)
            node.Active = !isFirst;
    }
}
