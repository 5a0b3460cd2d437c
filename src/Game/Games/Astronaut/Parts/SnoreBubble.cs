namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Grows at the mouth of a planet that sleeps deeply. A touch bursts it, and only tickles the planet: the next one wakes it.</summary>
public sealed class SnoreBubble : Component
{
    private const float Size = 0.9f;

    private static readonly Vector3 mouth = new(0.45f, -1, 0);

    public required Planet Planet { get; init; }

    public event Action? Burst;

    public static SnoreBubble Add(Planet planet, int order)
    {
        var bubble = planet.Node.Add("Snore bubble", mouth);
        bubble.Scale = new(Size);
        bubble.Add(new SpriteRenderer { Sprite = Art.Particles.Bubble, Order = order });
        bubble.Add(new IdleScaleAnimation { ScaleAmount = new(1.5f), ScaleDuration = 1.3f });
        bubble.Add(new CircleCollider { Offset = -mouth.XY() / Size, Radius = Planet.Reach / Size });
        bubble.Add(new InteractionDetector());
        return bubble.Add(new SnoreBubble { Planet = planet });
    }

    protected override void OnCreated() => Get<InteractionDetector>()!.OnDetectorTouchDown += (_, _) =>
    {
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, Node.WorldPosition);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Pop01);
        Planet.TurnOver();
        Burst?.Invoke();
        Node.Destroy();
    };
}
