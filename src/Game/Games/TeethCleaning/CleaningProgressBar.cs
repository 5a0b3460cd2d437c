using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>What is done, and what is still to come. The step of the moment is larger. It is always in sight.</summary>
public sealed class CleaningProgressBar : Component
{
    private const float StepWidth = 108;
    private const float FirstStep = -2.5f * StepWidth;
    private const float MoveDurationSeconds = 0.35f;
    private const float HiddenY = 160;
    private const float LastSeconds = 3; // the full row stays for the goodbye

    private readonly List<CleaningProgressBarSlot> slots = [];
    private Node now = null!;
    private int currentSlotIndex;
    private float shownY;
    private Tween moveTween;

    /// <param name="usualBar">It takes the place of what is there.</param>
    public static CleaningProgressBar Add(Node usualBar)
    {
        foreach (var part in usualBar.Children)
            part.Active = false;
        var panel = usualBar.AddUi("Steps", new(700, 140), at: new(0, 14));
        panel.Scale = new(0.88f); // or it would touch the large eyes
        panel.Add(new UiImage { Sprite = StepsBar, CatchesTouches = false });
        var bar = panel.Add(new CleaningProgressBar { now = panel.AddUi("Now", new(112), at: new(FirstStep, 8)) });
        bar.now.Add(new UiImage { Sprite = Wumbles.Art.Particles.Ring, Color = Palette.Tangerine, CatchesTouches = false });
        return bar;
    }

    public void InitializeSlot(DrawingName notFilledSprite, DrawingName filledSprite)
    {
        var slot = CleaningProgressBarSlot.Add(Node, new(FirstStep + slots.Count * StepWidth, 8), notFilledSprite, filledSprite);
        slots.Add(slot);
        if (slots.Count == 1)
            slot.Node.Scale = new(CleaningProgressBarSlot.Larger);
    }

    /// <summary>One more step is done.</summary>
    public void Show()
    {
        if (currentSlotIndex == slots.Count)
            return;
        MoveTo(shownY);
        slots[currentSlotIndex++].Fill();
        if (currentSlotIndex == slots.Count)
        {
            now.Active = false;
            Motion.Pause(LastSeconds).Play(ref moveTween, Hide);
            return;
        }
        slots[currentSlotIndex].BeNext();
        now.MoveXTo(slots[currentSlotIndex].Node.X, 0.3f, Ease.InOutSine).Play(0.6f);
    }

    /// <summary>Until the next step is done.</summary>
    public void Hide() => MoveTo(shownY + HiddenY);

    protected override void OnCreated() => shownY = Node.Y;

    private void MoveTo(float y)
    {
        if (Node.Y != y)
            Node.MoveYTo(y, MoveDurationSeconds, y > shownY ? Ease.InBack : Ease.OutBack).Play(ref moveTween);
    }
}
