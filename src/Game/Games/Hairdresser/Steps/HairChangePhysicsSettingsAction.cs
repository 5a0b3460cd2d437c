/*
 * Hands one settings object to the physics of each chosen lock and completes within the same call,
 * so nothing is animated.
 */
namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>From now on hair moves in another way.</summary>
public sealed class HairChangePhysicsSettingsAction : HairActionBase
{
    public required HairPhysicsSettings HairPhysicsSettingsToApply { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var strand in Locks)
            strand.Physics.SetSettings(HairPhysicsSettingsToApply);
        ActionCompleted();
    }
}
