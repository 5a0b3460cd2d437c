using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>Shows what was typed: a small copy of each key jumps into its place.</summary>
public sealed class CardReaderScreen : Component
{
    private const float SlotXPositionStep = 1.86f;
    private const float SlotSize = 0.92f;
    private const float KeySize = 0.6f;
    private const float JumpSeconds = 0.35f;
    private const float JumpHeight = 0.8f;
    private const float SquashSeconds = 0.2f;
    private const float WipeSeconds = 0.2f;
    private const float WrongAngle = -12;
    private const float TickSize = 0.24f;
    private const float WipeSize = 0.3f;
    private const int Order = 106;
    private const int KeyOrder = 120; // over the keys from which they jump

    private static readonly Vector3 corner = new(0.5f, -0.5f, 0);

    private readonly List<Slot> slots = [];
    private int currentSlotIndex;

    public static CardReaderScreen Add(Node terminal, Vector2 at, int codeLength)
    {
        var node = terminal.Add("Screen", at.WithZ(0));
        var screen = node.Add(new CardReaderScreen());
        for (var i = 0; i < codeLength; i++)
        {
            var place = node.Add("Slot", new((i - (codeLength - 1) / 2f) * SlotXPositionStep, 0, 0));
            var ground = place.Add("Ground");
            ground.Scale = new(SlotSize);
            ground.Add(new SpriteRenderer { Sprite = CodeSlot, Order = Order });
            var light = place.Add("Next");
            light.Add(new SpriteRenderer { Sprite = CodeNext, Order = Order + 1 });
            light.Active = false;
            var key = place.Add("Key");
            key.Scale = new(KeySize);
            var shape = key.Add("Shape", new(0, CardReaderHintData.ShapeY / Sprite.PixelsPerUnit, 0));
            var mark = place.Add("Mark", corner).Add(new SpriteRenderer { Order = KeyOrder + 2 });
            screen.slots.Add(new(place, light, key.Add(new SpriteRenderer { Order = KeyOrder }), shape.Add(new SpriteRenderer { Order = KeyOrder + 1 }), mark));
            key.Active = false;
        }
        return screen;
    }

    /// <summary>The next place waits for a key.</summary>
    public void LightNextSlot()
    {
        for (var i = 0; i < slots.Count; i++)
            slots[i].Light.Active = i == currentSlotIndex;
    }

    public void TryDisplayNextCodeSlot(CardReaderButton pressed)
    {
        if (currentSlotIndex == slots.Count)
            return;
        var slot = slots[currentSlotIndex++];
        var look = CardReaderHintData.Of(pressed.ButtonType);
        slot.Key.Sprite = look.Key;
        slot.Shape.Sprite = look.KeyShape;
        var key = slot.Key.Node;
        key.Active = true;
        (key.WorldPosition, key.Scale, key.Angle) = (pressed.Node.WorldPosition, new(KeySize), 0);
        slot.Jump.Stop();
        slot.Jump = Motion.Sequence(
            key.HopTo(slot.Place.WorldPosition, JumpHeight, JumpSeconds, Ease.OutQuad),
            key.PunchScale(new(0.09f, -0.07f, 0), SquashSeconds, 5)).Play();
        LightNextSlot();
    }

    /// <summary>Right keys get a tick. Wrong ones tip over, and carry the key that wipes them away.</summary>
    public void Judge(int count, Func<int, bool> isRight)
    {
        for (var i = 0; i < count; i++)
        {
            var (slot, right) = (slots[i], isRight(i));
            if (slot.Mark.Sprite != null)
                continue;
            slot.Mark.Sprite = right ? Wumbles.Art.Ui.Tick : KeyClear;
            slot.Mark.Node.Scale = Vector3.Zero;
            var wait = slot.Jump.IsRunning ? JumpSeconds : 0;
            slot.Mark.Node.ScaleTo(right ? TickSize : WipeSize, 0.3f, Ease.OutBack).Play(wait);
            if (!right)
                slot.Key.Node.TurnTo(WrongAngle, 0.3f, Ease.OutBack).Play(wait);
        }
        foreach (var slot in slots)
            slot.Light.Active = false;
    }

    /// <summary>The places that are still empty hop.</summary>
    public void AskForMore()
    {
        foreach (var slot in slots.Skip(currentSlotIndex))
        {
            slot.Ask.Complete();
            slot.Ask = slot.Place.PunchPosition(new(0, 0.2f, 0), 0.4f, 3).Play();
        }
    }

    public void ClearEnteredCode()
    {
        currentSlotIndex = 0;
        foreach (var slot in slots)
        {
            slot.Mark.Sprite = null;
            slot.Jump.Stop();
            slot.Jump = slot.Key.Node.ScaleTo(0, WipeSeconds, Ease.InBack).Play();
        }
        LightNextSlot();
    }

    public void DisplayConfirmPhrase()
    {
        for (var i = 0; i < slots.Count; i++)
            slots[i].Place.PunchPosition(new(0, 0.3f, 0), 0.6f, 3).Play(i * 0.1f);
    }

    private sealed record Slot(Node Place, Node Light, SpriteRenderer Key, SpriteRenderer Shape, SpriteRenderer Mark)
    {
        public Tween Jump { get; set; }

        public Tween Ask { get; set; }
    }
}
