using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Blobs of foam that come where mud was rubbed off, and slide off under the shower.</summary>
public sealed class Foam : Component
{
    private const int Most = 30;
    private const int GoesForEach = 24; // at a free place beside the others
    private const float SecondsBetween = 0.06f;
    private const float SpreadFromMud = 0.9f;
    private const float Outward = 0.2f; // or it would hang in the air beside the head
    private const float Apart = 0.5f; // closer blobs would only hide one another
    private const float FromFace = 1.05f; // eyes, nose and mouth stay free
    private const float SecondsOfWater = 0.5f;
    private const float SlideSeconds = 0.6f;

    private static readonly DrawingName[] drawings = [Foam1, Foam2, Foam3];
    private static readonly string[] free = ["eye-left", "eye-right", "nose", "mouth-smile"];

    private readonly List<DetectParticleToolTarget> waiting = [];
    private readonly List<DetectParticleToolTarget> grown = [];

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

    /// <summary>One blob after another. What is left to do stays in sight.</summary>
    /// <param name="clean">There was mud until now.</param>
    public void Cover(Smudge clean, Pet pet)
    {
        var before = grown.Count;
        for (var i = 0; i < GoesForEach && waiting.Count > 0; i++)
            TryGrow(clean.Node, pet, SecondsBetween * (grown.Count - before));
    }

    private void TryGrow(Node mud, Pet pet, float delay)
    {
        var place = mud.WorldPosition + new Vector3(Session.Random.Range(-SpreadFromMud, SpreadFromMud), Session.Random.Range(-SpreadFromMud, SpreadFromMud), 0);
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
        var target = waiting[^1];
        var size = Session.Random.Range(0.5f, 0.72f);
        var area = Rect.Around(place.XY(), target.Get<SpriteRenderer>()!.Bounds.Size * size);
        foreach (var smudge in pet.Smudges)
        {
            if (!smudge.IsCompleted && smudge.Area.Overlaps(area))
                return;
        }
        waiting.RemoveAt(waiting.Count - 1);
        grown.Add(target);
        var blob = target.Node;
        blob.SetParent(mud.Parent!);
        blob.WorldPosition = place;
        blob.Angle = Session.Random.Range(-25f, 25);
        blob.Scale = Vector3.Zero;
        blob.Active = true;
        blob.ScaleTo(size / mud.Parent!.WorldScale.X, 0.2f, Ease.OutBack).Play(delay);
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
            ParticleCollisionDetector = node.Add(new ParticleCollisionSpriteRendererFader
            {
                Stream = Water,
                Seconds = SecondsOfWater,
                ParticleDetectedSpriteFade = new(new SpriteFadeSettings(node.Get<SpriteRenderer>()!) { FadeType = FadeType.FadeOut, FadeCurve = Ease.InSine }) { FadeDuration = SlideSeconds },
            }),
            Hit = () =>
            {
                ParticlesPlayer.PlayParticlesSimple(Drops, node.WorldPosition);
                node.MoveYTo(node.Y - 1.2f / node.Parent!.WorldScale.X, SlideSeconds, Ease.InQuad).Play(() => node.Active = false);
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
