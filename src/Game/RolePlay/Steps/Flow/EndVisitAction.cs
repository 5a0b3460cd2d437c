using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>This guest can go. The place begins anew for whoever still waits; after the last one the menu comes. This step never ends.</summary>
public sealed class EndVisitAction : ActionBase, IReachesEnd
{
    public required RolePlayScript Script { get; init; }

    public required Func<bool> SomebodyWaits { get; init; }

    public override bool IsStoppable => false;

    public bool HasEnded => IsWorking;

    public override void StartAction()
    {
        base.StartAction();
        if (SomebodyWaits())
            Script.BeginAnew();
        else
            ScenesManager.Instance.LoadMainMenuScene();
    }
}
