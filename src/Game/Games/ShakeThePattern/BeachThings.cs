namespace Activities.ShakeThePattern;

/// <summary>Puts drawings on the beach, and lets them come and go.</summary>
internal static class BeachThings
{
    /// <summary>A child for each group. The thing stands on the joint of its first one.</summary>
    public static Node AddThing(this Node parent, DrawingName drawing, Vector3 at, float scale = 1, int order = 0)
    {
        var drawings = parent.Session.Get<Drawings>();
        var node = parent.Add(drawing.Path.Split('/')[^1], at);
        node.Scale = new(scale);
        Vector2? foot = null;
        foreach (var group in drawings.Groups(drawing))
        {
            var sprite = drawings.Part(drawing, group);
            foot ??= sprite.Offset;
            node.Add(group, ((sprite.Offset - foot.Value) / Sprite.PixelsPerUnit).WithZ(0)).Add(new SpriteRenderer { Sprite = sprite, Order = order });
        }
        return node;
    }

    public static Node Mirrored(this Node node)
    {
        node.Scale *= new Vector3(-1, 1, 1);
        return node;
    }

    /// <summary>Grows from nothing to the size that it was built with.</summary>
    public static void Pop(this Node node, float delay = 0, float seconds = 0.5f)
    {
        var size = node.Scale;
        node.Scale = Vector3.Zero;
        Motion.Sequence(Motion.Pause(delay), node.ScaleTo(size, seconds, Ease.OutBack)).Play();
    }

    public static void Shrink(this Node node, float delay = 0) =>
        Motion.Sequence(Motion.Pause(delay), node.ScaleTo(0, SlushieScenario.CloseSeconds, Ease.InBack)).Play();
}
