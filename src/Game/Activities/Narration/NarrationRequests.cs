/*
 * Connects games that want something said with whoever can say it. A narrator subscribes to the
 * events, and games call the matching Announce, Give or Request method, which hands its arguments
 * and the onComplete to the subscribers. The subscriptions live in a Listeners object that the
 * session's Audience holds, and the whole object is replaced when a scene is unloaded or
 * ClearCallbacks is called. Ask stands between the two sides and sees to the callback when nobody
 * has subscribed.
 */
namespace Activities;

/// <summary>
/// How games ask for a voice without knowing who speaks. Whoever asks with an onComplete is called back once, also when
/// nobody listens or the line can't be said; only a stop, which games ask for themselves, takes callbacks with it.
/// </summary>
public static class NarrationRequests
{
    /// <summary>The change of pitch for one semitone.</summary>
    public const float SEMITONE_PITCH_CHANGE = 0.05946f;

    /// <summary>
    /// Looked up anew at each use, because the object behind it is replaced; a kept reference would
    /// go on talking to listeners that were dropped.
    /// </summary>
    private static Listeners Now => Session.Current.Get<Audience>().Listeners;

    /// <summary>
    /// The accessors pass the handler on to the current Listeners. Unsubscribing after these were
    /// replaced finds nothing to remove and does no harm, so a component may still do it when its
    /// scene goes.
    /// </summary>
    public static event Action? OnSoundsStopForSceneLoadRequest
    {
        add => Now.SoundsStopForSceneLoad += value;
        remove => Now.SoundsStopForSceneLoad -= value;
    }

    public static event Action? OnNarratorStopRequest
    {
        add => Now.NarratorStop += value;
        remove => Now.NarratorStop -= value;
    }

    public static event Action? OnVoiceOverStopRequest
    {
        add => Now.VoiceOverStop += value;
        remove => Now.VoiceOverStop -= value;
    }

    /// <summary>
    /// The listener takes over the duty to call onComplete, also when it says nothing. Each
    /// subscriber receives the same callback, so just one of them may call it if it is to run once.
    /// </summary>
    public static event Action<Action?>? OnActivityAnnouncementRequest
    {
        add => Now.ActivityAnnouncement += value;
        remove => Now.ActivityAnnouncement -= value;
    }

    /// <summary>
    /// The number is the part as the game passed it, without a check of its range.
    /// </summary>
    public static event Action<int, Action?>? OnPartAnnouncementRequest
    {
        add => Now.PartAnnouncement += value;
        remove => Now.PartAnnouncement -= value;
    }

    /// <summary>
    /// The flag is forcePlay.
    /// </summary>
    public static event Action<bool, Action?>? OnPositiveFeedbackRequest
    {
        add => Now.PositiveFeedback += value;
        remove => Now.PositiveFeedback -= value;
    }

    public static event Action<bool, Action?>? OnNegativeFeedbackRequest
    {
        add => Now.NegativeFeedback += value;
        remove => Now.NegativeFeedback -= value;
    }

    /// <summary>
    /// The clip may be null; the listener still has to call back then.
    /// </summary>
    public static event Action<SoundClip?, bool, Action?>? OnNarrationRequest
    {
        add => Now.Narration += value;
        remove => Now.Narration -= value;
    }

    /// <summary>
    /// The flag is forcePlay here, while in the events for tools, numbers, letters and symbols the
    /// flag before the delay is withDelay.
    /// </summary>
    public static event Action<SoundClip?, bool, float, Action?>? OnDelayedNarrationRequest
    {
        add => Now.DelayedNarration += value;
        remove => Now.DelayedNarration -= value;
    }

    /// <summary>
    /// The flag is withDelay, followed by the delay's duration.
    /// </summary>
    public static event Action<ToolType, bool, float, Action?>? OnTeethCleaningToolRequest
    {
        add => Now.TeethCleaningTool += value;
        remove => Now.TeethCleaningTool -= value;
    }

