namespace MainMap;

/// <summary>What a stretch of the landscape lies on.</summary>
public static class MapGround
{
    /// <summary>World units, a whole screen.</summary>
    public const float Width = 19.2f;

    /// <summary>By so much neighbouring pictures lie over each other: their soft edges would let the sky through.</summary>
    public static readonly Vector2 Seam = new(0.04f, 0.04f);

    private const float Bottom = -5.4f;
    private const int Order = -20;

    /// <summary>What stands further down is nearer.</summary>
    public static Vector3 Stand(float x, float y) => new(x, y, y);

    public static void Add(Node segment, DrawingName drawing)
    {
        Sprite picture = drawing;
        segment.Add("Ground", new(0, Bottom + picture.WorldSize.Y / 2, 0)).Add(new Backdrop { Sprite = picture, Size = picture.WorldSize + Seam, Order = Order, HeightOnly = true });
        if (drawing != Art.Map.GroundMeadow)
            return;
        var sails = segment.Add("Sails", new(5.4f, 0.53f, 0)).Add(new SpriteRenderer { Sprite = Art.Map.MillSails, Order = Order });
        sails.Node.TurnTo(-360, 14, Ease.Linear).Adorn();
    }
}
