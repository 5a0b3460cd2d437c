using Pictures = Wumbles.Art.Games.CountAndFly;

namespace Activities.CountAndFly;

/// <summary>An empty circle: here belongs the number that nobody knows yet.</summary>
public sealed class NumberPlace : Component
{
    private Tween breathing;
    private Tween growing;

    public required Node Usual { get; init; }

    /// <summary>While somebody brings a number.</summary>
    public required Node Near { get; init; }

    public static NumberPlace Add(Node parent, Vector2 at, int order)
    {
        var node = parent.Add("Place", at.WithZ(0));
        node.Scale = new(CountAndFlyEquationObject.Scale);
        var (usual, near) = (node.Add("Usual"), node.Add("Near"));
        usual.Add(new SpriteRenderer { Sprite = Pictures.NumberPlace, Order = order });
        near.Add(new SpriteRenderer { Sprite = Pictures.NumberPlaceNear, Order = order });
        near.Active = false;
        return node.Add(new NumberPlace { Usual = usual, Near = near });
    }

    /// <summary>Whichever number is held over it.</summary>
    public void Welcome(bool isOver) => Node.ScaleTo(CountAndFlyEquationObject.Scale * (isOver ? 1.16f : 1), 0.15f, Ease.OutBack).Play(ref growing);

    public void Expect(bool isComing)
    {
        Usual.Active = !isComing;
        Near.Active = isComing;
        breathing.Stop();
        Near.Scale = Vector3.One;
        if (isComing)
            breathing = Near.ScaleTo(1.08f, 0.4f, Ease.InOutSine).Loop(Cycle.Yoyo);
    }
}
