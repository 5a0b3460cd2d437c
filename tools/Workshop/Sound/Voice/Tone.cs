namespace Wumbles.Workshop.Sound.Voice;

public enum Tone
{
    /// <summary>Friendly, for instructions.</summary>
    Warm,
    /// <summary>Bright, for praise and greetings.</summary>
    Cheer,
    /// <summary>Soft and slow, after a mistake.</summary>
    Gentle,
    /// <summary>One clear word, that can stand alone or after another.</summary>
    Word,
    /// <summary>A word that another recording follows: "three" as in "three apples".</summary>
    Lead,
    /// <summary>The start of a sentence that another recording ends: "Can you find".</summary>
    Opening,
    /// <summary>A letter by its sound, given as phonemes. What is in braces is all that is kept: "bˈʌ{s}". "hˈɪ{z zz}ˈu" goes on, as a "z" before a pause turns into "s". What begins with a brace can't be held, and stays short: "{b}ˈʌ".</summary>
    Sound,
}
