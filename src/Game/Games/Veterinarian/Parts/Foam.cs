using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Blobs of foam that grow on the fur as it is rubbed, and slide off under the shower.</summary>
public sealed class Foam : Component
{
    private static readonly (DrawingName Drawing, float X, float Y, float Size)[] places =
        [(Foam1, 800, 236, 0.9f), (Foam2, 880, 184, 1.2f), (Foam3, 985, 168, 0.95f), (Foam1, 1090, 330, 0.8f), (Foam3, 860, 400, 0.7f), (Foam2, 1050, 470, 0.75f)];

    private readonly List<ObjectAppearAnimationFunctionality> blobs = [];

    public required Collider Water { get; init; }

    public IReadOnlyList<DetectParticleToolTarget> Targets { get; private set; } = [];

    public static Foam Add(Node room, Collider water)
    {
        var foam = room.Add("Foam").Add(new Foam { Water = water });
        foam.Targets = [.. places.Select(foam.AddBlob)];
        return foam;
    }

    /// <param name="share">Of all blobs, how many are there by now.</param>
    public void Grow(float share)
    {
        for (var i = 0; i < blobs.Count; i++)
        {
            var blob = blobs[i];
            if (blob.TargetObject.Active || i >= share * blobs.Count)
                continue;
            blob.TargetObject.Active = true;
            blob.PlayAnimation();
        }
    }

    public void Vanish()
    {
        foreach (var blob in blobs)
            blob.TargetObject.Active = false;
    }

    private DetectParticleToolTarget AddBlob((DrawingName Drawing, float X, float Y, float Size) place)
    {
        var node = Node.Put(place.Drawing, place.X, place.Y, place.Size, Clinic.Foam);
        node.Active = false;
        node.Add(new CircleCollider { Size = 0.7f, CatchesTouches = false });
        blobs.Add(new() { TargetObject = node, AppearTime = 0.3f });
        return node.Add(new DetectParticleToolTarget
        {
            ParticleCollisionDetector = node.Add(new ParticleCollisionDetector { Stream = Water }),
            Hit = () => Motion.Together(node.MoveYTo(node.Y - 2, 0.8f, Ease.InQuad), node.Get<SpriteRenderer>()!.FadeTo(0, 0.8f, Ease.InSine)).Play(() => node.Active = false),
        });
    }
}
