namespace Activities.ShakeThePattern;

/// <summary>Stands in the sand, where its rim looks over the counter. Cups fall in behind it, empty ones and those that are dropped there.</summary>
public sealed class Bin : Component
{
    private const float Scale = 1.3f;
    private const float WideScale = 1.45f;
    private const float Height = 2;

    private Tween wobbling;
    private Tween widening;

    /// <summary>What lies in it is drawn before the bin itself.</summary>
    public int InsideOrder => Get<SpriteRenderer>()!.Order - 1;

    public Vector3 Opening => Node.ToWorld(new(0, Height, 0));

    public Vector3 Inside => Node.ToWorld(new(0, 0.3f, 0));

    public static Bin Add(Node parent, Vector3 at, int order, CupSlushHolder cup)
    {
        var node = parent.Add("Bin", at);
        node.Scale = new(Scale);
        node.Add("Shadow", new(0, 0.1f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2, 0.4f), Order = order - 2 });
        node.Add(new SpriteRenderer { Sprite = (Sprite)Art.Games.ShakeThePattern.Bin with { Pivot = new(0.5f, 0.04f) }, Order = order });
        var bin = node.Add(new Bin());
        // Up to where a cup would be held over it.
        node.Add(new BoxCollider { Offset = new(0, 1.5f), Size = new(2.4f, 3), CatchesTouches = false });
        node.Add(new DropTarget
        {
            Accepts = thing => thing == cup && cup.CurrentSlotFillAmount > SlotFillAmount.None,
            Entered = (_, isAccepted) => bin.WaitFor(cup, isAccepted),
            Left = _ => bin.WaitFor(cup, isNear: false),
        });
        return bin;
    }

    public void Wobble()
    {
        wobbling.Complete();
        wobbling = Node.PunchAngles(new(0, 0, 4), 0.6f, 5).Play();
    }

    /// <summary>It opens a little wider for a cup that comes near.</summary>
    private void WaitFor(CupSlushHolder cup, bool isNear)
    {
        cup.IsOverBin = isNear;
        Node.ScaleTo(isNear ? WideScale : Scale, 0.2f, Ease.OutBack).Play(ref widening);
    }
}
