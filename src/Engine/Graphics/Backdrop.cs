using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// A background that fills every window and keeps its scale, so that things still stand on it: where the window has
/// room beside the screen, the picture goes on as in a mirror; above and below it, its last row does.
/// </summary>
public sealed class Backdrop : SpriteRenderer
{
    private const float InsidePixels = 1.5f; // the very edge is see-through
    private const float ForShakes = 0.5f; // a camera that is shaken looks over the edge

    /// <summary>Ground that is looked down on: above and below it, it goes on as in a mirror, too.</summary>
    public bool IsSeenFromAbove { get; init; }

    /// <summary>Others stand above and below it.</summary>
    public bool SidesOnly { get; init; }

    /// <summary>Others stand beside it.</summary>
    public bool HeightOnly { get; init; }

    public override Rect Bounds
    {
        get
        {
            var (picture, room) = (base.Bounds, Room);
            return new(picture.X - room.X, picture.Y - room.Y, picture.Width + 2 * room.X, picture.Height + 2 * room.Y);
        }
    }

    /// <summary>How far it goes on, in world units.</summary>
    private Vector2 Room => Vector2.Min(Session.Screen.Margin / Engine.Sprite.PixelsPerUnit + new Vector2(ForShakes), base.Bounds.Size) * new Vector2(HeightOnly ? 0 : 1, SidesOnly ? 0 : 1);

    protected internal override void Draw(DrawList list)
    {
        if (Sprite == null)
            return;
        var (picture, room) = (base.Bounds, Room);
        var share = new Vector2(room.X / picture.Width, IsSeenFromAbove ? room.Y / picture.Height : 0);
        var inside = new Vector2(InsidePixels / Sprite.Picture.Width, InsidePixels / Sprite.Picture.Height);
        for (var x = -1; x <= 1; x++)
        {
            for (var y = -1; y <= 1; y++)
            {
                if ((y != 0 && SidesOnly) || (x != 0 && HeightOnly))
                    continue;
                var (left, width, u, uWidth) = Side(x, picture.X, picture.Width, room.X, share.X, inside.X);
                var (low, height, v, vHeight) = Side(-y, -picture.Top, picture.Height, room.Y, share.Y, inside.Y); // pictures count from the top
                list.Quad(Sprite.Picture, new(u, v, uWidth, vHeight), new(left, -low - height, width, height), Node.WorldMatrix, Color, Blend, Material);
            }
        }
    }

    private static (float Start, float Length, float Uv, float UvLength) Side(int side, float start, float length, float room, float share, float inside) => side switch
    {
        < 0 => (start - room, room, inside + share, -share),
        > 0 => (start + length, room, 1 - inside, -share),
        _ => (start, length, inside, 1 - 2 * inside),
    };
}
