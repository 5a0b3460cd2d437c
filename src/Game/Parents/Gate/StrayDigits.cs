namespace Subscription.ParentalGate;

/// <summary>
/// Lies for a moment where the keypad was. Who mistyped often types the whole year again, and what is below must not take
/// that for an answer. All around it, everything answers.
/// </summary>
public sealed class StrayDigits : Component
{
    private const int YearLength = 4;
    private const float QuietSeconds = 1.5f;
    private const float SlowestTyping = 3; // from one digit to the next

    private float keypadLeft;
    private float secondsLeft;
    private int digits;

    public required Canvas Canvas { get; init; }

    /// <param name="keypadSeconds">Until the keypad has gone.</param>
    public void Begin(float keypadSeconds)
    {
        (keypadLeft, secondsLeft, digits) = (keypadSeconds, QuietSeconds, 0);
        Canvas.Node.Active = true;
    }

    public void End() => Canvas.Node.Active = false;

    protected override void OnStep()
    {
        foreach (var touch in Session.Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began)
                Note(Node.Rect!.Contains(touch.Position));
        }
        if (keypadLeft > 0)
            keypadLeft -= Time.UnscaledDelta;
        else if ((secondsLeft -= Time.UnscaledDelta) <= 0)
            End();
    }

    private void Note(bool isDigit)
    {
        if (!isDigit)
            End(); // there is something else to do
        else if (++digits <= YearLength)
            secondsLeft = digits < YearLength ? SlowestTyping : QuietSeconds;
    }
}
