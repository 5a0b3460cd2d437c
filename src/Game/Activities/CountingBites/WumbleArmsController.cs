/*
 * Sets up a group of arms and, for each piece of food, sends the closest one that is available,
 * handing it the callback to run.
 */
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
        var place = ingredient.Node.WorldPosition;
        // MinBy gives null when no arm is available, which becomes the false result.
        var nearest = Arms.Where(arm => arm.IsAvailable).MinBy(arm => Vector3.Distance(arm.Node.WorldPosition, place));
        nearest?.Reach(ingredient, onConsume);
        return nearest != null;
    }
}
