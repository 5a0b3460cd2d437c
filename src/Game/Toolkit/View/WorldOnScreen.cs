namespace Utility;

/// <summary>
/// Things that have their place in the world, but lie over the user interface: below this object, places and sizes are those of the
/// world, however the camera moves.
/// </summary>
public sealed class WorldOnScreen : Component
{
    /// <param name="order">Of its canvas.</param>
    public static Node Add(Node parent, string name, int order)
    {
        var world = parent.AddCanvas(name, order, showsSurroundings: true).Add("World");
        world.Scale = new(Sprite.PixelsPerUnit, Sprite.PixelsPerUnit, 1);
        world.Add(new WorldOnScreen());
        return world;
    }

    protected override void OnLateStep()
    {
        if (Session.MainCamera?.ToScreen is not { } view)
            return;
        Node.Scale = new(view.M11, view.M22, 1);
        Node.WorldPosition = new(view.M31, view.M32, 0);
    }
}
