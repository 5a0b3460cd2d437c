namespace Activities.ZoreVazAzo;

/// <summary>
/// The code in the Wumble's thoughts, in one row, so that one sees which key comes first. Only a long one has two, or its keys
/// would be too small to remember.
/// </summary>
public sealed class CodeCloud : Component
{
    private const float PeekSeconds = 1.5f;
    private const float ReminderSeconds = 3;
    private const float TurnDelay = 0.1f;
    private const float GrowsFrom = 0.1f;
    private const int MostInRow = 4;
    private const int UpperRow = 3;
    private const float RowHeight = 144;

    private Tween peekTween;
    private bool isHidden;
    private bool hasReminded;
    private int rightCount;

    public required IReadOnlyList<CodeCard> Cards { get; init; }

    /// <summary>Takes the place of the usual thoughts.</summary>
    public static CodeCloud Add(CornerWumble thinker, IReadOnlyList<CardReaderButtonType> code)
    {
        var bubble = thinker.MindBubble.Node;
        var hasTwoRows = code.Count > MostInRow;
        bubble.Get<UiImage>()!.Sprite = hasTwoRows ? Art.Ui.Thought6 : Art.Ui.Thought3; // as wide as a row
        bubble.Rect!.SizeDelta = new(630, hasTwoRows ? 384 : 296);
        // It grows away from the edge of the picture.
        bubble.Rect.Pivot = new(GrowsFrom, 0.5f);
        bubble.Rect.Offset += new Vector2((GrowsFrom - 0.5f) * 630, 0);
        bubble.Parent!.Rect!.Offset = new(113, hasTwoRows ? 384 : 392);
        bubble.Parent.Scale = new(1.06f);
        var dots = bubble.Child("Dots")!;
        dots.Rect!.Offset = new(-90, hasTwoRows ? -208 : -186);
        dots.Scale = new(hasTwoRows ? 0.5f : 0.8f);

        // Four are remembered as two and two.
        var (scale, step, gap) = code.Count switch { <= 2 => (0.54f, 166, 0), 3 => (0.52f, 150, 0), 4 => (0.44f, 117, 18), _ => (0.53f, 152, 0) };
        var node = bubble.AddUiFill("Code");
        var cards = new List<CodeCard>();
        var cloud = node.Add(new CodeCloud { Cards = cards });
        foreach (var (i, look) in CardReaderHintsDataset.TryGetFilteredHintsData(code).Index())
        {
            var (first, last, y) = !hasTwoRows ? (0, code.Count - 1, 0) : i < UpperRow ? (0, UpperRow - 1, RowHeight / 2) : (UpperRow, code.Count - 1, -RowHeight / 2);
            var x = (i - (first + last) / 2f) * step;
            cards.Add(CodeCard.Add(node, look, new(x + MathF.Sign(x) * gap / 2f, y), scale, () => cloud.Peek(PeekSeconds)));
        }
        return cloud;
    }

    public void ShowAll()
    {
        for (var i = 0; i < Cards.Count; i++)
            Cards[i].Show(i * TurnDelay);
    }

    public void HideAll()
    {
        isHidden = true;
        for (var i = 0; i < Cards.Count; i++)
            Cards[i].Turn(isOpen: false, i * TurnDelay);
    }

    /// <summary>So many keys on the display are right: the next one appears, or is to be remembered.</summary>
    public void MarkRight(int count)
    {
        rightCount = count;
        for (var i = 0; i < Cards.Count; i++)
        {
            if (i <= count)
                Cards[i].Show();
            if (i < count)
                Find(i);
        }
        LightCard(count);
    }

    /// <summary>It was right once, and stays in sight when all is wiped away.</summary>
    public void Find(int place)
    {
        var card = Cards[place];
        if (isHidden && !card.IsFound)
            card.Turn(isOpen: true);
        card.IsFound = true;
    }

    /// <summary>The one whose place on the display waits for a key.</summary>
    public void LightCard(int place)
    {
        hasReminded = false;
        for (var i = 0; i < Cards.Count; i++)
            Cards[i].Mark(i == place, i < rightCount);
    }

    /// <summary>Who hesitates sees what is hidden once more, before a hand gives it away.</summary>
    /// <returns>Whether there was something to show for the first time since the last key.</returns>
    public bool TryRemind()
    {
        if (!isHidden || hasReminded || Cards[rightCount].IsFound)
            return false;
        hasReminded = true;
        Peek(ReminderSeconds);
        return true;
    }

    public void Blink()
    {
        foreach (var card in Cards)
            card.Blink();
    }

    /// <summary>A touch shows what is hidden for a moment.</summary>
    private void Peek(float seconds)
    {
        if (!isHidden || peekTween.IsRunning)
            return;
        TurnHidden(isOpen: true);
        Motion.Pause(seconds).Play(ref peekTween, () => TurnHidden(isOpen: false));
    }

    private void TurnHidden(bool isOpen)
    {
        foreach (var card in Cards)
        {
            if (!card.IsFound)
                card.Turn(isOpen);
        }
    }
}
