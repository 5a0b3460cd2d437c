namespace Activities.TeethCleaning;

/// <summary>Only as much of the paste is seen as has come out.</summary>
public sealed class PasteOnBristles : Component, IDrawScope
{
    private const float Longest = 9;

    /// <summary>In its picture's units, as is <see cref="End"/>.</summary>
    public required float Start { get; init; }

    public required float End { get; init; }

    public float Share
    {
        get;
        set
        {
            field = value;
            Node.Active = value > 0;
        }
    }

    /// <summary>The brush is seen from behind: the paste sticks out above it.</summary>
    public void TurnAway()
    {
        Node.Get<TreeRenderer>()!.Order = ToolBase.Order - 1;
        Node.GetBelow<SpriteRenderer>()!.Sprite = Art.Games.TeethCleaning.ToothbrushBrushingPaste;
    }

    void IDrawScope.BeginDraw(DrawList list)
    {
        var end = Share < 1 ? Maths.Lerp(Start, End, Share) : Longest;
        list.PushClip(new Rect(end - 2 * Longest, -3, 2 * Longest, 6).Transform(Node.WorldMatrix * list.View));
    }

    void IDrawScope.EndDraw(DrawList list) => list.PopClip();
}
