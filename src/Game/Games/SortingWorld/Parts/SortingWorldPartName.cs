namespace Activities.SortingWorld;

public enum SortingWorldPartName
{
    Sorting = 0,
}
