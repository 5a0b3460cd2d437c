namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// One step of a script. It works from its start until it says that it is done; then the next step in the tree starts (see
/// <see cref="Shared.ActionStartFunctionality"/>). Derived steps call the base first and then do their own work.
/// </summary>
public abstract class ActionBase : Component
{
    private const int MostNested = 200; // steps that end at once start one another, and a stack has an end

    private sealed class Nesting
    {
        public int Depth;
    }

    private Routine? completion;
    private bool isActionStopped;

    /// <summary>The script goes on at once, while this step still does its work.</summary>
    public bool CompleteActionOnStart { get; init; }

    /// <summary>What follows.</summary>
    public ActionStartFunctionality ActionStartFunctionality { get; init; } = new();

    public ActionAudioPlayersHolder? AudioPlayers { get; init; }

    public ActionEffectsPlayersHolder? EffectsPlayer { get; init; }

    public ActionObjectsEnablersHolder? ObjectsEnabler
    {
        get;
        init
        {
            field = value;
            value?.SceneStarted(); // also for a step that is hidden itself
        }
    }

    /// <summary>For builders: the log tells what becomes of this step.</summary>
    public bool DebugAction { get; init; }

    public bool IsWorking { get; private set; }

    public virtual bool IsStoppable => true;

    /// <summary>Whether <see cref="CompleteActionOnStart"/> makes sense here.</summary>
    public virtual bool IsActionCompleteOnStartAllowed => false;

    private ActionFunctionalityHoldersPlayer actionFunctionalityPlayer => field ??= new(AudioPlayers, EffectsPlayer, ObjectsEnabler);

    public event Action<ActionBase>? OnActionStarted;

    /// <summary>Comes last: the next step has started by then.</summary>
    public event Action<ActionBase>? OnActionCompleted;

    public event Action<ActionBase>? OnActionStopped;

    public bool IsActionReadyToBeStarted()
    {
        if (Node == null)
            ConsoleLogger.LogError($"{GetType().Name} is on no object, so it can't start. Steps inside steps are written by Stage.Together and Stage.If.");
        return Node != null && this.Exists() && IsActiveAndEnabled;
    }

    public virtual void StartAction()
    {
        if (IsWorking)
        {
            ConsoleLogger.LogWarning($"Action is already in progress {Node.Name}", this);
            return;
        }
        TryShowDebugLog($"Action started: {Node.Name}");
        IsWorking = true;
        isActionStopped = false;
        actionFunctionalityPlayer.PlayOnActionStartedFunctionality();
        OnActionStarted?.Invoke(this);
        TryFastCompleteAction();
    }

    /// <summary>As a script does it: one that fails is told in the log and left out. One mistake must not lock a child in.</summary>
    public void StartOrLeaveOut()
    {
        try
        {
            StartAction();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, ToString());
            if (IsWorking)
                ActionCompleted();
        }
    }

    public virtual void StopAction()
    {
        if (!IsStoppable)
        {
            ConsoleLogger.LogWarning($"Action is not stoppable {Node.Name}", this);
            return;
        }
        TryShowDebugLog($"Action stopped: {Node.Name}");
        IsWorking = false;
        isActionStopped = true;
        completion?.Stop();
        actionFunctionalityPlayer.StopLoopsFunctionality();
        OnActionStopped?.Invoke(this);
    }

    public virtual void ActionCompleted()
    {
        if (IsDestroyed || Node.IsDestroyed)
            return; // the place has closed meanwhile
        if (!IsWorking)
        {
            if (!isActionStopped)
                ConsoleLogger.LogWarning($"Action is not in progress to be completed {Node.Name}", this);
            return;
        }
        TryShowDebugLog($"Action completed: {Node.Name}");
        IsWorking = false;
        StartWhatFollows();
        actionFunctionalityPlayer.StopLoopsFunctionality();
        actionFunctionalityPlayer.PlayOnActionCompletedFunctionality();
        OnActionCompleted?.Invoke(this);
    }

    public void TryStartNextAction() => ActionStartFunctionality.TryStartNextAction(this);

    public void TryStartCustomAction() => ActionStartFunctionality.TryStartCustomAction();

    /// <summary>For good: whoever has started this step knows what follows.</summary>
    public void DisableNextActionStartOnComplete() => ActionStartFunctionality.DisableNextActionStartOnComplete();

    public void TryFastCompleteAction()
    {
        if (CompleteActionOnStart && IsActionCompleteOnStartAllowed)
            ActionCompleted();
    }

    protected void TryShowDebugLog(string message)
    {
        if (DebugAction && ConsoleLogger.CanShowDebugLog())
            ConsoleLogger.Log(message, this);
    }

    /// <summary>Is done after some seconds of game time, unless it is stopped meanwhile.</summary>
    /// <param name="source">Hidden, it waits no more. As a rule there is none: a step that somebody hides must not hold up the script.</param>
    protected void CompleteAfter(float seconds, Component? source = null) => CompleteAfter(Wait.Seconds(seconds), source);

    /// <summary>
    /// Is done as soon as this is so, at once if it is so already. For what may also end without calling back, as a
    /// movement does whose object is gone: nothing of that kind may hold up the script.
    /// </summary>
    protected void CompleteWhen(Func<bool> isDone)
    {
        if (!isDone())
            CompleteAfter(Wait.Until(() => IsDestroyed || isDone()));
        else if (IsWorking)
            ActionCompleted();
    }

    private void CompleteAfter(Wait wait, Component? source = null)
    {
        completion?.Stop();
        if (IsWorking)
            completion = (source ?? WaitAndDo.Instance).Run(Complete());

        IEnumerator<Wait?> Complete()
        {
            yield return wait;
            ActionCompleted();
        }
    }

    private void StartWhatFollows()
    {
        var nesting = Session.Get<Nesting>();
        if (nesting.Depth >= MostNested)
        {
            ConsoleLogger.LogWarning($"{MostNested} actions ended at once, the last of them {Node.Name}. The next one starts in the next step.", this);
            WaitAndDo.WaitNextFrame(Start);
            return;
        }
        nesting.Depth++;
        try
        {
            Start();
        }
        finally
        {
            nesting.Depth--;
        }

        void Start()
        {
            TryStartNextAction();
            TryStartCustomAction();
        }
    }
}
