/*
 * Fills a grid of slots with pictures or words and animates the bubble, its slots and the size of
 * the cells. UpdateSlotsData loads the slots while they are hidden; ShowAllSlots then reveals them
 * in turn, or TryShowingNextSlot brings one per call, both moving nextSlotIndex on. Stepwise
 * showing and hiding run as one routine at a time, kept in slotRoutine and slotSteps, which
 * FinishSlots can play to its end at once. While the component is enabled, a slot that is switched
 * on or off calls ResizeCells. The question mark brings back slots that were shrunk but left
 * active, for a time counted in OnStep.
 */
namespace Activities;

/// <summary>A thought bubble that lists what the child has to do.</summary>
public sealed class CornerBubble : Component
{
    private const float ScaleDurationSeconds = 0.25f;
    private const float FastDelayDurationSeconds = 0.15f;
    private const float SlowDelayDurationSeconds = 0.65f;
    private const float SlotsHintDurationSeconds = 1.5f;
    private const float QuestionMarkSeconds = 0.2f;
    private const float ResizeSeconds = 0.15f;
    private const float PulsateStrength = 1.07f;
    private const float PulsateDuration = 0.15f;
    private const float LoneSlotSize = 250;
    private const float PairSlotSize = 205;
    private const int PulsateCount = 4; // there and back, twice

    private bool areSlotsHinted;
    /// <summary>
    /// ShowAllSlots turns this on and it stays on. ResizeCells then counts the slots that have data
    /// instead of those that are already active.
    /// </summary>
    private bool listsAll;
    private float slotsRevealDelayDuration = FastDelayDurationSeconds;
    private float timeElapsed;
    /// <summary>
    /// The next slot to try. Revealing moves it up, HideSlots moves it down to the lowest slot it
    /// hid, so a later reveal goes on from there.
    /// </summary>
    private int nextSlotIndex;
    private Tween scaleTween;
    private Tween sizeTween;
    /// <summary>
    /// Set to null before the callback of a finished routine runs, because that callback may start
    /// the next routine and store it here.
    /// </summary>
    private Routine? slotRoutine;
    private IEnumerator<Wait?>? slotSteps; // of that routine

    public required IReadOnlyList<CornerBubbleSlot> Slots { get; init; }

    public required GridLayout LayoutGroup { get; init; }

    public required AnimatableButton QuestionMark { get; init; }

    public int ActiveSlotsCount => Slots.Count(slot => slot.IsActive);

    /// <summary>Builds one with seven places.</summary>
    /// <param name="isSmall">For thoughts that come one by one.</param>
    public static CornerBubble Add(Node parent, Vector2 at, bool isSmall = false)
    {
        var bubble = parent.AddUi("Bubble", isSmall ? new(390, 382) : new(630, 442), at);
        bubble.Add(new UiImage { Sprite = isSmall ? Art.Ui.Thought1 : Art.Ui.Thought6, CatchesTouches = false });
        bubble.AddUi("Dots", new(112, 132), at: isSmall ? new(20, -235) : new(-150, -258)).Add(new UiImage { Sprite = Art.Ui.ThoughtDots, CatchesTouches = false });
        var grid = bubble.AddUi("Slots", new(600, 330)).Add(new GridLayout { Spacing = new(18, 6), CentersLastRow = true });
        var slots = new CornerBubbleSlot[7];
        // Seven is also the largest number for which the sizes in ResizeCells fit the 600 by 330
        // of the grid.
        for (var i = 0; i < slots.Length; i++)
            slots[i] = CornerBubbleSlot.Add(grid.Node);
        var question = bubble.AddUi("QuestionMark", new(190, 190));
        question.Add(new UiImage { Sprite = Art.Ui.ButtonQuestion, KeepsProportions = true });
        return bubble.Add(new CornerBubble { Slots = slots, LayoutGroup = grid, QuestionMark = question.Add(new AnimatableButton()) });
    }

    // ---- What it lists

    public void UpdateSlotsData(IReadOnlyList<CornerBubbleSlotData>? slotsData, Action<string>? onSlotClick = null)
    {
        // Null is logged and hides the whole bubble; the slots keep the data they had. An empty
        // list is valid and leaves all slots without data.
        if (slotsData != null)
        {
            UpdateBubbleSlotsData(slotsData, onSlotClick);
            return;
        }
        Log.Error("Slots data is null. Hiding the bubble");
        Hide();
    }

