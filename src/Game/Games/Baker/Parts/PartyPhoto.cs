using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Everybody around the cake, as it was in the moment of the flash.</summary>
public sealed class PartyPhoto : ObjectToRawImageSetter
{
    private const float PrintSize = 0.58f; // everybody is on it
    private const int OnWall = -10; // behind the friends

    private static readonly Vector2 window = new(10.6f, 6.2f);

    private readonly TreeRenderer paper = new() { Order = OnWall };

    private Node Frame => paper.Node;

    public static PartyPhoto Add(Node room)
    {
        var photo = new PartyPhoto { Size = PrintSize };
        var frame = room.Add("Photo");
        frame.Add(photo.paper);
        frame.Add("Paper").Add(new SpriteRenderer { Sprite = Photo });
        var picture = frame.Add("Picture", new(-0.04f, 0.46f, 0));
        picture.Add(new CutOut());
        picture.Add("Print").Add(photo);
        picture.Add("Shape").Add(new SpriteRenderer { Sprite = PhotoWindow, Blend = Blend.Keep });
        frame.Active = false;
        return photo;
    }

    /// <param name="things">From behind to before.</param>
    public static Snapshot Take(params IReadOnlyList<Node> things) => new(Rect.Around(default, window / PrintSize), things);

    /// <summary>The print comes out of the camera.</summary>
    public void Print(Snapshot picture)
    {
        ObjectToSet = picture;
        (Frame.Active, Frame.Position, Frame.Scale) = (true, Props.At(960, 146), new(0.33f)); // above the flames
        paper.Order = Bakery.OnTray;
    }

    /// <summary>Small on the garland, behind whoever eats.</summary>
    public void Hang() => Move(Props.At(1212, 200), 0.23f, -5).Play(() => paper.Order = OnWall);

    /// <summary>For a last look it stands where the cake stood, among those who have eaten it.</summary>
    public void Show()
    {
        paper.Order = Bakery.OnTray;
        Move(Props.At(964, 570), 0.54f, 2).Play();
    }

    private Motion Move(Vector3 place, float size, float angle) =>
        Motion.Together(Frame.MoveTo(place, 0.7f, Ease.InOutSine), Frame.ScaleTo(size, 0.7f, Ease.InOutSine), Frame.TurnTo(angle, 0.7f, Ease.InOutSine));
}
