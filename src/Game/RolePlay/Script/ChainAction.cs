namespace Zudadezadar.Gameplay.Shared;

/// <summary>The steps below it, one after the other, as one step. It stands outside the script's own chain: see <see cref="Stage.Together"/>.</summary>
public sealed class ChainAction : ActionBase
{
    private MilestoneActionsController? steps;

    public ChainAction() => DisableNextActionStartOnComplete();

    public override void StartAction()
    {
        base.StartAction();
        steps ??= new([.. Node.AllBelow<ActionBase>(inactiveToo: true).Where(step => step != this)]);
        if (!steps.StartMilestoneActions(ActionCompleted))
            ActionCompleted();
    }

    public override void StopAction()
    {
        base.StopAction();
        steps?.StopMilestoneActions();
    }
}
