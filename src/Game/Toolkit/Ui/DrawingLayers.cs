namespace Utility;

/// <summary>Takes a drawing apart on a canvas, so that its groups can move.</summary>
public static class DrawingLayers
{
    /// <summary>One group where it lies in the drawing, whose middle is that of the frame above.</summary>
    /// <param name="scale">Of the whole drawing.</param>
    /// <param name="pivot">Around which it turns and grows, in shares of the group itself.</param>
    public static UiImage AddLayer(this Node parent, DrawingName drawing, string group, float scale, Vector2? pivot = null)
    {
        var sprite = parent.Session.Get<Drawings>().Sprite(drawing, group);
        var around = pivot ?? new(0.5f);
        var size = sprite.Size * scale;
        var layer = parent.AddUi(group, size, sprite.Offset * scale + size * (around - new Vector2(0.5f)), pivot: around);
        return layer.Add(new UiImage { Sprite = sprite, CatchesTouches = false });
    }
}
