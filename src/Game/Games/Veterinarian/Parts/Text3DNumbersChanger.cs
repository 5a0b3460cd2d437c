
namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Lets the digits of a scale dance.</summary>
public sealed class Text3DNumbersChanger : Component
{
    private int currentNumber;
    private float untilNext;

    public required Label TextToChange { get; init; }

    public int MinValue { get; init; } = 1;

    /// <summary>Shown only in place of a number that would come twice in a row.</summary>
    public int MaxValue { get; init; } = 100;

    public float ChangeInterval { get; init; } = 0.05f;

    protected override void OnStep()
    {
        untilNext -= Time.Delta;
        if (untilNext > 0)
            return;
        untilNext = ChangeInterval;
        var next = Session.Random.Next(MinValue, MaxValue);
        currentNumber = next == currentNumber ? MaxValue : next;
        TextToChange.Text = $"{currentNumber}";
    }
}
