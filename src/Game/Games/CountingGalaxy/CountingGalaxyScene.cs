/*
 * Puts the whole scene together: backdrop and friend in the sky, then far things, travel, films
 * and counting parts on the stage. The order matters. The activity manager needs the controller
 * and the films, the level is read from the activity manager, and the level gives the order of
 * kinds. Only with that order can the films get their skins and the controller its parts.
 */
using Cutscenes;

namespace Activities.CountingGalaxy;

public static class CountingGalaxyScene
{
    private const float FriendHeight = 3.5f;
    private const int FriendOrder = 20;

    private static readonly Vector3 middle = new(0, -0.6f, 0); // below the progress bar

    private static readonly WumbleSkins[] sweetTeeth = [WumbleSkins.CandyFluff, WumbleSkins.BubbleFluff, WumbleSkins.UnicornFluff, WumbleSkins.OrangeFluff];
    private static readonly WumbleSkins[] astronauts = [WumbleSkins.SunnyBear, WumbleSkins.StrawberryFluff, WumbleSkins.PolarBear, WumbleSkins.CookieFluff]; // their ears fit below the glass

    public static void Build(Node scene)
    {
        // The session's generator picks the backdrop and the friend, as it also does for the
        // counts and the scatter.
        var random = scene.Session.Random;
        var frame = ActivityFrame.Add(scene);
        var (sky, stage) = (scene.Add("Sky"), scene.Add("Stage", middle));
        // Without data for this game the universe variant is played.
        var data = PersistentActivityData.TryConvertCurrentActivityData(out ActivityDataCountingGalaxy? chosen) ? chosen : ActivityDataCountingGalaxy.Universe();
        var isSpace = data.ActivityName == ActivityName.CountingGalaxy_Universe;

        sky.AddBackdrop(random.Pick(data.Backgrounds));
        var skin = random.Pick(isSpace ? astronauts : sweetTeeth);
        var friend = sky.AddWumbleNpc("Friend", skin, new(-7.95f, -4.72f, 0), FriendHeight, FriendOrder);
        if (isSpace)
            friend.SpineController.SetAttachments(WumbleAttachmentsGroupName.Astronaut);
        frame.EndScreen!.Invite(friend);
        KeepsCompany.Let(friend);
        sky.Add("Perch", new(-7.95f, -6, 0)).Add(new SpriteRenderer { Sprite = data.Perch, Order = FriendOrder + 1 });
        sky.Add(new FollowsZoom());

        // The travel controller below gets this same scatterer, so it moves the far things that
        // are seen here.
        var farThings = stage.Add("FarThings").Add(new BackgroundScatterer { PlanetSprites = data.FarThings });
        stage.Add(new LaterPictures { Sprites = [Wumbles.Art.Particles.Trail, Wumbles.Art.Particles.Star, Wumbles.Art.Particles.Heart] });
        var parts = stage.Add("Parts");
        var controller = parts.Add(new CountingGalaxyPartsController
        {
            TransitionController = stage.Add("Travel").Add(new TransitionControllerCG { BackgroundScatterer = farThings, MainCam = frame.Camera }),
        });
        var films = stage.Add("Films");
        var (intro, outro) = (CountingGalaxyCutsceneObjectBase.AddIntro(films, data.DustColors), CountingGalaxyCutsceneObjectBase.AddOutro(films));
        var activity = scene.Add("Activity").Add(new CountingGalaxyActivityManager
        {
            Frame = frame,
            ActivityData = data,
            PartsController = controller,
            Friend = friend,
            Outro = outro,
            CutscenesManager = films.Add(new SkeletalCutscenesManager { Cutscenes = [intro, outro] }),
        });

        var level = (DifficultyDataCountingGalaxy)activity.ChosenDifficulty!;
        // Ask only once for a scene: the call moves a cycle on that outlives the scene, and a
        // second call could give another order than the one the films and parts share.
        var order = level.GetNextOrderOfCounting();
        // The sneezing figure looks like the first thing counted and the dancing one like the
        // last.
        intro.SetSkins(ActivityDataCountingGalaxy.GetSkinNameForObject(order[0]));
        outro.SetSkins(ActivityDataCountingGalaxy.GetSkinNameForObject(order[^1]));
        foreach (var kind in order)
        {
            // The index is the number of parts made so far. If the second of three kinds has no
            // visuals, the third becomes part 1, so the indices stay without gaps.
            if (controller.SpawnCountingPart(kind, controller.ActivityParts.Count, level, data.ShadowColor) is { } part)
                controller.ActivityParts.Add(part);
        }
        // Needs at least one part in the list, so it follows the loop.
        controller.TransitionController.Initialize(controller.ActivityParts[0]);
    }
}
