namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Lets the digits of a scale dance.</summary>
public sealed class Text3DNumbersChanger : Component
{
    private int currentNumber;
    private float untilNext;
    private bool isChanging;

    public required Label TextToChange { get; init; }

    /// <summary>Whenever it is switched on.</summary>
    public bool AutoStart { get; init; } = true;

    public int MinValue { get; init; } = 1;

    /// <summary>Shown only in place of a number that would come twice in a row.</summary>
    public int MaxValue { get; init; } = 100;

    public float ChangeInterval { get; init; } = 0.05f;

    public void StartChangingNumbers()
    {
        if (MaxValue - MinValue < 2)
            ConsoleLogger.LogWarning("Number range too small to avoid duplicates.", this);
        else
            isChanging = true;
    }

    public void StopChangingNumbers() => isChanging = false;

    protected override void OnEnabled()
    {
        if (AutoStart)
            StartChangingNumbers();
    }

    protected override void OnDisabled() => StopChangingNumbers();

    protected override void OnStep()
    {
        untilNext -= Time.Delta;
        if (!isChanging || untilNext > 0)
            return;
        untilNext = ChangeInterval;
        var next = Session.Random.Next(MinValue, MaxValue);
        currentNumber = next == currentNumber ? MaxValue : next;
        TextToChange.Text = $"{currentNumber}";
    }
}
