namespace Wumbles.Engine;

public static class Backdrops
{
    private const int Order = -100;
    private const float Depth = 50;

    /// <summary>Puts a background behind everything. The camera must show the surroundings, as those of activities do.</summary>
    /// <param name="isSeenFromAbove">Ground, and no wall.</param>
    public static Node AddBackdrop(this Node scene, DrawingName drawing, bool isSeenFromAbove = false)
    {
        var node = scene.Add("Backdrop", new(0, 0, Depth));
        node.Add(new Backdrop { Sprite = scene.Session.Get<Drawings>().Background(drawing), Order = Order, IsSeenFromAbove = isSeenFromAbove });
        return node;
    }

    /// <summary>For a walk to the right of the first screen: the same picture again and again. Its left and right edges must meet.</summary>
    /// <param name="isSeenFromAbove">Ground, and no wall.</param>
    public static void AddAisle(this Node scene, DrawingName drawing, float width, bool isSeenFromAbove = false)
    {
        var x = 0f;
        while (x < width)
        {
            var backdrop = scene.AddBackdrop(drawing, isSeenFromAbove);
            backdrop.X = x;
            // Over the places where its neighbours go on as in a mirror; without what lies beyond its edges, as there the next one begins.
            Sprite sprite = drawing;
            backdrop.Add("Whole").Add(new Backdrop { Sprite = sprite, Order = Order + 1, HeightOnly = true, IsSeenFromAbove = isSeenFromAbove });
            x += sprite.WorldSize.X;
        }
    }
}
