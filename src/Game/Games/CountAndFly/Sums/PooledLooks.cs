namespace Activities.CountAndFly;

internal static class PooledLooks
{
    /// <summary>Gives a thing the look of another drawing that is cut into the same parts.</summary>
    public static void Redraw(this Node picture, DrawingName drawing)
    {
        var drawings = picture.Session.Get<Drawings>();
        foreach (var part in picture.Children)
        {
            if (part.Get<SpriteRenderer>() is not { } renderer)
                continue; // what is written on it
            renderer.Sprite = drawings.Part(drawing, part.Name);
            part.Position = (renderer.Sprite.Offset / Sprite.PixelsPerUnit).WithZ(0);
        }
    }
}
