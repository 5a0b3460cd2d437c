using System.Numerics;

namespace Wumbles.Engine;

public sealed partial class InputRouter
{
    private const float SecondTapSeconds = 0.5f;
    private const float SecondTapReach = 120; // virtual pixels: a small finger doesn't come down in the same place again

    private float secondTapLeft;
    private Vector2 touchedAt; // in shares of the window, as the screen may turn meanwhile
    private Node? stays;

    /// <summary>
    /// For whatever opens, closes or moves a page, a panel or a row. People tap twice, and the second tap was meant for what
    /// lay there before: for half a second, nothing that has come below the finger hears it.
    /// </summary>
    /// <param name="except">May be tapped as quickly as one likes, such as an arrow.</param>
    public void IgnoreSecondTap(Node? except = null) => (secondTapLeft, touchedAt, stays) = (SecondTapSeconds, InWindow(Pointer), except);

    private void StepSecondTap()
    {
        if (secondTapLeft > 0 && (secondTapLeft -= Clock.StepSeconds) <= 0)
            stays = null; // or its scene would outlast the next ones
    }

    private bool IsSecondTap(Vector2 place, Node? below) => secondTapLeft > 0
        && ((InWindow(place) - touchedAt) * session.Screen.WindowSize).Length() < SecondTapReach
        && (stays == null || HandlerOf<IClickHandler>(below) != stays);

    private Vector2 InWindow(Vector2 place) => (place + session.Screen.Margin) / session.Screen.WindowSize;
}
