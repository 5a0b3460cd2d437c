/*
 * Turns what happens in activities into TrackEvent calls, made of a keyword, a category, an
 * action, a label and a number. General events go out under a fixed keyword such as Engagement.
 * Events of activities with a keyword of their own go through TrackOwn, which asks
 * TryConvertToKeyword and sends nothing when there is none. The texts and enum names are
 * themselves what is reported, so changing a spelling or renaming a member changes the data.
 */
namespace Wumbles.Analytics;

/// <summary>What happens in activities. Activities, difficulties and the like are reported by their names.</summary>
public static partial class AnalyticsTracker
{
    /// <summary>
    /// A start has no number to report, while completion and exit bring the time as the value.
    /// </summary>
    public static void TrackActivityStarted(ActivityName activity, DifficultyRating difficulty) =>
        TrackEvent(EventKeyword.Engagement, "Activity started", activity.ToString(), difficulty.ToString());

    public static void TrackActivityCompleted(ActivityName activity, DifficultyRating difficulty, int completionTimeInSeconds) =>
        TrackEvent(EventKeyword.Engagement, "Activity completed", activity.ToString(), difficulty.ToString(), completionTimeInSeconds);

    public static void TrackActivityExit(ActivityName activity, DifficultyRating difficulty, int timeSpent) =>
        TrackEvent(EventKeyword.Engagement, "Activity exited", activity.ToString(), difficulty.ToString(), timeSpent);

    public static void TrackActivityMistakes(ActivityName activity, DifficultyRating difficulty, int mistakesCount) =>
        TrackEvent(EventKeyword.Educational, "Activity mistakes", activity.ToString(), difficulty.ToString(), mistakesCount);

    /// <summary>
    /// Activity and part share the action, joined by an underscore, which keeps the label free for
    /// the difficulty.
    /// </summary>
    public static void TrackActivityPartMistakes(ActivityName activity, string partName, DifficultyRating difficulty, int mistakesCount) =>
        TrackEvent(EventKeyword.Educational, "Activity part mistakes", $"{activity}_{partName}", difficulty.ToString(), mistakesCount);

    public static void TrackActivityCategoryEntered(SkillCategoryName skillCategory, ActivityName minigameName) =>
        TrackEvent(EventKeyword.Engagement, "entered_mini_game", skillCategory.ToString(), minigameName.ToString());

    /// <summary>
    /// The branch stands where other events have their category, since the keyword already says
    /// what was done.
    /// </summary>
    public static void TrackActivityOpened(BranchName branch, SkillCategoryName skillCategory, ActivityName minigameName) =>
        TrackEvent(EventKeyword.MainMenu_clickedActivity, branch.ToString(), skillCategory.ToString(), minigameName.ToString());

    /// <summary>
    /// The number goes out as text in the label, so the value is just 0.
    /// </summary>
    public static void TrackNumberSubmitted(Enum partName, string number) =>
        TrackEvent(EventKeyword.CountingGalaxy, "Numbers submitted", partName.ToString(), number, 0);

    /// <summary>
    /// The reported session is one below the stored number: with session_num at 5, the action is
    /// Session_4. The seconds go out twice, as text in the label and as the value.
    /// </summary>
    public static void TrackSessionPlaytime(int playtimeInSeconds) => TrackEvent(EventKeyword.Engagement, "Session playtime",
        $"Session_{SavedData.session_num - 1}", $"Playtime_{playtimeInSeconds}", playtimeInSeconds);

    public static void RozivedAradTrackLetterCompletionCount(string letter, bool levelCompleted, int tapCount) =>
        TrackEvent(EventKeyword.RozivedArad, "Letters Completed", letter, LevelEnd(levelCompleted), tapCount);

    /// <summary>
    /// Sends three events that differ in label and value, one for each sort of egg. A count of zero
    /// is sent as well.
    /// </summary>
    public static void RozivedAradTrackEggClickCount(string letter, int clickedLetterEggs, int clickedEmptyEggs, int rainbowEggs)
    {
        TrackEvent(EventKeyword.RozivedArad, "Clicked Eggs", letter, "Letter Egg", clickedLetterEggs);
        TrackEvent(EventKeyword.RozivedArad, "Clicked Eggs", letter, "Basic Egg", clickedEmptyEggs);
        TrackEvent(EventKeyword.RozivedArad, "Clicked Eggs", letter, "Rainbow Egg", rainbowEggs);
    }

    public static void RozivedAradTrackLetterCompletionPerEntry(int completionCount) =>
        TrackEvent(EventKeyword.RozivedArad, "Completed letter count per entry", null, null, completionCount);

    public static void RozivedAradTrackSelectionPressCount(int pressCount) =>
        TrackEvent(EventKeyword.RozivedArad, "Selection press count", null, null, pressCount);

    /// <summary>
    /// Leaving level 3 early gives the action level_3 and the label level_end_exit, with the jumps
    /// as the value.
    /// </summary>
    public static void TrackJumpsPerLevel(ActivityName activityName, int level, bool levelEndSuccess, int jumps) =>
        TrackOwn(activityName, "jumps_per_level", $"level_{level}", "level_end_" + (levelEndSuccess ? "completed" : "exit"), jumps);

