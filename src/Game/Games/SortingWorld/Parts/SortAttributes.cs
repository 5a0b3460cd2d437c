namespace Activities.SortingWorld;

/// <summary>What a toy is, or what a box takes: there, None accepts all.</summary>
public readonly record struct SortAttributes(ColorName Color, ShapeName Shape, SortSizeName Size)
{
    public bool Matches(SortAttributes box) =>
        (box.Color == ColorName.None || box.Color == Color) && (box.Shape == ShapeName.None || box.Shape == Shape) && (box.Size == SortSizeName.None || box.Size == Size);

    /// <summary>Whether it can look like this.</summary>
    public bool Matches(SortItemData data) => data.ItemColor == Color && data.ItemShape == Shape;

    /// <summary>Only what counts, in the narrator's words: "Red" on a box, "Red Diamond Small" of a toy.</summary>
    public override string ToString()
    {
        string[] words = [$"{Color}", Shape == ShapeName.Rhombus ? "Diamond" : $"{Shape}", $"{Size}"];
        return string.Join(' ', words.Where(static word => word != "None"));
    }
}
