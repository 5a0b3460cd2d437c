namespace Activities.ShakeThePattern;

/// <summary>Stands in the sand, where its rim looks over the counter. Empty cups fall in behind it.</summary>
public sealed class Bin : Component
{
    private const float Scale = 1.3f;
    private const float Height = 2;

    private Tween wobbling;

    /// <summary>What lies in it is drawn before the bin itself.</summary>
    public int InsideOrder => Get<SpriteRenderer>()!.Order - 1;

    public Vector3 Opening => Node.ToWorld(new(0, Height, 0));

    public Vector3 Inside => Node.ToWorld(new(0, 0.3f, 0));

    public static Bin Add(Node parent, Vector3 at, int order)
    {
        var node = parent.Add("Bin", at);
        node.Scale = new(Scale);
        node.Add("Shadow", new(0, 0.1f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2, 0.4f), Order = order - 2 });
        node.Add(new SpriteRenderer { Sprite = (Sprite)Art.Games.ShakeThePattern.Bin with { Pivot = new(0.5f, 0.04f) }, Order = order });
        return node.Add(new Bin());
    }

    public void Wobble()
    {
        wobbling.Complete();
        wobbling = Node.PunchAngles(new(0, 0, 4), 0.6f, 5).Play();
    }
}
