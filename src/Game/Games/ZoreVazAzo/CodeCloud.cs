namespace Activities.ZoreVazAzo;

/// <summary>
/// The code in the Wumble's thoughts, in one row, so that one sees which key comes first. Only a long one has two, or its keys
/// would be too small to remember.
/// </summary>
public sealed class CodeCloud : Component
{
    private const float PeekSeconds = 1.5f;
    private const float TurnDelay = 0.1f;
    private const float GrowsFrom = 0.1f;
    private const int MostInRow = 4;
    private const int UpperRow = 3;
    private const float RowHeight = 144;

    private Tween peekTween;
    private bool isHidden;
    private int foundCount;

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
            cards.Add(CodeCard.Add(node, look, new(x + MathF.Sign(x) * gap / 2f, y), scale, cloud.Peek));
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

    /// <summary>So many keys are right: the next one appears, or is to be remembered. What was found once stays in sight.</summary>
    public void MarkRight(int count)
    {
        var found = Math.Max(foundCount, count);
        for (var i = 0; i < Cards.Count; i++)
        {
            if (i <= count)
                Cards[i].Show();
            Cards[i].Mark(i == count, i < found);
            if (isHidden && i >= foundCount && i < found)
                Cards[i].Turn(isOpen: true);
        }
        foundCount = found;
    }

    public void Blink()
    {
        foreach (var card in Cards)
            card.Blink();
    }

    /// <summary>A touch shows what is hidden for a moment.</summary>
    private void Peek()
    {
        if (!isHidden || peekTween.IsRunning)
            return;
        TurnHidden(isOpen: true);
        Motion.Pause(PeekSeconds).Play(ref peekTween, () => TurnHidden(isOpen: false));
    }

    private void TurnHidden(bool isOpen)
    {
        for (var i = foundCount; i < Cards.Count; i++)
            Cards[i].Turn(isOpen);
    }
}
