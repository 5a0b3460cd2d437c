/*
 * Builds a seat once and dresses it anew for each sum. Add lays out the nodes with the number at
 * their origin; Init then swaps the drawing, moves the Wumbles to its height, chooses ground or
 * air, and sets rim, number and places. Picture, number and Wumbles hang on the floating node and
 * the shadow does not, so it stays put while they bob.
 */
namespace Activities.CountAndFly;

/// <summary>Hay, a suitcase, a cloud: Wumbles wait on it to be taken along.</summary>
public sealed class CountAndFlySimpleInteractiveObject : CountAndFlyInteractiveNumberBase
{
    private const float Scale = 0.95f;
    private static readonly Vector2 middle = new(200, 150);
    private static readonly Vector2 number = new(200, 204);

    public required Node Picture { get; init; }

    /// <summary>On the ground.</summary>
    public required Node Shadow { get; init; }

    public required FloatingObject FloatingObject { get; init; }

    /// <param name="look">Of any; they are all cut into the same parts.</param>
    public static CountAndFlySimpleInteractiveObject Add(Node parent, CountAndFlySpriteWumblePositionPair look)
    {
        var node = parent.Add("Seat");
        var shadow = node.Add("Shadow", new(0, -0.8f, 0));
        shadow.Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(4, 0.6f) });
        var floating = node.Add("Floating");
        var picture = floating.Add("Picture", Way(number, middle).WithZ(0));
        picture.Scale = new(Scale);
        picture.AddParts(look.Sprite, BackOrder, "back");
        picture.AddParts(look.Sprite, FrontOrder, "front");
        return node.Add(new CountAndFlySimpleInteractiveObject
        {
            Picture = picture,
            Shadow = shadow,
            FloatingObject = floating.Add(new FloatingObject { FloatSettings = new() { MinAmplitude = 0.1f, MaxAmplitude = 0.16f, MinSpeed = 0.3f, MaxSpeed = 0.5f, FloatXAxis = false } }),
            WumbleParent = floating.Add("Wumbles"),
            CountAndFlyEquationObject = CountAndFlyEquationObject.Add(floating, "Number", Vector2.Zero, NumberOrder),
        });
    }

    /// <param name="mostInSum">On the other side of the plus.</param>
    public void Init(CountAndFlySpriteWumblePositionPair pair, bool isGrounded, int count, SimpleColorType color, int mostInSum = 0)
    {
        Picture.Redraw(pair.Sprite);
        // A look brings its own FeetY, so this is worked out anew: with 180 the Wumbles stand (204
        // - 180) * 0.95 / 100 = 0.228 above the number.
        WumbleParent.Position = Way(number, new(middle.X, pair.FeetY)).WithZ(0);
        Shadow.Active = isGrounded;
        FloatingObject.IsFloating = !isGrounded;
        CountAndFlyEquationObject.TryChangeBorder(color);
        CountAndFlyEquationObject.TryChangerNumberValue(count);
        TryConfigureWumblePositions(CountAndFlyWumbleSlotPositions.Waiting(count, mostInSum));
    }

    /// <summary>
    /// From points in the drawing, where y grows downwards and 100 make a unit, to a distance in
    /// the node, where y grows upwards: number to middle gives (0, 0.513).
    /// </summary>
    private static Vector2 Way(Vector2 from, Vector2 to) => new Vector2(to.X - from.X, from.Y - to.Y) * Scale / 100;
}
