/*
 * Shows one character of the word on the board, at first in the colour for an empty slot. Fill
 * gives the letter its collected look, and Hop makes it jump. Both animate the letter's node, a
 * child of the slot, so the slot's picture stays still.
 */
namespace Activities.JumpAndSpell;

/// <summary>A letter's place on the board.</summary>
public sealed class BoardSlot : Component
{
    private const float HopHeight = 46;

    private Tween hopTween;

    public required Node Letter { get; init; }

    public required char Character { get; init; }

    public static BoardSlot Add(Node board, char character, float size, Vector2 at, Color emptyColor)
    {
        var slot = board.AddUi("Slot", new(size), at);
        slot.Add(new UiImage { Sprite = Art.Games.JumpAndSpell.Slot, CatchesTouches = false });
        var letter = slot.AddUi("Letter", new(size * 1.6f));
        letter.Add(new Label { Text = $"{character}", Size = size * 0.95f, Weight = 130, Color = emptyColor, Wraps = false });
        return slot.Add(new BoardSlot { Letter = letter, Character = character });
    }

    public void Fill(Color color)
    {
        // The label made here serves only as a pattern: its colours, outline, shadow and weight
        // are copied, while text and size stay as Add set them.
        var label = Letter.Get<Label>()!;
        var look = LetterLabels.Make($"{Character}", label.Size * 0.7f, color);
        (label.Color, label.OutlineColor, label.OutlineWidth, label.ShadowColor, label.ShadowOffset, label.Weight) =
            (look.Color, look.OutlineColor, look.OutlineWidth, look.ShadowColor, look.ShadowOffset, look.Weight);
        Letter.PunchScale(new(0.3f, 0.3f, 0), 0.4f, 4).Play();
    }

    public void Hop()
    {
        var rect = Letter.Rect!;
        // A parabola that is zero at both ends and highest halfway: at t = 0.5, 4 * 46 * 0.25
        // gives the full 46.
        Motion.Of(0.4f, Ease.Linear, t => rect.Offset = new(0, 4 * HopHeight * t * (1 - t)), Letter).Play(ref hopTween);
        Letter.PunchScale(new(0.2f, 0.2f, 0), 0.4f, 3).Play();
    }
}
