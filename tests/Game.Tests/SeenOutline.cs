/*
 * Measures how strongly a thing's edge differs in colour from its background by painting the
 * session several times and comparing pixels. The constructor paints once with and once without
 * the things, then switches off the canvases and adds a wall that covers the world, with a copy
 * drawn over it. Measure points that copy at one thing, learns from two paintings which pixels are
 * its body, and compares the two stored pictures along the rim. The scene stays altered until
 * Dispose removes the wall and switches the canvases back on.
 */
using SkiaSharp;

namespace Wumbles.Game.Tests;

/// <summary>How well the outlines of things stand out from what lies behind them. Only the world is looked at, not what lies on canvases.</summary>
internal sealed class SeenOutline : IDisposable
{
    private const float Scale = 0.25f; // of the virtual screen
    private const int Sectors = 24;
    private const int RimWidth = 3; // a light rim belongs to the thing
    private const int BodyAlpha = 230; // less is its glow or its shadow
    private const int LeastPixels = 20;

    private readonly Session session;
    private readonly Node[] canvases;
    private readonly Wall wall;
    private readonly TreeCopy copy;
    private readonly SKColor[] seen;
    private readonly SKColor[] behind;
    private int width;

    /// <param name="things">All that will be asked for.</param>
    public SeenOutline(Session session, IReadOnlyCollection<Node> things)
    {
        this.session = session;
        seen = Paint();
        // All things go at once, so the background of one never contains another. They are
        // expected to be active beforehand, since all are switched on again below.
        foreach (var thing in things)
            thing.Active = false;
        behind = Paint();
        foreach (var thing in things)
            thing.Active = true;
        // Canvases go only after both pictures are painted, so that whatever they cover looks
        // equal in both and is left out. Remembering just the active ones keeps Dispose from
        // switching on others.
        canvases = [.. session.Scene.AllBelow<Canvas>().Concat(session.Kept.AllBelow<Canvas>()).Where(static canvas => canvas.Node.Active).Select(static canvas => canvas.Node)];
        foreach (var canvas in canvases)
            canvas.Active = false;
        wall = session.Scene.Add("Wall").Add(new Wall { Order = 10_000 });
        copy = wall.Node.Add("Copy").Add(new TreeCopy { Of = wall.Node, Order = 10_001 });
        wall.Node.Wake();
    }

    /// <returns>A distance between colours in CIELAB that three quarters of all directions reach; null if too little is seen.</returns>
    public float? Measure(Node thing)
    {
        copy.Of = thing;
        (copy.Node.Position, copy.Node.Scale, copy.Node.Angle) = (thing.WorldPosition, thing.WorldScale, thing.WorldAngle);
        wall.Color = Color.White;
        var onWhite = Paint();
        wall.Color = Color.Black;
        var onBlack = Paint();
        var body = new bool[seen.Length];
        var (count, sum) = (0, Vector2.Zero);
        for (var i = 0; i < body.Length; i++)
        {
            // An opaque pixel has the same green on white and on black, which gives 255; a fully
            // transparent one gives 255 - 255 + 0 = 0, and a half transparent one about 128.
            body[i] = 255 - onWhite[i].Green + onBlack[i].Green > BodyAlpha;
            if (!body[i])
                continue;
            count++;
            sum += Place(i);
        }
        var best = new float?[Sectors];
        for (var i = 0; i < body.Length; i++)
        {
            if (!body[i] || !IsAtRim(i) || seen[i] == behind[i]) // equal where something covers it
                continue;
            var way = Place(i) - sum / count;
            // Atan2 / Tau lies within -0.5 to 0.5, so adding 1 keeps it positive before the
            // remainder. Straight right gives 1 * 24 % 24 = 0, and a quarter turn backwards 0.75 *
            // 24 = 18.
            var sector = (int)((MathF.Atan2(way.Y, way.X) / MathF.Tau + 1) * Sectors) % Sectors;
            best[sector] = MathF.Max(best[sector] ?? 0, Vector3.Distance(Lab(seen[i]), Lab(behind[i])));
        }
        var known = best.OfType<float>().Order().ToArray();
        // Sorted upwards, so with all 24 sectors known it returns known[6], which 18 of them
        // reach. With fewer than 12 sectors the value would speak for too little of the outline.
        return count < LeastPixels || known.Length < Sectors / 2 ? null : known[known.Length / 4];

        Vector2 Place(int i) => new(i % width, i / width);

        bool IsAtRim(int i)
        {
            foreach (var step in (int[])[-1, 1, -width, width])
            {
                var next = i + step * RimWidth;
                if (next >= 0 && next < body.Length && !body[next])
                    return true;
            }
            return false;
        }
    }

    public void Dispose()
    {
        wall.Node.DestroyNow();
        foreach (var canvas in canvases)
            canvas.Active = true;
    }

    private SKColor[] Paint()
    {
        using var picture = PngPainter.Paint(session, Scale);
        width = picture.Width;
        return picture.Pixels;
    }

    /// <summary>
    /// Divides by the white point, so that white has x = y = z = 1 and becomes (100, 0, 0). Plain
    /// distances between the results then stand for differences in colour.
    /// </summary>
    private static Vector3 Lab(SKColor color)
    {
        var (r, g, b) = (Linear(color.Red), Linear(color.Green), Linear(color.Blue));
        var x = Curve((0.4124f * r + 0.3576f * g + 0.1805f * b) / 0.9505f);
        var y = Curve(0.2126f * r + 0.7152f * g + 0.0722f * b);
        var z = Curve((0.0193f * r + 0.1192f * g + 0.9505f * b) / 1.089f);
        return new(116 * y - 16, 500 * (x - y), 200 * (y - z));

        static float Linear(byte value) => MathF.Pow(value / 255f, 2.2f);

        static float Curve(float t) => t > 0.008856f ? MathF.Cbrt(t) : 7.787f * t + 16 / 116f;
    }

    /// <summary>Hides the whole world.</summary>
    private sealed class Wall : Renderer
    {
        /// <summary>
        /// Follows the camera, so the wall lies behind the copy wherever the view is.
        /// </summary>
        public override Rect Bounds => Rect.Around(Session.MainCamera!.WideView.Center, new(100, 100));

        protected override void Draw(DrawList list) => list.Quad(null, default, Bounds, Matrix3x2.Identity, Color);
    }
}
