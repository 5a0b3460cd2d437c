namespace Wumbles.Shell.Logo;

/// <summary>Shows how far something has come, and tells once when it is done.</summary>
public sealed class ProgressBar : Component
{
    private bool isDone;

    public required UiImage FillImage { get; init; }

    /// <summary>Rides on the end of the bar.</summary>
    public Node? Knob { get; init; }

    public Label? FillText { get; init; }

    /// <summary>From 0 to 1.</summary>
    public float Value { get; set; }

    /// <summary>In whole percent, in every step until it is done.</summary>
    public event Action<float>? OnChangeEvent;

    public event Action? OnDoneEvent;

    public void OnChange(Action<float> handler) => OnChangeEvent += handler;

    public void OnDone(Action handler) => OnDoneEvent += handler;

    protected override void OnEnabled() => Show();

    protected override void OnStep()
    {
        if (isDone)
        {
            var done = OnDoneEvent;
            OnChangeEvent = null;
            OnDoneEvent = null;
            done?.Invoke();
            return;
        }
        OnChangeEvent?.Invoke((int)(Value * 100));
        Show();
        isDone = Value >= 1;
    }

    private void Show()
    {
        FillImage.Fill = Value;
        if (Knob?.Rect is { } knob)
            knob.Offset = knob.Offset with { X = FillImage.Bounds.Width * (Math.Clamp(Value, 0, 1) - 0.5f) };
        if (FillText != null)
            FillText.Text = Value > 1 ? " Done!" : $"{(int)(Value * 100)}%";
    }
}
