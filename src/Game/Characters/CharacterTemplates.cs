/*
 * Builds characters that are ready to play. The public methods make or take a node, let Stand put
 * a skeleton with an idle loop on it, add a controller to that same node and initialize it before
 * they hand it back. Wumbles also get setters for skins and attachments, which their controller
 * receives when it is made; the others take a skin by name through Stand. Datasets and the random
 * start of the idle come from Session.Current, so a session must be there first.
 */
namespace Wumbles.Characters;

/// <summary>
/// Characters in one line: <c>scene.AddWumble("Guide", WumbleSkins.BeeFluff, at: new(-4, -3, 0))</c>. They idle until told
/// otherwise, and stand with their feet on their object's place.
/// </summary>
public static class CharacterTemplates
{
    /// <summary>World units; a bit less than half of the usual screen.</summary>
    private const float UsualHeight = 4;

    /// <param name="height">From the floor to the tip of the curl, in world units.</param>
    public static WumbleWorldSpineController AddWumble(this Node parent, string name, WumbleSkins skin, Vector3 at = default, float height = UsualHeight, int order = 0) =>
        parent.Add(name, at).PutWumble(skin, height, order, static (skeleton, skins, attachments) => new WumbleWorldSpineController
        {
            AnimationsDataset = Session.Current.Get<WumbleAnimationsDataset>(),
            SkeletonAnimation = skeleton,
            BoneName = WumbleFigure.LookBone,
            SkinsSetter = skins,
            AttachmentsSetter = attachments,
        });

    /// <summary>For games that derive a controller of their own.</summary>
    public static TController PutWumble<TController>(
        this Node node,
        WumbleSkins skin,
        float height,
        int order,
        Func<SkeletonRenderer, WumbleWorldSpineSkinsSetter, WumbleWorldSpineAttachmentsSetter, TController> make)
        where TController : WumbleWorldSpineController
    {
        // No skin goes to Stand here, because a wumble's skin is an enumeration value that its
        // setter puts on below.
        var skeleton = node.Stand(WumbleFigure.Get(), "IdleStandingFrontal01", height, order);
        var skins = node.Add(new WumbleWorldSpineSkinsSetter { SkeletonAnimation = skeleton });
        skins.SetSkin(skin);
        // Must exist before the controller, which takes both setters when it is made.
        var attachments = node.Add(new WumbleWorldSpineAttachmentsSetter
        {
            SkeletonAnimation = skeleton,
            AttachmentsDataset = Session.Current.Get<WumbleAttachmentsDataset>(),
        });
        // The caller's function only creates the controller; adding and initializing it happen
        // here, so it must do neither itself.
        var controller = node.Add(make(skeleton, skins, attachments));
        // Fills the map of animations by name. Until then PlayAnimation logs an error and returns
        // 0.
        controller.Initialize();
        return controller;
    }

    /// <param name="at">The feet, from the middle of the frame above.</param>
    /// <param name="height">In virtual pixels.</param>
    public static WumbleUISpineController AddUiWumble(this Node parent, string name, WumbleSkins skin, Vector2 at = default, float height = 400)
    {
        // The pivot is at the middle of the lower edge, so "at" places the feet. The frame is 0.8
        // times as wide as high: a height of 400 gives 320 by 400.
        var node = parent.AddUi(name, new(height * 0.8f, height), at, pivot: new(0.5f, 0));
        // Here the height is in virtual pixels, like the frame's, and the drawing order stays at
        // 0.
        var skeleton = node.Stand(WumbleFigure.Get(), "IdleStandingFrontal01", height);
        var skins = node.Add(new WumbleUISpineSkinsSetter { SkeletonGraphic = skeleton });
        skins.SetSkin(skin);
        // The attachments setter is added while the controller's properties are filled in, and so
        // lands on the node before the controller does.
        var controller = node.Add(new WumbleUISpineController
        {
            AnimationsDataset = Session.Current.Get<WumbleAnimationsDataset>(),
            SkeletonGraphic = skeleton,
            SkinsSetter = skins,
            AttachmentsSetter = node.Add(new WumbleUISpineAttachmentsSetter
            {
                SkeletonGraphic = skeleton,
                AttachmentsDataset = Session.Current.Get<WumbleAttachmentsDataset>(),
            }),
        });
        controller.Initialize();
        return controller;
    }

