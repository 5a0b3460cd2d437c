namespace Zudadezadar.Gameplay.Shared;

/// <summary>A step that has to do with the place's message.</summary>
public abstract class MessagePanelActionBase : ActionBase
{
    /// <summary>Left out, it is the one that the scene has. One is made if there is none.</summary>
    public MessagePanel MessagePanel
    {
        get => field ??= Session.Find<MessagePanel>() ?? MessagePanel.Add(Session.Scene);
        init;
    }

    // Now, so that its pictures come with the scene's.
    protected override void OnCreated() => _ = MessagePanel;
}
