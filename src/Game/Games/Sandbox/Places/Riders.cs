namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Wumbles that belong to a place and enjoy what it does.</summary>
public sealed class Riders : Component
{
    private readonly List<WumbleWorldSpineController> wumbles = [];

    /// <summary>What they do between.</summary>
    public WumbleSpineAnimationsMixType Idle { get; init; } = WumbleSpineAnimationsMixType.IdleSittingMix;

    /// <param name="seat">What takes them along.</param>
    public Riders Add(Node seat, WumbleSkins skin, Vector3 at, float height = 1.15f)
    {
        var wumble = seat.AddWumble("Rider", skin, at, height);
        if (wumbles.Count > 0)
            wumble.Mute(); // one voice is enough
        wumbles.Add(wumble);
        return this;
    }

    public void Cheer()
    {
        foreach (var wumble in wumbles)
            wumble.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.Greetings, returnToPrevious: true);
    }

    protected override void OnStarted()
    {
        foreach (var wumble in wumbles)
            wumble.PlayRandomAnimation(Idle, loop: true);
    }
}
