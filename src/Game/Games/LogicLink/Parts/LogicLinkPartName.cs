/*
 * Gives LinkingPart and LogicLinkPartsController their type of part name, with one value.
 */
namespace Activities.LogicLink;

public enum LogicLinkPartName
{
    Linking = 0,
}
