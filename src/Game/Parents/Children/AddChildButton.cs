using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Buttons;

/// <summary>The place for one more child. Until the first one has a name, it asks for that and shows what is known already.</summary>
public sealed class AddChildButton : AnimatableButton
{
    /// <summary>Seen until the first child has a name.</summary>
    public required IReadOnlyList<Node> First { get; init; }

    /// <summary>Seen from then on.</summary>
    public required IReadOnlyList<Node> Further { get; init; }

    /// <summary>Tells what a parent has answered before.</summary>
    public Label? Age { get; init; }

    /// <param name="nameless">The first child, while it has no name.</param>
    public void Ask(ProfileData? nameless)
    {
        foreach (var node in First)
            node.Active = nameless != null;
        foreach (var node in Further)
            node.Active = nameless == null;
        if (Age != null)
            Age.Text = nameless is { Age: >= 0 } ? $"{nameless.Age} years old" : "";
    }
}
