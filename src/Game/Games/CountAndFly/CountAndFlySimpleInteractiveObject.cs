/*
 * Builds a seat for the Wumbles that wait beside a plus, with its number at the node's origin. Add
 * places picture, number and Wumbles under one floating node, so they move together, while a
 * shadow on the ground stays still. The seats are set out last, from the count and the larger
 * picture of the sum.
 */
namespace Activities.CountAndFly;

/// <summary>Hay, a suitcase, a cloud: Wumbles wait on it to be taken along.</summary>
public sealed class CountAndFlySimpleInteractiveObject : CountAndFlyInteractiveNumberBase
{
    private const float Scale = 0.95f;
    private static readonly Vector2 middle = new(200, 150);
    private static readonly Vector2 number = new(200, 204);

    /// <param name="at">Where its number is.</param>
    /// <param name="mostInSum">On the other side of the plus.</param>
    public static CountAndFlySimpleInteractiveObject Add(Node parent, Vector2 at, CountAndFlySpriteWumblePositionPair pair, int count, SimpleColorType color, bool isGrounded, int mostInSum = 0)
    {
        var node = parent.Add("Seat", at.WithZ(0));
        if (isGrounded)
            node.Add("Shadow", new(0, -0.8f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(4, 0.6f) });
        var floating = node.Add("Floating");
        // The picture's middle is (204 - 150) * 0.95 / 100 = 0.513 units above the number.
        var picture = floating.Add("Picture", Way(number, middle).WithZ(0));
        picture.Scale = new(Scale);
        picture.AddParts(pair.Sprite, BackOrder, "back");
        picture.AddParts(pair.Sprite, FrontOrder, "front");
        if (!isGrounded)
            floating.Add(new FloatingObject { FloatSettings = new() { MinAmplitude = 0.1f, MaxAmplitude = 0.16f, MinSpeed = 0.3f, MaxSpeed = 0.5f, FloatXAxis = false } });
        var circle = CountAndFlyEquationObject.Add(floating, "Number", Vector2.Zero, color, NumberOrder);
        circle.TryChangerNumberValue(count);
        var seat = node.Add(new CountAndFlySimpleInteractiveObject
        {
            WumbleParent = floating.Add("Wumbles", Way(number, new(middle.X, pair.FeetY)).WithZ(0)),
            CountAndFlyEquationObject = circle,
        });
        seat.TryConfigureWumblePositions(CountAndFlyWumbleSlotPositions.Waiting(count, mostInSum));
        return seat;
    }

    /// <summary>
    /// Includes Scale, because number and Wumbles hang beside the scaled picture, not in it, and
    /// would otherwise miss their places on it.
    /// </summary>
    private static Vector2 Way(Vector2 from, Vector2 to) => new Vector2(to.X - from.X, from.Y - to.Y) * Scale / 100;
}
