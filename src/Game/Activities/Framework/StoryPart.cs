using Wumbles.Engine.Testing;

namespace Activities;

/// <summary>A step of a game that goes like a story: it tells itself, waits for the child where it must, and is over at its end.</summary>
public sealed class StoryPart<T> : ActivityPartBase<T>, IOffersTouches where T : struct, Enum
{
    public required Func<IEnumerator<Wait?>> Story { get; init; }

    /// <summary>What the child can do now: touch something, or pull it somewhere.</summary>
    public required Func<Chore?> Chore { get; init; }

    public Vector3 CameraOffset { get; init; }

    public override void Initialize() => Hint = new() { Target = () => Current?.Thing, Goal = () => Current?.Goal };

    private Chore? Current => InProgress ? Chore() : null;

    public override void Begin(Action<ActivityPartBase<T>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        MoveCamera(CameraOffset);
        Run(Tell());
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (Current is { } chore)
            touches.Add(chore.Goal == null ? RobotTouch.Tap(chore.Thing) : RobotTouch.Drag(chore.Thing, chore.Goal));
    }

    private IEnumerator<Wait?> Tell()
    {
        yield return Wait.For(Story());
        Complete();
    }
}

/// <param name="Goal">Null where a tap is enough.</param>
public sealed record Chore(Node Thing, Node? Goal = null);
