namespace Zudadezadar.Gameplay.Shared;

/// <summary>A button over the scene. It turns pale while it can't be pressed.</summary>
public class CustomButtonUI : Component, ILeadsOut
{
    private const float DisabledTransparency = 0.5f;

    private AnimatableButton button = null!;

    public float ActiveAlpha { get; init; } = 1;

    public event Action<CustomButtonUI>? OnClick;

    /// <summary>Only the test's monkey asks: it shall stay in its stage.</summary>
    public bool AreButtonsInteractive { set => SetButtonInteractable(value); }

    public void SetButtonInteractable(bool interactive)
    {
        button.IsInteractive = interactive;
        foreach (var image in Node.AllBelow<UiImage>())
            image.Alpha = interactive ? ActiveAlpha : ActiveAlpha * DisabledTransparency;
    }

    protected override void OnCreated()
    {
        button = Get<AnimatableButton>()!;
        button.AddTriggerAction(Click);
        SetButtonInteractable(true);
    }

    protected virtual void Click() => OnClick?.Invoke(this);
}
