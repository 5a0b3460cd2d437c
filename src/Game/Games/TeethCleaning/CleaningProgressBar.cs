/*
 * Shows the cleaning steps as a row of slots that slides down, fills one slot and slides away
 * again. InitializeSlot adds the slots first; each Show then fills the next one, at once if the
 * bar is down, otherwise when it has arrived. OnStep counts the time on show and calls Hide.
 */
using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>What is done, and what is still to come. It comes down for a moment after each step.</summary>
public sealed class CleaningProgressBar : Component
{
    private const float StepWidth = 108;
    /// <summary>
    /// Centres six slots: they lie from -270 to 270, 108 apart.
    /// </summary>
    private const float FirstStep = -2.5f * StepWidth;
    private const float MoveDurationSeconds = 0.35f;
    private const float ShowDurationSeconds = 1;
    private const float HiddenY = 160;

    private readonly List<CleaningProgressBarSlot> slots = [];
    /// <summary>
    /// The next slot to fill, and so also how many are filled.
    /// </summary>
    private int currentSlotIndex;
    private float shownY;
    private float shownTime;
    private bool isShown;
    private Tween moveTween;

    /// <param name="usualBar">It takes the place of what is there.</param>
    public static CleaningProgressBar Add(Node usualBar)
    {
        foreach (var part in usualBar.Children)
            part.Active = false;
        var panel = usualBar.AddUi("Steps", new(700, 140), at: new(0, 14));
        panel.Scale = new(0.88f); // or it would touch the large eyes
        panel.Add(new UiImage { Sprite = StepsBar, CatchesTouches = false });
        return panel.Add(new CleaningProgressBar());
    }

    public void InitializeSlot(DrawingName notFilledSprite, DrawingName filledSprite) =>
        slots.Add(CleaningProgressBarSlot.Add(Node, new(FirstStep + slots.Count * StepWidth, 8), notFilledSprite, filledSprite));

    /// <summary>One more step is done.</summary>
    public void Show()
    {
        if (isShown)
            FillNextSlot();
        else if (currentSlotIndex < slots.Count)
            MoveTo(shownY, Ease.OutBack, FillNextSlot);
    }

    public void Hide()
    {
        // Cleared before the move, so that OnStep does not call Hide again while the bar goes up.
        isShown = false;
        MoveTo(shownY + HiddenY, Ease.InBack);
    }

    protected override void OnCreated()
    {
        // The resting place has to be noted before the bar is lifted away from it.
        shownY = Node.Y;
        Node.Y += HiddenY;
    }

    protected override void OnStep()
    {
        if (isShown && (shownTime += Time.Delta) >= ShowDurationSeconds)
            Hide();
    }

    /// <summary>
    /// Each call restarts the second on show, so quick steps keep the bar down.
    /// </summary>
    private void FillNextSlot()
    {
        (isShown, shownTime) = (true, 0);
        if (currentSlotIndex < slots.Count)
            slots[currentSlotIndex++].Fill();
    }

    private void MoveTo(float y, Ease ease, Action? onDone = null) => Node.MoveYTo(y, MoveDurationSeconds, ease).Play(ref moveTween, onDone);
}
