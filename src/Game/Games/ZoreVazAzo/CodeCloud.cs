namespace Activities.ZoreVazAzo;

/// <summary>The code in the Wumble's thoughts, always in one row, so that one sees which key comes first.</summary>
public sealed class CodeCloud : Component
{
    private const float PeekSeconds = 1.5f;
    private const float TurnDelay = 0.1f;

    private Tween peekTween;
    private bool isHidden;
    private int rightCount;

    public required IReadOnlyList<CodeCard> Cards { get; init; }

    public static CodeCloud Add(Node bubble, IReadOnlyList<CardReaderButtonType> code, bool useShapes)
    {
        // Four are remembered as two and two.
        var (scale, step, gap) = code.Count switch { <= 3 => (0.6f, 176, 0), 4 => (0.52f, 126, 24), _ => (0.45f, 108, 0) };
        var node = bubble.AddUiFill("Code");
        var cards = new List<CodeCard>();
        var cloud = node.Add(new CodeCloud { Cards = cards });
        for (var i = 0; i < code.Count; i++)
        {
            var x = (i - (code.Count - 1) / 2f) * step;
            cards.Add(CodeCard.Add(node, code[i], useShapes, new(x + MathF.Sign(x) * gap / 2f, 10), scale, cloud.Peek));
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

    /// <summary>So many keys are right: the next one appears, or is to be remembered.</summary>
    public void MarkRight(int count)
    {
        for (var i = 0; i < Cards.Count; i++)
        {
            if (i <= count)
                Cards[i].Show();
            Cards[i].Mark(i == count, i < count);
            if (isHidden && i < count != i < rightCount)
                Cards[i].Turn(isOpen: i < count);
        }
        rightCount = count;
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
        for (var i = rightCount; i < Cards.Count; i++)
            Cards[i].Turn(isOpen);
    }
}
