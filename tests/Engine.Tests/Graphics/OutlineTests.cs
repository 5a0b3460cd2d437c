/*
 * Checks that a DrawList covers the visible part of a picture with triangles and wastes little
 * area on the rest. The first test gives a picture an alpha shape, draws it and asks IsDrawn about
 * every pixel. The second enlarges and turns a quad far beyond the screen and checks that its
 * corners are cut back to the screen while the texture stays in place.
 */
namespace Wumbles.Engine.Tests.Graphics;

public class OutlineTests
{
    private const int Side = 200;

    private readonly DrawList list = new();

    public OutlineTests() => list.Clear(new(Side));

    [Theory]
    [InlineData("disc", 0.9f)]
    [InlineData("beam", 0.7f)]
    [InlineData("slanted line", 0.3f)]
    [InlineData("two corners", 0.6f)]
    [InlineData("small spot", 0.1f)]
    [InlineData("sheet", 1)]
    public void AllOfAShapeIsDrawnAndLittleElse(string shape, float most)
    {
        var bytes = new byte[Side * Side * 4];
        // Only alpha is filled in, the last of a pixel's four bytes, as it alone tells where the
        // shape is.
        for (var i = 0; i < Side * Side; i++)
            bytes[i * 4 + 3] = (byte)(IsIn(shape, i % Side, i / Side) ? 200 : 0);
        var picture = new Picture(shape, Side, Side);
        picture.SetPixels(PicturePixels.From(bytes, Side, Side));
        // The share starts at 1 and has a width of -1, so the picture is read from right to left.
        list.Quad(picture, new(1, 0, -1, 1), new(0, 0, Side, Side), Matrix3x2.Identity, Color.White); // mirrored
        var drawn = 0;
        for (var y = 0; y < Side; y++)
        {
            for (var x = 0; x < Side; x++)
            {
                // x is turned round by the mirroring, y because the picture's first row lies at
                // the bottom. The half aims at the middle of a pixel: x = 0 is looked up at 199.5.
                var isDrawn = IsDrawn(new(Side - x - 0.5f, Side - y - 0.5f));
                drawn += isDrawn ? 1 : 0;
                Assert.True(isDrawn || bytes[(y * Side + x) * 4 + 3] == 0, $"{x}, {y} is missing");
            }
        }
        // The limit leaves room for a coarse outline. The small spot has 39 * 39 = 1521 pixels and
        // may take up to 4000.
        Assert.InRange(drawn, 1, most * Side * Side);
    }

    /// <summary>Corners far outside would be painted wrongly now and then.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(30)]
    [InlineData(75)]
    public void OfAHugePictureOnlyWhatIsSeenIsDrawn(float angle)
    {
        // Nine times as large, the square reaches from -480 to 1320 across and from -960 to 840
        // down before it turns about the screen's middle.
        var matrix = Matrix3x2.CreateScale(9, new Vector2(60, 120)) * Matrix3x2.CreateRotation(angle * Maths.DegreesToRadians, new Vector2(100));
        list.Quad(null, new(0, 0, 1, 1), new(0, 0, Side, Side), matrix, Color.White);

        Assert.True(Matrix3x2.Invert(matrix, out var back));
        Assert.True(IsDrawn(new(1)) && IsDrawn(new(1, Side - 1)) && IsDrawn(new(Side - 1, 1)) && IsDrawn(new(Side - 1)));
        foreach (var corner in list.Vertices)
        {
            Assert.True(new Rect(0, 0, Side, Side).Grow(2).Contains(corner.Position), $"{corner}");
            // Takes a corner back to its place in the unscaled square. Its Uv must be that share,
            // with y turned round, or cutting the quad would have shifted the picture.
            var place = Vector2.Transform(corner.Position, back) / Side;
            Assert.True(Vector2.Distance(corner.Uv, place with { Y = 1 - place.Y }) < 0.001f, $"{corner}");
        }
    }

    private static bool IsIn(string shape, int x, int y) => shape switch
    {
        "disc" => Vector2.Distance(new(x, y), new(100)) < 95,
        "beam" => Math.Abs(x - 100) < 10 + y * 0.4f,
        "slanted line" => Math.Abs(x - y) < 8,
        "two corners" => x + 10 < 30 && y > 170 || x > 170 && y < 30,
        "small spot" => x is > 50 and < 90 && y is > 20 and < 60,
        _ => true,
    };

    /// <summary>
    /// A place is in a triangle if it lies on the same side of all three edges, whichever way round
    /// the corners go; a place on an edge counts. For the corners 0, 0 and 10, 0 and 0, 10 the
    /// place 2, 2 gives 20, 60 and 20.
    /// </summary>
    private bool IsDrawn(Vector2 place)
    {
        var corners = list.Vertices;
        var indices = list.Indices;
        for (var i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (corners[indices[i]].Position, corners[indices[i + 1]].Position, corners[indices[i + 2]].Position);
            var (p, q, r) = (Side(a, b), Side(b, c), Side(c, a));
            if (p >= 0 && q >= 0 && r >= 0 || p <= 0 && q <= 0 && r <= 0)
                return true;
        }
        return false;

        float Side(Vector2 from, Vector2 to) => (to.X - from.X) * (place.Y - from.Y) - (to.Y - from.Y) * (place.X - from.X);
    }
}
