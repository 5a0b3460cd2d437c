/*
 * Seats or hides a piece when it is let go, in the hooks that the base class calls with the
 * setting of the piece that was moved.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets a piece sit where it was brought, and sends home what must go.</summary>
public sealed class DragToTargetDecorationsActivator(IReadOnlyList<DragToTargetDecorationSettings> settings) : DragToTargetDecorationsFunctionalityBase(settings)
{
    /// <summary>
    /// Needs at least one target: the first sets the growth, whichever place the piece ends up in.
    /// </summary>
    protected override void DragStarted(DragToTargetDecorationSettings setting) => setting.Decoration.GrowFor(setting.Targets[0]);

    protected override void DragEnded(DragToTargetDecorationSettings setting)
    {
        if (setting.FindTarget() is not { } target)
        {
            setting.Decoration.HideDecoration();
            return;
        }
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, target.Node.WorldPosition);
        setting.Decoration.ShowDecoration(target);
        setting.Decoration.DraggedToTargetAudioPlayer.Play();
        // Reached only after a drop on a place, so a miss leaves these others as they are.
        foreach (var other in setting.DecorationsToDisable)
            other.HideDecoration();
    }
}