    public void UpdateBubbleSlotsData(IReadOnlyList<CornerBubbleSlotData> slotsData, Action<string>? onSlotClick = null)
    {
        if (slotsData.Count > Slots.Count)
            Log.Error($"Slots data count is greater than slots count. The last '{slotsData.Count - Slots.Count}' data will be ignored!");
        for (var i = 0; i < Slots.Count; i++)
        {
            // Hiding with 0 seconds switches the slot off at once and stops its tween. That
            // matters after HideSlots, which waits 0.15 seconds per slot while the shrinking takes
            // 0.2, so the last one may still be moving. Slots beyond the end of the list get the
            // default data and are skipped when revealing.
            Slots[i].Hide(0);
            Slots[i].UpdateBubbleSlot(i < slotsData.Count ? slotsData[i] : default, onSlotClick);
        }
    }

    public void SetCheckmark(int slotIndex, bool isActive)
    {
        if (slotIndex < Slots.Count)
            Slots[slotIndex].CheckmarkActive = isActive;
        else
            Log.Error($"Failed to {(isActive ? "apply" : "remove")} checkmark. Slot index '{slotIndex}' is out of range.");
    }

    public void ResetCheckmarks()
    {
        foreach (var slot in Slots)
            slot.CheckmarkActive = false;
    }

    // ---- The bubble itself

    public void Show() => ScaleBubble(1, Ease.OutBack);

    public void Hide() => ScaleBubble(0, Ease.OutQuart);

    /// <summary>
    /// Starts from full scale, whatever a stopped tween left behind, so it also brings a hidden
    /// bubble into view. The even PulsateCount makes the yoyo end at 1 again; an odd one would
    /// leave the bubble at 1.07.
    /// </summary>
    public void Pulsate()
    {
        scaleTween.Stop();
        Node.Scale = Vector3.One;
        scaleTween = Node.ScaleTo(PulsateStrength, PulsateDuration, Ease.InOutSine).Play(0, PulsateCount, Cycle.Yoyo);
    }

    public void ResetAnimatedValues()
    {
        scaleTween.Stop();
        Node.Scale = Vector3.Zero;
        QuestionMark.Hide(0);
        foreach (var slot in Slots)
            slot.ScaleSlot(0, Ease.Linear, 0);
    }

    public void ShowQuestionMark() => QuestionMark.Show(QuestionMarkSeconds, 0, Ease.OutQuad);

    public void HideQuestionMark() => QuestionMark.Hide(QuestionMarkSeconds, Ease.OutQuad);

    // ---- Its places

    public void ShowAllSlots(bool fastReveal = true, Action? onComplete = null)
    {
        // The index and listsAll must be set before the routine starts: the first slot to appear
        // already sizes the cells for all that are to come.
        nextSlotIndex = 0;
        listsAll = true;
        slotsRevealDelayDuration = fastReveal ? FastDelayDurationSeconds : SlowDelayDurationSeconds;
        HideSlotsImmediately();
        ShowAllSlotsAnimated(onComplete);
    }

    public void ShowAllSlotsAnimated(Action? onComplete = null) => StartSlotRoutine(RevealSlots(onComplete));

    public void HideSlotsAnimated(bool deactivateSlots = true, Action? onComplete = null) => StartSlotRoutine(HideSlots(deactivateSlots, onComplete));

    public void HideSlotsImmediately()
    {
        foreach (var slot in Slots)
        {
            if (slot.IsActive)
                slot.Hide(0);
        }
    }

    public void ShowSlots()
    {
        foreach (var slot in Slots)
        {
            if (slot.IsActive)
                slot.ScaleSlot(1, Ease.OutBack);
        }
    }

    /// <summary>What still comes or goes piece by piece does so at once: a child was faster.</summary>
    public void FinishSlots()
    {
        // Stops the timed run and steps through the same enumerator by hand, which skips the waits
        // but still runs the callback. If that callback starts another routine, as the refill
        // after an animated hide does, the outer loop finishes that one too.
        while (slotRoutine is { IsRunning: true } running) // after the old ones come the new ones
        {
            running.Stop();
            while (slotSteps!.MoveNext())
            {
            }
        }
    }

