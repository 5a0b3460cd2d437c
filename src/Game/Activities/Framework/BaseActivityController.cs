using System.Diagnostics.CodeAnalysis;
using Utility.UI;
using Wumbles.Analytics;
using Wumbles.Parents;
using Wumbles.Shell;

namespace Activities;

/// <summary>
/// Owns one visit to an activity: takes what the menu handed over, picks the difficulty for the child's level, opens
/// the loading screen, and leaves by success, menu, restart or a step back. Each activity scene has exactly one.
/// </summary>
public abstract class BaseActivityController<TBaseActivityData> : Component, IActivityVisit where TBaseActivityData : BaseActivityData
{
    private const string DropOffPointStartedLabel = "Activity_Started";
    private const string DropOffPointCompletedLabel = "Activity_Completed";
    private const string DropOffPointFailedLabel = "Activity_Exited";
    private const float MinLoadTime = 0.1f;
    private const float MenuLoadTime = 2;
    private const string LoadText = " "; // hides the word on a restart

    private double startTime;
    private bool isLeaving;
    private bool isHandedOver;
    private bool isLevelWon;

    public bool IsMultiTouchEnabled { get; init; }

    public required ActivityFrame Frame { get; init; }

    protected BaseActivityUI ActivityUI => Frame.UI;

    protected NarratorPlayer NarratorPlayer => Frame.Narrator;

    /// <summary>
    /// What the menu handed over, from the moment the scene is built; what is set here counts when it is opened without the menu.
    /// </summary>
    public TBaseActivityData? ActivityData
    {
        get
        {
            if (!isHandedOver && PersistentActivityData.TryConvertCurrentActivityData(out TBaseActivityData? chosen))
                (field, isHandedOver) = (chosen, true);
            return field;
        }
        set;
    }

    /// <summary>The difficulty for the child's level, for builders that fill their scene by it.</summary>
    public BaseDifficultyData? ChosenDifficulty => ActivityData?.DifficultyDataset?.GetDifficulty(CurrentLevel);

    public BaseDifficultyData? CurrentDifficultyData { get; private set; }

    public bool IsInitialized { get; private set; }

    /// <summary>The child has finished; the end screen shows or has shown.</summary>
    public bool HasEnded { get; private set; }

    /// <summary>Who errs twice in a row gets a hand, if the scene has an <see cref="IdleHint"/>.</summary>
    protected virtual int MistakesCount
    {
        get;
        set
        {
            if (value > field)
            {
                foreach (var hint in Session.Scene.AllBelow<IdleHint>())
                    hint.NoteMistake();
            }
            field = value;
        }
    }

    protected ActivityAudioData AudioData => ActivityData!.AudioData;

    /// <summary>Saved for each activity and child; 1 at least.</summary>
    public int CurrentLevel
    {
        get => Math.Max(SavedData.GetIntOrDefault(LevelKey, 1), 1);
        set => SavedData.SetInt(LevelKey, Math.Max(value, 1));
    }

    protected int CurrentPlaytimeSeconds => (int)Math.Abs(Time.Now - startTime);

    private string LevelKey => ChildProgress.LevelKey(ActivityData!.ActivityName);

    private DifficultyRating Difficulty => CurrentDifficultyData?.DifficultyRating ?? default;

    protected override void OnCreated() => Initialize();

    protected virtual void Initialize()
    {
        if (IsInitialized)
            return;
        if (!TryCacheActivityDataFromPersistentData())
        {
            Log.Error("Failed to convert activity data from persistent data. Activity can't be initialized");
            LoadMainMap();
            return;
        }
        if (ActivityData == null)
        {
            Log.Error("No persistent activity data found and activity data field isn't assigned. Assign activity data in the inspector");
            LoadMainMap();
            return;
        }
        CurrentDifficultyData = ChosenDifficulty;
        if (CurrentDifficultyData == null)
        {
            Log.Error($"{ActivityData.ActivityName} has no difficulty data. Activity can't be initialized");
            LoadMainMap();
            return;
        }
        startTime = Time.Now;
        Session.Input.MultiTouch = IsMultiTouchEnabled;
        ActivityUI.Initialize(CurrentLevel, Difficulty, EndActivityOnExit, HandleRestartButtonClicked, LeaveActivity, OnPreviousButtonClick);
        NarratorPlayer.Initialize(AudioData.NarratorData, AudioData.VoiceOversDatasets);
        FrameRateManager.SetDefaultFrameRate();
        AudioController.TryInitialize();
        Run(OpenCurtain());
    }

    private IEnumerator<Wait?> OpenCurtain()
    {
        yield return null; // derived start-ups are not complete before this one returns
        while (Session.IsReadyToWake?.Invoke(Session.Scene) == false)
            yield return null; // pictures of what the start-up has added
        if (!LoadingScreen.TryHideLoadingScreen(AudioData.TransitionOutSound, ContinueInitialization))
            ContinueInitialization();
    }

    /// <summary>The loading screen is open and the game begins. Games go on from here.</summary>
    protected virtual void ContinueInitializationNextFrame()
    {
        IsInitialized = true;
        AudioData.MixerSnapshot?.TransitionTo(0);
        TryPlayBackgroundMusic();
        AnalyticsTracker.TrackActivityCategoryEntered(ActivityData!.SkillsCategory, ActivityData.ActivityName);
        AnalyticsTracker.TrackActivityStarted(ActivityData.ActivityName, Difficulty);
        AnalyticsDropOffTracker.TryTrackActivityDropOffPoint(ActivityData.ActivityName, Difficulty, DropOffPointStartedLabel, 0);
    }

    protected virtual void TryPlayBackgroundMusic() => AudioController.TryPlayBackgroundMusic(AudioData.BackgroundMusic);

