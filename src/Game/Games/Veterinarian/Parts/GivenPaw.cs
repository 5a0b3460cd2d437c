namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>The large paw that a pet lays on the cushion, in place of its own.</summary>
internal sealed class GivenPaw
{
    private static readonly (Vector2 Place, float Angle)[] nails = [(new(98, 446), 10), (new(174, 472), 3), (new(262, 472), -3), (new(338, 446), -10)];
    private static readonly Vector2 joint = new(218, 60);

    private const float Smallest = 0.3f;

    private readonly SpriteRenderer picture;
    private readonly Vector3 size;
    private Vector3 place;
    private Tween twitching;

    /// <param name="isMirrored">It is the other one.</param>
    public GivenPaw(Node room, float x, float y, float scale, float angle, bool isMirrored = false)
    {
        Node = room.Put(Art.Games.Veterinarian.PawDog, x, y, scale, Clinic.OnFur, joint, angle);
        Node.Z = -0.1f; // before a plaster on its own
        Node.Scale = size = new(isMirrored ? -scale : scale, scale, 1);
        picture = Node.Get<SpriteRenderer>()!;
        place = Node.Position;
    }

    public Node Node { get; }

    public Nail[] AddNails() => [.. nails.Select(nail => Nail.Add(Node, PlaceOf(nail.Place), nail.Angle))];

    /// <summary>They have just been cut.</summary>
    public void AddShortNails()
    {
        foreach (var (spot, angle) in nails)
        {
            var nail = Node.Put(Art.Games.Veterinarian.NailShort, 960, 540, 1, Clinic.Front, new(40, 40), angle);
            nail.Position = PlaceOf(spot);
        }
    }

    /// <param name="pixel">In the paw's drawing.</param>
    public static Vector3 PlaceOf(Vector2 pixel) => new((pixel.X - joint.X) / Sprite.PixelsPerUnit, (joint.Y - pixel.Y) / Sprite.PixelsPerUnit, 0);

    public void Belong(Pet pet) => picture.Sprite = ((Sprite)pet.Paw) with { Pivot = picture.Sprite!.Pivot };

    public void Twitch() => Motion.Sequence(
        Node.MoveTo(place + new Vector3(0, 0.3f, 0), 0.1f, Ease.OutSine), Motion.Pause(0.35f), Node.MoveTo(place, 0.2f, Ease.InOutSine)).Play(ref twitching);

    public void Give(float seconds)
    {
        Node.Active = true;
        Node.Scale = size * Smallest;
        Node.ScaleTo(size, seconds, Ease.OutBack).Play();
    }

    /// <summary>The pet's own is there again, at first behind it.</summary>
    public void TakeBack(Pet pet, float seconds)
    {
        pet.GivePaw(false);
        Node.ScaleTo(size * Smallest, seconds, Ease.InSine).Play(() => Node.Active = false); // smaller, it would seem to be a third leg
    }
}
