namespace Wumbles.Engine;

/// <summary>
/// Something to see. Drawn by layer, then order, then depth (far first), then place in the tree. Below a
/// <see cref="Canvas"/> or another <see cref="TreeRenderer"/> the place in the tree alone counts.
/// </summary>
public abstract class Renderer : Component
{
    private bool ownsMaterial;

    public int Layer { get; set; }

    public int Order { get; set; }

    public Color Color { get; set; } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    public Material? Material { get; set; }

    /// <summary>Its material for changing its look alone; the first call makes one or copies the shared one.</summary>
    public Material OwnMaterial(string shader)
    {
        if (!ownsMaterial)
            Material = Material?.Copy() ?? new Material(shader);
        ownsMaterial = true;
        return Material!;
    }

    internal int TreePlace;

    /// <summary>Its size in the object's own units; what lies outside the view is not drawn.</summary>
    public abstract Rect Bounds { get; }

    /// <summary>Bounds in the world, or on the screen for the user interface.</summary>
    public Rect WorldBounds => Bounds.Transform(Node.WorldMatrix);

    protected internal abstract void Draw(DrawList list);
}

/// <summary>Something that happens around the drawing of all that lies below its object, such as a clip or a fade.</summary>
public interface IDrawScope
{
    void BeginDraw(DrawList list);

    void EndDraw(DrawList list);
}
