using Wumbles.Engine.Testing;

namespace Activities;

/// <summary>A step of a game that goes like a story: it tells itself, waits for the child where it must, and is over at its end.</summary>
public sealed class StoryPart<T> : ActivityPartBase<T>, IOffersTouches where T : struct, Enum
{
    private const int StaySteps = 30;

    private Node? aim;

    public required Func<IEnumerator<Wait?>> Story { get; init; }

    /// <summary>What the child can do now: touch something, or pull it somewhere. The robot of the tests does the first one.</summary>
    public required Func<IEnumerable<Chore>> Chores { get; init; }

    public Vector3 CameraOffset { get; init; }

    /// <summary>What the narrator says with the helping hand, unless the <see cref="Chore"/> has a line of its own.</summary>
    public SpokenLine? Reminder { get; init; }

    /// <summary>From 0 to 1: how much of it the child has done.</summary>
    public Func<float>? Share { get; init; }

    public override void Initialize() => Hint = new() { Target = () => Current.Select(static chore => chore.Thing), Goal = FindGoal, Remind = Remind };

    private IEnumerable<Chore> Current => InProgress ? Chores() : [];

    public override void Begin(Action<ActivityPartBase<T>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        MoveCamera(CameraOffset);
        Run(Tell());
    }

    public void OfferTouches(List<RobotTouch> touches)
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

    protected override void OnStep()
    {
        if (!InProgress || Share?.Invoke() is not { } share || share <= Progress)
            return;
        Progress = share;
        Hint.NoteProgress();
    }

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

    private void Remind()
    {
        if (Current.FirstOrDefault() is { } chore && (chore.Reminder ?? Reminder) is { } line)
            NarrationRequests.RequestNarration(BaseNarratorData.Line(line.Activity, line.Name));
    }

    private IEnumerator<Wait?> Tell()
    {
        yield return Wait.For(Story());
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