    /// <summary>
    /// The first flag is pluralSound and the second withDelay. The compiler can't tell them apart,
    /// so a handler has to keep this order.
    /// </summary>
    public static event Action<ColorName, bool, bool, float, Action?>? OnColoredShapeRequest
    {
        add => Now.ColoredShape += value;
        remove => Now.ColoredShape -= value;
    }

    /// <summary>
    /// Takes its flags in the same order as OnColoredShapeRequest.
    /// </summary>
    public static event Action<IngredientName, bool, bool, float, Action?>? OnIngredientRequest
    {
        add => Now.Ingredient += value;
        remove => Now.Ingredient -= value;
    }

    public static event Action<NumberName, bool, float, Action?>? OnNumberSingleRequest
    {
        add => Now.NumberSingle += value;
        remove => Now.NumberSingle -= value;
    }

    public static event Action<NumberName, bool, float, Action?>? OnNumberSentenceRequest
    {
        add => Now.NumberSentence += value;
        remove => Now.NumberSentence -= value;
    }

    public static event Action<ColorName, bool, float, Action?>? OnColorSingleRequest
    {
        add => Now.ColorSingle += value;
        remove => Now.ColorSingle -= value;
    }

    public static event Action<LetterName, bool, float, Action?>? OnLetterAlphabeticRequest
    {
        add => Now.LetterAlphabetic += value;
        remove => Now.LetterAlphabetic -= value;
    }

    /// <summary>
    /// Identified by the word itself, unlike the phonetic word below, which is asked for by its
    /// letter.
    /// </summary>
    public static event Action<AlphabetWordName, bool, float, Action?>? OnLetterAlphabetWordRequest
    {
        add => Now.LetterAlphabetWord += value;
        remove => Now.LetterAlphabetWord -= value;
    }

    /// <summary>
    /// The first number is the delay's duration and the second the pitch; swapped, they would still
    /// compile.
    /// </summary>
    public static event Action<LetterName, bool, float, float, Action?>? OnLetterPhoneticsRequest
    {
        add => Now.LetterPhonetics += value;
        remove => Now.LetterPhonetics -= value;
    }

    public static event Action<LetterName, bool, float, Action?>? OnLetterPhoneticsWordRequest
    {
        add => Now.LetterPhoneticsWord += value;
        remove => Now.LetterPhoneticsWord -= value;
    }

    /// <summary>
    /// Plural first, then withDelay, as for colored shapes.
    /// </summary>
    public static event Action<MazeThemeName, bool, bool, float, Action?>? OnMazeCharacterRequest
    {
        add => Now.MazeCharacter += value;
        remove => Now.MazeCharacter -= value;
    }

    public static event Action<SymbolName, bool, float, Action?>? OnSymbolRequest
    {
        add => Now.Symbol += value;
        remove => Now.Symbol -= value;
    }

    /// <summary>
    /// The three stops have no onComplete and don't go through Ask: without a listener nothing
    /// happens, and nobody is called back.
    /// </summary>
    public static void StopAllSoundsForSceneLoad() => Now.SoundsStopForSceneLoad?.Invoke();

    public static void StopCurrentNarration() => Now.NarratorStop?.Invoke();

    public static void StopCurrentVoiceOver() => Now.VoiceOverStop?.Invoke();

    /// <summary>
    /// The pattern of the requests below: Ask returns the listeners, or null after it has scheduled
    /// onComplete itself, and then the invocation is skipped. So either the listener has the
    /// callback or the scheduler has it, not both.
    /// </summary>
    public static void AnnounceActivity(Action? onComplete = null) =>
        Ask(Now.ActivityAnnouncement, onComplete)?.Invoke(onComplete);

    public static void AnnouncePart(int part, Action? onComplete = null) =>
        Ask(Now.PartAnnouncement, onComplete)?.Invoke(part, onComplete);

    /// <summary>
    /// forcePlay is merely passed on; what it overrides is up to the listener.
    /// </summary>
    public static void GivePositiveFeedback(bool forcePlay = false, Action? onComplete = null) =>
        Ask(Now.PositiveFeedback, onComplete)?.Invoke(forcePlay, onComplete);

