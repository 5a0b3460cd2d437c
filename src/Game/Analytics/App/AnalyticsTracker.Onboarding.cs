/*
 * Reports each step of the first-run flow to the tracker once per installation. Most methods hand
 * a storage key and a category to TrackOnboarding, which passes them to TrackEventOnce; that
 * stores 1 under the key and stays silent on later calls. The keys live in SavedData, so renaming
 * one makes existing installations report that step again, whereas the category is only what the
 * report shows.
 */
namespace Wumbles.Analytics;

/// <summary>What happens once for each installation.</summary>
public static partial class AnalyticsTracker
{
    public static void TrackShowStart() => TrackOnboarding("tracked_show_start", "show_start");

    public static void TrackClickedStart() => TrackOnboarding("tracked_clicked_start", "clicked_start");

    public static void TrackUserAgeShow() => TrackOnboarding("tracked_user_age_show", "user_age_show");

    public static void TrackUserAgeSelectedFlow() => TrackOnboarding("tracked_user_age_selected", "user_age_selected");

    public static void TrackInterestsShow() => TrackOnboarding("tracked_interest_show", "interest_show");

    public static void TrackInterestsSelectedFlow() => TrackOnboarding("tracked_interest_selected", "interest_selected");

    /// <summary>
    /// The index is part of both texts, so each question counts separately: 3 gives the key
    /// "tracked_question_show_3" and the category "3_question_show".
    /// </summary>
    public static void TrackQuestionShow(int questionIndex) =>
        TrackOnboarding($"tracked_question_show_{questionIndex}", $"{questionIndex}_question_show");

    public static void TrackQuestionAnswered(int questionIndex) =>
        TrackOnboarding($"tracked_question_answered_{questionIndex}", $"{questionIndex}_question_answered");

    public static void TrackPersonalizationStarted() => TrackOnboarding("tracked_personalization_started", "personalization_start");

    public static void TrackFinalQuestionShow() => TrackOnboarding("tracked_final_question_show", "final_question_show");

    public static void TrackFinalQuestionAnswered() => TrackOnboarding("tracked_final_question_answered", "final_question_answered");

    public static void TrackPersonalizationEnd() => TrackOnboarding("tracked_personalization_end", "personalization_end");

    public static void TrackAllSetShow() => TrackOnboarding("tracked_all_set_show", "all_set_show");

    public static void TrackAllSetContinue() => TrackOnboarding("tracked_all_set_continue", "all_set_continue");

    public static void TrackFirstVisitToMainMenu() => TrackOnboarding("tracked_entered_main_map", "entered_main_map");

    /// <summary>
    /// The key holds neither name, so only the first mini-game ever entered is reported, whichever
    /// it is.
    /// </summary>
    public static void TrackFirstVisitToMiniGame(string tabName, string activityName) =>
        TrackEventOnce("tracked_entered_mini_game", EventKeyword.Onboarding, "entered_mini_game", tabName, activityName);

    /// <summary>
    /// One report per skill. LandingScreenAnalyticsTracker.TrackSkillSelection uses the same key,
    /// so whichever runs first silences the other for that skill.
    /// </summary>
    public static void TrackSkillSelectedValid(string skill) =>
        TrackEventOnce("SkillSelected_" + skill, EventKeyword.LandingScreen, "Skill", skill, null);

    /// <summary>
    /// Unlike the skill, the age isn't in the key: a second, different choice isn't reported.
    /// </summary>
    public static void TrackAgeSelectedValid(string age) =>
        TrackEventOnce("AgeSelected", EventKeyword.LandingScreen, "Age", age, null);

    /// <summary>
    /// Adds the play time so far as the value, without its fraction: 93.8 goes out as 93.
    /// </summary>
    private static void TrackOnboarding(string key, string category) =>
        TrackEventOnce(key, EventKeyword.Onboarding, category, null, null, Math.Truncate(SavedData.total_play_time));
}
