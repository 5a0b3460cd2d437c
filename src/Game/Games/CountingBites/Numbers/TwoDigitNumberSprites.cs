namespace Activities.CountingBites;

/// <summary>Tens and units, side by side.</summary>
public readonly record struct TwoDigitNumberSprites(SpriteRenderer FirstDigit, SpriteRenderer SecondDigit)
{
    public void SetActive(bool active) => FirstDigit.Node.Active = SecondDigit.Node.Active = active;
}
