namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Builds a milestone, so that it reads from top to bottom. The narrator's lines are named by what the child does: for "Bath"
/// there may be "BathIntroduction" before, "Bath" as it begins, "BathWork" now and then, and "BathReminder" with the hand, or else the line
/// that is named like the thing at which it points. The first recording of a reminder tells the movement; others may speak of what has been
/// done, so they come later. Those that nobody has recorded are left out.
/// </summary>
/// <param name="steps">Where its steps lie, if they are only some of the milestone's.</param>
public sealed class Stage(Milestone milestone, ActivityName voice, Node? steps = null)
{
    public Milestone Milestone { get; } = milestone;

    /// <summary>Something that the scene does.</summary>
    public Stage Then(ActionBase step)
    {
        Add(steps ?? Milestone.MilestoneActionsParent, step);
        return this;
    }

    /// <inheritdoc cref="Then(ActionBase)"/>
    public Stage Then(Action call) => Then(new CallbackListLauncherAction(call));

    /// <summary>Something that the child does. It can begin at once, while the narrator still explains it.</summary>
    /// <param name="praise">A line for what has been done just before: the child needn't wait until it is said.</param>
    /// <param name="introduction">A line before the others; the one of this name if left out.</param>
    /// <param name="reminder">The line that comes with the hand; the one of this name if left out.</param>
    /// <param name="handInterval">For how long the child may hesitate before the hand comes, in seconds.</param>
    public Stage Do(string line, ChildsTurnAction step, string? praise = null, string? introduction = null, string? reminder = null, float handInterval = TutorialHandActivator.IntervalBetweenTutorialHands)
    {
        var narration = new TurnNarration(step, voice, line, introduction, reminder) { Praise = praise };
        Then(step);
        step.Node.Add(new TutorialHandController { MainAction = step, HandInterval = handInterval, Remind = narration.Remind });
        return this;
    }

    /// <summary>Several chains of steps side by side. The script goes on when all of them have ended.</summary>
    public Stage Together(params IEnumerable<Action<Stage>> chains) => Then(new MultiAction { ActionsGroups = [new("Side by side", [.. chains.Select(AddChain)])] });

    /// <summary>Steps for one case alone, such as a choice of the child's. It is asked when their turn comes.</summary>
    public Stage If(Func<bool> condition, Action<Stage> then, Action<Stage>? otherwise = null) => Then(new ConditionAction
    {
        Conditions = [new FunctionCondition(condition)],
        ConditionFunctionalityRunners =
        [
            new StartActionConditionRunner
            {
                ActionsOnConditionMet = [AddChain(then)],
                ActionsOnConditionNotMet = otherwise == null ? [] : [AddChain(otherwise)],
                WaitsForEnd = true,
            },
        ],
    });

    /// <summary>Covers the scene for a change that shall not be seen.</summary>
    public Stage Behind(TransitionScreenManager cover, Action change) => this
        .Then(new TransitionScreenAction { TransitionScreen = cover, FadeType = TransitionScreenFadeType.FadeIn })
        .Then(change)
        .Then(new TransitionScreenAction { TransitionScreen = cover, FadeType = TransitionScreenFadeType.FadeOut });

    /// <summary>The script goes on while the narrator speaks.</summary>
    public Stage Say(string line) => Speak(line, waitsForEnd: false);

    /// <summary>The script waits until the narrator has spoken.</summary>
    public Stage Tell(string line) => Speak(line, waitsForEnd: true);

    /// <summary>The script waits until what is being said by the way has been said.</summary>
    public Stage HearOut() => Wait(0.1f).Then(new HearOutAction());

    public Stage Wait(float seconds) => Then(new WaitAction { WaitTime = seconds });

    /// <summary>Brings the scene into the state in which this stage would have left it.</summary>
    public Stage IfSkipped(ActionBase step)
    {
        Add(Milestone.SkipMilestoneActionsParent, step);
        return this;
    }

    /// <inheritdoc cref="IfSkipped(ActionBase)"/>
    public Stage IfSkipped(Action call) => IfSkipped(new CallbackListLauncherAction(call));

    // Beside the milestone's own chain, which would run into these steps otherwise.
    private ChainAction AddChain(Action<Stage> build)
    {
        var chain = Milestone.Node.Add("Inner steps");
        chain.Add(new FirstActionStarter());
        build(new(Milestone, voice, chain));
        return chain.Add(new ChainAction());
    }

    private Stage Speak(string line, bool waitsForEnd)
    {
        var voiceover = Voice(line);
        return voiceover.IsRecorded ? Then(new PlayVoiceoverAction(voiceover) { WaitsForEnd = waitsForEnd }) : this;
    }

    private VoiceoverFunctionality Voice(string line) => new(voice, line);

    private static void Add(Node parent, ActionBase step) => parent.Add($"{parent.Children.Count + 1} {step.GetType().Name}").Add(step);
}
