namespace Zudadezadar.Gameplay.Shared;

/// <summary>Puts drawings where their mock-ups have them: places count in pixels from the upper left corner of the screen.</summary>
public static class Props
{
    public static Vector3 At(float x, float y) => new((x - 960) / Sprite.PixelsPerUnit, (540 - y) / Sprite.PixelsPerUnit, 0);

    /// <summary>A soft shadow on the ground.</summary>
    public static Node PutShadow(this Node parent, Vector3 middle, float width, int order)
    {
        var shadow = parent.Add("Shadow", middle);
        shadow.Add(new GroundShadow { Sprite = Wumbles.Art.Shadow, Size = new(width, width * 0.18f), Order = order });
        return shadow;
    }

    /// <param name="pivot">The point of the drawing, in its own pixels, that lies there and about which it turns; the middle if left out.</param>
    public static Node Put(this Node parent, DrawingName drawing, float x, float y, float scale = 1, int order = 0, Vector2? pivot = null, float angle = 0)
    {
        var sprite = parent.Session.Get<Drawings>().Sprite(drawing);
        if (pivot is { } point)
            sprite = sprite with { Pivot = new(point.X / sprite.Size.X, 1 - point.Y / sprite.Size.Y) };
        var node = parent.Add(drawing.Path[(drawing.Path.LastIndexOf('/') + 1)..], At(x, y));
        node.Scale = new(scale);
        node.Angle = -angle;
        node.Add(new SpriteRenderer { Sprite = sprite, Order = order });
        return node;
    }

    /// <summary>What the child has done with leaves over the lower edge.</summary>
    public static IPlayerAnimation Sink(this Node things) =>
        new ObjectDisappearToSideFunctionality { CurrentObject = things, MovementDirection = CameraBorder.Bottom, EaseType = Ease.InSine };

    /// <summary>Shows the last layer of a background once more, as a table behind which somebody stands.</summary>
    public static Node AddTable(this Node room, DrawingName backdrop, int order)
    {
        var drawings = room.Session.Get<Drawings>();
        var sprite = drawings.Sprite(backdrop, drawings.Groups(backdrop).Last());
        var table = room.Add("Table", new(sprite.Offset / Sprite.PixelsPerUnit, 0));
        table.Add(new Backdrop { Sprite = sprite, Order = order, SidesOnly = true }); // below the screen the background goes on by itself
        return table;
    }
}
