namespace Zudadezadar.Gameplay.Shared;

/// <summary>Switches objects on and off.</summary>
public sealed class ObjectsEnableSwitchAction : ActionBase
{
    public IReadOnlyList<Node> On { get; init; } = [];

    public IReadOnlyList<Node> Off { get; init; } = [];

    /// <summary>What it switches on isn't there before.</summary>
    public bool StartHidden { get; init; }

    private ObjectsEnableStateSwitchersHandler enableStateSwitchers =>
        field ??= new(new ObjectsEnableStateSwitcher { On = On, Off = Off }) { StartHidden = StartHidden };

    public override void StartAction()
    {
        base.StartAction();
        enableStateSwitchers.Apply();
        ActionCompleted();
    }

    protected override void OnCreated() => enableStateSwitchers.SceneStarted();
}
