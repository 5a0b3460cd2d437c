namespace Activities.SortingWorld;

/// <summary>What a toy is, or what a box takes: there, None accepts all.</summary>
public readonly record struct SortAttributes(ColorName Color, ShapeName Shape, SortSizeName Size)
{
    public bool Matches(SortAttributes box) =>
        (box.Color == ColorName.None || box.Color == Color) && (box.Shape == ShapeName.None || box.Shape == Shape) && (box.Size == SortSizeName.None || box.Size == Size);

    /// <summary>The word on a box, as the narrator says it.</summary>
    public override string ToString() => (Color, Shape) switch
    {
        (not ColorName.None, _) => $"{Color}",
        (_, ShapeName.Rhombus) => "Diamond",
        (_, not ShapeName.None) => $"{Shape}",
        _ => $"{Size}",
    };
}
