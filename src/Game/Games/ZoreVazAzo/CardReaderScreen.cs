/*
 * Shows the typed colours in a row of slots, one for each key of the code. The card reader drives
 * it: the slots grow in, each colour fills the next one, and Judge marks them until
 * ClearEnteredCode starts over. currentSlotIndex is kept here apart from the reader's own list, so
 * both must be advanced and cleared together.
 */
namespace Activities.ZoreVazAzo;

/// <summary>Shows what was typed.</summary>
public sealed class CardReaderScreen : Component
{
    private const float SlotXPositionStep = 1.86f;
    private const float FadeDurationSeconds = 0.35f;
    private const float FadeDelaySeconds = 0.1f;

    /// <summary>
    /// The first empty slot, and also the number of filled ones. It equals Slots.Count when the row
    /// is full.
    /// </summary>
    private int currentSlotIndex;

    public required IReadOnlyList<CardReaderScreenSlot> Slots { get; init; }

    public static CardReaderScreen Add(Node terminal, Vector2 at, int codeLength)
    {
        var node = terminal.Add("Screen", at.WithZ(0));
        var slots = new CardReaderScreenSlot[codeLength];
        // Centres the row around 0. Four slots lie at -2.79, -0.93, 0.93 and 2.79.
        for (var i = 0; i < codeLength; i++)
            slots[i] = CardReaderScreenSlot.Add(node, (i - (codeLength - 1) / 2f) * SlotXPositionStep);
        return node.Add(new CardReaderScreen { Slots = slots });
    }

    /// <summary>The empty places appear: so many keys are asked for.</summary>
    public void FadeInPinText()
    {
        for (var i = 0; i < Slots.Count; i++)
            Slots[i].Node.ScaleTo(1, FadeDurationSeconds, Ease.OutBack).Play(i * FadeDelaySeconds);
    }

    /// <summary>The next place waits for a key.</summary>
    public void LightNextSlot()
    {
        // In a full row no index matches, so all lights go out.
        for (var i = 0; i < Slots.Count; i++)
            Slots[i].Light.Active = i == currentSlotIndex;
    }

    public void TryDisplayNextCodeSlot(CardReaderButton pressed)
    {
        if (currentSlotIndex == Slots.Count)
            return;
        // Moves on before LightNextSlot is called below, so the light goes to the slot after this
        // one.
        var slot = Slots[currentSlotIndex++];
        slot.UpdateSlotVisuals(CardReaderHintsDataset.Of(pressed.ButtonType));
        slot.ScaleUpSlot(pressed.Node.WorldPosition);
        LightNextSlot();
    }

    /// <summary>The first ones, as many as are asked for.</summary>
    public void Judge(int count, Func<int, bool> isRight)
    {
        for (var i = 0; i < count; i++)
            Slots[i].Judge(isRight(i));
        // Also puts out the light of the next empty slot, as no colour is wanted after a mistake.
        // ClearEnteredCode lights the first one again.
        foreach (var slot in Slots)
            slot.Light.Active = false;
    }

    /// <summary>The places that are still empty hop.</summary>
    public void AskForMore()
    {
        foreach (var slot in Slots.Skip(currentSlotIndex))
            slot.AskForKey();
    }

    public void ClearEnteredCode()
    {
        // Must be back at 0 before LightNextSlot, or the light would return to the old place.
        currentSlotIndex = 0;
        foreach (var slot in Slots)
            slot.ClearSlotVisuals();
        LightNextSlot();
    }

    public void DisplayConfirmPhrase()
    {
        for (var i = 0; i < Slots.Count; i++)
            Slots[i].Cheer(i * 0.1f);
    }

    /// <summary>Dark until somebody pays.</summary>
    protected override void OnCreated()
    {
        foreach (var slot in Slots)
            slot.Node.Scale = Vector3.Zero;
    }
}
