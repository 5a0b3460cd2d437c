namespace Audio;

/// <summary>Numbers as they are said before a thing: "three" of "three tomatoes".</summary>
public sealed class NumberSentenceVoiceOversDataset : NumberSingleVoiceOversDataset;
