namespace Activities.TeethCleaning;

/// <summary>Here! A light on what is left of a step and easily missed.</summary>
public static class Glimmer
{
    private const string Name = "Glimmer";

    /// <param name="width">In the thing's units. Those that pop up have no size yet.</param>
    public static void Add(Node thing, float width, int order, bool hasRing = true)
    {
        if (thing.Child(Name) != null)
            return;
        var node = thing.Add(Name);
        node.Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Size = new(1.9f * width), Order = order });
        if (hasRing)
            node.Add(new SpriteRenderer { Sprite = Art.Particles.Ring, Size = new(width), Color = Palette.Lagoon, Order = order });
        node.Scale = new(0.7f);
        node.ScaleTo(1.1f, 0.45f, Ease.InOutSine).Loop(Cycle.Yoyo);
    }
}
