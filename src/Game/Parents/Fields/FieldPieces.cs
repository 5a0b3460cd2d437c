/*
 * Puts a typing field together on one node: the frame picture, up to two marks, the TextField and
 * last the FieldFrame, which needs both the field and its picture.
 */
namespace Wumbles.Parents;

/// <summary>Builds the fields that parents type into.</summary>
internal static class FieldPieces
{
    private const float MarkSize = 64;

    /// <param name="icon">At the left end: what belongs here.</param>
    /// <param name="mark">At the right end.</param>
    public static TextField AddField(this Node card, string name, Vector2 at, string placeholder = "", DrawingName? icon = null, DrawingName? mark = null, bool isPassword = false, int maxLength = 200, Vector2? size = null, bool hasLines = false)
    {
        var node = card.AddUi(name, size ?? new(774, 118), at);
        var frame = node.Add(new UiImage { Sprite = Art.Ui.InputField });
        if (icon is { } left)
            AddMark(node, left, 0, 62);
        if (mark is { } right)
            AddMark(node, right, 1, -66);
        // The padding keeps the text off the marks: 108 instead of 40 on the left with an icon,
        // 112 instead of 40 on the right with a mark or for a password, whose right end stays free
        // even without one.
        var field = node.Add(new TextField
        {
            Placeholder = placeholder,
            IsPassword = isPassword,
            MaxLength = maxLength,
            HasLines = hasLines,
            TakesTab = false,
            Size = 50,
            Padding = new(icon == null ? 40 : 108, hasLines ? 30 : 14, mark == null && !isPassword ? 40 : 112, hasLines ? 30 : 14),
        });
        node.Add(new FieldFrame { Field = field, Frame = frame });
        return field;
    }

    /// <summary>
    /// The side is 0 for the left edge and 1 for the right, and the offset counts from there, so a
    /// right-hand mark needs a negative one.
    /// </summary>
    private static void AddMark(Node field, DrawingName drawing, float side, float at) =>
        field.AddUi("Mark", new(MarkSize), new(at, 0), new(side, 0.5f)).Add(new UiImage { Sprite = drawing, CatchesTouches = false });
}
