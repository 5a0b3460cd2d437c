namespace Utility.UI;

/// <summary>A coloured sheet over the whole screen with a hole in the shape of an icon.</summary>
public sealed class LoadingSheet : Renderer, IPickable
{
    /// <summary>An icon is not solid: from this width on, a round hole that grows faster helps it to clear the screen.</summary>
    private const float RoundHoleFrom = 1800;

    private static readonly Vector2 thickness = new(13, -16);

    public Sprite? Hole { get; set; }

    /// <summary>In virtual pixels; 0 is closed.</summary>
    public float HoleWidth { get; set; }

    /// <summary>Nothing beneath is touched while the sheet moves.</summary>
    public bool CatchesTouches => true;

    public override Rect Bounds => Node.Rect!.Local;

    public bool IsUnder(Vector2 point) => true;

    protected override void Draw(DrawList list)
    {
        var matrix = Node.WorldMatrix;
        if (HoleWidth <= 0 || Hole == null)
        {
            list.Quad(null, default, Bounds, matrix, Color);
            return;
        }
        var edge = Color.Lerp(Color, Color.Hex("#3B2A4A"), 0.28f).WithAlpha(Color.A);
        var size = Hole.Size * (HoleWidth / Hole.Size.X);
        var inner = Rect.Around(Bounds.Center + thickness, size);
        list.BeginLayer();
        list.Quad(null, default, Bounds, matrix, Color);
        // The edge shows where the dark shape is not cut away by the one that lies a little lower.
        list.Quad(Hole.Picture, Hole.Uv, Rect.Around(Bounds.Center, size), matrix, edge);
        list.Quad(Hole.Picture, Hole.Uv, inner, matrix, Color.White, Blend.Erase);
        if (HoleWidth > RoundHoleFrom)
        {
            var disc = Session.Get<Drawings>().Sprite(Wumbles.Art.Particles.Dot);
            list.Quad(disc.Picture, disc.Uv, Rect.Around(Bounds.Center, new((HoleWidth - RoundHoleFrom) * 1.6f)), matrix, Color.White, Blend.Erase);
        }
        list.EndLayer();
    }
}
