using Wumbles.Engine.Testing;

namespace Activities;

/// <summary>
/// A step of a game that says what happens and what the child can do. Helping hand, reminder and the robot of the tests
/// go by that.
/// </summary>
public abstract class GuidedPart<T> : ActivityPartBase<T>, IOffersTouches where T : struct, Enum
{
    private const int StaySteps = 30;

    private Node? aim;

    /// <summary>What the narrator says with the helping hand, unless the <see cref="Chore"/> has a line of its own.</summary>
    public SpokenLine? Reminder { get; init; }

    /// <summary>What there is to do now, where there is never more than one. Each new one can first be tried in peace.</summary>
    protected Chore? Chore
    {
        get;
        set
        {
            field = value;
            Hint.NoteProgress();
        }
    }

    private IEnumerable<Chore> Current => InProgress ? FindChores() : [];

    public override void Initialize() => Hint = new() { Target = () => Current.Select(static chore => chore.Thing), Goal = FindGoal, Remind = Remind };

    public override void Begin(Action<ActivityPartBase<T>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        if (Tell() is { } story)
            Run(TellToEnd(story));
    }

    /// <summary>The robot does the first chore. Where children can err, offer wrong answers, too.</summary>
    public virtual void OfferTouches(List<RobotTouch> touches)
    {
        if (Current.FirstOrDefault() is not { } chore)
            return;
        if (chore.Goal == null)
            touches.Add(RobotTouch.Tap(chore.Thing));
        else if (chore.Stays)
            touches.Add(RobotTouch.Trace([RobotTouch.OnScreen(chore.Thing), .. Enumerable.Repeat(RobotTouch.OnScreen(chore.Goal), StaySteps)], chore.Thing.Path));
        else
            touches.Add(RobotTouch.Drag(chore.Thing, chore.Goal));
    }

    /// <summary>Waits for the child where it must; at its end the part is complete. Null for a part that calls <see cref="ActivityPartBase{T}.Complete"/> itself.</summary>
    protected virtual IEnumerator<Wait?>? Tell() => null;

    /// <summary>All that is right now: to touch something, or to pull it somewhere.</summary>
    protected virtual IEnumerable<Chore> FindChores() => Chore.Only(Chore);

    protected virtual void Remind()
    {
        if (Current.FirstOrDefault() is { } chore && (chore.Reminder ?? Reminder) is { } line)
            NarrationRequests.RequestNarration(Choose(line));
    }

    /// <summary>Which of its recordings fits now.</summary>
    protected virtual SoundClip? Choose(SpokenLine line) => BaseNarratorData.Line(line.Activity, line.Name);

    /// <summary>Where a finger has to go, as it holds the thing in its middle.</summary>
    private Node? FindGoal(Node thing)
    {
        var chore = Current.First(chore => chore.Thing == thing);
        if (chore is not { Goal: { } goal, WorksAtTip: true })
            return chore.Goal;
        aim ??= Node.Add("Aim");
        aim.WorldPosition = goal.WorldPosition + chore.Thing.Get<Collider>()!.WorldBounds.Center.WithZ(0) - chore.Thing.WorldPosition;
        return aim;
    }

    private IEnumerator<Wait?> TellToEnd(IEnumerator<Wait?> story)
    {
        yield return Wait.For(story);
        Complete();
    }
}

/// <param name="Goal">Null where a tap is enough.</param>
/// <param name="Stays">It has to be held there, as what pours.</param>
/// <param name="WorksAtTip">The thing's own point has to come there, as with what rubs.</param>
public sealed record Chore(Node Thing, Node? Goal = null, bool Stays = false, bool WorksAtTip = false, SpokenLine? Reminder = null)
{
    /// <summary>Where there is never more than one.</summary>
    public static IEnumerable<Chore> Only(Chore? chore) => chore == null ? [] : [chore];
}

/// <param name="Name">Such as "Part1Reminder"; it may be recorded in several ways.</param>
public sealed record SpokenLine(ActivityName Activity, string Name);
