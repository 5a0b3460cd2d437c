/*
 * Draws its sprite as a grid of 6 by 3 cells instead of one quad. The triangle indices are shared,
 * while each picture refills its own corners from its bounds on every draw.
 */
namespace Zudadezadar.Gameplay.Police;

/// <summary>Reaches far beyond the screen. It is drawn in pieces, as software renderers distort triangles of such a size once they are turned.</summary>
internal sealed class LargePicture : SpriteRenderer
{
    private const int Columns = 6, Rows = 3;

    /// <summary>
    /// Each row has 7 corners, so the one above corner 0 is 7, and the first cell gives the
    /// triangles 0, 1, 8 and 0, 8, 7.
    /// </summary>
    private static readonly int[] triangles = [.. from row in Enumerable.Range(0, Rows)
                                                  from column in Enumerable.Range(0, Columns)
                                                  let first = row * (Columns + 1) + column
                                                  let above = first + Columns + 1
                                                  from corner in (int[])[first, first + 1, above + 1, first, above + 1, above]
                                                  select corner];

    private readonly Vertex[] corners = new Vertex[(Columns + 1) * (Rows + 1)];

    protected override void Draw(DrawList list)
    {
        var area = Bounds;
        for (var i = 0; i < corners.Length; i++)
        {
            // Corner 8 is column 1 of row 1, so its share is (1/6, 1/3); the texture's y runs the
            // other way and becomes 2/3.
            var share = new Vector2(i % (Columns + 1) / (float)Columns, i / (Columns + 1) / (float)Rows);
            corners[i] = new(area.Min + share * area.Size, share with { Y = 1 - share.Y }, uint.MaxValue);
        }
        list.Mesh(Sprite!.Picture, corners, triangles, Node.WorldMatrix, Color);
    }
}
