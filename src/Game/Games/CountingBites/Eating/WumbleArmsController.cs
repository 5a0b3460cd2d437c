/*
 * Hands a piece of food to the closest arm that is not busy and refuses when there is none;
 * Initialize has to run first, because until then no arm counts as available.
 */
using System.Diagnostics.CodeAnalysis;

namespace Activities.CountingBites;

/// <summary>Sends the nearest free arm.</summary>
public sealed class WumbleArmsController : Component
{
    public required IReadOnlyList<WumbleArm> Arms { get; init; }

    public void Initialize()
    {
        foreach (var arm in Arms)
            arm.Initialize();
    }

    /// <returns>False when all are busy.</returns>
    public bool TryReachTheObject(Ingredient ingredient, Action onConsume)
    {
        if (!TryGetClosestAvailablePaw(ingredient.Node.WorldPosition, out var arm))
            return false;
        arm.Reach(ingredient, onConsume);
        return true;
    }

    public bool TryGetClosestAvailablePaw(Vector3 target, [NotNullWhen(true)] out WumbleArm? closest)
    {
        // MinBy gives null when no arm is left after the filter, and that null is what tells the
        // caller to try later.
        closest = Arms.Where(arm => arm.IsAvailable).MinBy(arm => Vector3.Distance(arm.Node.WorldPosition, target));
        return closest != null;
    }
}
