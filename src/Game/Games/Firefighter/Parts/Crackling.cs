/*
 * Loops the sound while it is enabled and fires are left, counting down from their number as each
 * reports its completion.
 */
namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Heard as long as one of the fires burns, and somebody is there.</summary>
public sealed class Crackling : Component
{
    private readonly AudioPlayerFunctionality sound = "Firefighter/Fire";

    private int burning;

    public required IReadOnlyList<FireToolTarget> Fires { get; init; }

    protected override void OnCreated()
    {
        burning = Fires.Count;
        foreach (var fire in Fires)
            fire.OnTargetCompleted += _ => FireIsOut();
    }

    protected override void OnEnabled()
    {
        // Once the last fire is out, being enabled again stays silent.
        if (burning > 0)
            sound.PlayLooped();
    }

    protected override void OnDisabled() => sound.Stop();

    private void FireIsOut()
    {
        if (--burning == 0)
            sound.Stop();
    }
}
