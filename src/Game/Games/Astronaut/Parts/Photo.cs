using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>A print in its frame. What was there in the moment of the flash stays on it.</summary>
public sealed class Photo : ObjectToRawImageSetter
{
    private const float Zoom = 0.475f;

    private static readonly Vector3 middleOfPicture = new(0, 0.45f, 0);
    private static readonly Vector2 window = new(5.24f, 4.94f);

    /// <summary>Hidden until it has been taken.</summary>
    /// <param name="isSmall">A narrow golden rim, for a picture that is seen from afar.</param>
    public static Photo Add(Node parent, int order, bool isSmall = false)
    {
        var frame = parent.Add("Photo");
        var picture = frame.Add("Picture", isSmall ? default : middleOfPicture);
        picture.Scale = new(isSmall ? 1.305f : 1);
        picture.Add(new TreeRenderer { Order = order });
        picture.Add(new CutOut());
        var photo = picture.Add("Print").Add(new Photo { Size = Zoom });
        picture.Add("Shape").Add(new SpriteRenderer { Sprite = PhotoWindow, Blend = Blend.Keep });
        frame.Add("Frame").Add(new SpriteRenderer { Sprite = isSmall ? PhotoFrameRocket : PhotoFrame, Order = order + 1 });
        frame.Active = false;
        return photo;
    }

    public Node Frame => Node.Parent!.Parent!;

    /// <param name="middle">Of what is to be on it.</param>
    /// <param name="things">From behind to before.</param>
    public static Snapshot Take(Vector3 middle, params IReadOnlyList<Node> things) => new(Rect.Around(middle.XY(), window / Zoom), things);
}
