/*
 * Shows one picture or word on a plate and handles its appearing, hiding and ticking. CornerBubble
 * loads it with UpdateBubbleSlot, then calls Show and Hide, which work through ScaleSlot and
 * IsActive. All scaling shares scaleTween, so a new movement stops the one before. Switching
 * IsActive raises OnActiveStateChange, by which the bubble resizes its cells. A click passes the
 * slot's text to the callback given with the data.
 */
namespace Activities;

/// <summary>One place of the bubble: a picture or a word, on a plate that turns over when it is done.</summary>
public sealed class CornerBubbleSlot : AnimatableButton
{
    private const float ScaleDurationSeconds = 0.2f;
    private const float TurnSeconds = 0.25f;
    private const float BiggestText = 90;

    private CornerBubbleSlotData slotData;
    private Action<string>? onSlotClick;
    private Tween scaleTween;

    public required UiImage SlotImage { get; init; }

    public required UiImage CheckmarkImage { get; init; }

    public required Label SlotText { get; init; }

    /// <summary>On the tick.</summary>
    public required Label OrdinalText { get; init; }

    /// <summary>The how manieth it was: who pauses can go on counting from here.</summary>
    public int Ordinal
    {
        set => OrdinalText.Text = $"{value}";
    }

    public event Action? OnActiveStateChange;

    public bool HasData => slotData.ContainsData;

    /// <summary>
    /// Switching off also stops the tween and sets the scale to zero, so that the next Show grows
    /// from nothing. The event is raised on each assignment, even if the value stays the same.
    /// </summary>
    public bool IsActive
    {
        get => Node.Active;
        set
        {
            if (!value)
            {
                scaleTween.Stop();
                Node.Scale = Vector3.Zero;
            }
            Node.Active = value;
            OnActiveStateChange?.Invoke();
        }
    }

    public bool CheckmarkActive
    {
        get => CheckmarkImage.Node.Active;
        set
        {
            // The plate turns only when the tick is new: its width starts at 0 and grows back in
            // 0.25 seconds. Setting an existing tick again does not repeat the turn.
            if (value && !CheckmarkActive)
            {
                Node.Scale = new(0, 1, 1);
                ScaleSlot(1, Ease.OutBack, TurnSeconds);
            }
            CheckmarkImage.Node.Active = value;
            if (value)
                SlotImage.Node.Active = false; // until there is a new one
        }
    }

    public static CornerBubbleSlot Add(Node parent)
    {
        var slot = parent.AddUi("Slot", new(140, 140));
        slot.Add(new UiImage { Sprite = Art.Ui.ThoughtSlot, KeepsProportions = true });
        var picture = slot.AddUiFill("Picture", margin: 16).Add(new UiImage { KeepsProportions = true, CatchesTouches = false });
        var text = slot.AddUiFill("Text", margin: 14).Add(new Label { Size = BiggestText, MinSize = 20, Color = Palette.Ink });
        var tick = slot.AddUiFill("Tick").Add(new UiImage { Sprite = Art.Ui.ThoughtDone, KeepsProportions = true, CatchesTouches = false });
        tick.Node.Active = false;
        var ordinal = tick.Node.AddUi("Ordinal", new(56, 56), anchor: new(0.76f, 0.22f)).Add(new Label { Text = "", Size = 60, Weight = 180, Color = Palette.Ink, OutlineColor = Color.White, OutlineWidth = 110 }); // half of it lies beside the green
        return slot.Add(new CornerBubbleSlot { OrdinalText = ordinal, SlotImage = picture, CheckmarkImage = tick, SlotText = text });
    }

    public void UpdateBubbleSlot(CornerBubbleSlotData data, Action<string>? onClick = null)
    {
        slotData = data;
        onSlotClick = onClick;
        // Without data the old picture and text stay as they are, but HasData is now false, so the
        // bubble does not reveal the slot.
        if (!data.ContainsData)
            return;
        SlotImage.Sprite = data.SlotSprite;
        // The tick outlives a change of data, and the new picture stays off beneath it. Take old
        // ticks away first if the new pictures shall be seen.
        SlotImage.Node.Active = data.SlotSprite != null && !CheckmarkActive;
        SlotText.Text = data.SlotText ?? "";
        SlotText.Node.Active = SlotText.Text.Length > 0;
        // Automatic sizing starts from 90 and ignores TextSize.
        SlotText.Size = data.TextAutoSize ? BiggestText : data.TextSize;
    }

    public void Show(float duration = ScaleDurationSeconds, Action? onComplete = null)
    {
        IsActive = true;
        ScaleSlot(1, Ease.OutBack, duration, onComplete);
    }

    /// <summary>
    /// The callback runs before the slot is switched off, so it still finds it active. With
    /// deactivateOnComplete false the slot only shrinks and can be brought back by ScaleSlot alone.
    /// </summary>
    public void Hide(float duration = ScaleDurationSeconds, bool deactivateOnComplete = true, Action? onComplete = null)
    {
        if (duration == 0)
            Finish();
        else
            ScaleSlot(0, Ease.OutQuart, duration, Finish);

        void Finish()
        {
            onComplete?.Invoke();
            if (deactivateOnComplete)
                IsActive = false;
        }
    }

    /// <summary>
    /// A duration of 0 sets the scale and runs the callback before returning, without a tween.
    /// </summary>
    public void ScaleSlot(float target, Ease ease, float duration = ScaleDurationSeconds, Action? onComplete = null)
    {
        scaleTween.Stop();
        if (duration == 0)
        {
            Node.Scale = new(target);
            onComplete?.Invoke();
            return;
        }
        scaleTween = Node.ScaleTo(target, duration, ease).Play(onComplete);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        InitScale = Vector3.One;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        AddTriggerAction(HandleClick);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        RemoveTriggerAction(HandleClick);
    }

    private void HandleClick() => onSlotClick?.Invoke(slotData.SlotText ?? "");
}
