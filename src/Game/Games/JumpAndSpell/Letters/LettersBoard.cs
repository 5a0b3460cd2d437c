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
    private const float HintPulseSeconds = 0.42f;
    private const float SlideSeconds = 0.25f;
    private const float SwingSeconds = 0.4f;
    private const float MoveDurationSeconds = 1;
    private const float PulsateMultiplier = 1.05f;
    private const float PulsateDurationSeconds = 0.32f;
    private const float PulseDelaySeconds = 0.2f;
    private const float NextWaveDelaySeconds = 1.5f;

    private readonly List<BoardSlot> slots = [];
    private Node ring = null!;
    private Color lettersFillColor;
    private Tween dipTween;
    private Tween swingTween;
    private Tween scaleTween;
    private float lowered; // 0: it hangs above, 1: it lies below the animal
    private float expanded; // 0: as it hangs, 1: as large as it can be below

    /// <summary>What moves and grows with the window; the board itself swings.</summary>
    public required Node Hook { get; init; }

    public IReadOnlyList<BoardSlot> Slots => slots;

    /// <summary>In its own size.</summary>
    public float Width => Node.Rect!.Size.X;

    /// <summary>Of the letter to find; -1 before the board is shown.</summary>
    public int CurrentHintedSlotIndex { get; private set; } = -1;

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

    public static LettersBoard Add(Node scene, IReadOnlyList<LetterData> letters, Color lettersFillColor)
    {
        var canvas = scene.AddCanvas("Board", order: 6);
        var hook = canvas.AddUi("Hook", Vector2.Zero);
        var node = hook.AddUi("LettersBoard", new(Math.Max(FewestSlots, letters.Count) * SlotStep + RoomBeside, BoardHeight));
        var board = node.Add(new LettersBoard { lettersFillColor = lettersFillColor, Hook = hook });
        foreach (var side in (float[])[-1, 1])
            node.AddUi("Rope", new(40, 400), at: new(side * (board.Width / 2 - 130), BoardHeight / 2 + 190)).Add(new UiImage { Sprite = Art.Games.JumpAndSpell.BoardRope, CatchesTouches = false });
        node.AddUiFill("Face").Add(new UiImage { Sprite = Art.Games.JumpAndSpell.Board, CatchesTouches = false });
        board.InitializeSlots(letters);
        board.ring = node.AddUi("Next", new(SlotSize * 172 / 140), at: board.slots[0].Node.Rect!.Offset);
        board.ring.Add(new UiImage { Sprite = Art.Games.JumpAndSpell.SlotNext, CatchesTouches = false });
        board.HideBoard(0);
        return board;
    }

    public void ShowBoard(float durationSeconds)
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/AppearSound"));
        ScaleBoard(1, durationSeconds, Ease.OutBack);
        ring.ScaleTo(1.08f, HintPulseSeconds, Ease.InOutQuad).Loop(Cycle.Yoyo);
        TryPulsateNextSlot();
    }

    /// <summary>The ring moves on to the next letter to find, if one is left.</summary>
    public void TryPulsateNextSlot()
    {
        ring.Active = CurrentHintedSlotIndex + 1 < slots.Count;
        if (!ring.Active)
            return;
        var slot = slots[++CurrentHintedSlotIndex];
        slot.Mark();
        var rect = ring.Rect!;
        NodeMotions.Between(ring, SlideSeconds, Ease.InOutSine, () => rect.Offset, slot.Node.Rect!.Offset, at => rect.Offset = at).Play();
    }

    /// <summary>Where the letter flies to, and how large it is there in shares of its size on a platform.</summary>
    public (Vector3 Place, float Size) GetCurrentHintedSlotWorldPosition()
    {
        var slot = slots[CurrentHintedSlotIndex].Node.Rect!.OnScreen;
        var camera = Session.MainCamera!;
        return (camera.ScreenToWorld(slot.Center), slot.Height * BoardSlot.LetterShare / camera.ToScreen.M22 / (WorldPlatform.LetterSize / Sprite.PixelsPerUnit));
    }

    public void ShowCurrentSlotFill()
    {
        slots[CurrentHintedSlotIndex].ShowFill(lettersFillColor);
        AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/LetterChime"));
        dipTween.Complete();
        dipTween = Node.PunchPosition(new(0, -16, 0), SwingSeconds, 5).Play();
        swingTween.Complete();
        swingTween = Node.PunchAngles(new(0, 0, -1.6f), SwingSeconds, 5).Play();
    }

    /// <summary>In the closing scene it comes down, and then it grows.</summary>
    public void MoveDown()
    {
        foreach (var rope in Node.Children.Where(child => child.Name == "Rope"))
            rope.Active = false;
        Motion.Value(0, 1, MoveDurationSeconds, Ease.OutBack, value =>
        {
            lowered = value;
            Place();
        }, this).Play(ExpandBoard);
    }

    /// <summary>All letters hop, one after another, again and again.</summary>
    public void BeginActiveSlotsPulseWave() => Run(PulseActiveSlots());

    /// <summary>It breathes while the name is said.</summary>
    public void PulsateBoard() => ScaleBoard(PulsateMultiplier, PulsateDurationSeconds, Ease.InOutSine, cycles: -1, Cycle.Yoyo);

    public void HideBoard(float durationSeconds) => ScaleBoard(0, durationSeconds, Ease.OutSine);

    private void InitializeSlots(IReadOnlyList<LetterData> letters)
    {
        for (var i = 0; i < letters.Count; i++)
            slots.Add(BoardSlot.Add(Node, letters[i], SlotSize, new((i - (letters.Count - 1) / 2f) * SlotStep, 8)));
    }

    private IEnumerator<Wait?> PulseActiveSlots()
    {
        while (true)
        {
            foreach (var slot in slots)
            {
                slot.Pulsate();
                yield return Wait.Seconds(PulseDelaySeconds);
            }
            yield return Wait.Seconds(NextWaveDelaySeconds);
        }
    }

    private void ScaleBoard(float targetScale, float durationSeconds, Ease ease, int cycles = 1, Cycle cycleMode = Cycle.Restart)
    {
        scaleTween.Stop();
        if (durationSeconds > 0)
            scaleTween = Node.ScaleTo(targetScale, durationSeconds, ease).Play(0, cycles, cycleMode);
        else
            Node.Scale = new(targetScale);
    }

    private void ExpandBoard() => Motion.Value(0, 1, ScaleDurationSeconds, Ease.OutBack, value =>
    {
        expanded = value;
        Place();
    }, this).Play();

    private void Place()
    {
        var (hanging, lying) = Places;
        Hook.Rect!.Offset = new(0, Maths.Lerp(hanging.Y + BoardHeight / 2 * hanging.Size, lying.Y, lowered));
        Hook.Scale = new(Maths.Lerp(hanging.Size, lying.Size, expanded));
    }
}
