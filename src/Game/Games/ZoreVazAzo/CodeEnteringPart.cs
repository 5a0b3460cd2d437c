namespace Activities.ZoreVazAzo;

/// <summary>Over when all is paid.</summary>
public sealed class CodeEnteringPart : ActivityPartBase<CheckoutPartType>
{
    private const float JoySeconds = 1.8f;

    public required CardReader CardReader { get; init; }

    public override void Initialize()
    {
        // The last step is to pay. What is wiped away was learnt all the same.
        CardReader.OnEntryChanged += count => Progress = MathF.Max(Progress, count / (CardReader.GeneratedCode.Count + 1f));
        TryRegisterToCorrectCodeEnteredEvent();
    }

    public void CountMistake() => MistakesCount++;

    private void TryRegisterToCorrectCodeEnteredEvent() => CardReader.OnCorrectCodeEntered += () =>
    {
        Progress = 1;
        Motion.Pause(JoySeconds).Play(Complete);
    };
}
