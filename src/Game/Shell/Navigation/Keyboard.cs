/*
 * Turns key presses into moves of the focus, clicks and scrolling. A focused text field is known
 * from TextField.Focused, a focused button from the ring that hangs below it, so moving on clears
 * both before it sets one. Stops are gathered from Areas at each Tab, while Buttons holds what
 * answers to a key of its own.
 */
namespace MVC_PortraitNavigation.Base;

/// <summary>
/// Tab goes through the fields and then the buttons that a finger could reach, Enter presses the one with the ring or else
/// the one that is marked for it, and the arrow keys scroll.
/// </summary>
internal sealed class Keyboard
{
    private const float ArrowNotches = 0.6f; // of the mouse's wheel
    private const float PageNotches = 4;
    private const float SameLine = 60; // what lies no further apart is read from left to right

    /// <summary>
    /// May point to a ring that is gone, as a ring destroys itself at a touch or with its card. So
    /// Exists is asked before each use.
    /// </summary>
    private FocusRing? ring;

    public Keyboard() => Session.Current.Input.KeyPressed += Press;

    public List<PressedByKey> Buttons { get; } = [];

    public List<UsesKeyboard> Areas { get; } = [];

    private void Press(Key key, bool shift)
    {
        switch (key)
        {
            case Key.Tab:
                MoveOn(shift ? -1 : 1);
                break;
            case Key.Enter when ring.Exists() && ring!.Node.Parent is { } button && button.CanBeTouched():
                Press(button);
                break;
            // Also reached with no field focused, or when the ringed button can't be touched. A
            // focused field with several lines keeps Enter for itself.
            case Key.Enter when TextField.Focused is not { HasLines: true }:
                // Read before the field is left. With no field focused it is true, so Enter goes
                // straight to the marked button.
                var endsForm = TextField.Focused is not { EndsForm: false };
                TextField.Focused?.Leave();
                if (endsForm)
                    PressMarked(key);
                break;
            case Key.Escape or Key.Backspace when !Session.Current.Input.WantsText:
                PressMarked(key);
                break;
            case Key.Up or Key.Down or Key.PageUp or Key.PageDown when !Session.Current.Input.WantsText:
                Scroll(key is Key.Up or Key.Down ? ArrowNotches : PageNotches, key is Key.Up or Key.PageUp);
                break;
        }
    }

    private void PressMarked(Key key)
    {
        // The button added last wins among those that can be touched. If that one isn't
        // interactive nothing is clicked, and no earlier one is tried.
        if (Buttons.FindLast(button => button.Key == key && button.Node.CanBeTouched())?.Get<AnimatableButton>() is { IsInteractive: true } button)
            button.Click();
    }

    private static void Press(Node button)
    {
        if (button.Get<AnimatableButton>() is { } animated)
            animated.Click();
        else
            button.Get<IClickHandler>()!.OnClicked(new());
    }

    private void MoveOn(int step)
    {
        var stops = Stops();
        if (stops.Count == 0)
            return;
        var current = TextField.Focused?.Node ?? (ring.Exists() ? ring!.Node.Parent : null);
        var index = current == null ? -1 : stops.IndexOf(current);
        // Without a current stop, Tab starts at the first and Shift+Tab at the last. Adding the
        // count keeps the index from going negative: with 5 stops, back from 0 gives (0 - 1 + 5) %
        // 5 = 4.
        var next = stops[index < 0 ? (step > 0 ? 0 : stops.Count - 1) : (index + step + stops.Count) % stops.Count];
        TextField.Focused?.Leave();
        if (ring.Exists())
            ring!.Node.Destroy();
        ring = null;
        if (next.Get<TextField>() is { } field)
            field.Focus();
        else
            ring = FocusRing.Add(next);
    }

    private List<Node> Stops()
    {
        var fields = Areas.SelectMany(static area => area.Node.AllBelow<TextField>()).Where(static field => field.IsInteractable).Select(static field => field.Node);
        var buttons = Areas.SelectMany(static area => area.Node.AllBelow<IClickHandler>())
            .Where(static button => button is not (BackgroundOverlay or AnimatableButton { IsInteractive: false } or TextURLLink))
            .Select(static button => ((Component)button).Node);
        // Distinct, as one node may carry several click handlers. The sort is stable, so back
        // buttons go last and the rest stay in reading order.
        return [.. InReadingOrder(fields), .. InReadingOrder(buttons.Distinct()).OrderBy(static button => button.Get<BackButton>() != null)];
    }

    /// <summary>
    /// Rows are bands made by rounding: centres at 490 and 505 both give 8 and go by X, while 520
    /// gives 9 and comes before them.
    /// </summary>
    private static IEnumerable<Node> InReadingOrder(IEnumerable<Node> nodes) => nodes.Where(static node => node.CanBeTouched())
        .OrderByDescending(static node => MathF.Round(node.Rect!.OnScreen.Center.Y / SameLine)).ThenBy(static node => node.Rect!.OnScreen.Center.X);

    private void Scroll(float notches, bool up) => Areas.SelectMany(static area => area.Node.AllBelow<ScrollView>())
        .FirstOrDefault(static view => view.Vertical && view.Node.CanBeTouched())?.OnScrolled(new(), up ? notches : -notches);
}
