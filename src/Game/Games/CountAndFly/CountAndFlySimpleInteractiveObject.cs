namespace Activities.CountAndFly;

/// <summary>Hay, a suitcase, a cloud: Wumbles wait on it to be taken along.</summary>
public sealed class CountAndFlySimpleInteractiveObject : CountAndFlyInteractiveNumberBase
{
    private const float Scale = 0.95f;
    private static readonly Vector2 middle = new(200, 150);
    private static readonly Vector2 number = new(200, 204);

    /// <param name="at">Where its number is.</param>
    /// <param name="mostInSum">Who stands on either side of a plus is of one size: all count the same.</param>
    public static CountAndFlySimpleInteractiveObject Add(Node parent, Vector2 at, CountAndFlySpriteWumblePositionPair look, int count, SimpleColorType color, bool isGrounded, int mostInSum = 0)
    {
        var node = parent.Add("Seat", at.WithZ(0));
        if (isGrounded)
            node.Add("Shadow", new(0, -0.8f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(4, 0.6f) });
        var floating = node.Add("Floating");
        var picture = floating.Add("Picture", Way(number, middle).WithZ(0));
        picture.Scale = new(Scale);
        picture.AddParts(look.Drawing, BackOrder, "back");
        picture.AddParts(look.Drawing, FrontOrder, "front");
        if (!isGrounded)
            floating.Add(new FloatingObject { FloatSettings = new() { MinAmplitude = 0.1f, MaxAmplitude = 0.16f, MinSpeed = 0.3f, MaxSpeed = 0.5f, FloatXAxis = false } });
        var circle = CountAndFlyEquationObject.Add(floating, "Number", Vector2.Zero, color, NumberOrder);
        circle.TryChangerNumberValue(count);
        return node.Add(new CountAndFlySimpleInteractiveObject
        {
            Seats = CountAndFlyWumbleSlotPositions.Waiting(count) with { WumbleScale = CountAndFlyWumbleSlotPositions.Waiting(Math.Max(count, mostInSum)).WumbleScale },
            WumbleParent = floating.Add("Wumbles", Way(number, new(middle.X, look.FeetY)).WithZ(0)),
            CountAndFlyEquationObject = circle,
        });
    }

    private static Vector2 Way(Vector2 from, Vector2 to) => new Vector2(to.X - from.X, from.Y - to.Y) * Scale / 100;
}
