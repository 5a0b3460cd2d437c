/*
 * Runs the toy terminal: it makes a secret row of colours, collects the pressed keys and compares
 * them with it. Clicks arrive from the buttons in OnButtonClicked, which clears, confirms or adds
 * a colour; the screen mirrors each step and the events tell listeners. StartActivateCardReader
 * has to run before a key can be pressed. enteredCode holds what is typed and is emptied only by
 * the Clear key, also after a mistake, and once isPaid is set all clicks are ignored.
 */
using Wumbles.Engine.Testing;
using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>A toy terminal: a few colours in the right order pay for everything.</summary>
public sealed class CardReader : Component, IOffersTouches
{
    private const float DelayDurationSeconds = 0.1f;

    /// <summary>
    /// The index is the value of the colour in CardReaderButtonType, so the first place is Red's
    /// and the last Orange's.
    /// </summary>
    private static readonly Vector2[] colorPlaces = [new(-4.04f, 0.58f), new(-1.56f, 0.58f), new(0.92f, 0.58f), new(-4.04f, -2.04f), new(-1.56f, -2.04f), new(0.92f, -2.04f)];

    private readonly List<CardReaderButtonType> enteredCode = [];
    /// <summary>
    /// The number of right keys that is to be reported next. Clearing leaves it alone, so no step
    /// is reported twice.
    /// </summary>
    private int currentCodeStep = 1;
    private bool isPaid;
    private Tween shakeTween;

    public required IReadOnlyList<CardReaderButtonType> GeneratedCode { get; init; }

    public required IReadOnlyList<CardReaderButton> Buttons { get; init; }

    public required CardReaderScreen Screen { get; init; }

    public event Action<CardReaderButtonType>? OnButtonPressedIn;

    /// <summary>With the number of keys that are right so far, also after they were wiped away.</summary>
    public event Action<int>? OnEntryChanged;

    /// <summary>With the number of colours that are right so far, for the first time.</summary>
    public event Action<int>? OnCodeStepProgressed;

    /// <summary>
    /// Raised for the first wrong key and again for each colour typed after it, until the entry is
    /// cleared.
    /// </summary>
    public event Action? OnCodeStepProgressFailed;

    public event Action? OnCorrectCodeEntered;

    public event Action? OnIncorrectCodeEntered;

    /// <summary>Right or wrong.</summary>
    public int TypedCount => enteredCode.Count;

    /// <summary>What is right to press now, for the hand that helps.</summary>
    public CardReaderButton? NextButton
    {
        get
        {
            // The last button is Submit, which lights up last. Until it is ready there is nothing
            // to point at, and after paying there is nothing left to do.
            if (isPaid || !Buttons[^1].IsInteractive)
                return null;
            // One wrong key anywhere makes Clear the only way on. An empty entry counts as right,
            // so the help begins with the first colour.
            if (!enteredCode.SequenceEqual(GeneratedCode.Take(enteredCode.Count)))
                return ClearButton;
            return Button(enteredCode.Count == GeneratedCode.Count ? CardReaderButtonType.Submit : GeneratedCode[enteredCode.Count]);
        }
    }

    private CardReaderButton SubmitButton => Button(CardReaderButtonType.Submit);

    private CardReaderButton ClearButton => Button(CardReaderButtonType.Clear);

    /// <param name="at">The terminal's middle.</param>
    public static CardReader Add(Node screen, Vector2 at, ZoreVazAzoDifficultyData level)
    {
        var node = screen.Add("Terminal", at.WithZ(0));
        node.Add(new SpriteRenderer { Sprite = Terminal, Order = 105 });
        CardReaderButton Key(CardReaderButtonType type, Vector2 place) => CardReaderButton.Add(node, type, place);
        // Button(type) uses the enum value as index, so the list must keep this order: the six
        // colours at 0 to 5, then Clear at 6 and Submit at 7.
        return node.Add(new CardReader
        {
            GeneratedCode = TryGenerateCode(node.Session.Random, level.CodeLength),
            Screen = CardReaderScreen.Add(node, new(0, 3.1f), level.CodeLength),
            Buttons =
            [
                .. colorPlaces.Select((place, i) => Key((CardReaderButtonType)i, place)),
                Key(CardReaderButtonType.Clear, new(3.9f, 0.58f)), Key(CardReaderButtonType.Submit, new(3.9f, -2.04f)),
            ],
        });
    }

    public void StartActivateCardReader()
    {
        Screen.FadeInPinText();
        Run(ActivateButtons());
    }

    /// <summary>Whether the key in this place of the display belongs there.</summary>
    public bool IsRight(int place) => enteredCode[place] == GeneratedCode[place];

