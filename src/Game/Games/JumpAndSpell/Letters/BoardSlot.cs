namespace Activities.JumpAndSpell;

/// <summary>A letter's place on the board.</summary>
public sealed class BoardSlot : Component
{
    /// <summary>Of a capital, in shares of its place.</summary>
    public const float LetterShare = 0.55f;

    private const float HopHeight = 53;
    private const float PulsateDurationSeconds = 0.4f;

    private static readonly Color emptyColor = Color.Hex("#C3ADE6");
    private static readonly Color nextColor = Color.Hex("#A98BE0");

    private Tween hopTween;

    public required Node Letter { get; init; }

    public required LetterData Character { get; init; }

    public static BoardSlot Add(Node board, LetterData character, float size, Vector2 at)
    {
        var slot = board.AddUi("Slot", new(size), at);
        slot.Add(new UiImage { Sprite = Art.Games.JumpAndSpell.Slot, CatchesTouches = false });
        var letter = slot.AddUi("Letter", new(size * 1.6f));
        letter.Add(new Label { Text = character.name, Size = size * LetterShare / LetterLabels.CapitalShare, Weight = 130, Color = emptyColor, Wraps = false });
        return slot.Add(new BoardSlot { Letter = letter, Character = character });
    }

    /// <summary>Its letter is the next one to find.</summary>
    public void Mark() => Letter.Get<Label>()!.Color = nextColor;

    /// <summary>The letter stands exactly where the pale one was.</summary>
    public void ShowFill(Color color)
    {
        var label = Letter.Get<Label>()!;
        var look = LetterLabels.Make(Character.name, label.Size * LetterLabels.CapitalShare, color);
        (label.Color, label.OutlineColor, label.OutlineWidth, label.ShadowColor, label.ShadowOffset, label.Weight) =
            (look.Color, look.OutlineColor, look.OutlineWidth, look.ShadowColor, look.ShadowOffset, look.Weight);
        Letter.Scale = new(1.3f);
        Letter.ScaleTo(1, PulsateDurationSeconds, Ease.OutBack).Play();
    }

    /// <summary>The letter hops as it is named.</summary>
    public void Pulsate()
    {
        var rect = Letter.Rect!;
        Motion.Of(PulsateDurationSeconds, Ease.Linear, t => rect.Offset = new(0, 4 * HopHeight * t * (1 - t)), Letter).Play(ref hopTween);
    }
}
