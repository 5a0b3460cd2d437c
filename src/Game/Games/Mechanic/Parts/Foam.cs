using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>A heap of foam that grows wherever mud is rubbed off, and slides down when the water has met it for long enough.</summary>
public sealed class Foam : Component
{
    private const float SecondsOfWater = 1.1f;
    private const float SlideSeconds = 0.8f;

    private static readonly (DrawingName Drawing, float Size)[] looks = [(Foam1, 0.78f), (Foam2, 0.9f), (Foam3, 0.64f)];

    public required Collider Water { get; init; }

    public IReadOnlyList<DetectParticleToolTarget> Heaps { get; private set; } = [];

    public static Foam Add(GrannysCar car, IReadOnlyList<MudSpot> mud, Collider water)
    {
        var foam = car.Body.Add("Foam").Add(new Foam { Water = water });
        foam.Heaps = [.. mud.Select((spot, i) => foam.AddHeap(spot, i, car.OnPaint - 1))];
        return foam;
    }

    public void Vanish()
    {
        foreach (var heap in Heaps)
            heap.Node.Active = false;
    }

    private DetectParticleToolTarget AddHeap(MudSpot mud, int number, int order)
    {
        var (drawing, size) = looks[number % looks.Length];
        var mudSize = mud.Node.Scale.X;
        size *= mudSize * mudSize; // the small spots are on the narrow posts of the roof
        var heap = Node.Put(drawing, 960, 540, size, order); // below the mud: what is left to do can always be seen
        heap.WorldPosition = mud.Node.WorldPosition;
        heap.Active = false;
        var area = heap.Add(new CircleCollider { Radius = 0.8f / mudSize });
        heap.Add(new InteractionDetector());
        mud.Rubbed += share =>
        {
            heap.Active = true;
            heap.Scale = new(size * (0.2f + 0.8f * share));
        };
        return heap.Add(new DetectParticleToolTarget
        {
            ParticleCollisionDetector = heap.Add(new ParticleCollisionSpriteRendererFader
            {
                Stream = Water,
                Seconds = SecondsOfWater,
                ParticleDetectedSpriteFade = new(new SpriteFadeSettings(heap.Get<SpriteRenderer>()!) { FadeType = FadeType.FadeOut, FadeCurve = Ease.InSine }) { FadeDuration = SlideSeconds },
            }),
            CollidersToModifyOnHit = [new(ModificationType.Disable, area)],
            Hit = () => heap.MoveYTo(heap.Y - 2, SlideSeconds, Ease.InQuad).Play(() => heap.Active = false),
        });
    }
}
