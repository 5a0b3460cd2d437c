namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets things be touched or met, or no longer.</summary>
public sealed class ChangeColliderStateAction(params IReadOnlyList<ColliderModifications> collidersModifications) : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        foreach (var modification in collidersModifications)
            modification.Apply();
        ActionCompleted();
    }
}
