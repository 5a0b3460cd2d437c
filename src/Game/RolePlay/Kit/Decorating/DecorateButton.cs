namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Goes down at one tap and up at the next. In a palette it is down while its tool is in use. How that looks is up to the
/// <see cref="DecorateButtonComponentBase"/>s beside it.
/// </summary>
public sealed class DecorateButton : Component
{
    public bool IsUp { get; private set; } = true;

    /// <summary>It has already gone up or down.</summary>
    public event Action<DecorateButton>? OnClick;

    public event Action? OnSetUp;

    public event Action? OnSetDown;

    public void SetUp()
    {
        IsUp = true;
        OnSetUp?.Invoke();
    }

    public void SetDown()
    {
        IsUp = false;
        OnSetDown?.Invoke();
    }

    protected override void OnCreated() => Get<InteractionDetector>()!.OnTouchDown += (_, _) => Click();

    private void Click()
    {
        if (IsUp)
            SetDown();
        else
            SetUp();
        OnClick?.Invoke(this);
    }
}
