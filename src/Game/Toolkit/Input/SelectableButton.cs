/*
 * Adds an on/off state to a button and mirrors it in the label's colour and the fill's sprite and
 * colour. Changes go through IsSelected, which updates the look at once if there is a Node;
 * otherwise OnCreated catches up. A click flips the state, tells the listeners and then runs the
 * base click, whereas setting the state from code tells no listener.
 */
namespace Utility;

/// <summary>A button that stays on or off and shows it.</summary>
public class SelectableButton : AnimatableButton
{
    private const float RotateZAngle = 6;
    private const float ShakeDurationSeconds = 0.15f;

    /// <summary>
    /// What the fill shows when off. Taken once, before the first swap, since afterwards the fill
    /// may already carry the selected sprite.
    /// </summary>
    private Sprite? initFillSprite;
    private bool isSelected;
    private Tween rotateTween;

    /// <summary>The image that shows the state.</summary>
    public UiImage? ButtonFill { get; init; }

    public bool CustomSelectableColors { get; init; } = true;

    public Sprite? SelectedFillSprite { get; init; }

    public Color SelectedTextColor { get; init; } = Color.Black;

    public Color SelectedFillColor { get; init; } = Color.White;

    public Color DeselectedTextColor { get; init; } = Color.Black;

    public Color DeselectedFillColor { get; init; } = Color.White;

    /// <summary>The state has changed already.</summary>
    public event Action<SelectableButton>? OnSelectableButtonClicked;

    public bool IsSelected
    {
        get => isSelected;
        set
        {
            isSelected = value;
            if (Node != null) // otherwise it is still being built, and shows its state when it is created
                UpdateSelectionVisuals();
        }
    }

    public void Select() => IsSelected = true;

    public void Deselect() => IsSelected = false;

    /// <summary>Makes this the only listener.</summary>
    public void SetToggleAction(Action<SelectableButton> onSelectableButtonClicked) => OnSelectableButtonClicked = onSelectableButtonClicked;

    public void ShakeButton()
    {
        // A call during a running shake does nothing, so quick calls don't pile up.
        if (!rotateTween.IsRunning)
            rotateTween = Node.PunchAngles(new(0, 0, RotateZAngle), ShakeDurationSeconds, fades: false, ease: Ease.OutQuart).Play();
    }

    public override void ResetCallbacks()
    {
        base.ResetCallbacks();
        // Also drops a listener set with SetToggleAction.
        OnSelectableButtonClicked = null;
    }

    public override void Click()
    {
        // Flipped before anyone is told, so listeners that read IsSelected see the new state.
        IsSelected = !isSelected;
        OnSelectableButtonClicked?.Invoke(this);
        base.Click();
    }

    public override void ListPictures(PictureNeeds needs)
    {
        base.ListPictures(needs);
        needs.Add(SelectedFillSprite);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        initFillSprite ??= ButtonFill?.Sprite;
        // Only the on state is applied here. A button that starts off keeps the look it was built
        // with, and takes the deselected colours when its state is next set.
        if (isSelected)
            UpdateSelectionVisuals();
    }

    protected virtual void UpdateSelectionVisuals()
    {
        if (CustomSelectableColors && TextLabel is { } label)
            label.Color = isSelected ? SelectedTextColor : DeselectedTextColor;
        if (ButtonFill == null)
            return;
        initFillSprite ??= ButtonFill.Sprite; // a builder may select it before it is created
        // Without a selected sprite the fill keeps its own, and only the colours can tell the
        // state.
        if (SelectedFillSprite != null)
            ButtonFill.Sprite = isSelected ? SelectedFillSprite : initFillSprite;
        if (CustomSelectableColors)
            ButtonFill.Color = isSelected ? SelectedFillColor : DeselectedFillColor;
    }
}
