/*
 * Shows a question with three answer buttons, saves the text of the tapped one under a key built
 * from the question, and moves on. One handler serves all three buttons. The answers live in saved
 * data rather than in the card, so SelectedAnswer outlasts a visit and the static ForgetAnswers
 * can delete them without a card.
 */
using Wumbles.Analytics;

namespace Wumbles.Shell.Onboarding;

/// <summary>The names are part of saved keys.</summary>
public enum SkillQuestions
{
    /// <summary>
    /// The numbers go to analytics to tell the questions apart, so renumbering would change what
    /// the reports mean.
    /// </summary>
    SimpleMathProblems = 0,
    LettersAlphabet = 1,
    FullSentences = 2,
    MatchThingsTogether = 3,
    BasicColors = 4,
}

/// <summary>Asks what the child can do already. One tap answers.</summary>
public sealed class ViewSkillQuestion : OnboardingView
{
    private const string SAVED_DATA_KEY = "Quiz_";

    public required SkillQuestions QuestionType { get; init; }

    public required AnimatableButton FirstOption { get; init; }

    public required AnimatableButton SecondOption { get; init; }

    public required AnimatableButton ThirdOption { get; init; }

    public required UiImage ProgressBarFill { get; init; }

    public float FillAmount { get; init; } = 0.2f;

    public string SelectedAnswer
    {
        get => SavedData.GetString(SAVED_DATA_KEY + QuestionType, "NOT SET");
        private set => SavedData.SetString(SAVED_DATA_KEY + QuestionType, value);
    }

    /// <summary>For a child that was removed: they may be about it.</summary>
    public static void ForgetAnswers()
    {
        // The enum's names give the same keys that SelectedAnswer builds, such as
        // Quiz_BasicColors, so a new question is covered without a change here.
        foreach (var question in Enum.GetNames<SkillQuestions>())
            SavedData.DeleteKey(SAVED_DATA_KEY + question);
    }

    public override void Initialize(Action onForwardActionTrigger, Action onBackAction, Action onViewCentered)
    {
        base.Initialize(onForwardActionTrigger, onBackAction, onViewCentered);
        foreach (var option in new[] { FirstOption, SecondOption, ThirdOption })
            option.OnClickSpecific += HandleOptionClicked;
        ProgressBarFill.Node.Rect!.AnchorMax = new(FillAmount, 1); // narrower, not cut: its end stays round
    }

    protected override void ReportFocus() => AnalyticsTracker.TrackQuestionShow((int)QuestionType);

    protected override void ReportForward() => AnalyticsTracker.TrackQuestionAnswered((int)QuestionType);

    private void HandleOptionClicked(AnimatableButton button)
    {
        if (!IsAnswerable)
            return;
        // Saved before the forward action, so whatever that triggers reads the new answer.
        SelectedAnswer = button.ButtonText;
        TriggerActionForward();
    }
}
