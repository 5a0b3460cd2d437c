namespace Activities.HappyScales;

public static class HappyScalesScene
{
    /// <summary>None of them ever lies on the table.</summary>
    private static readonly WumbleSkins[] hosts =
        [WumbleSkins.StarlightFluff, WumbleSkins.CandyFluff, WumbleSkins.UnicornFluff, WumbleSkins.LightningFluff, WumbleSkins.SunnyBear];

    /// <summary>Another hour at each level.</summary>
    private static readonly DrawingName[] markets = [Wumbles.Art.Games.HappyScales.BgMarket, Wumbles.Art.Games.HappyScales.BgMarketNoon, Wumbles.Art.Games.HappyScales.BgMarketEvening];

    public static void Build(Node scene)
    {
        scene.Add("Apple tree", new(8.4f, 4.6f, 0)).Add(new ParticleSystem { Effect = FallingLeaves, Order = -50 });
        var frame = ActivityFrame.Add(scene);
        var host = scene.Session.Random.Pick(hosts);
        frame.EndScreen!.Invite(host);
        var parts = scene.Add("Parts");
        var controller = parts.Add(new HappyScalesPartsController { CornerWumble = CornerWumble.Add(scene, host, thinksOfOneThing: true) });
        var activity = scene.Add("Activity").Add(new HappyScalesActivityManager { Frame = frame, PartsController = controller, ActivityData = HappyScalesData.Create() });
        scene.AddBackdrop(markets[(activity.CurrentLevel - 1) % markets.Length]);
        controller.CreateParts(new(new(), (HappyScalesDifficultyData)activity.ChosenDifficulty!, scene.Session.Random));
        foreach (var part in controller.ActivityParts.Cast<ItemWeighingPart>().Take(2)) // one of each scale
            part.ShowsFirstStep = activity.CurrentLevel == 1;
    }

    private static ParticleEffect FallingLeaves => new()
    {
        Sprites = [Wumbles.Art.Particles.Leaf],
        Colors = [Color.Hex("#93CB8B"), Color.Hex("#A9D79B")],
        Loops = true,
        IsOrnament = true,
        Rate = 0.22f,
        Life = (8, 10),
        Speed = (0.7f, 1),
        Direction = (225, 262),
        Size = (0.36f, 0.5f),
        Spin = (-50, 50),
        Flips = (0.15f, 0.3f),
        AlphaOverLife = new(new(0, 0), new(0.05f, 1), new(0.85f, 1), new(1, 0)),
        Shape = EmitterShape.Box,
        EmitterSize = new(2.4f, 0.6f),
    };
}
