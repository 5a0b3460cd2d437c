/*
 * Tells the serving of a guest from the closing feast.
 */
namespace Activities.DozoViZeza;

public enum DozoViZezaPartNames
{
    ServeWumble = 0,
    FeastPart = 1,
}
