namespace Audio;

/// <summary>The shape that stands for a colour.</summary>
public sealed class ColoredShapeVoiceOversDataset() : VoiceOversDataset<ColorName, CombinedVoiceOverData<ColorName>>("color name")
{
    public CombinedVoiceOverData<ColorName>? TryGetColoredShapeVoiceOverData(ColorName colorName) => Find(colorName);
}
