using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Blobs of foam that grow where the sponge has rubbed, and slide off when the water meets them.</summary>
public sealed class Foam : Component
{
    private const float Reach = 1.6f;

    /// <summary>On the car.</summary>
    private static readonly (DrawingName Drawing, float X, float Y, float Size)[] places =
        [(Foam1, 150, 450, 1), (Foam2, 360, 380, 1), (Foam3, 450, 90, 0.8f), (Foam2, 560, 520, 0.95f), (Foam1, 720, 400, 0.8f), (Foam2, 900, 380, 1), (Foam1, 960, 520, 0.7f)];

    private readonly List<ObjectAppearAnimationFunctionality> blobs = [];

    public required Collider Water { get; init; }

    public IReadOnlyList<DetectParticleToolTarget> Targets { get; private set; } = [];

    public static Foam Add(Node car, Collider water)
    {
        var foam = car.Add("Foam").Add(new Foam { Water = water });
        foam.Targets = [.. places.Select(foam.AddBlob)];
        return foam;
    }

    public void GrowAround(Vector3 sponge) => Grow(blob => Vector3.Distance(blob.WorldPosition, sponge) < Reach);

    public void GrowAll() => Grow(static _ => true);

    public void Vanish()
    {
        foreach (var blob in blobs)
            blob.TargetObject.Active = false;
    }

    private static ParticleTemplate Bubbles => new(Effects.Pop.Effect with
    {
        Sprites = [Art.Particles.Bubble],
        Burst = 6,
        Life = (1.6f, 3),
        Speed = (0.8f, 2.2f),
        Direction = (60, 120),
        Drag = 0.3f,
        Size = (0.2f, 0.6f),
    });

    private void Grow(Func<Node, bool> isMeant)
    {
        foreach (var blob in blobs)
        {
            if (blob.TargetObject.Active || !isMeant(blob.TargetObject))
                continue;
            blob.TargetObject.Active = true;
            blob.PlayAnimation();
            ParticlesPlayer.PlayParticlesSimple(Bubbles, blob.TargetObject.WorldPosition);
        }
    }

    private DetectParticleToolTarget AddBlob((DrawingName Drawing, float X, float Y, float Size) place)
    {
        var blob = Node.Put(place.Drawing, 960, 540, place.Size, Garage.Figure - 1);
        blob.Position = GrannysCar.OnBody(place.X, place.Y);
        blob.Active = false;
        blob.Add(new CircleCollider { Size = 0.8f, CatchesTouches = false });
        blobs.Add(new() { TargetObject = blob, AppearTime = 0.3f });
        return blob.Add(new DetectParticleToolTarget
        {
            ParticleCollisionDetector = blob.Add(new ParticleCollisionDetector { Stream = Water }),
            Hit = () => Motion.Together(blob.MoveYTo(blob.Y - 2, 0.8f, Ease.InQuad), blob.Get<SpriteRenderer>()!.FadeTo(0, 0.8f, Ease.InSine)).Play(() => blob.Active = false),
        });
    }
}
