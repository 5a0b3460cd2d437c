/*
 * Puts the activity's scene together from code. Build picks one table setting, adds backdrop,
 * frame, plate and the guest in the corner, and then passes them all to the
 * CountingBitesController, which gets everything it needs at construction. AddArms and AddNumbers
 * build the two larger parts, the reaching arms and the big number.
 */
namespace Activities.CountingBites;

public static class CountingBitesScene
{
    /// <summary>
    /// Scales each digit by itself, because the scale of the node above it is animated by
    /// PoppingNumbers.
    /// </summary>
    private const float DigitSize = 0.48f;

    /// <summary>The Wumble and its thoughts, as far out as the window goes: many put the food on its picture.</summary>
    private static readonly Rect feedingArea = Rect.Between(Rect.Everywhere.Min, new(-5.4f, 3.6f));

    public static void Build(Node scene)
    {
        // Comes first, so that the measuring has begun before the ingredients of the data made
        // below are asked for.
        CountingBitesData.PrepareColors();
        // Picked once and used throughout, so that background, plate and guest belong together,
        // also on the end screen and for the arms.
        var setting = scene.Session.Random.Pick(TableSetting.All);
        scene.AddBackdrop(setting.Background);
        var frame = ActivityFrame.Add(scene);
        frame.EndScreen!.Invite(setting.Guest);
        var table = scene.Add("Plate", new(0.25f, -1.32f, 0));
        var picture = table.Add("Picture").Add(new SpriteRenderer { Sprite = setting.Plate, Order = -5 });
        picture.Node.Scale = new(1.02f); // no food on its rim
        var corner = CornerWumble.Add(scene, setting.Guest);
        var thoughts = corner.MindBubble.Node.Parent!; // larger than usual: here it is what one counts
        thoughts.Scale = new(0.92f);
        thoughts.Rect!.Offset = new(80, 372);
        // Hangs on the Wumble's own node, and has to exist before AddArms, which gives it to every
        // arm.
        var mouth = corner.SpineController.Node.AddUi("Mouth", Vector2.Zero, at: new(0, -60)).Add(new EatingEffect { Eater = corner.SpineController });
        scene.Add("Activity").Add(new CountingBitesController
        {
            Frame = frame,
            ActivityData = CountingBitesData.Create(),
            CornerWumble = corner,
            Plate = table.Add(new CountingBitesPlate { Radius = 1.95f, Width = 1.65f, FeedingArea = feedingArea }),
            ArmsController = AddArms(scene.Add("Arms"), setting.Guest, corner, mouth),
            EatingEffect = mouth,
            PoppingNumbers = AddNumbers(scene.Add("Numbers")),
        });
    }

    private static WumbleArmsController AddArms(Node parent, WumbleSkins skin, CornerWumble corner, EatingEffect mouth)
    {
        // The three arms share this one paw. Each waits until the paw is out of sight, so up to
        // three pieces can be claimed while one is being fetched.
        var paw = PawControlBone.Add(corner.Node, skin, corner.SpineController.SkeletonGraphic);
        var arms = new WumbleArm[3];
        for (var i = 0; i < arms.Length; i++)
            arms[i] = parent.Add("Arm").Add(new WumbleArm { PawControlBone = paw, Mouth = mouth });
        return parent.Add(new WumbleArmsController { Arms = arms });
    }

    private static PoppingNumbers AddNumbers(Node parent)
    {
        // PoppingNumbers.Initialize remembers this place as the home of the running count.
        var root = parent.Add("Root", new(7.4f, 1.7f, 0));
        var wanted = parent.Add("Showcase", new(-2.8f, 2.9f, 0)); // beside the thoughts, which say the same
        // Nothing is drawn here: the node only lends its place and its scale to the wanted number.
        wanted.Scale = new(0.6f);
        // One digit sits at 0 and a pair at -1 and 1, so either kind of number is centred on the
        // root, about which it grows and turns.
        return parent.Add(new PoppingNumbers
        {
            TargetNumberShowcasePosition = wanted,
            ScaleParentTransform = root,
            SingleDigitSpriteRenderer = AddDigit(root, 0),
            TwoDigitNumberSprites = new(AddDigit(root, -1), AddDigit(root, 1)),
            SingleDigitSprites =
            [
                Art.Games.Shared.Digit0, Art.Games.Shared.Digit1, Art.Games.Shared.Digit2, Art.Games.Shared.Digit3, Art.Games.Shared.Digit4,
                Art.Games.Shared.Digit5, Art.Games.Shared.Digit6, Art.Games.Shared.Digit7, Art.Games.Shared.Digit8, Art.Games.Shared.Digit9,
            ],
        });
    }

    private static SpriteRenderer AddDigit(Node parent, float x)
    {
        // Order 60 is one above that of the landing dust, which is 59.
        var digit = parent.Add("Digit", new(x, 0, 0)).Add(new SpriteRenderer { Order = 60 });
        digit.Node.Scale = new(DigitSize);
        return digit;
    }
}
