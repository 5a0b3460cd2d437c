/*
 * Connects the events of NarrationRequests to the narrator while it is enabled, and translates
 * requests for words into calls of the generic players. Sentence and stop requests go straight to
 * their handlers. Word requests pass through a one-line method that names the dataset to search
 * and the enum that is its key; from there the clip is chosen, delayed or played in common code.
 * Disabling undoes the subscriptions and tells the session and the mix that nobody speaks.
 */
namespace Audio;

/// <summary>Which request is answered with what.</summary>
public sealed partial class NarratorPlayer
{
    /// <summary>
    /// Each handler added here needs its counterpart in OnDisabled. The events are reached through
    /// the type, not through an instance of the scene, so a handler left behind would still be
    /// called on a disabled narrator, and twice per request after it is enabled again.
    /// </summary>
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
        NarrationRequests.OnTeethCleaningToolRequest += PlayTeethCleaningToolVoiceOverSound;
        NarrationRequests.OnColoredShapeRequest += PlayColoredShapeCombinedVoiceOverSounds;
        NarrationRequests.OnIngredientRequest += PlayIngredientCombinedVoiceOverSounds;
        NarrationRequests.OnNumberSingleRequest += PlayNumberSingleVoiceOverSound;
        NarrationRequests.OnNumberSentenceRequest += PlayNumberSentenceVoiceOverSound;
        NarrationRequests.OnColorSingleRequest += PlayColorSingleVoiceOverSound;
        NarrationRequests.OnLetterAlphabeticRequest += PlayLetterAlphabetVoiceOverSound;
        NarrationRequests.OnLetterAlphabetWordRequest += PlayLetterAlphabetWordVoiceOverSound;
        NarrationRequests.OnLetterPhoneticsRequest += PlayLetterPhoneticsVoiceOverSound;
        NarrationRequests.OnLetterPhoneticsWordRequest += PlayLetterPhoneticsWordVoiceOverSound;
        NarrationRequests.OnMazeCharacterRequest += PlayMazeCharacterVoiceOverSound;
        NarrationRequests.OnSymbolRequest += PlaySymbolVoiceOverSound;
    }

    protected override void OnDisabled()
    {
        // The flag belongs to the session and is otherwise written in OnStep. Without this,
        // IsAnyoneSpeaking would stay true if the narrator is disabled in the middle of a line.
        Session.Get<Memory>().IsSpeaking = false;
        // The mixer normally waits for a second of silence, counted by calls in each step. This
        // narrator makes no more of them, so the other groups are let back up at once.
        MixerSnapshot.MakeRoomForVoices(false, atOnce: true);
        NarrationRequests.OnSoundsStopForSceneLoadRequest -= StopSoundsOnSceneLoad;
        NarrationRequests.OnNarratorStopRequest -= StopCurrentNarratorSound;
        NarrationRequests.OnVoiceOverStopRequest -= StopCurrentVoiceOverSound;
        NarrationRequests.OnActivityAnnouncementRequest -= PlayActivityAnnouncement;
        NarrationRequests.OnPartAnnouncementRequest -= PlayPartAnnouncement;
        NarrationRequests.OnPositiveFeedbackRequest -= PlayNarratorPositiveFeedback;
        NarrationRequests.OnNegativeFeedbackRequest -= PlayNarratorNegativeFeedback;
        NarrationRequests.OnNarrationRequest -= PlayNarratorSound;
        NarrationRequests.OnDelayedNarrationRequest -= PlayDelayedNarratorSound;
        NarrationRequests.OnTeethCleaningToolRequest -= PlayTeethCleaningToolVoiceOverSound;
        NarrationRequests.OnColoredShapeRequest -= PlayColoredShapeCombinedVoiceOverSounds;
        NarrationRequests.OnIngredientRequest -= PlayIngredientCombinedVoiceOverSounds;
        NarrationRequests.OnNumberSingleRequest -= PlayNumberSingleVoiceOverSound;
        NarrationRequests.OnNumberSentenceRequest -= PlayNumberSentenceVoiceOverSound;
        NarrationRequests.OnColorSingleRequest -= PlayColorSingleVoiceOverSound;
        NarrationRequests.OnLetterAlphabeticRequest -= PlayLetterAlphabetVoiceOverSound;
        NarrationRequests.OnLetterAlphabetWordRequest -= PlayLetterAlphabetWordVoiceOverSound;
        NarrationRequests.OnLetterPhoneticsRequest -= PlayLetterPhoneticsVoiceOverSound;
        NarrationRequests.OnLetterPhoneticsWordRequest -= PlayLetterPhoneticsWordVoiceOverSound;
        NarrationRequests.OnMazeCharacterRequest -= PlayMazeCharacterVoiceOverSound;
        NarrationRequests.OnSymbolRequest -= PlaySymbolVoiceOverSound;
    }

    /// <summary>
    /// The fixed 1 is the pitch, so the word takes just the length of its clip. The delay counts
    /// only if withDelay is true.
    /// </summary>
    private void PlayTeethCleaningToolVoiceOverSound(ToolType tool, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<TeethCleaningToolsVoiceOversDataset, ToolType>(tool, withDelay, delay, 1, onComplete);

    /// <summary>
    /// The delay is handed on for the colour and again for the word: with 0.5 s the colour starts
    /// half a second after the request, and the word half a second after the colour has ended. The
    /// callback comes after the word.
    /// </summary>
    private void PlayColoredShapeCombinedVoiceOverSounds(ColorName shapeColor, bool pluralSound, bool withDelay, float delay, Action? onComplete) =>
        PlayCombinedVoiceOverSounds<ColoredShapeVoiceOversDataset, ColorName>(shapeColor, pluralSound, withDelay, delay, onComplete);

    private void PlayIngredientCombinedVoiceOverSounds(IngredientName ingredient, bool pluralSound, bool withDelay, float delay, Action? onComplete) =>
        PlayCombinedVoiceOverSounds<IngredientVoiceOversDataset, IngredientName>(ingredient, pluralSound, withDelay, delay, onComplete);

    private void PlayNumberSingleVoiceOverSound(NumberName number, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<NumberSingleVoiceOversDataset, NumberName>(number, withDelay, delay, 1, onComplete);

    private void PlayNumberSentenceVoiceOverSound(NumberName number, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<NumberSentenceVoiceOversDataset, NumberName>(number, withDelay, delay, 1, onComplete);

    private void PlayColorSingleVoiceOverSound(ColorName color, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<ColorSingleVoiceOversDataset, ColorName>(color, withDelay, delay, 1, onComplete);

    private void PlayLetterAlphabetVoiceOverSound(LetterName letter, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<LetterAlphabetVoiceOversDataset, LetterName>(letter, withDelay, delay, 1, onComplete);

    private void PlayLetterAlphabetWordVoiceOverSound(AlphabetWordName word, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<AlphabetWordVoiceOversDataset, AlphabetWordName>(word, withDelay, delay, 1, onComplete);

    /// <summary>
    /// The caller chooses the pitch here, and it also sets the waiting time: a clip of 0.6 s at
    /// pitch 0.5 is answered after 1.2 s.
    /// </summary>
    private void PlayLetterPhoneticsVoiceOverSound(LetterName letter, bool withDelay, float delay, float pitch, Action? onComplete) =>
        PlayVoiceOverSound<LetterPhoneticsVoiceOverDataset, LetterName>(letter, withDelay, delay, pitch, onComplete);

    private void PlayLetterPhoneticsWordVoiceOverSound(LetterName letter, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<LetterPhoneticsWordVoiceOverDataset, LetterName>(letter, withDelay, delay, 1, onComplete);

    /// <summary>
    /// Chooses between singular and plural but puts no colour in front. Data without plural
    /// recordings answers with the singular even if pluralSound is true.
    /// </summary>
    private void PlayMazeCharacterVoiceOverSound(MazeThemeName theme, bool pluralSound, bool withDelay, float delay, Action? onComplete) =>
        PlayPluralVoiceOverSound<MazeCharacterVoiceOversDataset, MazeThemeName>(theme, pluralSound, withDelay, delay, onComplete);

    private void PlaySymbolVoiceOverSound(SymbolName symbol, bool withDelay, float delay, Action? onComplete) =>
        PlayVoiceOverSound<SymbolVoiceOverDataset, SymbolName>(symbol, withDelay, delay, 1, onComplete);
}
