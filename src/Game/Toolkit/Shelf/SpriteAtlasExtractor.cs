namespace Utility;

/// <summary>Takes a single group out of a drawing, as a picture of its own.</summary>
public static class SpriteAtlasExtractor
{
    /// <returns>Null, with a word in the log, if there is no such group.</returns>
    public static Picture? ExtractSpriteTexture(DrawingName spriteAtlas, string spriteName)
    {
        var drawings = Session.Current.Get<Drawings>();
        if (!drawings.Groups(spriteAtlas).Contains(spriteName))
        {
            Log.Error($"Sprite '{spriteName}' not found in the atlas.");
            return null;
        }
        if (drawings.Sprite(spriteAtlas, spriteName).Picture.Source?.Make(1) is not { } pixels)
        {
            Log.Error($"'{spriteAtlas.Path}' has no pixels to read.");
            return null;
        }
        var picture = new Picture(spriteName, pixels.Width, pixels.Height);
        picture.SetPixels(pixels);
        return picture;
    }
}
