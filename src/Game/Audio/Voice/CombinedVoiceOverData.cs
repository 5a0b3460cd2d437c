namespace Audio;

/// <summary>Also knows the colour that is said before the word: red, then tomato.</summary>
public class CombinedVoiceOverData<T> : PluralVoiceOverData<T> where T : struct, Enum
{
    public ColorName ColorName { get; set; } = ColorName.None;
}
