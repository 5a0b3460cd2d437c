namespace Utility;

/// <summary>Counts how often its object was tapped.</summary>
public sealed class SpriteTapCounter : Component, IClickHandler
{
    public int TapCount { get; set; }

    public void ResetCounter() => TapCount = 0;

    public void OnClicked(PointerEvent pointer) => TapCount++;
}
