using Wumbles.Characters;

namespace Activities.HappyScales;

public static class HappyScalesScene
{
    private static readonly WumbleSkins[] hosts =
        [WumbleSkins.BubbleFluff, WumbleSkins.OrangeFluff, WumbleSkins.CloverFluff, WumbleSkins.LightningFluff, WumbleSkins.SunnyBear];

    // Each comes twice, with other things to weigh.
    private static readonly ScaleType[] scales = [ScaleType.DigitalScale, ScaleType.BalancingScale, ScaleType.DigitalScale, ScaleType.BalancingScale];

    public static void Build(Node scene)
    {
        scene.AddBackdrop(Wumbles.Art.Games.HappyScales.BgMarket);
        var frame = ActivityFrame.Add(scene);
        var host = scene.Session.Random.Pick(hosts);
        frame.EndScreen!.Invite(host);
        var parts = scene.Add("Parts");
        var controller = parts.Add(new HappyScalesPartsController { CornerWumble = CornerWumble.Add(scene, host, thinksOfOneThing: true) });
        var activity = scene.Add("Activity").Add(new HappyScalesActivityManager { Frame = frame, PartsController = controller, ActivityData = HappyScalesData.Create() });
        var creator = new WeighItemsCreator(new(), (HappyScalesDifficultyData)activity.ChosenDifficulty!, scene.Session.Random);
        controller.ActivityParts = [.. scales.Select(type => ItemWeighingPart.Add(parts, type, creator))];
    }
}