    /// <summary>
    /// As with all that goes through TrackOwn, an activity without its own keyword leaves only a
    /// warning in the log.
    /// </summary>
    public static void TrackWordCompleted(ActivityName activityName, AnimalName animalName) =>
        TrackOwn(activityName, "word_completed", animalName.ToString());

    public static void TrackLetterCollected(ActivityName activityName, AnimalName animalName, string letter) =>
        TrackOwn(activityName, "letters_collected", animalName.ToString(), letter);

    public static void TrackTapCountAll(ActivityName activityName, string tracingCollectionName, bool levelCompleted, int tapCount) =>
        TrackOwn(activityName, "All taps counter", tracingCollectionName, LevelEnd(levelCompleted), tapCount);

    public static void TrackTapCountOnCollection(ActivityName activityName, string tracingCollectionName, bool levelCompleted, int tapCount) =>
        TrackOwn(activityName, "Collection taps counter", tracingCollectionName, LevelEnd(levelCompleted), tapCount);

    /// <summary>
    /// Naming the value skips action and label, which stay null.
    /// </summary>
    public static void TrackUIArrowPressCount(ActivityName activityName, int pressCount) =>
        TrackOwn(activityName, "Arrow press count", value: pressCount);

    public static void TrackSelectionPressCount(ActivityName activityName, int pressCount) =>
        TrackOwn(activityName, "Selection press count", value: pressCount);

    public static void TrackCollectionCompletionPerEntry(ActivityName activityName, int completionCount) =>
        TrackOwn(activityName, "Completed collection count per entry", value: completionCount);

    /// <summary>
    /// The answer is sent as the text True or False, without a value.
    /// </summary>
    public static void TrackIfEnvelopeClicked(ActivityName activityName, bool isClicked) =>
        TrackOwn(activityName, "envelope_clicked", isClicked.ToString());

    /// <summary>
    /// Sent as one text, such as 3/10, so there is no number to add up.
    /// </summary>
    public static void TrackCompletedEquationsOnFinishOrExit(ActivityName activityName, int completedEquations, int totalEquations) =>
        TrackOwn(activityName, "completed_equations", $"{completedEquations}/{totalEquations}");

    public static void TrackNonFirstClickedNumber(ActivityName activityName, bool clickedCorrectly) =>
        TrackOwn(activityName, "clicked_correct_number", clickedCorrectly.ToString());

    public static void TrackRemoteClicked(ActivityName activityName, bool isClicked) =>
        TrackOwn(activityName, "remote_clicked", isClicked.ToString());

    /// <summary>
    /// AnalyticsDropOffTracker numbers the label and decides whether a point counts at all, so
    /// calling this directly would go round its check of consent and its count.
    /// </summary>
    public static void TrackDropOffPoint(string context, string pointLabel, int playtimeInSeconds) =>
        TrackEvent(EventKeyword.DropOff, context, pointLabel, null, playtimeInSeconds);

    /// <summary>
    /// Activity and difficulty fill category and action, so the point moves to the label, whereas a
    /// funnel without an activity has it as the action.
    /// </summary>
    public static void TrackActivityDropOffPoint(ActivityName activity, DifficultyRating difficulty, string pointLabel, int timeSpent) =>
        TrackEvent(EventKeyword.DropOff, activity.ToString(), difficulty.ToString(), pointLabel, timeSpent);

    /// <summary>Activities that report under a keyword of their own have it under the same name.</summary>
    public static bool TryConvertToKeyword(ActivityName activityName, out EventKeyword convertedKeyword)
    {
        // Parsing alone isn't enough, as an activity could share its name with a general keyword;
        // the result must also be on this list. JumpAndSpell is tested as a range, so its keywords
        // must stay together in EventKeyword, with Desert first and Underwater last, and a keyword
        // put between them would be let through. An activity that gets its own keyword has to be
        // added here too.
        if (Enum.TryParse(activityName.ToString(), out convertedKeyword) && convertedKeyword is
            EventKeyword.Tracing_Letters or EventKeyword.Tracing_NumbersSingles or EventKeyword.Tracing_NumbersPairs
            or EventKeyword.CountAndFly_BalloonLand or EventKeyword.CountAndFly_Space or EventKeyword.CountAndFly_Airport
            or (>= EventKeyword.JumpAndSpell_Desert and <= EventKeyword.JumpAndSpell_Underwater)
            or EventKeyword.LogicLink_Easy or EventKeyword.LogicLink_Pro)
        {
            return true;
        }
        // Overwrites whatever the parsing left, so the out value is defined on failure too.
        // TrackOwn doesn't use it then: the event is dropped, not sent under Engagement.
        convertedKeyword = EventKeyword.Engagement;
        Log.Warning($"Failed to convert {nameof(ActivityName)} to {nameof(EventKeyword)}: {activityName}");
        return false;
    }

    /// <summary>
    /// Parts that are left out go on to TrackEvent as null.
    /// </summary>
    private static void TrackOwn(ActivityName activityName, string category, string? action = null, string? label = null, double? value = null)
    {
        if (TryConvertToKeyword(activityName, out var keyword))
            TrackEvent(keyword, category, action, label, value);
    }

    /// <summary>
    /// Shared by the letter and tap counts, so that finished and abandoned levels carry the same
    /// labels in each.
    /// </summary>
    private static string LevelEnd(bool completed) => completed ? "Level End Success" : "Level End Exit";
}
