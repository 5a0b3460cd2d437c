/*
 * Keeps a bow midway between two friends while both are shown, and at the same distance from the
 * remaining one once the other is hidden.
 */
namespace Activities.NumbersParty;

/// <summary>Ties two friends together, and stays with the one that is still waiting.</summary>
public sealed class PairBow : Component
{
    private const float Size = 0.45f;
    private const int Order = -6; // as they have
    private const float Below = 0.4f;
    private const float Nearer = 0.5f;

    private Vector3 toLeft;

    public required CatchItem Left { get; init; }

    public required CatchItem Right { get; init; }

    public static void Add(Node parent, CatchItem left, CatchItem right)
    {
        var node = parent.Add("Bow");
        node.Scale = new(Size);
        node.Add(new SpriteRenderer { Sprite = Session.Current.Get<Drawings>().Part(Art.Games.NumbersParty.PairBow, "bow"), Order = Order });
        node.Add(new PairBow { Left = left, Right = right });
    }

    protected override void OnLateStep()
    {
        if (Left.HideItem && Right.HideItem)
        {
            Node.Active = false;
            return;
        }
        // Half the way from right to left, frozen as soon as one is hidden. With the friends at X
        // -1 and 1 it is -1, so the bow hangs at 0; if the right one alone then moves to 3, the
        // bow follows to 2.
        if (!Left.HideItem && !Right.HideItem)
            toLeft = (Left.Node.Position - Right.Node.Position) / 2;
        Node.Position = (Left.HideItem ? Right.Node.Position + toLeft : Left.Node.Position - toLeft) - new Vector3(0, Below, Nearer);
    }
}
