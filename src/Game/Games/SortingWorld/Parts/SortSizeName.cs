namespace Activities.SortingWorld;

public enum SortSizeName
{
    None = -1,
    Small = 0,
    Big = 1,
}
