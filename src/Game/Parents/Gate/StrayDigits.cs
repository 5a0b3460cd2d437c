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
    private const int MostDigits = 2 * YearLength; // who began on the pale keys types it once more
    private const int MostAlike = 3; // as in 1999
    private const float KeyReach = 90;

    private float keypadLeft;
    private float secondsLeft;
    private int digits;
    private int alike;
    private Vector2 lastPlace;

    public required Canvas Canvas { get; init; }

    /// <param name="keypadSeconds">Until the keypad has gone.</param>
    public void Begin(float keypadSeconds)
    {
        (keypadLeft, secondsLeft, digits, alike) = (keypadSeconds, QuietSeconds, 0, 0);
        Canvas.Node.Active = true;
    }

    public void End() => Canvas.Node.Active = false;

    protected override void OnStep()
    {
        foreach (var touch in Session.Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began)
                Note(touch.Position);
        }
        if (keypadLeft > 0)
            keypadLeft -= Time.UnscaledDelta;
        else if ((secondsLeft -= Time.UnscaledDelta) <= 0)
            End();
    }

    private void Note(Vector2 place)
    {
        if (!Node.Rect!.Contains(place))
        {
            End(); // there is something else to do
            return;
        }
        if (keypadLeft > 0)
        {
            secondsLeft = SlowestTyping;
            return;
        }
        alike = Vector2.Distance(place, lastPlace) < KeyReach ? alike + 1 : 1;
        lastPlace = place;
        if (alike == MostAlike)
            End(); // no year: somebody wants what lies there
        else if (++digits <= MostDigits)
            secondsLeft = digits < YearLength ? SlowestTyping : QuietSeconds;
    }
}
