/*
 * Gives a floating item a randomly picked sway curve, or null from an empty list; without a list
 * the item keeps what it has.
 */
namespace Activities.NumbersParty;

public sealed class FloatingItemInjector(IReadOnlyList<Curve>? movementCurves) : IItemBehaviourInjector
{
    public void TryInject(CatchItem item)
    {
        if (item is IFloatingItem floating && movementCurves != null)
            floating.SetFloatSettings(movementCurves.Count == 0 ? null : Session.Current.Random.Pick(movementCurves));
    }
}