    /// <param name="skin">A colour family of the art guide: "Tomato", "Tangerine", "Sunny", "Leaf", "Lagoon", "Sky", "Plum" or "Rose".</param>
    public static WumbleBlobWorldSpineController AddBlob(this Node parent, string name, string skin = "Lagoon", Vector3 at = default, float height = UsualHeight, int order = 0)
    {
        // Stand returns the renderer, and its Node is the new object, so the controller below
        // lands beside the skeleton without a variable for the node.
        var skeleton = parent.Add(name, at).Stand(Figures.Get("blob"), "IdleStanding01", height, order, skin);
        var blob = skeleton.Node.Add(new WumbleBlobWorldSpineController { AnimationsDataset = Session.Current.Get<WumbleBlobAnimationsDataset>(), SkeletonAnimation = skeleton });
        blob.Initialize();
        return blob;
    }

    /// <inheritdoc cref="AddBlob"/>
    public static WumbleBlobEggWorldSpineController AddBlobEgg(this Node parent, string name, string skin = "Lagoon", Vector3 at = default, float height = UsualHeight, int order = 0)
    {
        // The egg has a figure and an idle clip of its own, but takes the same colour names as the
        // blob.
        var skeleton = parent.Add(name, at).Stand(Figures.Get("blob-egg"), "Idle01", height, order, skin);
        var egg = skeleton.Node.Add(new WumbleBlobEggWorldSpineController { AnimationsDataset = Session.Current.Get<WumbleBlobEggAnimationsDataset>(), SkeletonAnimation = skeleton });
        egg.Initialize();
        return egg;
    }

    /// <param name="skin">Named like its value of <see cref="Activities.AnimalName"/>.</param>
    public static JumperAnimalWorldSpineController AddJumperAnimal(this Node parent, string name, string skin, Vector3 at = default, float height = UsualHeight, int order = 0)
    {
        // This idle loops on track 0; Initialize then starts the platform's animation on the
        // Direction track.
        var skeleton = parent.Add(name, at).Stand(Figures.Get("jumper"), "IdleOn", height, order, skin);
        var animal = skeleton.Node.Add(new JumperAnimalWorldSpineController { AnimationsDataset = Session.Current.Get<JumperAnimalAnimationsDataset>(), SkeletonAnimation = skeleton });
        animal.Initialize();
        return animal;
    }

    /// <param name="skin">"Star", "Planet", "Galaxy", "Candy", "Cupcake" or "Cake".</param>
    public static UniverseWorldSpineController AddUniverse(this Node parent, string name, string skin, Vector3 at = default, float height = UsualHeight, int order = 0)
    {
        var skeleton = parent.Add(name, at).Stand(Figures.Get("universe"), "Idle01", height, order, skin);
        // "with" makes a larger copy and leaves the common Sparkle as it is. The particles show
        // only while the skin is the controller's SpecialSkin, "Cake" unless set otherwise.
        var universe = skeleton.Node.Add(new UniverseWorldSpineController { AnimationsDataset = Session.Current.Get<UniverseAnimationsDataset>(), SkeletonAnimation = skeleton, CandleParticles = Effects.Sparkle with { Scale = 1.6f } });
        universe.Initialize();
        return universe;
    }

    /// <param name="skin">A colour, as for the blob.</param>
    public static MagnetRobotWorldSpineController AddMagnetRobot(this Node parent, string name, string skin = "Sky", Vector3 at = default, float height = UsualHeight, int order = 0)
    {
        // The idle starts at once, so whoever wants the robot to appear first plays that animation
        // on the controller returned.
        var skeleton = parent.Add(name, at).Stand(Figures.Get("robot"), "Idle01", height, order, skin);
        var robot = skeleton.Node.Add(new MagnetRobotWorldSpineController { AnimationsDataset = Session.Current.Get<MagnetRobotAnimationsDataset>(), SkeletonAnimation = skeleton });
        robot.Initialize();
        return robot;
    }

    /// <summary>
    /// Starts the idle straight on the skeleton's tracks, not through a player. It therefore runs
    /// before a controller exists, and the player doesn't remember it as its last looped mix.
    /// </summary>
    private static SkeletonRenderer Stand(this Node node, Figure figure, string idleClip, float height, int order = 0, string? skin = null)
    {
        var renderer = node.Add(new SkeletonRenderer { Figure = figure, Height = height, Order = order });
        // Null leaves the skin alone, for wumbles, whose setter chooses it afterwards.
        if (skin != null)
            renderer.Skeleton.SetSkin(skin);
        // Several side by side shall not breathe as one.
        var idle = renderer.Skeleton.Tracks.Set(0, idleClip, loop: true);
        // Starts somewhere within the clip: one of 2 seconds may begin at 0.7. The clip must exist
        // in the figure, for its length is read without a check.
        idle.Time = Session.Current.Random.Range(0f, idle.Clip!.Seconds);
        return renderer;
    }
}
