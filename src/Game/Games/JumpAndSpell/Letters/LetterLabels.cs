namespace Activities.JumpAndSpell;

/// <summary>A letter in the game's own strokes, with a white rim and a plum lip.</summary>
public static class LetterLabels
{
    /// <summary>The height of a capital in a label's size.</summary>
    public const float CapitalShare = 0.7f;

    private static readonly Color lip = Palette.PlumShade;

    /// <param name="size">The height of the capital, in virtual pixels.</param>
    public static Label Make(string letter, float size, Color color, int order = 0) => new()
    {
        Text = letter,
        Size = size / CapitalShare,
        Weight = 150,
        Spacing = 65, // or its rim would lie on the letter beside it
        Color = color,
        OutlineColor = Color.White,
        OutlineWidth = 110,
        ShadowColor = lip,
        ShadowOffset = new(0, -size * 0.07f),
        Order = order,
    };
}
