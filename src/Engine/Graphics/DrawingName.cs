namespace Wumbles.Engine;

/// <summary>Names one SVG drawing.</summary>
/// <param name="Path">Below the folder of drawings, with slashes and without ending: "foods/apple".</param>
public readonly record struct DrawingName(string Path)
{
    public override string ToString() => Path;
}
