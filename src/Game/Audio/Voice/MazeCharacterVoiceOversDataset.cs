/*
 * Finds recordings for one and for several by maze theme, unless listed under
 * "voice/MazeCharacter".
 */
namespace Audio;

public sealed class MazeCharacterVoiceOversDataset() : VoiceOversDataset<MazeThemeName, PluralVoiceOverData<MazeThemeName>>("maze theme name")
{
    public PluralVoiceOverData<MazeThemeName>? TryGetMazeCharacterVoiceOverData(MazeThemeName themeName) => Find(themeName);
}
