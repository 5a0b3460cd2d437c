namespace Activities.RozivedArad;

/// <summary>A letter as it is painted on shells, with a darker edge below.</summary>
internal static class EggLetters
{
    private const float Size = 186; // in the egg's frame
    private const float WideLetters = 0.86f; // M and W would reach over the shell's edge
    private const float Shade = 0.8f;

    private static readonly Vector3 place = new(-0.03f, -0.17f, 0);

    public static Label Add(Node egg, int order = 0) => egg.Add("Letter", place).Add(new Label { Size = Size, Weight = 185, Order = order, ShadowOffset = new(4.5f, -5.5f) });

    public static void Write(this Label label, LetterName letter, Color color)
    {
        label.Text = letter.ToString();
        label.Color = color;
        label.ShadowColor = new(color.R * Shade, color.G * Shade, color.B * Shade);
        label.Size = letter is LetterName.M or LetterName.W ? Size * WideLetters : Size;
    }
}
