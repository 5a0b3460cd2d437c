/*
 * Explains a pair on the robot's chest before the robot acts. Explain picks the way: Count lets a
 * light jump over the upper picture and then the lower one, with a rising note, while PaintOutline
 * fills the lower picture with the upper one's colours. Both run as coroutines and share Light,
 * which they switch on and off themselves. The chest follows the body bone, so places are measured
 * from that joint.
 */
namespace Activities.LogicLink;

/// <summary>Shows on a robot's chest why its two pictures belong together: it counts them, or paints the outline.</summary>
public sealed class RobotChest : Component
{
    private const float CountSeconds = 0.15f;
    private const float PaintSeconds = 0.4f;
    private const float WindowSize = 1.26f;
    private const float DrawingSize = 256;
    private const float NoteStep = 0.12f; // each is a little higher

    private static readonly Vector2 upperPicture = new(-0.83f, 1.21f); // from the body's joint
    private static readonly Vector2 lowerPicture = new(0.83f, 1.21f);

    /// <summary>In the drawings with one, two, three of them.</summary>
    private static readonly Vector2[][] ladybirdSpots =
    [
        [new(128, 160)],
        [new(84, 160), new(172, 160)],
        [new(82, 136), new(174, 136), new(128, 192)],
        [new(84, 132), new(172, 132), new(84, 198), new(172, 198)],
        [new(78, 128), new(178, 128), new(128, 164), new(78, 201), new(178, 201)],
        [new(82, 121), new(174, 121), new(74, 168), new(182, 168), new(90, 213), new(166, 213)],
        [new(82, 117), new(174, 117), new(70, 166), new(128, 166), new(186, 166), new(88, 213), new(168, 213)],
        [new(102, 111), new(154, 111), new(64, 147), new(192, 147), new(102, 168), new(154, 168), new(88, 213), new(168, 213)],
        [new(80, 115), new(128, 115), new(176, 115), new(72, 164), new(128, 164), new(184, 164), new(84, 213), new(128, 213), new(172, 213)],
        [new(80, 113), new(128, 113), new(176, 113), new(62, 154), new(106, 154), new(150, 154), new(194, 154), new(84, 205), new(128, 205), new(172, 205)],
    ];

    /// <summary>
    /// Row n - 1 holds n places, as above, but only up to five; a larger amount therefore needs a
    /// numeral as its lower picture.
    /// </summary>
    private static readonly Vector2[][] balloons =
    [
        [new(128, 92)],
        [new(80, 90), new(176, 90)],
        [new(128, 58), new(70, 104), new(186, 104)],
        [new(98, 52), new(162, 60), new(62, 106), new(194, 106)],
        [new(78, 50), new(178, 50), new(48, 110), new(128, 92), new(208, 110)],
    ];

    public required MagnetIconsData Icons { get; init; }

    /// <summary>Shines over what is being counted.</summary>
    public required SpriteRenderer Light { get; init; }

    /// <summary>The thing itself, over its outline.</summary>
    public required SpriteRenderer Paint { get; init; }

    /// <param name="size">Of the robot; 1 is the size of its drawing.</param>
    public static RobotChest Add(SkeletonRenderer figure, MagnetIconsData icons, float size)
    {
        var chest = figure.Node.Add("Chest");
        chest.Scale = new(size);
        chest.Add(new BoneFollower { Figure = figure, Bone = "body", Turns = true });
        var light = chest.Add("Light");
        light.Active = false;
        var paint = chest.Add("Paint", lowerPicture.WithZ(0));
        paint.Active = false;
        return chest.Add(new RobotChest
        {
            Icons = icons,
            Light = light.Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Blend = Blend.Add, Order = figure.Order + 1 }),
            Paint = paint.Add(new SpriteRenderer { Order = figure.Order + 1 }),
        });
    }

    /// <returns>Until it is done.</returns>
    public Wait? Explain() => Icons.Amount > 0 ? Wait.For(Count()) : Icons.IsOutline ? Wait.For(PaintOutline()) : null;

    /// <summary>
    /// Takes CountSeconds for each light: three things and three balloons last 6 * 0.15 = 0.9
    /// seconds. Amount must be from 1 to 10, the rows of ladybirdSpots.
    /// </summary>
    private IEnumerator<Wait?> Count()
    {
        Light.Node.Active = true;
        var spots = ladybirdSpots[Icons.Amount - 1];
        for (var i = 0; i < spots.Length; i++)
            yield return Shine(upperPicture, spots[i], 0.5f, i);
        if (Icons.HasNumeral)
        {
            Light.Sprite = Art.Particles.Ring; // around it, so that it can be read
            // The note is one step above the last thing counted, whose index was Amount - 1.
            yield return Shine(lowerPicture, new(DrawingSize / 2), 1.7f, Icons.Amount);
            yield return Wait.Seconds(2 * CountSeconds);
        }
        // Begins again at note 0, so both pictures are counted to the same tune.
        for (var i = 0; i < Icons.Amount && !Icons.HasNumeral; i++)
            yield return Shine(lowerPicture, balloons[Icons.Amount - 1][i], 0.8f, i);
        Light.Node.Active = false;
    }

    /// <summary>
    /// Acts at once when called; the result is just the pause after it, which PaintOutline drops in
    /// favour of its own.
    /// </summary>
    private Wait Shine(Vector2 picture, Vector2 spot, float size, int note)
    {
        // Goes from pixels, counted from the upper left corner, to an offset from the picture's
        // middle. The spot (84, 160) gives (-0.22, 0.16); y is then subtracted, as it grows
        // downwards in the picture and upwards here.
        var place = (spot - new Vector2(DrawingSize / 2)) / DrawingSize * WindowSize;
        Light.Node.Position = new(picture.X + place.X, picture.Y - place.Y, 0);
        Light.Size = new(size, size);
        AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/CountSound"), pitch: 1 + NoteStep * note);
        return Wait.Seconds(CountSeconds);
    }

    /// <summary>A flash, then its colours rise from below.</summary>
    private IEnumerator<Wait?> PaintOutline()
    {
        Light.Node.Active = true;
        Shine(lowerPicture, new(DrawingSize / 2), 2, 0);
        yield return Wait.Seconds(CountSeconds);
        Light.Node.Active = false;
        Sprite thing = Icons.TopIcon;
        // Fits the longer side to the window and keeps the shape: 200 by 100 becomes 1.26 by 0.63.
        var size = thing.Size * (WindowSize / MathF.Max(thing.Size.X, thing.Size.Y));
        Paint.Node.Active = true;
        // Starts with one step already gone, as a share of 0 would be divided by below.
        for (var time = Time.Delta; ; time += Time.Delta)
        {
            var share = MathF.Min(time / PaintSeconds, 1);
            // Cuts out the lowest share of the picture. The pivot counts in heights of that slice:
            // at share 0.25 it is 2, and 2 * 0.25 is half the full height, so the lower edge stays
            // where it is while the top rises.
            Paint.Sprite = thing with { Uv = new(0, 1 - share, 1, share), Pivot = new(0.5f, 0.5f / share) };
            Paint.Size = new(size.X, size.Y * share);
            // Comes before the test for the end, so that the full picture is seen for one frame
            // before the window takes over.
            yield return null;
            if (share >= 1)
                break;
        }
        // From now on it is simply there, without the outline's edges around it.
        Node.GetAbove<LinkAttachmentsSetter>()!.SetAttachments(Direction.Down, Icons.TopIcon, useSkinsCache: false);
        Paint.Node.Active = false;
    }
}
