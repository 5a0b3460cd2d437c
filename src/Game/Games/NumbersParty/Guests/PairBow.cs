/*
 * Follows two items each frame by their HideItem flags. While neither is set the bow stays midway
 * between them; once one is set it slides to the other, and when both are set its node is switched
 * off.
 */
namespace Activities.NumbersParty;

/// <summary>Ties two friends together, and stays with the one that is still waiting.</summary>
public sealed class PairBow : Component
{
    private const float Size = 0.45f;
    private const float Nearer = 0.5f;
    private const float KnotBelow = 0.85f; // where a balloon's string begins
    private const float SlipSeconds = 0.35f;

    /// <summary>
    /// Share of the slide already done, from 0 to 1; it does not go back.
    /// </summary>
    private float slipped;

    public required CatchItem Left { get; init; }

    public required CatchItem Right { get; init; }

    public static void Add(Node parent, CatchItem left, CatchItem right)
    {
        var node = parent.Add("Bow");
        node.Scale = new(Size);
        node.Add(new SpriteRenderer { Sprite = Session.Current.Get<Drawings>().Part(Art.Games.NumbersParty.PairBow, "bow") });
        node.Add(new PairBow { Left = left, Right = right });
    }

    protected override void OnLateStep()
    {
        if (Left.HideItem && Right.HideItem)
        {
            Node.Active = false;
            return;
        }
        if (!Left.HideItem && !Right.HideItem)
        {
            // The smaller Z brings the bow before both friends.
            Node.Position = (Left.Node.Position + Right.Node.Position) / 2 - new Vector3(0, 0, Nearer);
            return;
        }
        slipped = MathF.Min(1, slipped + Time.Delta / SlipSeconds);
        var knot = (Left.HideItem ? Right : Left).Node.Position - new Vector3(0, KnotBelow, Nearer);
        // Starts from where the bow is now, so it does not jump. At 1 it sits exactly on the knot
        // and keeps following the friend's movements.
        Node.Position = Vector3.Lerp(Node.Position, knot, slipped);
    }
}
