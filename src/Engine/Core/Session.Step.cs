using System.Runtime.CompilerServices;

namespace Wumbles.Engine;

/// <summary>The order of things within a step.</summary>
public sealed partial class Session
{
    private readonly Queue<Action> posted = new();
    private readonly Queue<Action> running = new();

    public Clock Clock { get; private set; } = null!;

    public InputRouter Input { get; private set; } = null!;

    public Ornaments Ornaments { get; private set; } = null!;

    public VirtualScreen Screen { get; private set; } = null!;

    /// <summary>Asked to end: the window's owner closes after this step.</summary>
    public bool IsQuitting { get; private set; }

    /// <summary>Before the session ends, for saving.</summary>
    public event Action? Quitting;

    /// <summary>Minimised (true) or back (false).</summary>
    public event Action<bool>? Paused;

    /// <summary>The shape of the virtual screen changed, or that of the window around it.</summary>
    public event Action? ScreenChanged;

    /// <summary>After the components' fixed steps: physics moves here.</summary>
    internal event Action? FixedStepped;

    /// <summary>At the very end of a step: sound follows here.</summary>
    internal event Action? Stepped;

    public void Quit() => IsQuitting = true;

    public void Pause(bool paused) => Raise(Paused, paused);

    /// <summary>One sixtieth of a second.</summary>
    public void Step()
    {
        Enter();
        Clock.Advance();
        LogBook.Deliver();
        RunPosted();
        StartNew();
        Input.Step();
        Ornaments.Step();
        RunSteps(fixedSteps, static component => component.OnFixedStep());
        FixedStepped?.Invoke();
        StartNew();
        RunSteps(steps, static component => component.OnStep());
        StartNew(); // what a step has built is complete before anything else looks at it
        StepRoutines();
        StepTweens();
        StartNew();
        RunSteps(lateSteps, static component => component.OnLateStep());
        Layout();
        StepRoutinesAtEnd();
        DestroyDoomed();
        ChangeSceneIfAsked();
        Stepped?.Invoke();
    }

    /// <summary>Steps until the condition holds. For tests and robots.</summary>
    /// <returns>False when it did not hold in time.</returns>
    public bool StepUntil(Func<bool> condition, float seconds)
    {
        for (var left = (int)(seconds * Clock.StepsPerSecond); left >= 0; left--)
        {
            if (condition())
                return true;
            Step();
        }
        return condition();
    }

    public void StepFor(float seconds)
    {
        for (var left = (int)MathF.Round(seconds * Clock.StepsPerSecond); left > 0; left--)
            Step();
    }

    /// <summary>Runs an action on the game's thread at the start of the next step. May be called from any thread.</summary>
    public void Post(Action action)
    {
        lock (posted)
            posted.Enqueue(action);
    }

    private void RunPosted()
    {
        if (posted.Count == 0) // a late look costs one step, a lock costs every step
            return;
        lock (posted)
        {
            while (posted.TryDequeue(out var action))
                running.Enqueue(action);
        }
        while (running.TryDequeue(out var action))
            Guard(action, "posted action");
    }

    /// <summary>An exception ends only the callback it came from.</summary>
    public void Guard(Action action, string where)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, where);
        }
    }

    /// <summary>Each listener gets its turn, whatever happens to the others.</summary>
    private void Raise<T>(Action<T>? listeners, T value, [CallerArgumentExpression(nameof(listeners))] string name = "")
    {
        if (listeners == null)
            return;
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Guard(() => listener(value), name);
    }

    private void Raise(Action? listeners, [CallerArgumentExpression(nameof(listeners))] string name = "")
    {
        if (listeners == null)
            return;
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Guard(listener, name);
    }

    partial void Begin()
    {
        Clock = new Clock();
        Input = new InputRouter(this);
        Ornaments = new Ornaments(this);
        Screen = new VirtualScreen(() => Raise(ScreenChanged));
        Kept = new Node(this, "Kept").Wake();
        Scene = new Node(this, "Scene").Wake();
    }

    partial void End()
    {
        Raise(Quitting);
        Scene.DestroyNow();
        Kept.DestroyNow();
    }
}
