namespace Zudadezadar.Gameplay.Police;

/// <summary>Leaves that lie together. One goes after the other, whatever drives them.</summary>
public sealed class LeafPile(IReadOnlyList<Leaf> leafs)
{
    private const float SecondsForEach = 0.16f; // or one stroke would take them all
    private const int Stragglers = 4;

    private int lying = leafs.Count;
    private double next;

    public IReadOnlyList<Leaf> Leafs => leafs;

    /// <summary>The last ones come along with the others, as nobody likes to hunt for them.</summary>
    public bool AreStragglers => lying <= Stragglers;

    public void Push(Leaf leaf, Vector2 velocity)
    {
        if (Time.Now < next)
        {
            leaf.Stir();
            return;
        }
        next = Time.Now + SecondsForEach;
        lying--;
        leaf.Push(velocity);
    }
}
