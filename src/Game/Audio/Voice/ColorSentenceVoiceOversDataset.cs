namespace Audio;

/// <summary>Colours as they are said before a thing: "red" of "a red tomato".</summary>
public sealed class ColorSentenceVoiceOversDataset : ColorSingleVoiceOversDataset;
