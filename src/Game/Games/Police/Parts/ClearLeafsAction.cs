namespace Zudadezadar.Gameplay.Police;

/// <summary>Done when the broom has swept all leaves away. Only then does it push any.</summary>
public sealed class ClearLeafsAction : UseToolAction
{
    public required LeafPusher LeafsPusher { get; init; }

    public override void StartAction()
    {
        LeafsPusher.SetIsPushingAllowed(true);
        base.StartAction();
    }

    public override void StopAction()
    {
        LeafsPusher.SetIsPushingAllowed(false);
        base.StopAction();
    }

    public override void ActionCompleted()
    {
        LeafsPusher.SetIsPushingAllowed(false);
        base.ActionCompleted();
    }
}
