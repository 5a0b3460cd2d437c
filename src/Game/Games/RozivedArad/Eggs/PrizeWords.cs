/*
 * Sets a prize's three pieces of text side by side, centred on their node, with the current letter
 * coloured in each. Add builds the labels without text, Write fills and places them, and Pulse
 * swells the row from the scale that Write has chosen.
 */
namespace Activities.RozivedArad;

/// <summary>"F as in Fish", below the prize.</summary>
public sealed class PrizeWords : Component
{
    private const float Size = 172;
    private const float Space = 0.55f;
    private const float Widest = 15;
    private const float PrizeTextPunchScale = 1.1f;
    private const float PrizeTextScaleDuration = 0.375f;

    public required IReadOnlyList<Label> Labels { get; init; }

    public static PrizeWords Add(Node parent, Vector3 at, int order)
    {
        var node = parent.Add("Words", at);
        return node.Add(new PrizeWords
        {
            Labels = [.. Enumerable.Range(0, 3).Select(_ => node.Add("Word").Add(new Label
            {
                Order = order,
                Size = Size,
                Weight = 150,
                Color = Palette.PlumShade,
                OutlineColor = Color.White,
                OutlineWidth = 100,
                ShadowColor = Palette.PlumLight,
            }))],
        });
    }

    public void Write(RozivedAradGameplaySettings settings)
    {
        var width = Space * (Labels.Count - 1);
        for (var i = 0; i < Labels.Count; i++)
        {
            Labels[i].Text = StringTagInserter.InsertColorTagForPattern(settings.PrizeText[i], settings.Letter.ToString(), settings.TextHighlightColor);
            width += WidthOf(Labels[i]);
        }
        // Widths are measured unscaled, so a row of 20 units shrinks to 0.75 while one under 15
        // stays at 1.
        Node.Scale = new(MathF.Min(1, Widest / width));
        var x = -width / 2;
        foreach (var label in Labels)
        {
            // X is a label's centre: widths 4, 1 and 6 make 12.1 with the gaps, and the centres
            // fall on -4.05, -1 and 3.05.
            label.Node.X = x + WidthOf(label) / 2;
            x += WidthOf(label) + Space;
        }
    }

    /// <summary>
    /// Both targets are worked out before anything moves, so the second step leads back to the
    /// fitted scale.
    /// </summary>
    public void Pulse() => Motion.Sequence(
        Node.ScaleTo(Node.Scale * PrizeTextPunchScale, PrizeTextScaleDuration, Ease.InSine),
        Node.ScaleTo(Node.Scale, PrizeTextScaleDuration, Ease.OutSine)).Play();

    private static float WidthOf(Label label) => label.PreferredSize.X / Sprite.PixelsPerUnit;
}
