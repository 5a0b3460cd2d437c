namespace Activities;

/// <summary>The view of one entry, which is given another one when it comes round.</summary>
public abstract class CircularScrollMenuItemBase : Component
{
    private Action<string>? onButtonClick;

    public required AnimatableButton Button { get; init; }

    public string ItemName { get; private set; } = "";

    protected bool Completed { get; private set; }

    public virtual void Init(string name, Action<string> onClick, bool completed)
    {
        (ItemName, onButtonClick, Completed) = (name, onClick, completed);
        Button.RemoveTriggerAction(NotifyClick);
        Button.AddTriggerAction(NotifyClick);
    }

    private void NotifyClick() => onButtonClick?.Invoke(ItemName);
}
