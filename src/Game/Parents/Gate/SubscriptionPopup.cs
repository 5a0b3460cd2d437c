namespace Subscription;

/// <summary>A window over everything that slides in from below and fades away.</summary>
public class SubscriptionPopup : Component
{
    protected const float DURATION_SECONDS = 0.35f;
    private const float Y_OFFSET_MULTIPLIER = 2.1f;

    private sealed class Listeners
    {
        public Action<SubscriptionPopup>? Opened;
    }

    private Tween moveTween;
    private Tween fadeTween;

    public required Canvas RootCanvas { get; init; }

    /// <summary>What slides.</summary>
    public required Node Holder { get; init; }

    public required UiGroup RootCanvasGroup { get; init; }

    public static event Action<SubscriptionPopup>? OnAnyPopupOpened
    {
        add => Session.Current.Get<Listeners>().Opened += value;
        remove => Session.Current.Get<Listeners>().Opened -= value;
    }

    public event Action? OnClosed;

    /// <summary>From the end of its way in to the end of its way out.</summary>
    protected bool FullyOpened { get; private set; }

    protected bool IsClosing => fadeTween.IsRunning;

    protected bool IsInteractive
    {
        get => RootCanvasGroup.IsInteractable;
        set => RootCanvasGroup.IsInteractable = value;
    }

    public virtual void Initialize()
    {
        RootCanvas.Order = SubscriptionUtils.CanvasSortOrder++;
        Node.Active = false;
    }

    public virtual void Show()
    {
        if (FullyOpened || moveTween.IsRunning)
            return;
        Node.Active = true;
        Session.Input.IgnoreSecondTap();
        Session.Get<Listeners>().Opened?.Invoke(this);
        IsInteractive = false;
        RootCanvasGroup.Alpha = 1;
        Holder.Position = new(0, -Y_OFFSET_MULTIPLIER * Session.Screen.Height, 0);
        moveTween = Holder.MoveTo(Vector3.Zero, DURATION_SECONDS, Ease.InOutSine).Play(() =>
        {
            FullyOpened = true;
            IsInteractive = true;
        }, unscaled: true);
    }

    public virtual void Close()
    {
        if (!FullyOpened || IsClosing)
            return;
        Session.Input.IgnoreSecondTap();
        IsInteractive = false;
        fadeTween = NodeMotions.Between(this, DURATION_SECONDS, Ease.InOutSine, () => RootCanvasGroup.Alpha, 0, value => RootCanvasGroup.Alpha = value).Play(Hide, unscaled: true);
    }

    /// <summary>At the end of its way out. Until then it takes the touches that fall on it.</summary>
    protected virtual void Hide()
    {
        FullyOpened = false;
        Node.Active = false;
        OnClosed?.Invoke();
    }
}
