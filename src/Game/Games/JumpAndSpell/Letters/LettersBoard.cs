namespace Activities.JumpAndSpell;

/// <summary>The animal's name: empty places that are filled one by one.</summary>
public sealed class LettersBoard : Component
{
    private const float BoardHeight = 218;
    private const float SlotSize = 128;
    private const float SlotStep = 141;
    private const float RoomBeside = 96;
    private const int FewestSlots = 5; // a shorter board would hide less than the field is wide
    private const float ScaleDurationSeconds = 0.42f;
    private const float PulsateDurationSeconds = 0.42f;
    private const float SlideSeconds = 0.25f;
    private const float SwingSeconds = 0.4f;
    private const float MoveDownDelay = 0.25f; // the Wumble is on its way to the left by then
    private const float BowWidth = 460;

    private readonly List<BoardSlot> slots = [];
    private Node next = null!;
    private Color letterColor;
    private Tween dipTween;
    private Tween swingTween;
    private float lowered; // 0: it hangs above, 1: it lies below the animal

    /// <summary>What moves and grows with the window; the board itself swings.</summary>
    public required Node Hook { get; init; }

    /// <summary>In its own size.</summary>
    public float Width => Node.Rect!.Size.X;

    public int CurrentHintedSlotIndex { get; private set; }

    public static LettersBoard Add(Node scene, IReadOnlyList<LetterData> letters, Color color)
    {
        var canvas = scene.AddCanvas("Board", order: 6);
        var hook = canvas.AddUi("Hook", Vector2.Zero);
        var node = hook.AddUi("LettersBoard", new(Math.Max(FewestSlots, letters.Count) * SlotStep + RoomBeside, BoardHeight));
        var board = node.Add(new LettersBoard { letterColor = color, Hook = hook });
        foreach (var side in (float[])[-1, 1])
            node.AddUi("Rope", new(40, 400), at: new(side * (board.Width / 2 - 130), BoardHeight / 2 + 190)).Add(new UiImage { Sprite = Art.Games.JumpAndSpell.BoardRope, CatchesTouches = false });
        node.AddUiFill("Face").Add(new UiImage { Sprite = Art.Games.JumpAndSpell.Board, CatchesTouches = false });
        for (var i = 0; i < letters.Count; i++)
            board.slots.Add(BoardSlot.Add(node, letters[i], SlotSize, new((i - (letters.Count - 1) / 2f) * SlotStep, 8)));
        board.next = node.AddUi("Next", new(SlotSize * 172 / 140), at: board.slots[0].Node.Rect!.Offset);
        board.next.Add(new UiImage { Sprite = Art.Games.JumpAndSpell.SlotNext, CatchesTouches = false });
        node.Scale = Vector3.Zero;
        return board;
    }

    /// <summary>Its lower edge while it hangs, its middle when it lies below, both from the middle of the screen; and how large it is then.</summary>
    public ((float Y, float Size) Hanging, (float Y, float Size) Lying) Places
    {
        private get;
        set
        {
            field = value;
            Place();
        }
    }

    public void ShowBoard()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/AppearSound"));
        Node.ScaleTo(1, ScaleDurationSeconds, Ease.OutBack).Play();
        slots[0].Mark();
        next.ScaleTo(1.08f, PulsateDurationSeconds, Ease.InOutQuad).Loop(Cycle.Yoyo);
    }

    /// <summary>Where the next letter flies to, in the world, and how large it is there in shares of its size on a platform.</summary>
    public (Vector3 Place, float Size) GetCurrentHintedSlotWorldPosition()
    {
        var slot = slots[Math.Min(CurrentHintedSlotIndex, slots.Count - 1)].Node.Rect!.OnScreen;
        var camera = Session.MainCamera!;
        return (camera.ScreenToWorld(slot.Center), slot.Height * BoardSlot.LetterShare / camera.ToScreen.M22 / (WorldPlatform.LetterSize / Sprite.PixelsPerUnit));
    }

    public void FillNext()
    {
        slots[CurrentHintedSlotIndex++].ShowFill(letterColor);
        AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/LetterChime"));
        dipTween.Complete();
        dipTween = Node.PunchPosition(new(0, -16, 0), SwingSeconds, 5).Play();
        swingTween.Complete();
        swingTween = Node.PunchAngles(new(0, 0, -1.6f), SwingSeconds, 5).Play();
        next.Active = CurrentHintedSlotIndex < slots.Count;
        if (!next.Active)
            return;
        slots[CurrentHintedSlotIndex].Mark();
        var rect = next.Rect!;
        NodeMotions.Between(next, SlideSeconds, Ease.InOutSine, () => rect.Offset, slots[CurrentHintedSlotIndex].Node.Rect!.Offset, at => rect.Offset = at).Play();
    }

    /// <summary>In the closing scene it comes down and grows, in a bow around the Wumble's face.</summary>
    public void MoveDown()
    {
        foreach (var rope in Node.Children.Where(child => child.Name == "Rope"))
            rope.Active = false;
        Motion.Of(1, Ease.OutBack, t =>
        {
            lowered = t;
            Place();
        }, this).Play(MoveDownDelay);
    }

    public void PulsateSlot(int index) => slots[index].Pulsate();

    private void Place()
    {
        var (hanging, lying) = Places;
        Hook.Rect!.Offset = new(BowWidth * MathF.Max(0, 4 * lowered * (1 - lowered)), Maths.Lerp(hanging.Y + BoardHeight / 2 * hanging.Size, lying.Y, lowered));
        Hook.Scale = new(Maths.Lerp(hanging.Size, lying.Size, lowered));
    }
}