    /// <summary>Where each key is told at once. Those after it may be the right ones by now.</summary>
    public void ShowFirstMistake() => ShowMistakes(enteredCode.Zip(GeneratedCode).TakeWhile(pair => pair.First == pair.Second).Count() + 1);

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (NextButton is { } next)
            touches.Add(RobotTouch.Tap(next.Node));
    }

    protected override void OnCreated()
    {
        foreach (var button in Buttons)
            button.OnButtonClicked += OnButtonClicked;
        // Asleep only dims the key. A press still gets to TryConfirmCode, which then asks for the
        // missing colours.
        SubmitButton.IsAsleep = true;
    }

    /// <summary>
    /// Shuffles the six colours and takes the first ones, so no colour comes twice. The typing
    /// relies on this, because a pressed colour stays down and cannot be pressed again before
    /// Clear. A length above 6 throws.
    /// </summary>
    private static CardReaderButtonType[] TryGenerateCode(Random random, int length)
    {
        var code = Enum.GetValues<CardReaderButtonType>().Where(static type => type < CardReaderButtonType.Clear).ToArray();
        random.Shuffle(code);
        return code[..length];
    }

    private CardReaderButton Button(CardReaderButtonType type) => Buttons[(int)type];

    /// <summary>
    /// Wakes the keys 0.1 seconds apart, in list order. With eight keys the first place of the
    /// display lights after about 0.8 seconds; if somebody has typed by then, the screen lights the
    /// place that is really next.
    /// </summary>
    private IEnumerator<Wait?> ActivateButtons()
    {
        foreach (var button in Buttons)
        {
            button.ActivateButton();
            yield return Wait.Seconds(DelayDurationSeconds);
        }
        Screen.LightNextSlot();
    }

    private void OnButtonClicked(CardReaderButton button)
    {
        if (isPaid)
            return;
        if (button.ButtonType == CardReaderButtonType.Clear)
            TryClearCode();
        else if (button.ButtonType == CardReaderButtonType.Submit)
            TryConfirmCode();
        else
            TryEnterCode(button);
    }

    private void TryEnterCode(CardReaderButton button)
    {
        // A full entry takes no more colours, and the extra key does not stay down.
        if (enteredCode.Count == GeneratedCode.Count)
            return;
        button.ControlButtonPress(true);
        OnButtonPressedIn?.Invoke(button.ButtonType);
        Screen.TryDisplayNextCodeSlot(button);
        // Added before the checks below, since they all count the new key.
        enteredCode.Add(button.ButtonType);
        // Comes before the events: a listener that answers a mistake with ShowFirstMistake sends
        // Submit to sleep, and a later hint would wake it again.
        TryHintSubmitButton();
        // After a wrong key only the failure is told. OnEntryChanged and the step are left out, as
        // their number means right keys.
        if (TryNotifyCodeStepFailedProgress())
            return;
        OnEntryChanged?.Invoke(enteredCode.Count);
        TryIncrementCodeStep();
    }

    private bool TryNotifyCodeStepFailedProgress()
    {
        if (enteredCode.SequenceEqual(GeneratedCode.Take(enteredCode.Count)))
            return false;
        OnCodeStepProgressFailed?.Invoke();
        return true;
    }

    /// <summary>Each step counts once, also if it is wiped away. To pay is the last one.</summary>
    private void TryIncrementCodeStep()
    {
        // With a code of 4, steps 1, 2 and 3 are reported. If two right keys are wiped away and
        // typed again, nothing is told until the third.
        if (enteredCode.Count == currentCodeStep && currentCodeStep < GeneratedCode.Count)
            OnCodeStepProgressed?.Invoke(currentCodeStep++);
    }

    /// <summary>
    /// Only the length counts here: Submit wakes for a full entry even if it is wrong.
    /// </summary>
    private void TryHintSubmitButton()
    {
        if (enteredCode.Count < GeneratedCode.Count)
            return;
        SubmitButton.IsAsleep = false;
        SubmitButton.TryPulsateButton();
    }

    private void TryClearCode()
    {
        enteredCode.Clear();
        Screen.ClearEnteredCode();
        ResetPressedButtons();
        // Besides ending the pulse, this resets the key and so puts out the light behind it.
        SubmitButton.StopPulsateButton();
        SubmitButton.IsAsleep = true;
        ClearButton.StopPulsateButton();
        OnEntryChanged?.Invoke(0);
    }

    private void ResetPressedButtons()
    {
        foreach (var button in Buttons.Where(static button => button.IsPressed))
            button.ResetButton();
    }

    private void TryConfirmCode()
    {
        // Too short is no mistake: the empty places hop, and what was typed stays.
        if (enteredCode.Count < GeneratedCode.Count)
        {
            Screen.AskForMore();
            return;
        }
        if (!enteredCode.SequenceEqual(GeneratedCode))
        {
            // Brings an earlier shake to its end first. Otherwise quick presses would start the
            // next one from a shifted place and the terminal would drift.
            shakeTween.Complete();
            shakeTween = Node.PunchPosition(new(0.22f, 0, 0), 0.5f, 6).Play();
            ShowMistakes(enteredCode.Count);
            OnIncorrectCodeEntered?.Invoke();
            return;
        }
        SubmitButton.StopPulsateButton();
        // Set before the event below, so that listeners already find no NextButton and further
        // clicks do nothing.
        isPaid = true;
        for (var i = 0; i < Buttons.Count; i++)
            Buttons[i].Cheer(i * 0.06f);
        Screen.DisplayConfirmPhrase();
        AudioController.TryPlaySound(SoundClip.Find("sounds/ZoreVazAzo/PaymentDone"));
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti with { Order = 130 }, Screen.Node.WorldPosition);
        OnCorrectCodeEntered?.Invoke();
    }

    /// <summary>One sees what is wrong, and that only wiping it away helps now.</summary>
    private void ShowMistakes(int count)
    {
        // IsRight reads enteredCode, so each place below count must have been typed. With two
        // right keys and a wrong third, ShowFirstMistake passes 3.
        Screen.Judge(count, IsRight);
        SubmitButton.StopPulsateButton();
        SubmitButton.IsAsleep = true;
        ClearButton.TryPulsateButton();
    }
}
