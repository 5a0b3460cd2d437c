/*
 * Puts the town together: the frame, the land and its places, then the things, and last the birds,
 * guide and explorer. Build reads the memory once, and whether it is null decides the
 * introduction, the starting spot, who fills the town and how the guide is set up.
 */
using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>A little town to look about in. There is no task, no end, and nothing is wrong.</summary>
public static class SandboxScene
{
    /// <summary>
    /// Who lives here when there is no memory. Name and skin together find the kind, so "Wumble"
    /// comes once for each skin, and the skin is null for all others.
    /// </summary>
    private static readonly (string Name, WumbleSkins? Skin, float X, float Y)[] residents =
    [
        ("Cow", null, 560, 598), ("Cat", null, 410, 1505), ("Dog", null, 990, 1505), ("Wumble", WumbleSkins.SunnyBear, 1240, 1050),
        ("StreetLamp", null, 1905, 849), ("Letterbox", null, 2190, 597), ("Bus", null, 2045, 706), ("Wumble", WumbleSkins.BubbleFluff, 2739, 602), ("Car", null, 2600, 706),
        ("Wumble", WumbleSkins.CloverFluff, 1935, 1027), ("BlossomTree", null, 2412, 899), ("Wumble", WumbleSkins.PinkyHeart, 2411, 1027), ("Tulips", null, 3367, 598),
        ("FirTree", null, 3484, 879), ("Rabbit", null, 3440, 1027), ("Car", null, 4010, 706), ("Balloons", null, 4128, 1001), ("Wumble", WumbleSkins.OrangeFluff, 4080, 1030),
        ("Hen", null, 2010, 1505), ("Wumble", WumbleSkins.LightningFluff, 2478, 1507), ("Parasol", null, 3640, 1418), ("Sandcastle", null, 3713, 1300),
    ];

    public static BaseActivityData CreateData()
    {
        var data = RolePlayData.Create(ActivityName.Sandbox, "Little Town", Palette.Sky, "Town", "Exploring, and making up stories");
        data.AudioData.NarratorData = new(ActivityName.Sandbox);
        return data;
    }

    public static void Build(Node scene)
    {
        var memory = TownMemory.Read();
        var data = CreateData();
        // Must come before the frame is added, since the frame is handed this data.
        if (memory != null)
            data.AudioData.NarratorData = new(ActivityName.Sandbox) { ActivityIntroductionClips = BaseNarratorData.Recorded(ActivityName.Sandbox, "Again") };
        var buttons = RolePlayFrame.Add(scene, data);
        // Starts at the latest remembered spot, or at 4000, 900 on a first visit.
        var town = new Town(scene, memory?.Latest ?? Props.At(4000, 900));
        Landscape.Add(town);
        UpperStreet.Add(town);
        Park.Add(town);
        LowerStreet.Add(town);
        if (memory != null)
            memory.PutBack(town);
        else
            MoveIn(town);
        Bird.AddFlock(town, 4);
        Lookout.AddAll(town);
        scene.Add(new LaterPictures { Effects = TownEffects.Later, Sprites = [Ripple, Raft, SwimRingBack, SwimRingFront, StreetLampLight, BusOpen, CarOpenFront, CarOpenBack] });
        var guide = scene.Add("Guide").Add(new Guide { Town = town, IsReturn = memory != null });
        // Relies on the frame having a HomeButton somewhere below it; without one this throws.
        buttons.GetBelow<HomeButton>()!.OnClick += _ => guide.SayGoodbye();
        scene.Add(new Explorer { Town = town });
    }

    private static void MoveIn(Town town)
    {
        // The table's spot is only where the search begins: Ground.Below gives the place the thing
        // is put.
        foreach (var (name, skin, x, y) in residents)
            SandboxDynamicItem.Add(town, town.Library.Find(name, skin), town.Ground.Below(Props.At(x, y)));
    }
}
