namespace Utility;

/// <summary>What happens when the link with this name is clicked.</summary>
public sealed record TextURLLinkData(string Id, Action OnPointerClickEvent);

/// <summary>Makes the links of the label on the same object clickable.</summary>
public sealed class TextURLLink : Component, IPickable, IClickHandler
{
    public IReadOnlyList<TextURLLinkData> Links { get; init; } = [];

    public bool CatchesTouches => true;

    public bool IsUnder(Vector2 point) => Get<Label>()?.LinkAt(point) != null;

    void IClickHandler.OnClicked(PointerEvent pointer) => OnPointerClick(pointer);

    public void OnPointerClick(PointerEvent pointer)
    {
        // Where the finger came down tells which link was meant.
        var id = Get<Label>()?.LinkAt(pointer.Start);
        Links.FirstOrDefault(link => link.Id == id)?.OnPointerClickEvent();
    }
}
