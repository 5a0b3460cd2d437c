/*
 * Finds colour words by ColorName and lends this lookup to ColorSentenceVoiceOversDataset.
 */
namespace Audio;

public class ColorSingleVoiceOversDataset() : VoiceOversDataset<ColorName, BaseVoiceOverData<ColorName>>("color name")
{
    public BaseVoiceOverData<ColorName>? TryGetColorVoiceOverData(ColorName colorName) => Find(colorName);
}
