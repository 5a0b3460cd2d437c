namespace Wumbles.Engine;

/// <summary>Drawings that are cut into parts.</summary>
public static class DrawingParts
{
    /// <summary>
    /// Shows a drawing by its parts: a child for each group, named like it, back to front, each turning about its joint. Those that the
    /// drawing hides are switched off.
    /// </summary>
    /// <param name="order">The <see cref="Renderer.Order"/> of all of them.</param>
    /// <param name="only">Some of the groups; all if none is named.</param>
    public static Node AddParts(this Node node, DrawingName drawing, int order = 0, params string[] only)
    {
        var drawings = node.Session.Get<Drawings>();
        foreach (var group in only.Length > 0 ? only : drawings.Groups(drawing))
        {
            var sprite = drawings.Part(drawing, group);
            var place = sprite.Offset / Sprite.PixelsPerUnit;
            var part = node.Add(group, new(place, 0));
            part.Add(new SpriteRenderer { Sprite = sprite, Order = order });
            part.Active = !drawings.IsHidden(drawing, group);
        }
        return node;
    }

    /// <summary>The part of this name that <see cref="AddParts"/> has made.</summary>
    public static Node Part(this Node node, string group) => node.Child(group)
        ?? throw new KeyNotFoundException($"{node.Path} has no part '{group}', only {string.Join(", ", node.Children.Select(child => child.Name))}.");
}
