namespace Activities.ZoreVazAzo;

/// <summary>The colours have the values of <see cref="ColorName"/>.</summary>
public enum CardReaderButtonType
{
    Red = 0,
    Green = 1,
    Blue = 2,
    Yellow = 3,
    Purple = 4,
    Orange = 5,
    Clear = 6,
    Submit = 7,
}
