using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Blobs of foam that come where the sponge rubs, and slide off under the shower.</summary>
public sealed class Foam : Component
{
    private const int Most = 30;
    private const float SecondsBetween = 0.12f;
    private const float SpreadFromMud = 0.7f;
    private const float Outward = 0.2f; // or it would hang in the air beside the head
    private const float Apart = 0.5f; // closer blobs would only hide one another
    private const float FromFace = 1.05f; // eyes, nose and mouth stay free
    private const float SecondsOfWater = 0.5f;

    private static readonly DrawingName[] drawings = [Foam1, Foam2, Foam3];
    private static readonly string[] free = ["eye-left", "eye-right", "nose", "mouth-smile"];

    private readonly List<DetectParticleToolTarget> waiting = [];
    private readonly List<DetectParticleToolTarget> grown = [];
    private double latest;

    public required Collider Water { get; init; }

    /// <summary>All that there is to rinse.</summary>
    public IReadOnlyList<DetectParticleToolTarget> Grown => grown;

    public static Foam Add(Node room, Collider water)
    {
        var foam = room.Add("Foam").Add(new Foam { Water = water });
        for (var i = 0; i < Most; i++)
            foam.waiting.Add(foam.AddBlob(drawings[i % 3]));
        room.Add(new LaterPictures { Effects = [Drops] });
        return foam;
    }

    /// <param name="mud">The blob lies near it, and moves along with it.</param>
    public void Grow(Node mud, Vector3 sponge, Pet pet)
    {
        if (waiting.Count == 0 || Time.Now < latest + SecondsBetween)
            return;
        var way = (sponge - mud.WorldPosition).XY() + new Vector2(Session.Random.Range(-0.5f, 0.5f), Session.Random.Range(-0.6f, 0.2f));
        var place = mud.WorldPosition + (way.Length() > SpreadFromMud ? Vector2.Normalize(way) * SpreadFromMud : way).WithZ(0);
        var middle = pet.Head.ToWorld(new(0, 1.2f, 0));
        var farthest = Vector3.Distance(middle, mud.WorldPosition) + Outward;
        if (Vector3.Distance(middle, place) > farthest)
            place = middle + Vector3.Normalize(place - middle) * farthest;
        foreach (var part in free)
        {
            if (Vector3.Distance(pet.Face.Part(part).WorldPosition, place) < FromFace)
                return;
        }
        foreach (var other in grown)
        {
            if (Vector3.Distance(other.Node.WorldPosition, place) < Apart)
                return;
        }
        latest = Time.Now;
        var target = waiting[^1];
        waiting.RemoveAt(waiting.Count - 1);
        grown.Add(target);
        var blob = target.Node;
        blob.SetParent(mud.Parent!);
        blob.WorldPosition = place;
        blob.Angle = Session.Random.Range(-25f, 25);
        blob.Scale = Vector3.Zero;
        blob.Active = true;
        blob.ScaleTo(Session.Random.Range(0.5f, 0.72f) / mud.Parent!.WorldScale.X, 0.2f, Ease.OutBack).Play();
    }

    public void Vanish()
    {
        foreach (var blob in grown)
            blob.Node.Active = false;
    }

    private DetectParticleToolTarget AddBlob(DrawingName drawing)
    {
        var node = Node.Add("Blob");
        node.Add(new SpriteRenderer { Sprite = drawing, Order = Clinic.Foam });
        node.Active = false;
        node.Add(new CircleCollider { Radius = 0.5f, CatchesTouches = false });
        return node.Add(new DetectParticleToolTarget
        {
            ParticleCollisionDetector = node.Add(new ParticleCollisionDetector { Stream = Water, Seconds = SecondsOfWater }),
            Hit = () =>
            {
                ParticlesPlayer.PlayParticlesSimple(Drops, node.WorldPosition);
                Motion.Together(node.MoveYTo(node.Y - 1.2f / node.Parent!.WorldScale.X, 0.6f, Ease.InQuad), node.Get<SpriteRenderer>()!.FadeTo(0, 0.6f, Ease.InSine)).Play(() => node.Active = false);
            },
        });
    }

    private static ParticleTemplate Drops => new(Effects.Sparkle.Effect with
    {
        Sprites = [Art.Particles.Drop],
        Colors = [Palette.Sky, Color.Hex("#8FD0F7")],
        Burst = 5,
        Life = (0.4f, 0.6f),
        Speed = (2, 4),
        Direction = (20, 160),
        Force = new(0, -9),
        Drag = 0,
        Size = (0.16f, 0.3f),
        Spin = 0,
    });
}
