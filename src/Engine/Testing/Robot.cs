using System.Numerics;

namespace Wumbles.Engine.Testing;

/// <summary>
/// Plays a scene like a child who tries everything: it picks one of the things to touch and touches it, through the
/// game's input alone, until the scene says that it has ended.
/// </summary>
public sealed class Robot
{
    private const int PressSteps = 4;
    private const int DragSteps = 20;

    private readonly Session session;
    private readonly Random random;
    private readonly Action step;
    private readonly Queue<string> latest = new();
    private readonly List<string> faults = [];
    private int mistakes;
    private int touchesSinceMistake;

    /// <param name="step">Lets the game go on; a window has its own way.</param>
    public Robot(Session session, int seed = 1, Action? step = null)
    {
        this.session = session;
        this.step = step ?? session.Step;
        random = new Random(seed);
        session.LogBook.Received += entry =>
        {
            if (entry.Type == LogType.Exception)
                faults.Add(entry.Story);
        };
    }

    /// <summary>Game seconds without anything to touch after which the scene counts as stuck.</summary>
    public float Patience { get; init; } = 90;

    /// <summary>Steps between two touches.</summary>
    public int PauseSteps { get; init; } = 12;

    /// <summary>Touches until one goes wrong, as children's do; 0 for a robot that never errs. It learns: each time it takes one touch more, so that what asks for many right ones in a row comes to an end.</summary>
    public int TouchesToMistake { get; init; }

    public int TouchesMade { get; private set; }

    public event Action? Erred;

    /// <summary>It is about to touch this.</summary>
    public event Action<RobotTouch>? Touching;

    /// <returns>Null when the end was reached, otherwise what went wrong.</returns>
    public string? Play(float limitSeconds = 1800)
    {
        var start = session.Clock.UnscaledNow;
        var idleSince = start;
        while (!HasEnded())
        {
            if (faults.Count > 0)
                return $"The game failed: {faults[0]}. {Story()}";
            if (session.IsQuitting)
                return $"The game was closed. {Story()}";
            var now = session.Clock.UnscaledNow;
            if (now - start > limitSeconds)
                return $"No end after {limitSeconds} seconds of game time. {Story()}";
            if (now - idleSince > Patience)
                return $"Nothing to touch for {Patience} seconds: no {nameof(IOffersTouches)} had an offer on the screen. {Story()}";
            if (!PickTouch(out var touch))
            {
                step();
                continue;
            }
            if (TouchesToMistake > 0 && ++touchesSinceMistake >= TouchesToMistake + mistakes)
            {
                touchesSinceMistake = 0;
                mistakes++;
                Make(Misdirect(touch));
                Erred?.Invoke();
            }
            else
            {
                Make(touch);
            }
            idleSince = session.Clock.UnscaledNow;
        }
        return faults.Count > 0 ? $"The end was reached, but the game failed: {faults[0]}. {Story()}" : null;
    }

    private bool HasEnded() => AllOf<IReachesEnd>().Any(static end => end.HasEnded);

    private IEnumerable<T> AllOf<T>() where T : class =>
        session.Scene.AllBelow<T>().Concat(session.Kept.AllBelow<T>()).Where(static part => part is not Component { IsActiveAndEnabled: false });

    private bool PickTouch(out RobotTouch touch)
    {
        var touches = RobotTouch.AllOffered(session);
        touch = touches.Count == 0 ? default : random.Pick(touches);
        return touches.Count > 0;
    }

    // What is pulled is dropped too early, and what is tapped is missed.
    private static RobotTouch Misdirect(in RobotTouch touch)
    {
        const float Miss = 160;
        var stop = Vector2.Lerp(touch.From, touch.To, 0.5f);
        return touch.From == touch.To ? touch with { From = touch.From + new Vector2(Miss, 0), To = touch.From + new Vector2(Miss, 0), Path = null } : touch with { To = stop, Path = null };
    }

    private void Make(in RobotTouch touch)
    {
        latest.Enqueue(touch.What.Length == 0 ? touch.From.ToString() : touch.What);
        if (latest.Count > 5)
            latest.Dequeue();
        TouchesMade++;
        Touching?.Invoke(touch);
        var path = touch.Path ?? (touch.From == touch.To ? [] : [touch.From, touch.To]);
        session.Input.Press(touch.From);
        Steps(PressSteps);
        for (var i = 1; i < path.Count; i++)
            Glide(path[i - 1], path[i], touch.Path == null ? DragSteps : 3);
        session.Input.Release(touch.To);
        Steps(PauseSteps);
    }

    private void Glide(Vector2 from, Vector2 to, int steps)
    {
        for (var i = 1; i <= steps; i++)
        {
            session.Input.Move(Vector2.Lerp(from, to, i / (float)steps));
            step();
        }
    }

    private void Steps(int count)
    {
        for (var i = 0; i < count; i++)
            step();
    }

    private string Story() => $"Scene '{session.SceneName}', {TouchesMade} touches, the latest: {(latest.Count == 0 ? "none" : string.Join("; ", latest))}.";
}
