using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>A print of what is to be seen, in its frame.</summary>
internal static class Photo
{
    private const float SlideSeconds = 0.6f;
    private const float Tilt = 4;

    private static readonly Vector3 middleOfPicture = new(0, 0.45f, 0);

    /// <param name="around">What lies in the middle of it.</param>
    /// <param name="zoom">How large things are on it.</param>
    /// <param name="things">From behind to before.</param>
    public static Node Add(Node parent, int order, Vector3 around, float zoom, params IReadOnlyList<Node> things)
    {
        var photo = parent.Add("Photo");
        var picture = photo.Add("Picture", middleOfPicture);
        picture.Add(new TreeRenderer { Order = order });
        picture.Add(new CutOut());
        var copies = picture.Add("Copies", -around * zoom);
        copies.Scale = new(zoom);
        foreach (var thing in things)
            copies.Add(thing.Name).Add(new CopyInPlace { Of = thing });
        picture.Add("Shape").Add(new SpriteRenderer { Sprite = PhotoWindow, Blend = Blend.Keep });
        photo.Add("Frame").Add(new SpriteRenderer { Sprite = PhotoFrame, Order = order + 1 });
        photo.Active = false;
        return photo;
    }

    /// <summary>It slides up from below.</summary>
    public static Motion Show(Node photo, Vector3 place)
    {
        photo.Active = true;
        photo.Position = place - new Vector3(0, 12, 0);
        return Motion.Together(photo.MoveTo(place, SlideSeconds, Ease.OutBack), photo.TurnTo(Tilt, SlideSeconds, Ease.OutSine));
    }

    /// <summary>Where the thing is in the world, there its copy is among the other copies.</summary>
    private sealed class CopyInPlace : Component
    {
        public required Node Of { get; init; }

        protected override void OnCreated() => Node.Add(new TreeCopy { Of = Of });

        protected override void OnLateStep() => (Node.Position, Node.Scale, Node.Angle) = (Of.WorldPosition with { Z = 0 }, Of.WorldScale, Of.WorldAngle);
    }
}
