/*
 * Builds the whole map below one scene node. The activities are cut into groups of five, and each
 * group gets a stretch of ground with its landmarks and, on every other stretch, a strolling
 * Wumble. AddSegment also adds the landmarks' intro elements to the shared list that begins with
 * the camera. The Initializer comes last, as it needs the controllers, the intro and the NPCs that
 * were made before.
 */
using Activities.Toolkit;

namespace MainMap;

/// <summary>A wide landscape in which every activity has its landmark. It goes round and round.</summary>
public static class MainMapScene
{
    public const string Name = "MainMap";

    private const int LinksOnSegment = 5;
    private const float CameraSeconds = 2.6f;

    private static readonly DrawingName[] grounds =
    [
        Art.Map.GroundMeadow, Art.Map.GroundLake, Art.Map.GroundForest, Art.Map.GroundBlossom,
        Art.Map.GroundMeadow, Art.Map.GroundLake, Art.Map.GroundAutumn, Art.Map.GroundTown,
    ];

    private static readonly WumbleSkins[] strollers = [WumbleSkins.OrangeFluff, WumbleSkins.StrawberryFluff, WumbleSkins.CloverFluff, WumbleSkins.BubbleFluff];

    public static void Build(Node scene)
    {
        var eye = scene.Add("Camera");
        var camera = eye.Add(new Camera { Background = MapBackdrop.HighSky, ShowsSurroundings = true });
        var scroll = eye.Add(new CameraController { VerticalScrollEnabled = false, EnableSmoothDamping = true });
        // From -9.6 to 9.6, one stretch: on a 16:9 screen this gives 19.2 / (2 * 1.778), a camera
        // size of 5.4.
        eye.Add(new CameraSizeAdjuster { MainCam = camera, MinX = -MapGround.Width / 2, MaxX = MapGround.Width / 2 });
        MapBackdrop.Add(scene, eye);

        var ring = scene.Add("Ring");
        List<InfiniteScrollSegment> segments = [];
        List<IntroSequenceElementBase> intro = [eye.Add(new IntroElementCamera { CameraTransform = eye, Duration = CameraSeconds, Curve = Ease.OutCubic })];
        // The last group may be smaller: 12 activities make groups of 5, 5 and 2. The ring wants
        // three stretches, so there must be more than ten activities.
        foreach (var activities in ActivityCatalogue.Make().Chunk(LinksOnSegment))
            segments.Add(AddSegment(ring, segments.Count, activities, intro));

        // Only after the segments are built, since the NPCs are gathered from what lies below the
        // ring by now.
        var npcs = scene.Add("Npcs").Add(new WumbleNPCManager { Npcs = [.. ring.AllBelow<WumbleNPCAnimator>()] });
        scene.Add("Map").Add(new Initializer
        {
            InfiniteScrollController = ring.Add(new InfiniteScrollController { CameraController = scroll, Segments = segments }),
            MainMapLinksController = ring.Add(new MainMapLinksController
            {
                Links = [.. segments.Select(segment => new LinkedActivities(segment.Node.Name, segment.ActivityLinks))],
                SkillIconsDataset = MapLinks.SkillIcons,
            }),
            IntroSequence = scene.Add("Intro").Add(new IntroSequence { SequenceElements = intro }),
            NpcManager = npcs,
            BgMusic = SoundClip.Find("music/Adventure"),
        });
    }

    private static InfiniteScrollSegment AddSegment(Node ring, int number, MenuActivity[] activities, List<IntroSequenceElementBase> intro)
    {
        // Beyond the eighth stretch the grounds begin again.
        var ground = grounds[number % grounds.Length];
        var segment = ring.Add($"Segment{number + 1}", new(number * MapGround.Width, 0, 0));
        MapGround.Add(segment, ground);
        var links = new ActivityLink[activities.Length];
        for (var i = 0; i < links.Length; i++)
        {
            // Five places, 3.84 apart and centred: -7.68, -3.84, 0, 3.84 and 7.68. A smaller group
            // fills them from the left and leaves the rest empty.
            var x = (i - (LinksOnSegment - 1) / 2f) * MapGround.Width / LinksOnSegment;
            // Counted across the whole ring, so that front and back go on alternating over a
            // border: the last of the first stretch is number 4, the first of the next is 5 and
            // stands in front.
            links[i] = MapLinks.Add(segment, activities[i], x, isInFront: (number * LinksOnSegment + i) % 2 == 1);
            // Scales the landmark below the link and not the link's own node, whose scale belongs
            // to ActivityLink. The first begins at 1.43 seconds, the fifth at 1.95 and ends at
            // 2.45, just before the camera arrives at 2.6.
            intro.Add(segment.Add(new IntroElementPoppingItem
            {
                ItemTransform = links[i].Node.Child(MapLinks.Landmark)!,
                BeginTime = CameraSeconds * 0.55f + i * 0.13f,
                Duration = 0.5f,
                Curve = Ease.OutBack,
            }));
        }
        // Stretches 0, 2, 4 and 6 get the four skins in turn, and 8 begins again with the first.
        if (number % 2 == 0)
            AddStroller(segment, strollers[number / 2 % strollers.Length]);
        return segment.Add(new InfiniteScrollSegment { ActivityLinks = links, Width = MapGround.Width });
    }

    private static void AddStroller(Node segment, WumbleSkins skin)
    {
        var wumble = segment.AddWumbleNpc("Wumble", skin, MapPath.At(1.9f), height: 1.9f);
        wumble.Node.Add("Shadow", new(0, 0.02f, 0.01f)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.5f, 0.36f) });
        // Raised by half its height, so that it begins at the feet.
        wumble.Node.Add(new BoxCollider { Size = new(1.4f, 1.8f), Offset = new(0, 0.9f) });
        wumble.Node.Add(new Stroller { Wumble = wumble, Reach = MapGround.Width / 2 - 1, Touch = wumble.Node.Add(new AnimatableButton { ClickParticles = Effects.Sparkle }) });
    }
}
