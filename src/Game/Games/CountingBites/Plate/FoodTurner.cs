/*
 * Turns pieces in place so that the outlines of neighbours don't crowd each other. In three
 * rounds, a piece with a gap below 0.22 tries up to 15 other angles and takes one when its gap
 * grows. The pieces influence each other through the placed outlines, where a better one replaces
 * the old at once; the nodes get their angles last.
 */
namespace Activities.CountingBites;

/// <summary>Long foods are turned out of each other's way.</summary>
internal static class FoodTurner
{
    private const int Turns = 16;
    private const int Rounds = 3;
    private const float EnoughGap = 0.22f; // world units; with more room any angle is good
    private const float Neighbourhood = 2.6f;

    /// <summary>Each stays where it is, and is turned until its neighbours have room.</summary>
    public static void TurnApart(IReadOnlyList<Ingredient> pieces)
    {
        var angles = pieces.Select(static piece => piece.Node.WorldAngle).ToArray();
        var placed = pieces.Select((_, i) => Place(i, angles[i])).ToArray();
        for (var round = 0; round < Rounds; round++)
        {
            for (var i = 0; i < pieces.Count; i++)
            {
                var gap = GapAround(i, placed[i]);
                // Stops at the first angle with enough room; failing that, the best one found
                // stands.
                for (var turn = 1; turn < Turns && gap < EnoughGap; turn++)
                {
                    var angle = pieces[i].Node.WorldAngle + turn * 360f / Turns;
                    var turned = Place(i, angle);
                    var gapThen = GapAround(i, turned);
                    // An equal gap is no gain, so the earlier angle stays.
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
            // The order matters: sized first, then turned about its own middle, then moved to its
            // place. Moved before turning, it would swing around the world's origin.
            var way = Matrix3x2.CreateScale(pieces[piece].SpriteRenderer.Size!.Value * node.Scale.X)
                * Matrix3x2.CreateRotation(angle * Maths.DegreesToRadians)
                * Matrix3x2.CreateTranslation(node.WorldPosition.XY());
            return [.. PictureOutline.Of(pieces[piece].SpriteRenderer.Sprite!).Select(corner => Vector2.Transform(corner, way))];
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
                    // Squared distances compare the same, so one root at the end is enough.
                    foreach (var other in placed[i])
                        gap = MathF.Min(gap, Vector2.DistanceSquared(corner, other));
                }
            }
            return MathF.Sqrt(gap);
        }
    }
}
