/*
 * Once the parts are loaded, enables and applies the bone followers below the active tyres, then
 * deactivates the nodes in TiresToDeactivate. LoadAction hands the base class the same action
 * whose GameObjects are read here.
 */
namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>Puts the chosen tyres onto their bones, and hides those that the car had before.</summary>
public sealed class TireSetterHelper : RestoredPartsHelperBase
{
    public required DataTransferApplyGameObjectStatesAction LoadTireAction { get; init; }

    public IReadOnlyList<Node> TiresToDeactivate { get; init; } = [];

    protected override DataTransferApplyGameObjectStatesAction LoadAction => LoadTireAction;

    protected override void PartsLoaded()
    {
        // Tyres that are not active are passed over, and their followers stay as they were.
        foreach (var follower in LoadTireAction.GameObjects.Where(static tyre => tyre.Active).SelectMany(static tyre => tyre.AllBelow<BoneFollower>()))
        {
            follower.IsEnabled = true;
            follower.Follow();
        }
        foreach (var tyre in TiresToDeactivate)
            tyre.Active = false;
    }
}