    /// <returns>Whether one appeared.</returns>
    public bool TryShowingNextSlot(bool hidePrevious = false)
    {
        var index = nextSlotIndex;
        if (index >= Slots.Count)
        {
            Log.Error($"Out of range! {index} >= {Slots.Count}");
            return false;
        }
        if (index > 0 && hidePrevious)
            Slots[index - 1].Hide(0);
        // Moves on even if the slot turns out to be empty or already active. RevealSlots relies on
        // this to reach its end.
        nextSlotIndex = index + 1;
        if (Slots[index].IsActive || !Slots[index].HasData)
            return false;
        Slots[index].Show();
        return true;
    }

    public void ShowSlotAtIndex(int index)
    {
        nextSlotIndex = index;
        TryShowingNextSlot();
    }

    protected override void OnEnabled()
    {
        foreach (var slot in Slots)
            slot.OnActiveStateChange += ResizeCells;
        QuestionMark.AddTriggerAction(HintSlots);
    }

    protected override void OnDisabled()
    {
        foreach (var slot in Slots)
            slot.OnActiveStateChange -= ResizeCells;
        QuestionMark.RemoveTriggerAction(HintSlots);
    }

    protected override void OnStep()
    {
        if (!areSlotsHinted)
            return;
        timeElapsed += Time.Delta;
        if (timeElapsed < SlotsHintDurationSeconds)
            return;
        timeElapsed = 0;
        areSlotsHinted = false;
        // The slots shrink but stay active, since ShowSlots, behind the next press of the question
        // mark, only grows active ones.
        HideSlotsAnimated(false, ShowQuestionMark);
    }

    private void HintSlots()
    {
        areSlotsHinted = true;
        ShowSlots();
        HideQuestionMark();
    }

    private void ScaleBubble(float scale, Ease ease)
    {
        Node.ScaleTo(scale, ScaleDurationSeconds, ease).Play(ref scaleTween);
    }

    /// <summary>
    /// A routine that is still running is cut off here, and its callback never runs.
    /// </summary>
    private void StartSlotRoutine(IEnumerator<Wait?> routine)
    {
        slotRoutine?.Stop();
        slotSteps = routine;
        slotRoutine = Run(routine);
    }

    /// <summary>
    /// Waits only after a slot that really appeared, and once more at the end. Five filled slots at
    /// the fast delay take 6 × 0.15 = 0.9 seconds until the callback.
    /// </summary>
    private IEnumerator<Wait?> RevealSlots(Action? onComplete)
    {
        while (nextSlotIndex < Slots.Count)
        {
            if (TryShowingNextSlot())
                yield return Wait.Seconds(slotsRevealDelayDuration);
        }
        yield return Wait.Seconds(slotsRevealDelayDuration);
        slotRoutine = null;
        onComplete?.Invoke();
    }

    private IEnumerator<Wait?> HideSlots(bool deactivateSlots, Action? onComplete)
    {
        for (var i = Slots.Count - 1; i >= 0; i--)
        {
            if (!Slots[i].IsActive)
                continue;
            Slots[i].Hide(deactivateOnComplete: deactivateSlots);
            nextSlotIndex = i;
            yield return Wait.Seconds(FastDelayDurationSeconds);
        }
        slotRoutine = null;
        onComplete?.Invoke();
    }

    // Up to three stand in one line, more in two. They never touch.
    private void ResizeCells()
    {
        // With no active slot the cells keep their size.
        if (ActiveSlotsCount == 0)
            return;
        var count = listsAll ? Slots.Count(slot => slot.HasData) : ActiveSlotsCount; // those to come have their places already
        var lines = count <= 3 ? 1 : 2;
        // Rounds up, so the first line takes the odd one: 5 slots give 2 lines and (5 + 1) / 2 = 3
        // columns, 7 give 4 columns.
        LayoutGroup.Columns = (count + lines - 1) / lines;
        var room = LayoutGroup.Node.Rect!.Size;
        var from = LayoutGroup.CellSize;
        var size = count switch { 1 => LoneSlotSize, 2 => PairSlotSize, 3 => 166, 4 => 158, <= 6 => 148, _ => 120 };
        // The height is capped at an equal share of the room. With 4 slots in a room 330 high the
        // share is 165, so the cell stays 158 by 158, and two lines with the gap of 6 need 322.
        var to = new Vector2(size, MathF.Min(room.Y / lines, size));
        Motion.Of(ResizeSeconds, Ease.OutCubic, t => LayoutGroup.CellSize = Vector2.Lerp(from, to, t), Node).Play(ref sizeTween);
    }
}
