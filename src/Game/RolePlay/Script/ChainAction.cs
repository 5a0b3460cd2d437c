namespace Zudadezadar.Gameplay.Shared;

/// <summary>The steps below it, one after the other, as one step. It stands outside the script's own chain: see <see cref="Stage.Together"/>.</summary>
public sealed class ChainAction : ActionBase
{
    private MilestoneActionsController? steps;

    public ChainAction() => ActionStartFunctionality.DisableNextActionStartOnComplete(); // whoever has started it knows what follows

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
