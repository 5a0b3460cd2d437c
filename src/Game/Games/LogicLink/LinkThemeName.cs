/*
 * Keys of the two workshops in LinkThemesDataset, picked through LogicLinkActivityData.
 */
namespace Activities.LogicLink;

public enum LinkThemeName
{
    Easy = 0,
    Pro = 1,
}
