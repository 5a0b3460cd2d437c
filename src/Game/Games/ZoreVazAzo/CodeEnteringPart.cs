namespace Activities.ZoreVazAzo;

/// <summary>Over when all is paid.</summary>
public sealed class CodeEnteringPart : ActivityPartBase<CheckoutPartType>
{
    private const float JoySeconds = 1.8f;
    private const int TriesForHelp = 2;

    private int tries; // that were wiped away since the latest right key

    public required CardReader CardReader { get; init; }

    public override void Initialize()
    {
        // The last step is to pay. What is wiped away was learnt all the same.
        CardReader.OnEntryChanged += count =>
        {
            var known = count / (CardReader.GeneratedCode.Count + 1f);
            if (known > Progress)
                tries = 0;
            else if (count == 0)
                tries++;
            Progress = MathF.Max(Progress, known);
            if (tries >= TriesForHelp)
                Hint.LeadOn(); // or who only guesses never sees more than the eraser
        };
        TryRegisterToCorrectCodeEnteredEvent();
    }

    public void CountMistake() => MistakesCount++;

    private void TryRegisterToCorrectCodeEnteredEvent() => CardReader.OnCorrectCodeEntered += () =>
    {
        Progress = 1;
        Motion.Pause(JoySeconds).Play(Complete);
    };
}
