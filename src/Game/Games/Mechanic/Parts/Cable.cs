/*
 * Draws a cubic Bézier curve from its node's origin to End, as a flat strip of 32 pieces. Draw
 * reckons the corners anew at each call, so the strip follows End, while the triangles between
 * them stay the same.
 */
namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>From a socket to whatever is carried about, in a soft bow.</summary>
public sealed class Cable : Renderer, IUsesPictures
{
    private const int Pieces = 32;
    private const float Width = 0.3f;

    /// <summary>
    /// Piece i lies between corner pairs i and i + 1, as two triangles: piece 0 takes corners 0, 1,
    /// 2 and 1, 3, 2.
    /// </summary>
    private static readonly int[] triangles = [.. Enumerable.Range(0, Pieces).SelectMany(static i => (int[])[2 * i, 2 * i + 1, 2 * i + 2, 2 * i + 1, 2 * i + 3, 2 * i + 2])];

    private readonly Vertex[] corners = new Vertex[2 * (Pieces + 1)];

    /// <summary>One end of its drawing is as good as the other.</summary>
    public required Sprite Sprite { get; init; }

    public required Node End { get; init; }

    /// <summary>How it leaves the socket.</summary>
    public required Vector2 Way { get; init; }

    public override Rect Bounds => Rect.Everywhere;

    public void ListPictures(PictureNeeds needs) => needs.Add(Sprite);

    protected override void Draw(DrawList list)
    {
        var end = Node.ToLocal(End.WorldPosition).XY();
        // The point lies 3.2 above End in End's own space, so the cable's arrival turns with
        // whatever is carried.
        var up = Node.ToLocal(End.ToWorld(new(0, 3.2f, 0))).XY();
        for (var i = 0; i <= Pieces; i++)
        {
            var t = i / (float)Pieces;
            var (a, b, c) = (Vector2.Lerp(default, Way, t), Vector2.Lerp(Way, up, t), Vector2.Lerp(up, end, t));
            var (d, e) = (Vector2.Lerp(a, b, t), Vector2.Lerp(b, c, t));
            var along = Vector2.Normalize(e - d);
            // Where the curve runs left the sideways vector would point down; the sign turns it up
            // again, so along (-1, 0) gives (0, 0.15).
            var across = new Vector2(-along.Y, along.X) * (along.X < 0 ? -1 : 1) * Width / 2; // its light comes from above
            var place = Vector2.Lerp(d, e, t);
            var u = Sprite.Uv.X + Sprite.Uv.Width * t;
            corners[2 * i] = new(place + across, new(u, Sprite.Uv.Y), uint.MaxValue);
            corners[2 * i + 1] = new(place - across, new(u, Sprite.Uv.Top), uint.MaxValue);
        }
        list.Mesh(Sprite.Picture, corners, triangles, Node.WorldMatrix, Color);
    }
}
