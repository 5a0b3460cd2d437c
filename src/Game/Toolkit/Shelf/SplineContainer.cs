namespace Utility;

/// <summary>A way in the units of its object.</summary>
public sealed class SplineContainer : Component
{
    public Spline Spline { get; set; } = new();

    /// <summary>The same way in the world, with its lengths there.</summary>
    public Spline InWorld => Spline.Transform(Node.WorldMatrix);
}
