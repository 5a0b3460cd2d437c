/*
 * Leads a letter from its first egg to the plane's flight away. Init connects the pace with eggs,
 * background and plane; StartLevel resets them, and StartEggSpawning, after a possible delay,
 * hands the egg controller the callbacks for touches. Those act on the touch at once but let the
 * egg and the mode react only when the plane's beam arrives. TrySetGameMode is the one way into
 * and out of the rainbow, whose time OnStep counts. Init has to come before StartLevel, and just
 * once, as it subscribes to events.
 */
using Activities.Toolkit;

namespace Activities.RozivedArad;

/// <summary>
/// Plays one letter: leads touches to the lamp and their success to the game's pace, and turns the rainbow on and off.
/// </summary>
public sealed class RozivedAradGameplayController : Component
{
    private const float LevelStartDelayForTutorial = 1.5f;
    private const float RainbowModeDuration = 5;
    private const float RainbowModeLetterRepeatingMinTime = 0.6f;
    private const float RainbowModeLetterRepeatingMaxTime = 1.1f;
    private const int LettersToRejoice = 5;
    private const float StartSpeed = 3.2f;
    private const float StartSeconds = 1.2f;

    /// <summary>
    /// Needs an entry for each mode, as DataOf throws when it finds none.
    /// </summary>
    private readonly GameplayModeData[] gameplayModes =
    [
        new(RozivedAradGameMode.BasicGameplay, StartAudio: null, EndAudio: null, AdditionalMusicVolume: 0),
        new(RozivedAradGameMode.RainbowMode, SoundClip.Find("sounds/RozivedArad/RainbowStart"), SoundClip.Find("sounds/RozivedArad/RainbowEnd"), AdditionalMusicVolume: 1),
    ];

    private RozivedAradGameplaySettings currentGameplaySettings = null!;
    private RozivedAradGameMode currentGameMode;
    private Action<RozivedAradGameMode>? onGameModeChanged;
    private Routine? levelStartCoroutine;
    /// <summary>
    /// Seconds of rainbow since a rainbow egg was last hit, not counting pauses.
    /// </summary>
    private float rainbowModeTimeElapsed;
    private float rainbowModeLetterRepeatingTimer;

    public required RozivedAradPlane PlaneController { get; init; }

    public required RozivedAradEggController EggController { get; init; }

    public required AdaptivePaceController PaceController { get; init; }

    public required RozivedAradInfiniteScrollController BackgroundScroll { get; init; }

    public int EmptyEggsClicked { get; private set; }

    public int LetterEggsClicked { get; private set; }

    public int RainbowEggsClicked { get; private set; }

    public int AllEggsClicked => EmptyEggsClicked + LetterEggsClicked + RainbowEggsClicked;

    public bool GamePaused { get; private set; }

    /// <summary>After each touch that hits an egg or cracks the big one.</summary>
    public event Action? OnEggClicked;

    /// <summary>The big egg is open, and the letter is won.</summary>
    public event Action? OnHatched;

    /// <param name="audioClip">Said between a letter's sound and its word.</param>
    public void Init(SoundClip? audioClip, Action onLevelComplete)
    {
        // Subscribed before StopPaceController below, so that a change of speed it causes reaches
        // all three.
        PaceController.OnSpeedChanged += EggController.SetSpeed;
        PaceController.OnSpeedChanged += BackgroundScroll.SetSpeed;
        PaceController.OnSpeedChanged += PlaneController.SetSpeed;
        onGameModeChanged += BackgroundScroll.SetGameMode;
        onGameModeChanged += PlaneController.SetGameMode;
        onGameModeChanged += EggController.SetGameMode;
        StopPaceController();
        EggController.Init(audioClip, onLevelComplete);
        EggController.BossEggController.Cracked = () => OnEggClicked?.Invoke();
        EggController.BossEggController.Hatched = () => OnHatched?.Invoke();
    }

    /// <param name="delayStart">Leaves time to look around first.</param>
    public void StartLevel(RozivedAradLevelData level, bool completedBefore, bool delayStart)
    {
        currentGameplaySettings = new(level, completedBefore);
        EmptyEggsClicked = LetterEggsClicked = RainbowEggsClicked = 0;
        // Ends a rainbow left over from the letter before; without one it does nothing.
        TrySetGameMode(RozivedAradGameMode.BasicGameplay);
        ResumeGameplay();
        // The pace begins only with the eggs, so until then the background is brought from its
        // present speed to 3.2 within 1.2 seconds.
        BackgroundScroll.TweenSpeed(new(BackgroundScroll.GlobalSpeed, StartSpeed, StartSeconds, Ease.InOutSine));
        PlaneController.StartLevel(level.Letter);
        EggController.Clear();
        // A letter chosen during the delay would otherwise have its eggs started twice.
        levelStartCoroutine?.Stop();
        levelStartCoroutine = Run(StartEggSpawning(delayStart ? LevelStartDelayForTutorial : 0));
    }

    /// <summary>Nothing moves and no time passes in the game while a child looks through the letters.</summary>
    public void PauseGameplay()
    {
        // GamePaused holds back the rainbow's time in OnStep and the delay in StartEggSpawning;
        // the egg controller has a flag of its own.
        GamePaused = EggController.Stopped = true;
        EggController.EggSpawner.AreShown = false;
        BackgroundScroll.PauseScroll();
    }

