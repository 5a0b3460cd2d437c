/*
 * Uses the base slot unchanged, so a single serving ticks it off.
 */
namespace Activities.DozoViZeza;

/// <summary>For one piece.</summary>
public sealed class ItemSlotSingle : ItemSlotBase
{
    public static ItemSlotSingle Add(Node cloud, string name, float size) => AddPictures(cloud, name, size).Add(new ItemSlotSingle());
}
