using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>The child does something to chosen locks with one tool, which can be taken only then.</summary>
public abstract class HairToolAction : ChildsTurnAction
{
    /// <summary>Off: the child may go on with it as it likes.</summary>
    public bool DeactivateToolAfterCompletion { get; init; } = true;

    public override IEnumerable<Chance> Chances => [new(Tool.Chance.Thing, Tool.Chance.Goal)];

    protected abstract HairTool Tool { get; }

    protected abstract IReadOnlyList<HairLock> LocksToDo { get; }

    private bool IsDone => LocksToDo.All(strand => Tool.Done(strand) == 1);

    public override void StartAction()
    {
        base.StartAction();
        Tool.Chosen = LocksToDo;
        Tool.AskForAgain();
        Tool.SetAllowed(true);
        CompleteWhen(() => IsDone);
    }

    public override void StopAction()
    {
        base.StopAction();
        Tool.SetAllowed(false);
    }

    public override void ActionCompleted()
    {
        if (DeactivateToolAfterCompletion)
            Tool.SetAllowed(false); // and it flies home
        base.ActionCompleted();
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsWorking)
            Tool.OfferTouches(touches);
    }

    protected override void OnStarted()
    {
        Tool.Progressed += _ => WorkProgressed();
        if (!IsWorking)
            Tool.SetAllowed(false); // until its turn
    }

    protected virtual void WorkProgressed()
    {
        if (IsWorking)
            NoteProgress();
    }
}
