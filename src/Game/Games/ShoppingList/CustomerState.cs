/*
 * Tells what a customer is doing; an unset field reads as Idle.
 */
namespace Activities.ShoppingList;

public enum CustomerState
{
    Idle = 0,
    Walk = 1,
    Throw = 2,
}