    public static void GiveNegativeFeedback(bool forcePlay = false, Action? onComplete = null) =>
        Ask(Now.NegativeFeedback, onComplete)?.Invoke(forcePlay, onComplete);

    /// <param name="onBegin">Called at once, whoever listens.</param>
    public static void RequestNarration(SoundClip? sound, bool forcePlay = false, Action? onBegin = null, Action? onComplete = null)
    {
        // Comes before the listeners are read, so one that subscribes in onBegin already hears
        // this request.
        onBegin?.Invoke();
        Ask(Now.Narration, onComplete)?.Invoke(sound, forcePlay, onComplete);
    }

    /// <summary>
    /// Without a listener the delayDuration isn't waited for; onComplete then comes as soon as for
    /// other requests.
    /// </summary>
    public static void RequestDelayedNarration(SoundClip? sound, bool forcePlay, float delayDuration, Action? onComplete = null) =>
        Ask(Now.DelayedNarration, onComplete)?.Invoke(sound, forcePlay, delayDuration, onComplete);

    /// <summary>
    /// A duration alone doesn't turn the delay on: with withDelay left out, the listener receives
    /// false together with that duration.
    /// </summary>
    public static void AnnounceTeethCleaningTool(ToolType tool, bool withDelay = false, float delayDuration = 0, Action? onComplete = null) =>
        Ask(Now.TeethCleaningTool, onComplete)?.Invoke(tool, withDelay, delayDuration, onComplete);

    /// <summary>
    /// Name the optional arguments when calling, as two flags stand side by side and are easily
    /// swapped.
    /// </summary>
    public static void AnnounceColoredShape(ColorName shapeColor, bool pluralSound = false, bool withDelay = false, float delayDuration = 0, Action? onComplete = null) =>
        Ask(Now.ColoredShape, onComplete)?.Invoke(shapeColor, pluralSound, withDelay, delayDuration, onComplete);

    public static void AnnounceIngredient(IngredientName ingredient, bool pluralSound = false, bool withDelay = false, float delayDuration = 0, Action? onComplete = null) =>
        Ask(Now.Ingredient, onComplete)?.Invoke(ingredient, pluralSound, withDelay, delayDuration, onComplete);

    public static void AnnounceNumberSingle(NumberName number, bool withDelay = false, float delayDuration = 0, Action? onComplete = null) =>
        Ask(Now.NumberSingle, onComplete)?.Invoke(number, withDelay, delayDuration, onComplete);

    public static void AnnounceNumberSentence(NumberName number, bool withDelay = false, float delayDuration = 0, Action? onComplete = null) =>
        Ask(Now.NumberSentence, onComplete)?.Invoke(number, withDelay, delayDuration, onComplete);

    public static void AnnounceColorSingle(ColorName color, bool withDelay = false, float delayDuration = 0, Action? onComplete = null) =>
        Ask(Now.ColorSingle, onComplete)?.Invoke(color, withDelay, delayDuration, onComplete);

    public static void AnnounceLetterAlphabet(LetterName letter, bool withDelay = false, float delayDuration = 0, Action? onComplete = null) =>
        Ask(Now.LetterAlphabetic, onComplete)?.Invoke(letter, withDelay, delayDuration, onComplete);

    public static void AnnounceLetterAlphabetWord(AlphabetWordName word, bool withDelay = false, float delayDuration = 0, Action? onComplete = null) =>
        Ask(Now.LetterAlphabetWord, onComplete)?.Invoke(word, withDelay, delayDuration, onComplete);

    /// <summary>
    /// A pitch of 1 changes nothing; 1 + SEMITONE_PITCH_CHANGE, 1.05946, is one semitone higher.
    /// </summary>
    public static void AnnounceLetterPhonetics(LetterName letter, bool withDelay = false, float delayDuration = 0, float pitch = 1, Action? onComplete = null) =>
        Ask(Now.LetterPhonetics, onComplete)?.Invoke(letter, withDelay, delayDuration, pitch, onComplete);