    public void ResumeGameplay()
    {
        GamePaused = EggController.Stopped = false;
        EggController.EggSpawner.AreShown = true;
        BackgroundScroll.UnPauseScroll();
    }

    protected override void OnStep()
    {
        if (GamePaused || currentGameMode != RozivedAradGameMode.RainbowMode)
            return;
        rainbowModeTimeElapsed += Time.Delta;
        if (rainbowModeTimeElapsed >= RainbowModeDuration)
            TrySetGameMode(RozivedAradGameMode.BasicGameplay);
        rainbowModeLetterRepeatingTimer -= Time.Delta;
        if (rainbowModeLetterRepeatingTimer > 0)
            return;
        DrawLetterRepeatingTime();
        NarrationRequests.AnnounceLetterPhonetics(currentGameplaySettings.Letter, withDelay: true, pitch: RozivedAradEggBase.RandomPitch());
    }

    // Who leaves in the middle of a rainbow must not take its music along.
    protected override void OnDisabled() => AudioController.TryFadeBackgroundAdditionalMusic(0);

    private IEnumerator<Wait?> StartEggSpawning(float delay)
    {
        // Adds nothing while paused, so the menu does not use up the delay; with a delay of 0 the
        // loop waits for no frame.
        for (var time = 0f; time < delay; time += GamePaused ? 0 : Time.Delta)
            yield return null;
        PaceController.Init();
        EggController.StartLevel(currentGameplaySettings, OnBasicEggClicked, OnRainbowEggClicked, OnBossEggClicked, ClearStage);
    }

    private void OnBasicEggClicked(RozivedAradSmallEgg egg)
    {
        if (egg.IsEmptyEgg)
            EmptyEggsClicked++;
        else
            LetterEggsClicked++;
        PlaneController.ShootLaser(egg, () =>
        {
            // Runs when the beam arrives, about 0.08 seconds later, and not at all if the beam is
            // hidden before.
            egg.OnLaserHit();
            if (egg.IsEmptyEgg)
                PlaneController.Shrug();
        });
        // At the fifth letter, the tenth and so on. Empty eggs are ruled out first, as with 0
        // letters hit the remainder would be 0 as well.
        if (!egg.IsEmptyEgg && LetterEggsClicked % LettersToRejoice == 0)
            PlaneController.Rejoice();
        PaceController.RegisterClick();
        OnEggClicked?.Invoke();
    }

    private void OnRainbowEggClicked(RozivedAradSmallEgg egg)
    {
        RainbowEggsClicked++;
        PlaneController.ShootLaser(egg, () =>
        {
            egg.OnLaserHit();
            TrySetGameMode(RozivedAradGameMode.RainbowMode);
            // Set outside TrySetGameMode, which returns early during a rainbow: an egg hit after 3
            // seconds of it gives another full 5.
            rainbowModeTimeElapsed = 0;
        });
        OnEggClicked?.Invoke();
    }

    /// <summary>
    /// OnEggClicked is not raised here; for the big egg that is done by Cracked, which Init sets.
    /// </summary>
    private void OnBossEggClicked() => PlaneController.ShootLaser(EggController.BossEggController, () =>
    {
        EggController.BossEggController.OnLaserHit();
        EggController.AnimateOutEggs();
        PlaneController.FlyAway();
    }, isBossEgg: true);

    /// <summary>The big egg is there.</summary>
    private void ClearStage()
    {
        StopPaceController();
        PlaneController.StepAside();
    }

    /// <summary>Eggs, farm and propeller come to rest.</summary>
    private void StopPaceController() => PaceController.Stopped = true;

    private void TrySetGameMode(RozivedAradGameMode mode)
    {
        // Keeps handlers, sounds and the letter timer from starting again when the mode stays the
        // same.
        if (mode == currentGameMode)
            return;
        // Read before the mode changes, as its EndAudio is needed below.
        var before = DataOf(currentGameMode);
        var now = DataOf(mode);
        currentGameMode = mode;
        onGameModeChanged?.Invoke(mode);
        var isRainbow = mode == RozivedAradGameMode.RainbowMode;
        // The timer may still hold what was left from the last rainbow.
        if (isRainbow)
            DrawLetterRepeatingTime();
        PaceController.SetOverrideMode(isRainbow);
        // RainbowMode brings its own StartAudio; BasicGameplay has none, so on the way back the
        // EndAudio of the rainbow is heard.
        AudioController.TryPlaySound(now.StartAudio ?? before.EndAudio, AudioMixerGroupName.Background);
        AudioController.TryFadeBackgroundAdditionalMusic(now.AdditionalMusicVolume);
    }

    private GameplayModeData DataOf(RozivedAradGameMode mode) => gameplayModes.First(data => data.Mode == mode);

    /// <summary>
    /// Between 0.6 and 1.1 seconds, drawn at the start of a rainbow and again at each repetition.
    /// </summary>
    private void DrawLetterRepeatingTime() =>
        rainbowModeLetterRepeatingTimer = Session.Random.Range(RainbowModeLetterRepeatingMinTime, RainbowModeLetterRepeatingMaxTime);

    /// <param name="AdditionalMusicVolume">Of the music that plays along unheard at other times.</param>
    private sealed record GameplayModeData(RozivedAradGameMode Mode, SoundClip? StartAudio, SoundClip? EndAudio, float AdditionalMusicVolume);
}
