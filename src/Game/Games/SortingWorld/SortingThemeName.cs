/*
 * Names the sorting themes, by which SortingThemesDataset finds their data.
 */
namespace Activities.SortingWorld;

public enum SortingThemeName
{
    Park = 0,
    Room = 1,
    Space = 2,
}
