using static Zudadezadar.Gameplay.Shared.Props;

namespace Activities.ColorCups;

public static class ColorCupsScene
{
    /// <summary>How far below the screen the glasses wait.</summary>
    public const float HiddenBelow = 12;

    private const int RainbowOrder = -60;
    private const int RowOrder = 20;

    private static readonly (DrawingName Sky, DrawingName Cloud)[] skies =
    [
        (Art.Games.ColorCups.BgMorning, Art.Games.ColorCups.CloudMorning),
        (Art.Games.ColorCups.BgSunset, Art.Games.ColorCups.CloudSunset),
        (Art.Games.ColorCups.BgNight, Art.Games.ColorCups.CloudNight),
    ];

    private static readonly (Vector2 Place, float Scale, float Seconds)[] driftingClouds = [(new(-5.2f, 3.1f), 0.45f, 17), (new(1.4f, 2.2f), 0.34f, 23), (new(5.6f, 0.9f), 0.4f, 20)];

    private static readonly DrawingName[] lids = [Art.Games.ColorCups.LidCork, Art.Games.ColorCups.LidStar, Art.Games.ColorCups.LidHeart, Art.Games.ColorCups.LidCherry];

    private static readonly WumbleSkins[] friends = [WumbleSkins.OrangeFluff, WumbleSkins.CandyFluff, WumbleSkins.StarlightFluff, WumbleSkins.UnicornFluff];

    /// <summary>Where the glasses' feet stand, for so many of them.</summary>
    private static readonly Dictionary<int, (float Scale, Vector3[] Feet)> layouts = new()
    {
        [4] = (1.1f, [At(465, 940), At(795, 940), At(1125, 940), At(1455, 940)]),
        [5] = (1.1f, [At(300, 930), At(630, 944), At(960, 950), At(1290, 944), At(1620, 930)]),
        [7] = (0.82f, [At(600, 560), At(960, 550), At(1320, 560), At(420, 965), At(780, 978), At(1140, 978), At(1500, 965)]),
    };

    /// <summary>Where the rainbow ends, for so many glasses; the right end is like the left one.</summary>
    private static readonly Dictionary<int, (Vector3 Left, float Cloud, float FriendHeight, float Start)> rainbowEnds = new()
    {
        [4] = (At(222, 930), 0.82f, 2.1f, 11),
        [5] = (At(82, 790), 0.5f, 1.5f, 41), // before it stand the outer glasses
        [7] = (At(150, 920), 0.6f, 1.8f, 12),
    };

    public static void Build(Node scene)
    {
        var (sky, cloudDrawing) = skies[scene.Session.Random.Next(skies.Length)];
        scene.AddBackdrop(sky);
        var frame = ActivityFrame.Add(scene);
        WumbleSkins[] company = [.. friends.Shuffled().Take(EndScreen.MostGuests)];
        frame.EndScreen!.Invite([.. company.Select(skin => (EndScreenGuest)skin)]);
        foreach (var (place, size, seconds) in driftingClouds)
            AddDriftingCloud(scene, cloudDrawing, place, size, seconds);
        var background = scene.Add("Sky", new(0, 0, 20));
        background.Add(new BoxCollider { Size = new(40, 25) });
        var (cups, clouds) = (scene.Add("Cups"), scene.Add("Clouds"));

        var activity = scene.Add("Activity").Add(new ColorCupsActivityController
        {
            Frame = frame,
            ActivityData = ColorCupsData.Create(),
            Background = background.Add(new AnimatableButton { ScaleOnPointerDown = false, ClickSound = Audio.GenericSoundName.None }),
        });
        var level = (ColorCupsDifficultyData)activity.ChosenDifficulty!;
        var dealt = CupsDealer.Deal(level, scene.Session.Random);
        var colors = LiquidColor.All.ToList().Shuffled();
        var (scale, feet) = layouts[level.TotalGlassesCount];
        var glasses = new ColorSortingCup[feet.Length];
        var carriers = new Node[feet.Length];
        for (var i = 0; i < feet.Length; i++)
        {
            var foot = feet[i] - new Vector3(0, HiddenBelow, 0);
            var order = (int)(-feet[i].Y * 10) + RowOrder;
            carriers[i] = AddCloud(clouds, foot, scale, cloudDrawing, order);
            glasses[i] = ColorSortingCup.Add(cups, i, foot, scale, level.ColorsCount, lids[i % lids.Length]);
            glasses[i].SetOrder(order);
            glasses[i].Liquid.Layers.AddRange(dealt.Glasses[i].Select(color => colors[color - 1]));
            glasses[i].Liquid.Amount = dealt.Glasses[i].Count;
            carriers[i].Part("Shadow").Add(new CloudShadow { Of = glasses[i].Node });
        }
        var (left, cloudScale, height, start) = rainbowEnds[feet.Length];
        activity.Slide = scene.Add("Slide").Add(new RainbowSlide
        {
            Friend = scene.AddWumbleNpc("Friend", company[0], left, height, RainbowOrder + 5),
            Followers = [AddFollower(1), AddFollower(2)],
            Rainbow = Rainbow.Add(scene, level.ColorsCount, RainbowOrder),
            Clouds = [AddCloud(clouds, left, cloudScale, cloudDrawing, RainbowOrder + 6), AddCloud(clouds, left with { X = -left.X }, cloudScale, cloudDrawing, RainbowOrder + 6)],
            Start = start,
        });
        foreach (var cloud in activity.Slide.Clouds)
            cloud.Part("Shadow").Add(new CloudShadow { Of = activity.Slide.Friend.Node });
        KeepsCompany.Let(activity.Slide.Friend);
        scene.AddTable(sky, RainbowOrder + 2); // the nearest bank of clouds, once more: behind it the ribbons end
        activity.CupsController = cups.Add(new CupsController { Cups = dealt, SpawnedCups = glasses, Clouds = carriers });

        WumbleNPCAnimator AddFollower(int number)
        {
            var follower = scene.AddWumbleNpc($"Follower{number}", company[number], default, height, RainbowOrder + 5 + number);
            follower.Node.Active = false;
            return follower;
        }
    }

    private static void AddDriftingCloud(Node scene, DrawingName drawing, Vector2 at, float scale, float seconds)
    {
        var cloud = scene.Add("Drifting cloud", at.WithZ(0)).AddParts(drawing, RainbowOrder - 1, "back");
        cloud.Scale = new(scale);
        foreach (var part in cloud.AllBelow<SpriteRenderer>())
            part.Alpha = 0.6f;
        cloud.MoveXTo(at.X + 2.4f, seconds, Ease.InOutSine).Adorn(Cycle.Yoyo);
    }

    private static Node AddCloud(Node parent, Vector3 foot, float scale, DrawingName drawing, int order)
    {
        var cloud = parent.Add("Cloud", foot);
        cloud.Scale = new(scale);
        cloud.Add("Back", new(0, -0.21f, 0)).AddParts(drawing, order - 3, "back");
        cloud.Add("Shadow", new(0, -0.04f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.9f, 0.3f), Order = order - 2 });
        cloud.Add("Front", new(0, -0.21f, 0)).AddParts(drawing, order + 5, "front");
        return cloud;
    }
}
