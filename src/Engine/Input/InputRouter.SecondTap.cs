using System.Numerics;

namespace Wumbles.Engine;

public sealed partial class InputRouter
{
    private const float SecondTapSeconds = 0.5f;
    private const float SecondTapReach = 120; // virtual pixels: a small finger doesn't come down in the same place again

    private float secondTapLeft;
    private Vector2 touchedAt; // in shares of the window, as the screen may turn meanwhile
    private Node? touched;

    /// <summary>
    /// For whatever opens, closes or moves a page, a panel or a row. People tap twice, and the second tap was meant for what
    /// lay there before: for half a second, nothing that has come below the finger hears it.
    /// </summary>
    public void IgnoreSecondTap() =>
        (secondTapLeft, touchedAt, touched) = (SecondTapSeconds, InWindow(Pointer), fingers.Count > 0 ? fingers[^1].ClickHandler : null);

    private void StepSecondTap()
    {
        if (secondTapLeft > 0 && (secondTapLeft -= Clock.StepSeconds) <= 0)
            touched = null; // or its scene would outlast the next ones
    }

    // The button itself may be tapped as often as one likes, such as an arrow.
    private bool IsSecondTap(Vector2 place, Node? below) => secondTapLeft > 0
        && ((InWindow(place) - touchedAt) * session.Screen.WindowSize).Length() < SecondTapReach
        && (touched == null || HandlerOf<IClickHandler>(below) != touched);

    private Vector2 InWindow(Vector2 place) => (place + session.Screen.Margin) / session.Screen.WindowSize;
}
