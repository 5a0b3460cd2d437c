namespace Zudadezadar.Gameplay.Shared;

/// <summary>Switches objects on and off.</summary>
public sealed class ObjectsEnableSwitchAction : ActionBase
{
    public IReadOnlyList<Node> On { get; init; } = [];

    public IReadOnlyList<Node> Off { get; init; } = [];

    public override void StartAction()
    {
        base.StartAction();
        new ObjectsEnableStateSwitcher { On = On, Off = Off }.Apply();
        ActionCompleted();
    }
}
