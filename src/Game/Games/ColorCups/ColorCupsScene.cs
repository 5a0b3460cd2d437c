namespace Activities.ColorCups;

public static class ColorCupsScene
{
    /// <summary>How far below the screen the glasses wait.</summary>
    public const float HiddenBelow = 12;

    private const int RainbowOrder = -60;

    private static readonly (DrawingName Sky, DrawingName Cloud)[] skies =
    [
        (Art.Games.ColorCups.BgMorning, Art.Games.ColorCups.CloudMorning),
        (Art.Games.ColorCups.BgSunset, Art.Games.ColorCups.CloudSunset),
        (Art.Games.ColorCups.BgNight, Art.Games.ColorCups.CloudNight),
    ];

    private static readonly (Vector2 Place, float Scale, float Seconds)[] driftingClouds = [(new(-5.2f, 3.1f), 0.45f, 17), (new(1.4f, 2.2f), 0.34f, 23), (new(5.6f, 0.9f), 0.4f, 20)];

    private static readonly WumbleSkins[] friends = [WumbleSkins.OrangeFluff, WumbleSkins.CandyFluff, WumbleSkins.StarlightFluff, WumbleSkins.UnicornFluff];

    /// <summary>One doesn't see lilac fur by night, nor a purple ribbon.</summary>
    private const WumbleSkins NightFriend = WumbleSkins.OrangeFluff;

    public static void Build(Node scene)
    {
        var (sky, cloud) = skies[scene.Session.Random.Next(skies.Length)];
        var isNight = sky == Art.Games.ColorCups.BgNight;
        var background = InteractiveBackground.Add(scene);
        background.SetBackground(sky);
        var frame = ActivityFrame.Add(scene);
        WumbleSkins[] company = [.. friends.Shuffled().OrderByDescending(skin => isNight && skin == NightFriend).Take(EndScreen.MostGuests)];
        frame.EndScreen!.Invite([.. company.Select(skin => (EndScreenGuest)skin)]);
        foreach (var (place, size, seconds) in driftingClouds)
            AddDriftingCloud(scene, cloud, place, size, seconds);
        var (cups, clouds) = (scene.Add("Cups"), scene.Add("Clouds"));

        var activity = scene.Add("Activity").Add(new ColorCupsActivityController { Frame = frame, ActivityData = ColorCupsData.Create(), Background = background });
        var level = (ColorCupsDifficultyData)activity.ChosenDifficulty!;
        if (!ColorCupsActivityController.TryChooseLayout(level, out var layout))
            throw new InvalidOperationException($"No layout found for {level.TotalGlassesCount} glasses. Available layouts: {string.Join(", ", LevelsLayout.All.Select(static layout => layout.SpawnPointsCount))}.");
        activity.CupsController = CupsController.Add(cups, clouds, CupsDealer.Deal(level, scene.Session.Random), layout, GenerateLevelColors(level.ColorsCount, isNight), cloud);
        var left = layout.RainbowEnd;
        activity.Slide = scene.Add("Slide").Add(new RainbowSlide
        {
            Friend = scene.AddWumbleNpc("Friend", company[0], left, layout.FriendHeight, RainbowOrder + 5),
            Followers = [AddFollower(1), AddFollower(2)],
            Rainbow = Rainbow.Add(scene, level.ColorsCount, RainbowOrder),
            Clouds = [AddCloud(clouds, left, layout.CloudScale, cloud, RainbowOrder + 6), AddCloud(clouds, left with { X = -left.X }, layout.CloudScale, cloud, RainbowOrder + 6)],
            Carrier = AddCarrier(),
            Start = layout.RainbowStart,
            RidingOrder = CupsController.OrderAt(layout.SpawnPoints.Max(static foot => foot.Y)) + 10,
        });
        foreach (var end in activity.Slide.Clouds)
            end.Part("Shadow").Add(new CloudShadow { Of = activity.Slide.Friend.Node });
        KeepsCompany.Let(activity.Slide.Friend);
        scene.AddTable(sky, RainbowOrder + 2); // the nearest bank of clouds, once more: behind it the ribbons end

        Node AddCarrier()
        {
            var carrier = AddCloud(clouds, left, layout.CloudScale, cloud, RainbowOrder + 6);
            carrier.Part("Shadow").Active = carrier.Active = false; // a shadow of one would lie below all three
            return carrier;
        }

        WumbleNPCAnimator AddFollower(int number)
        {
            var follower = scene.AddWumbleNpc($"Follower{number}", company[number], default, layout.FriendHeight, RainbowOrder + 5 + number);
            follower.Node.Active = false;
            return follower;
        }
    }

    /// <summary>By night plum comes only where all colours are needed.</summary>
    private static List<LiquidColor> GenerateLevelColors(int count, bool isNight) =>
        [.. LiquidColor.All.Shuffled().OrderBy(color => isNight && color.Base == Palette.Plum).Take(count)];

    private static void AddDriftingCloud(Node scene, DrawingName drawing, Vector2 at, float scale, float seconds)
    {
        var cloud = scene.Add("Drifting cloud", at.WithZ(0)).AddParts(drawing, RainbowOrder - 1, "back");
        cloud.Scale = new(scale);
        foreach (var part in cloud.AllBelow<SpriteRenderer>())
            part.Alpha = 0.6f;
        cloud.MoveXTo(at.X + 2.4f, seconds, Ease.InOutSine).Adorn(Cycle.Yoyo);
    }

    /// <summary>What somebody or something stands on.</summary>
    internal static Node AddCloud(Node parent, Vector3 foot, float scale, DrawingName drawing, int order)
    {
        var cloud = parent.Add("Cloud", foot);
        cloud.Scale = new(scale);
        cloud.Add("Back", new(0, -0.21f, 0)).AddParts(drawing, order - 3, "back");
        cloud.Add("Shadow", new(0, -0.04f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.9f, 0.3f), Order = order - 2 });
        cloud.Add("Front", new(0, -0.21f, 0)).AddParts(drawing, order + 5, "front");
        return cloud;
    }
}
