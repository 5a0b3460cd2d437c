using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>The scene is over. This step never ends: the menu comes.</summary>
public sealed class LoadMainMenuAction : ActionBase, IReachesEnd
{
    public override bool IsStoppable => false;

    public bool HasEnded => IsWorking;

    public override void StartAction()
    {
        base.StartAction();
        ScenesManager.Instance.LoadMainMenuScene();
    }
}
