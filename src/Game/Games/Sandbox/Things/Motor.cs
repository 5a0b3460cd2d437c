/*
 * Compares x with that of the step before to tell whether the car drives, whoever moves it, and
 * starts or ends hum and puffs by that.
 */
namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Hums and puffs while its car drives.</summary>
public sealed class Motor : Component
{
    private const float SecondsBetweenPuffs = 0.4f;

    private float latestX;
    private float puffTime;
    private AudioObject? hum;

    public required SandboxDynamicItem Item { get; init; }

    protected override void OnStarted() => latestX = Node.X;

    protected override void OnStep()
    {
        var drives = Node.X != latestX && !Item.IsHeld;
        // Kept up while held too, so letting go isn't taken for driving.
        latestX = Node.X;
        if (drives && hum == null)
        {
            hum = AudioController.TryPlaySoundOnObject(SoundClip.Find("sounds/Sandbox/Engine"), Node, loop: true);
        }
        else if (!drives)
        {
            hum?.StopSound(0.3f);
            hum = null;
        }
        // Runs on while the car stands, so after a rest the first puff comes at once.
        puffTime -= Time.Delta;
        if (!drives || puffTime > 0)
            return;
        puffTime = SecondsBetweenPuffs;
        Item.Town.Burst(Effects.Dust.Effect, Node.Position + new Vector3(-0.8f, 0.2f, 0), Node.Position);
    }
}