    public static void AnnounceLetterPhoneticsWord(LetterName letter, bool withDelay = false, float delayDuration = 0, Action? onComplete = null) =>
        Ask(Now.LetterPhoneticsWord, onComplete)?.Invoke(letter, withDelay, delayDuration, onComplete);

    public static void AnnounceMazeCharacter(MazeThemeName themeName, bool pluralSound = false, bool withDelay = false, float delayDuration = 0, Action? onComplete = null) =>
        Ask(Now.MazeCharacter, onComplete)?.Invoke(themeName, pluralSound, withDelay, delayDuration, onComplete);

    public static void AnnounceSymbol(SymbolName symbol, bool withDelay = false, float delayDuration = 0, Action? onComplete = null) =>
        Ask(Now.Symbol, onComplete)?.Invoke(symbol, withDelay, delayDuration, onComplete);

    /// <summary>Nobody listens any longer.</summary>
    public static void ClearCallbacks() => Session.Current.Get<Audience>().Listeners = new();

    // Without a narrator the game goes on with the next step: at once would surprise callers that are not done yet.
    private static T? Ask<T>(T? listeners, Action? onComplete) where T : Delegate
    {
        // Both conditions count: with a listener the callback is the listener's affair, and
        // without a callback there is nothing to schedule.
        if (listeners == null && onComplete != null)
            DelayedActionsManager.DelayedCall(onComplete, 1);
        // Delegates are immutable, so a handler that unsubscribes during the call changes the next
        // request, not the running one.
        return listeners;
    }

    /// <summary>
    /// One field for each event. They are plain delegate fields so that the methods outside can
    /// read and invoke them. A new kind of request needs a field here, an event that forwards to it
    /// and a method that goes through Ask with it.
    /// </summary>
    private sealed class Listeners
    {
        public Action? SoundsStopForSceneLoad;
        public Action? NarratorStop;
        public Action? VoiceOverStop;
        /// <summary>
        /// The last parameter here and in the fields below is the onComplete, null when the game
        /// doesn't wait.
        /// </summary>
        public Action<Action?>? ActivityAnnouncement;
        public Action<int, Action?>? PartAnnouncement;
        public Action<bool, Action?>? PositiveFeedback;
        public Action<bool, Action?>? NegativeFeedback;
        public Action<SoundClip?, bool, Action?>? Narration;
        public Action<SoundClip?, bool, float, Action?>? DelayedNarration;
        public Action<ToolType, bool, float, Action?>? TeethCleaningTool;
        /// <summary>
        /// The order of flags and numbers must match both the event and the invocation; for this
        /// one it is color, plural, withDelay, duration.
        /// </summary>
        public Action<ColorName, bool, bool, float, Action?>? ColoredShape;
        public Action<IngredientName, bool, bool, float, Action?>? Ingredient;
        public Action<NumberName, bool, float, Action?>? NumberSingle;
        public Action<NumberName, bool, float, Action?>? NumberSentence;
        public Action<ColorName, bool, float, Action?>? ColorSingle;
        public Action<LetterName, bool, float, Action?>? LetterAlphabetic;
        public Action<AlphabetWordName, bool, float, Action?>? LetterAlphabetWord;
        /// <summary>
        /// Letter, withDelay, duration, pitch.
        /// </summary>
        public Action<LetterName, bool, float, float, Action?>? LetterPhonetics;
        public Action<LetterName, bool, float, Action?>? LetterPhoneticsWord;
        public Action<MazeThemeName, bool, bool, float, Action?>? MazeCharacter;
        public Action<SymbolName, bool, float, Action?>? Symbol;
    }

    /// <summary>
    /// Belongs to the session, so that subscriptions made in one session aren't heard in another.
    /// </summary>
    private sealed class Audience
    {
        // What a scene has left behind must not hear the next one.
        public Audience() => Session.Current.SceneUnloaded += _ => Listeners = new();

        /// <summary>
        /// Replaced as a whole, which drops all subscriptions at once, and a field added to
        /// Listeners later is covered too.
        /// </summary>
        public Listeners Listeners { get; set; } = new();
    }
}
