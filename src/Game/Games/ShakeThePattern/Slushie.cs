/*
 * Lets a blob of slush fall from a machine and then vanish into the cup or splat and melt. Add
 * builds the node with its picture, animation player and fruit particles and wakes it; the caller
 * then plays Start. After that the caller destroys it, calls OnlyHideItself to keep just the
 * fruit, or calls StartMelting, which ends with the blob destroying itself.
 */
namespace Activities.ShakeThePattern;

/// <summary>A blob of slush on its way out of a machine, into the cup or beside it.</summary>
public sealed class Slushie : Component
{
    private const float BlobScale = 0.7f;
    private const int SplatOrder = 20;

    /// <summary>
    /// A shared base without sprites; Add copies it with those of the machine's slush. A piece
    /// thrown up at 3 against a pull of 9 is back after 2 * 3 / 9 = 0.67 seconds, within its life
    /// of 0.6 to 0.75, so it goes about when it lands.
    /// </summary>
    private static readonly ParticleEffect fizz = new()
    {
        Sprites = [],
        Loops = true,
        Rate = 3,
        Life = (0.6f, 0.75f),
        Speed = (2.6f, 3.4f),
        Direction = (65, 115),
        Force = new(0, -9),
        Size = (0.24f, 0.34f),
        Spin = (-150, 150),
        Shape = EmitterShape.Box,
        EmitterSize = new(1, 0),
    };

    public required SlushieSpriteParticlePair CurrentSlushieSprite { get; init; }

    public required SpriteRenderer Picture { get; init; }

    public required SlushieSpineAnimationsPlayer SlushieSpineAnimationsPlayer { get; init; }

    /// <summary>Its fruit hops about in a full cup.</summary>
    public required ParticleSystem ParticlesForCup { get; init; }

    /// <param name="parent">Within whose picture it falls.</param>
    public static Slushie Add(Node parent, Dispenser dispenser, Vector3 to, int order = 0)
    {
        var node = parent.Add("Blob");
        var picture = node.Add(new SpriteRenderer { Sprite = dispenser.SlushieSprite.BlobSprite, Order = order });
        // Set in world terms, so that the blob gets 0.63 by 0.77 whether its parent is the cup's
        // inside or the scene.
        node.SetWorldScale(new(0.9f * BlobScale, 1.1f * BlobScale, 1));
        node.WorldPosition = dispenser.SpawnFromPosition;
        var slushie = node.Add(new Slushie
        {
            CurrentSlushieSprite = dispenser.SlushieSprite,
            Picture = picture,
            SlushieSpineAnimationsPlayer = new(picture, to),
            ParticlesForCup = node.Add(new ParticleSystem { Effect = fizz with { Sprites = dispenser.SlushieSprite.ParticleSprites }, PlaysOnStart = false }),
        });
        node.Wake();
        return slushie;
    }

    /// <summary>Pieces of its fruit fly up.</summary>
    public static void ThrowBits(SlushieSpriteParticlePair slushie, Vector3 at, int count, float scale = 1) => ParticlesPlayer.PlayParticlesSimple(new(new()
    {
        Sprites = slushie.ParticleSprites,
        Duration = 0.1f,
        Burst = count,
        Life = (0.6f, 1),
        Speed = (3.5f, 6),
        Direction = (50, 130),
        Force = new(0, -12),
        Size = (0.22f * scale, 0.36f * scale),
        Spin = (-200, 200),
    }), at);

    /// <summary>Only its fruit is left, and goes on hopping.</summary>
    public void OnlyHideItself()
    {
        // Only the picture is switched off, not the node, which has to live on for its particles.
        Picture.IsEnabled = false;
        ParticlesForCup.Play();
    }

    public void StopCupParticles() => ParticlesForCup.Stop();

    /// <summary>Splats, lies there for a moment and melts away.</summary>
    public void StartMelting()
    {
        Picture.Sprite = CurrentSlushieSprite.SplatSprite;
        Picture.Order = SplatOrder;
        Node.Scale = new(0.3f);
        Run(Melt());
    }

    private IEnumerator<Wait?> Melt()
    {
        // Each stage is waited for before the next begins. Destroy comes last, because it takes
        // along the component on which this coroutine runs.
        yield return SlushieSpineAnimationsPlayer.PlayActiveAnimation(SlushieSpineAnimationType.Hit);
        yield return SlushieSpineAnimationsPlayer.PlayActiveAnimation(SlushieSpineAnimationType.Idle);
        yield return SlushieSpineAnimationsPlayer.PlayActiveAnimation(SlushieSpineAnimationType.Melt);
        Node.Destroy();
    }
}
