using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>Shows what was typed.</summary>
public sealed class CardReaderScreen : Component
{
    private const float SlotXPositionStep = 1.86f;
    private const float ScaleDurationSeconds = 0.3f;
    private const float Size = 0.78f;
    private const int Order = 110;

    private readonly List<SpriteRenderer> enteredCode = [];
    private int currentSlotIndex;

    public static CardReaderScreen Add(Node terminal, Vector2 at, int codeLength)
    {
        var node = terminal.Add("Screen", at.WithZ(0));
        var screen = node.Add(new CardReaderScreen());
        for (var i = 0; i < codeLength; i++)
        {
            var slot = node.Add("Slot", new((i - (codeLength - 1) / 2f) * SlotXPositionStep, 0, 0));
            slot.Add(new SpriteRenderer { Sprite = TerminalSlot, Order = Order });
            screen.enteredCode.Add(slot.Add("Code").Add(new SpriteRenderer { Order = Order + 1 }));
        }
        return screen;
    }

    public void DisplayNextCodeSlot(Sprite picture)
    {
        if (currentSlotIndex == enteredCode.Count)
            return;
        var slot = enteredCode[currentSlotIndex++];
        slot.Sprite = picture;
        slot.Node.Scale = Vector3.Zero;
        slot.Node.ScaleTo(Size, ScaleDurationSeconds, Ease.OutBack).Play();
    }

    public void ClearEnteredCode()
    {
        currentSlotIndex = 0;
        foreach (var slot in enteredCode)
            slot.Sprite = null;
    }

    public void DisplayConfirmation()
    {
        for (var i = 0; i < enteredCode.Count; i++)
            enteredCode[i].Node.Parent!.PunchPosition(new(0, 0.3f, 0), 0.6f, 3).Play(i * 0.1f);
    }
}
