namespace Zudadezadar.Gameplay.Shared;

/// <summary>A drawing bent along a way, such as a cable, a hose or a jet of water.</summary>
public abstract class Ribbon : Renderer, IUsesPictures
{
    private const int Pieces = 32;

    private static readonly int[] triangles = [.. Enumerable.Range(0, Pieces).SelectMany(static i => (int[])[2 * i, 2 * i + 1, 2 * i + 2, 2 * i + 1, 2 * i + 3, 2 * i + 2])];

    private readonly Vertex[] corners = new Vertex[2 * (Pieces + 1)];

    /// <summary>It lies along the way, and one end of it is as good as the other.</summary>
    public required Sprite Sprite { get; init; }

    public float Width { get; init; } = 0.3f;

    public override Rect Bounds => Rect.Everywhere;

    /// <summary>Where it lies now, in the world.</summary>
    public Rect Area
    {
        get
        {
            var area = Rect.Around(PlaceAt(0), new(Width));
            for (var i = 1; i <= Pieces; i++)
                area = area.Union(Rect.Around(PlaceAt(i / (float)Pieces), new(Width)));
            return area.Transform(Node.WorldMatrix);
        }
    }

    public void ListPictures(PictureNeeds needs) => needs.Add(Sprite);

    /// <summary>Which point of the drawing lies nearest: its share from the upper left corner, and the size of the whole drawing there.</summary>
    /// <param name="place">In its object's units.</param>
    public (Vector2 Share, Vector2 Size) Find(Vector2 place)
    {
        var (nearest, share, length) = (float.MaxValue, Vector2.Zero, 0f);
        var side = PlaceAt(1).X < PlaceAt(0).X ? -1 : 1;
        for (var i = 0; i < Pieces; i++)
        {
            var (start, end) = (PlaceAt(i / (float)Pieces), PlaceAt((i + 1) / (float)Pieces));
            var way = end - start;
            length += way.Length();
            // Beyond its ends it goes on, or what lies there would count as the end itself.
            var along = Vector2.Dot(place - start, way) / MathF.Max(way.LengthSquared(), 1e-8f);
            along = Math.Clamp(along, i == 0 ? float.MinValue : 0, i == Pieces - 1 ? float.MaxValue : 1);
            var distance = Vector2.Distance(place, start + way * along);
            if (distance >= nearest)
                continue;
            nearest = distance;
            var above = side * MathF.Sign(way.X * (place.Y - start.Y) - way.Y * (place.X - start.X));
            share = new((i + along) / Pieces, 0.5f - above * distance / Width);
        }
        return (share, new(length, Width));
    }

    /// <param name="share">Of the way, from 0 to 1.</param>
    /// <returns>In its object's units.</returns>
    protected abstract Vector2 PlaceAt(float share);

    /// <summary>Times its width.</summary>
    protected virtual float ThicknessAt(float share) => 1;

    protected override void Draw(DrawList list)
    {
        var (before, place) = (PlaceAt(0), PlaceAt(0));
        var side = PlaceAt(1).X < place.X ? -1 : 1; // its light comes from above
        for (var i = 0; i <= Pieces; i++)
        {
            var share = i / (float)Pieces;
            var next = i < Pieces ? PlaceAt((i + 1) / (float)Pieces) : place;
            var along = next - before;
            var across = along.LengthSquared() < 1e-8f ? Vector2.UnitY : Vector2.Normalize(new(-along.Y, along.X));
            across *= side * Width * ThicknessAt(share) / 2;
            var u = Sprite.Uv.X + Sprite.Uv.Width * share;
            corners[2 * i] = new(place + across, new(u, Sprite.Uv.Y), uint.MaxValue);
            corners[2 * i + 1] = new(place - across, new(u, Sprite.Uv.Top), uint.MaxValue);
            (before, place) = (place, next);
        }
        list.Mesh(Sprite.Picture, corners, triangles, Node.WorldMatrix, Color, material: Material);
    }
}
