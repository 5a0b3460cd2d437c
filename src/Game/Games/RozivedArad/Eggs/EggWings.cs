/*
 * Builds two mirrored wings on a node of their own and beats them with one shared phase. Add has
 * to set both before the first step, which turns them.
 */
namespace Activities.RozivedArad;

/// <summary>Two wings behind a shell.</summary>
public sealed class EggWings : Component
{
    private const float Beats = 2; // a second
    private const float Spread = 21;
    private const float Beat = 13;

    private Node left = null!;
    private Node right = null!;
    private float phase;

    public static EggWings Add(Node egg, int order = 0)
    {
        var node = egg.Add("Wings");
        var wings = node.Add(new EggWings());
        wings.left = AddWing(node, -1, order);
        wings.right = AddWing(node, 1, order);
        return wings;
    }

    /// <summary>
    /// A random start at each enabling keeps several eggs from beating in time.
    /// </summary>
    protected override void OnEnabled() => phase = Session.Random.Range(0f, MathF.Tau);

    protected override void OnStep()
    {
        phase += Time.Delta * Beats * MathF.Tau;
        // Runs between 8 and 34 degrees, with opposite signs for the two sides.
        var angle = Spread + Beat * MathF.Sin(phase);
        left.Angle = -angle;
        right.Angle = angle;
    }

    private static Node AddWing(Node wings, int side, int order)
    {
        var wing = wings.Add("Wing", new(side * 0.96f, -0.1f, 0));
        // The drawing is used as it is on the left and mirrored on the right.
        wing.Scale = new(-side * 0.8f, 0.8f, 1);
        wing.Add(new SpriteRenderer { Sprite = wings.Session.Get<Drawings>().Part(Art.Games.RozivedArad.EggWing, "wing"), Order = order });
        return wing;
    }
}
