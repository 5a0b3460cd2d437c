namespace Activities.SortingWorld;

/// <summary>What a part sorts by. The narrator's lines have the same names.</summary>
public enum SortType
{
    Color = 0,
    Shape = 1,
    Size = 2,
}