    /// <summary>The child has finished: end screen, next level, and on.</summary>
    protected virtual void EndActivitySuccess()
    {
        if (HasEnded || isLeaving)
            return;
        HasEnded = true;
        WinLevel(); // now: the app may be closed in the middle of the celebration
        ActivityUI.HideUI();
        NarratorPlayer.EndReminders();
        TrackActivityCompletedAnalyticsEvents();
        if (Frame.EndScreen.Exists())
            Frame.EndScreen.Show(LeaveActivity);
        else
            LeaveActivity();
    }

    /// <summary>The next level is the child's from now on, whatever becomes of this visit.</summary>
    protected void WinLevel()
    {
        if (isLevelWon)
            return;
        isLevelWon = true;
        CurrentLevel++;
    }

    /// <summary>The menu button.</summary>
    protected void EndActivityOnExit()
    {
        EndVisit();
        LoadMainMap();
    }

    public void LeaveForElsewhere()
    {
        if (isLeaving)
            return;
        EndVisit();
        BeginLeaving();
    }

    /// <summary>The child goes, by the menu button or by a link.</summary>
    protected virtual void EndVisit()
    {
        NarratorPlayer.PlayIntroductionOnce = false; // the next activity introduces itself again
        if (!HasEnded)
            TrackActivityExitAnalyticsEvents();
    }

    /// <summary>On to the next level: after a success, or by the button that skips this one.</summary>
    protected virtual void LeaveActivity()
    {
        if (isLeaving)
            return;
        WinLevel();
        if (ActivityData!.RepeatAfterComplete)
            ReloadCurrentScene();
        else
            LoadMainMap();
    }

    protected virtual void HandleRestartButtonClicked()
    {
        TrackActivityExitAnalyticsEvents();
        ReloadCurrentScene();
    }

    protected void OnPreviousButtonClick()
    {
        CurrentLevel--;
        ReloadCurrentScene();
    }

    protected virtual void LoadMainMap()
    {
        if (isLeaving)
            return;
        BeginLeaving();
        if (!LoadingScreen.TryShowLoadingScreen(GoToMenu, MenuLoadTime))
            GoToMenu();

        static void GoToMenu() => SceneLoader.LoadScene(Scenes.MainMenu);
    }

    private void BeginLeaving()
    {
        isLeaving = true;
        PersistentActivityData.ClearCurrentActivityData();
        ForceEndAnalytics();
    }

    protected virtual void ReloadCurrentScene()
    {
        if (isLeaving)
            return;
        isLeaving = true;
        ForceEndAnalytics();
        if (!LoadingScreen.TryShowLoadingScreen(ActivityData!.LoadingIcon, ActivityData.AccentColor, AudioData.TransitionInSound, SceneLoader.ReloadCurrentScene, MinLoadTime, false, LoadText))
            SceneLoader.ReloadCurrentScene();
    }

    /// <returns>False when something else was handed over than this game understands.</returns>
    protected virtual bool TryCacheActivityDataFromPersistentData() =>
        !PersistentActivityData.IsActivityDataSet || PersistentActivityData.TryConvertCurrentActivityData(out TBaseActivityData? _);

    protected virtual void TrackActivityCompletedAnalyticsEvents()
    {
        AnalyticsTracker.TrackActivityCompleted(ActivityData!.ActivityName, Difficulty, CurrentPlaytimeSeconds);
        AnalyticsTracker.TrackActivityMistakes(ActivityData.ActivityName, Difficulty, MistakesCount);
        TrackDropOffPoint(DropOffPointCompletedLabel);
    }

    protected virtual void TrackActivityExitAnalyticsEvents()
    {
        AnalyticsTracker.TrackActivityExit(ActivityData!.ActivityName, Difficulty, CurrentPlaytimeSeconds);
        AnalyticsTracker.TrackActivityMistakes(ActivityData.ActivityName, Difficulty, MistakesCount);
        TrackDropOffPoint(DropOffPointFailedLabel);
    }

    protected void TrackDropOffPoint(string pointLabel) =>
        AnalyticsDropOffTracker.TryTrackActivityDropOffPoint(ActivityData!.ActivityName, Difficulty, pointLabel, CurrentPlaytimeSeconds);

    /// <param name="target">The finished share, from 0 to 1.</param>
    protected void UpdateProgress(float target)
    {
        if (ActivityUI.IsActiveAndEnabled)
            ActivityUI.UpdateProgressBar(target);
    }

    protected bool TryConvertActivityData<T>([NotNullWhen(true)] out T? data) where T : BaseActivityData =>
        Conversion.TryConvert(ActivityData, "Invalid activity data type", out data);

    protected bool TryConvertActivityUI<T>([NotNullWhen(true)] out T? ui) where T : BaseActivityUI =>
        Conversion.TryConvert(ActivityUI, "Invalid activity UI type", out ui);

    protected bool TryConvertDifficultyData<T>([NotNullWhen(true)] out T? data) where T : BaseDifficultyData =>
        Conversion.TryConvert(CurrentDifficultyData, "Invalid difficulty data type", out data);

    private void ContinueInitialization()
    {
        // The child may have pressed a button while the sheet was opening.
        if (this.Exists() && !isLeaving)
            ContinueInitializationNextFrame();
    }

    private void ForceEndAnalytics()
    {
        if (ActivityData == null || CurrentDifficultyData == null)
            return;
        AnalyticsTrackerPersistentData.AddTimeSpentInScene(ActivityData.Scene, CurrentPlaytimeSeconds);
        AnalyticsDropOffTracker.TryStopTrackActivityDropOff(ActivityData.ActivityName, Difficulty);
    }
}
