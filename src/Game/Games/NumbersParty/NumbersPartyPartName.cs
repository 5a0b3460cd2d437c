/*
 * Serves as the type argument that ties parts, parts controller and activity manager together.
 */
namespace Activities.NumbersParty;

public enum NumbersPartyPartName
{
    Counting = 0,
}
