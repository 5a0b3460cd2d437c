namespace Activities.JumpAndSpell;

/// <summary>The animal's name: empty places that are filled one by one.</summary>
public sealed class LettersBoard : Component
{
    private const float BoardHeight = 220;
    private const float MostRoom = 880;
    private const float SlotSize = 128;
    private const float ShowSeconds = 0.42f;
    private const float PulseSeconds = 0.42f;
    private const float OutroY = -600;

    private static readonly Color emptyColor = Color.Hex("#C3ADE6");

    private readonly List<BoardSlot> slots = [];
    private Node next = null!;
    private Color letterColor;

    /// <summary>As large as the screen; it grows and shrinks about the upper edge.</summary>
    public required Node Hook { get; init; }

    public int FilledCount { get; private set; }

    public static LettersBoard Add(Node scene, string word, Color color)
    {
        var canvas = scene.AddCanvas("Board", order: 6);
        var step = MathF.Min(SlotSize + 12, MostRoom / word.Length);
        var width = MathF.Max(640, step * word.Length + 110);
        var hook = canvas.AddUi("Hook", canvas.Rect!.Size, anchor: new(0.5f, 1), pivot: new(0.5f, 1));
        var node = hook.AddUi("LettersBoard", new(width, BoardHeight), at: new(0, -286), anchor: new(0.5f, 1));
        foreach (var x in (float[])[-width / 2 + 130, width / 2 - 130])
            node.AddUi("Rope", new(40, 400), at: new(x, BoardHeight / 2 + 190)).Add(new UiImage { Sprite = Art.Games.JumpAndSpell.BoardRope, CatchesTouches = false });
        node.AddUiFill("Face").Add(new UiImage { Sprite = Art.Games.JumpAndSpell.Board, CatchesTouches = false });
        var board = node.Add(new LettersBoard { letterColor = color, Hook = hook });
        for (var i = 0; i < word.Length; i++)
            board.slots.Add(BoardSlot.Add(node, word[i], step - 12, new((i - (word.Length - 1) / 2f) * step, 8), emptyColor));
        board.next = node.AddUi("Next", new((step - 12) * 172 / 140));
        board.next.Add(new UiImage { Sprite = Art.Games.JumpAndSpell.SlotNext, CatchesTouches = false });
        node.Scale = Vector3.Zero;
        return board;
    }

    public void ShowBoard()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/AppearSound"));
        Node.ScaleTo(1, ShowSeconds, Ease.OutBack).Play();
        MarkNext();
        next.ScaleTo(1.08f, PulseSeconds, Ease.InOutQuad).Loop(Cycle.Yoyo);
    }

    /// <summary>In the world, where the letter flies to.</summary>
    public Vector3 NextSlotPlace()
    {
        var slot = slots[Math.Min(FilledCount, slots.Count - 1)];
        return Session.MainCamera!.ScreenToWorld(slot.Node.Rect!.OnScreen.Center);
    }

    public void FillNext()
    {
        slots[FilledCount++].Fill(letterColor);
        Node.PunchScale(new(0.04f, 0.04f, 0), 0.4f, 5).Play();
        MarkNext();
    }

    /// <summary>In the closing scene it comes to the middle and grows.</summary>
    public void MoveDown()
    {
        Node.Rect!.AnchorMin = Node.Rect.AnchorMax = new(0.5f, 0.5f);
        var from = new Vector2(0, 960 - 286);
        var scale = MathF.Min(1.5f, 1000 / Node.Rect.Size.X);
        Motion.Together(
            Motion.Of(1, Ease.OutBack, t => Node.Rect.Offset = Vector2.Lerp(from, new(0, OutroY), t), Node),
            Node.ScaleTo(scale, 1, Ease.OutBack)).Play();
        foreach (var rope in Node.Children.Where(child => child.Name == "Rope"))
            rope.Active = false;
    }

    public void HopLetter(int index) => slots[index].Hop();

    private void MarkNext()
    {
        next.Active = FilledCount < slots.Count;
        if (next.Active)
            next.Rect!.Offset = slots[FilledCount].Node.Rect!.Offset;
    }
}
