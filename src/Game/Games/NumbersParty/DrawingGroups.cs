namespace Activities.NumbersParty;

/// <summary>Drawings whose groups are shown one by one.</summary>
internal static class DrawingGroups
{
    /// <summary>A group at its place in the whole drawing, whose middle is the parent's.</summary>
    public static SpriteRenderer AddGroup(this Node parent, DrawingName drawing, string group, int order = 0)
    {
        var sprite = Session.Current.Get<Drawings>().Sprite(drawing, group);
        return parent.Add(group, (sprite.Offset / Sprite.PixelsPerUnit).WithZ(0)).Add(new SpriteRenderer { Sprite = sprite, Order = order });
    }
}
