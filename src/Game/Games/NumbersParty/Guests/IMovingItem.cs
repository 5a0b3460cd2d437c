/*
 * Lets an injector hand over a way in without knowing the item's class.
 */
namespace Activities.NumbersParty;

public interface IMovingItem
{
    void SetMoveSettings(MovingItemData data);
}
