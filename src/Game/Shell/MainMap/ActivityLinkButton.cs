/*
 * Shows one activity as icon and name, and hands that activity to the handler from Initialize when
 * it is clicked. LinkedActivity fills the picture and the text as it is set.
 */
namespace MainMap;

/// <summary>A link for a canvas: the activity's icon and name.</summary>
public sealed class ActivityLinkButton : AnimatableButton
{
    private BaseActivityData? linkedActivity;

    public required UiImage IconImage { get; init; }

    public required Label ActivityNameText { get; init; }

    public event Action<BaseActivityData>? OnLinkClick;

    public BaseActivityData? LinkedActivity
    {
        get => linkedActivity;
        set
        {
            linkedActivity = value;
            // With null the former icon and name stay, but a click does nothing, because
            // InvokeOnClickAction looks at the field.
            if (value == null)
                return;
            IconImage.Sprite = value.ActivityIcon;
            ActivityNameText.Text = value.DisplayName;
            ActivityNameText.Color = value.AccentColor;
        }
    }

    public void Initialize(Action<BaseActivityData> onClickAction)
    {
        OnLinkClick = onClickAction;
        AddTriggerAction(InvokeOnClickAction);
    }

    public void SetMaterial(Material? material) => IconImage.Material = material;

    public void InvokeOnClickAction()
    {
        if (linkedActivity != null)
            OnLinkClick?.Invoke(linkedActivity);
    }
}
