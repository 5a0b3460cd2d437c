/*
 * Boils a picture down to 32 points, the farthest seen pixel in each direction from its middle,
 * and uses such points to turn pieces on a plate apart. TurnApart reads each different picture
 * once, lays its outline over the pieces with Place, and lets GapAround measure how near the
 * neighbours are. Angles are tried against the shared array of placed outlines, and reach the
 * nodes at the very end.
 */
namespace Activities.CountingBites;

/// <summary>What is seen of a food, as corners around the middle of its picture. So long ones can be turned out of each other's way.</summary>
internal sealed class FoodOutline
{
    private const int Corners = 32;
    private const int Turns = 16;
    private const int Rounds = 3;
    private const float EnoughGap = 0.22f; // world units; with more room any angle is good
    private const float Neighbourhood = 2.6f;
    private const byte Seen = 128;

    /// <summary>
    /// A direction in which no pixel is seen keeps (0, 0), the middle of the picture.
    /// </summary>
    private readonly Vector2[] corners = new Vector2[Corners]; // in shares of the picture

    public FoodOutline(Sprite sprite)
    {
        var pixels = Drawings.ReadPixels(sprite);
        for (var y = 0; y < pixels.Height; y++)
        {
            for (var x = 0; x < pixels.Width; x++)
            {
                if (pixels.Bytes[4 * (y * pixels.Width + x) + 3] < Seen)
                    continue;
                // Rows count downwards but y points up, so it is flipped; the half aims at the
                // middle of the pixel. In a picture 100 wide, column 0 becomes -0.495.
                var place = new Vector2((x + 0.5f) / pixels.Width - 0.5f, 0.5f - (y + 0.5f) / pixels.Height);
                // Atan2 also gives negative angles, so a whole turn is added before the remainder.
                // Straight down is -0.25 turns, so 0.75 * 32 = 24; straight right is 1 * 32 = 32,
                // which wraps to 0.
                ref var corner = ref corners[(int)((MathF.Atan2(place.Y, place.X) / MathF.Tau + 1) * Corners) % Corners];
                if (place.LengthSquared() > corner.LengthSquared())
                    corner = place;
            }
        }
    }

    /// <summary>Each stays where it is, and is turned until its neighbours have room.</summary>
    public static void TurnApart(IReadOnlyList<Ingredient> pieces)
    {
        var outlines = pieces.Select(static piece => piece.SpriteRenderer.Sprite!).Distinct().ToDictionary(static sprite => sprite, static sprite => new FoodOutline(sprite));
        var angles = pieces.Select(static piece => piece.Node.WorldAngle).ToArray();
        var placed = pieces.Select((_, i) => Place(i, angles[i])).ToArray();
        for (var round = 0; round < Rounds; round++)
        {
            for (var i = 0; i < pieces.Count; i++)
            {
                var gap = GapAround(i, placed[i]);
                for (var turn = 1; turn < Turns && gap < EnoughGap; turn++)
                {
                    // Counted from the node's angle, which is untouched until the end, so steps
                    // don't add up over the rounds: turn 4 is 90 degrees from the start.
                    var angle = pieces[i].Node.WorldAngle + turn * 360f / Turns;
                    var turned = Place(i, angle);
                    var gapThen = GapAround(i, turned);
                    if (gapThen <= gap)
                        continue;
                    (gap, placed[i], angles[i]) = (gapThen, turned, angle);
                }
            }
        }
        for (var i = 0; i < pieces.Count; i++)
            pieces[i].Node.WorldAngle = angles[i];

        Vector2[] Place(int piece, float angle)
        {
            var node = pieces[piece].Node;
            var way = Matrix3x2.CreateScale(pieces[piece].SpriteRenderer.Size!.Value * node.Scale.X)
                * Matrix3x2.CreateRotation(angle * Maths.DegreesToRadians)
                * Matrix3x2.CreateTranslation(node.WorldPosition.XY());
            return [.. outlines[pieces[piece].SpriteRenderer.Sprite!].corners.Select(corner => Vector2.Transform(corner, way))];
        }

        float GapAround(int piece, Vector2[] corners)
        {
            var gap = float.MaxValue;
            for (var i = 0; i < pieces.Count; i++)
            {
                if (i == piece || Vector2.Distance(pieces[i].Node.WorldPosition.XY(), pieces[piece].Node.WorldPosition.XY()) > Neighbourhood)
                    continue;
                foreach (var corner in corners)
                {
                    foreach (var other in placed[i])
                        gap = MathF.Min(gap, Vector2.DistanceSquared(corner, other));
                }
            }
            // Without a neighbour the gap stays huge, so the piece keeps its angle.
            return MathF.Sqrt(gap);
        }
    }
}
