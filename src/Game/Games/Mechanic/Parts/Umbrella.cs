namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Whoever hands the water to a child had better have one. Drops drum on it, and he ducks.</summary>
public sealed class Umbrella : Component
{
    private const float DrumEvery = 0.32f;
    private const int Track = (int)SpineAnimationTrack.Emotion;

    private readonly AudioPlayerFunctionality drum = "role-play/Drop";
    private ParticleSystem drops = null!;
    private bool isOpen;
    private float untilDrum;

    public required WumbleNPCAnimator Owner { get; init; }

    public static Umbrella Add(WumbleNPCAnimator owner)
    {
        owner.Get<SkeletonRenderer>()!.TakeOff("umbrella").PutOn("umbrella", Art.Games.Mechanic.Umbrella, new(302, 144, 323, 400));
        var node = owner.Node.Add("Umbrella", new(2.05f, 4.6f, 0));
        return node.Add(new Umbrella { Owner = owner, drops = node.Add(new ParticleSystem { Effect = Drops, Order = Garage.Tool, PlaysOnStart = false }) });
    }

    public void Open(bool open)
    {
        isOpen = open;
        var tracks = Owner.SpineController.AnimationState;
        if (!open)
        {
            tracks.SetEmpty(Track, WumbleWorldSpineController.MIX_DURATION);
            drops.Stop();
            return;
        }
        untilDrum = DrumEvery;
        drops.Play();
        tracks.Set(Track, "UmbrellaOpens", loop: false).Completed += _ =>
        {
            if (isOpen)
                tracks.Set(Track, "UnderUmbrella", loop: true);
        };
    }

    protected override void OnStep()
    {
        if (!isOpen || (untilDrum -= Time.Delta) > 0)
            return;
        untilDrum = DrumEvery * Session.Random.Range(0.5f, 1.5f);
        drum.Play();
    }

    // They jump off the cloth.
    private static ParticleEffect Drops => new()
    {
        Sprites = [Art.Particles.Drop],
        Colors = [Color.Hex("#BFE6FA"), Color.Hex("#8FCDF2")],
        Loops = true,
        Rate = 16,
        Life = (0.3f, 0.5f),
        Speed = (1.5f, 3),
        Direction = (40, 140),
        Force = new(0, -9),
        Size = (0.14f, 0.26f),
        Shape = EmitterShape.Box,
        EmitterSize = new(2.2f, 0.2f),
        Most = 20,
    };
}
