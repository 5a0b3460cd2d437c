using Activities;

namespace Audio;

/// <summary>Which request is answered with what.</summary>
public sealed partial class NarratorPlayer
{
    protected override void OnEnabled()
    {
        NarrationRequests.OnSoundsStopForSceneLoadRequest += StopSoundsOnSceneLoad;
        NarrationRequests.OnNarratorStopRequest += StopCurrentNarratorSound;
        NarrationRequests.OnVoiceOverStopRequest += StopCurrentVoiceOverSound;
        NarrationRequests.OnActivityAnnouncementRequest += PlayActivityAnnouncement;
        NarrationRequests.OnPartAnnouncementRequest += PlayPartAnnouncement;
        NarrationRequests.OnPositiveFeedbackRequest += PlayNarratorPositiveFeedback;
        NarrationRequests.OnNegativeFeedbackRequest += PlayNarratorNegativeFeedback;
        NarrationRequests.OnNarrationRequest += PlayNarratorSound;
        NarrationRequests.OnDelayedNarrationRequest += PlayDelayedNarratorSound;
        NarrationRequests.OnTeethCleaningToolRequest += SayTool;
        NarrationRequests.OnColoredShapeRequest += PlayCombinedVoiceOverSounds<ColoredShapeVoiceOversDataset, ColorName>;
        NarrationRequests.OnIngredientRequest += PlayCombinedVoiceOverSounds<IngredientVoiceOversDataset, IngredientName>;
        NarrationRequests.OnNumberSingleRequest += SayNumber;
        NarrationRequests.OnNumberSentenceRequest += SayNumberSentence;
        NarrationRequests.OnColorSingleRequest += SayColor;
        NarrationRequests.OnLetterAlphabeticRequest += SayLetter;
        NarrationRequests.OnLetterAlphabetWordRequest += SayLetterWord;
        NarrationRequests.OnLetterPhoneticsRequest += PlayVoiceOverSound<LetterPhoneticsVoiceOverDataset, LetterName>;
        NarrationRequests.OnLetterPhoneticsWordRequest += SayPhoneticsWord;
        NarrationRequests.OnMazeCharacterRequest += PlayPluralVoiceOverSound<MazeCharacterVoiceOversDataset, MazeThemeName>;
        NarrationRequests.OnSymbolRequest += SaySymbol;
    }

    protected override void OnDisabled()
    {
        MixerSnapshot.MakeRoomForVoices(false);
        NarrationRequests.OnSoundsStopForSceneLoadRequest -= StopSoundsOnSceneLoad;
        NarrationRequests.OnNarratorStopRequest -= StopCurrentNarratorSound;
        NarrationRequests.OnVoiceOverStopRequest -= StopCurrentVoiceOverSound;
        NarrationRequests.OnActivityAnnouncementRequest -= PlayActivityAnnouncement;
        NarrationRequests.OnPartAnnouncementRequest -= PlayPartAnnouncement;
        NarrationRequests.OnPositiveFeedbackRequest -= PlayNarratorPositiveFeedback;
        NarrationRequests.OnNegativeFeedbackRequest -= PlayNarratorNegativeFeedback;
        NarrationRequests.OnNarrationRequest -= PlayNarratorSound;
        NarrationRequests.OnDelayedNarrationRequest -= PlayDelayedNarratorSound;
        NarrationRequests.OnTeethCleaningToolRequest -= SayTool;
        NarrationRequests.OnColoredShapeRequest -= PlayCombinedVoiceOverSounds<ColoredShapeVoiceOversDataset, ColorName>;
        NarrationRequests.OnIngredientRequest -= PlayCombinedVoiceOverSounds<IngredientVoiceOversDataset, IngredientName>;
        NarrationRequests.OnNumberSingleRequest -= SayNumber;
        NarrationRequests.OnNumberSentenceRequest -= SayNumberSentence;
        NarrationRequests.OnColorSingleRequest -= SayColor;
        NarrationRequests.OnLetterAlphabeticRequest -= SayLetter;
        NarrationRequests.OnLetterAlphabetWordRequest -= SayLetterWord;
        NarrationRequests.OnLetterPhoneticsRequest -= PlayVoiceOverSound<LetterPhoneticsVoiceOverDataset, LetterName>;
        NarrationRequests.OnLetterPhoneticsWordRequest -= SayPhoneticsWord;
        NarrationRequests.OnMazeCharacterRequest -= PlayPluralVoiceOverSound<MazeCharacterVoiceOversDataset, MazeThemeName>;
        NarrationRequests.OnSymbolRequest -= SaySymbol;
    }

    private void SayTool(ToolType tool, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<TeethCleaningToolsVoiceOversDataset, ToolType>(tool, withDelay, delay, 1, onComplete);

    private void SayNumber(NumberName number, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<NumberSingleVoiceOversDataset, NumberName>(number, withDelay, delay, 1, onComplete);

    private void SayNumberSentence(NumberName number, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<NumberSentenceVoiceOversDataset, NumberName>(number, withDelay, delay, 1, onComplete);

    private void SayColor(ColorName color, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<ColorSingleVoiceOversDataset, ColorName>(color, withDelay, delay, 1, onComplete);

    private void SayLetter(LetterName letter, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<LetterAlphabetVoiceOversDataset, LetterName>(letter, withDelay, delay, 1, onComplete);

    private void SayLetterWord(AlphabetWordName word, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<AlphabetWordVoiceOversDataset, AlphabetWordName>(word, withDelay, delay, 1, onComplete);

    private void SayPhoneticsWord(LetterName letter, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<LetterPhoneticsWordVoiceOverDataset, LetterName>(letter, withDelay, delay, 1, onComplete);

    private void SaySymbol(SymbolName symbol, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<SymbolVoiceOverDataset, SymbolName>(symbol, withDelay, delay, 1, onComplete);
}
