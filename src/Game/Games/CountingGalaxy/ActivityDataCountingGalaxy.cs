using System.Diagnostics.CodeAnalysis;
using static Activities.CountingGalaxy.ObjectSkinName;
using Pictures = Wumbles.Art.Games.CountingGalaxy;

namespace Activities.CountingGalaxy;

public sealed class ActivityDataCountingGalaxy : BaseActivityData
{
    public const int MostNumbers = 10;

    /// <summary>One by chance.</summary>
    public required IReadOnlyList<DrawingName> Backgrounds { get; init; }

    /// <summary>What drifts far behind.</summary>
    public required IReadOnlyList<DrawingName> FarThings { get; init; }

    /// <summary>What the Wumble stands behind.</summary>
    public required DrawingName Perch { get; init; }

    public required Color ShadowColor { get; init; }

    /// <summary>Of the sneeze.</summary>
    public IReadOnlyList<Color> DustColors => [Color.Lerp(ShadowColor, Color.White, 0.8f), Color.Lerp(ShadowColor, Color.White, 0.9f)];

    public static ActivityDataCountingGalaxy Universe() => new()
    {
        ActivityName = ActivityName.CountingGalaxy_Universe,
        DisplayName = "Counting Galaxy",
        Scene = Scenes.CountingGalaxy,
        AccentColor = Palette.Night,
        SkillsCategory = SkillCategoryName.Math,
        Practises = "Putting the numbers up to ten in order",
        DifficultyDataset = Steps(Star, Planet, Galaxy),
        AudioData = Sounds(ActivityName.CountingGalaxy_Universe, "music/Stars"),
        Backgrounds = [Wumbles.Art.Games.Shared.BgSpace, Pictures.BgSpaceLagoon, Pictures.BgSpaceBerry],
        FarThings = [Pictures.FarPlanet1, Pictures.FarPlanet2, Pictures.FarPlanet3, Pictures.FarPlanet4, Pictures.FarPlanet5, Pictures.FarPlanet6],
        Perch = Pictures.PerchMoon,
        ShadowColor = Color.Hex("#20155C"),
    };

    public static ActivityDataCountingGalaxy Sweets() => new()
    {
        ActivityName = ActivityName.CountingGalaxy_Sweets,
        DisplayName = "Counting Sweets",
        Scene = Scenes.CountingGalaxy,
        AccentColor = Palette.Rose,
        SkillsCategory = SkillCategoryName.Math,
        Practises = "Putting the numbers up to ten in order",
        DifficultyDataset = Steps(Candy, Cupcake, Cake),
        AudioData = Sounds(ActivityName.CountingGalaxy_Sweets, "music/Sweets"),
        Backgrounds = [Pictures.BgSweets, Pictures.BgSweetsMint, Pictures.BgSweetsPlum],
        FarThings = [Pictures.FarSweet1, Pictures.FarSweet2, Pictures.FarSweet3, Pictures.FarSweet4, Pictures.FarSweet5, Pictures.FarSweet6],
        Perch = Pictures.PerchCookie,
        ShadowColor = Color.Hex("#A0467E"),
    };

    public static int GetNumbersToCountForPartIndex(int partIndex, Random random) => partIndex switch
    {
        0 => random.Next(2, 5),
        1 => random.Next(5, 8),
        2 => MostNumbers,
        _ => random.Next(3, 10),
    };

    /// <summary>How a kind looks, whole and in pieces.</summary>
    public static bool TryGetVisualsForSkin(ObjectSkinName skin, [NotNullWhen(true)] out CenterObjectVisuals? center, [NotNullWhen(true)] out NumberObjectVisuals? numbers)
    {
        (center, numbers) = ObjectVisuals.All.GetValueOrDefault(skin);
        if (center != null && numbers != null)
            return true;
        Log.Error($"{skin} is not defined. Available skins: {string.Join(", ", ObjectVisuals.All.Keys)}");
        return false;
    }

    /// <summary>What the figure with arms wears to look like this kind.</summary>
    public static string GetSkinNameForObject(ObjectSkinName kind) => kind.ToString();

    private static BaseDifficultyDataset Steps(params ObjectSkinName[] kinds)
    {
        var three = DifficultyDataCountingGalaxy.AllOrders(3, kinds);
        return new(
            new DifficultyDataCountingGalaxy(DifficultyDataCountingGalaxy.AllOrders(2, kinds), DotsShown.Never)
            { DifficultyRating = DifficultyRating.Beginner },
            new DifficultyDataCountingGalaxy(three, DotsShown.Never)
            { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new DifficultyDataCountingGalaxy(three, DotsShown.InFirstTwoParts)
            { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new DifficultyDataCountingGalaxy([.. three.Select(static way => new OrderOfCounting([.. way.Order, way.Order[0]]))], DotsShown.OnOddNumbersAndTen)
            { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 });
    }

    private static ActivityAudioData Sounds(ActivityName name, string music) => new()
    {
        MixerSnapshot = MixerSnapshot.Default,
        BackgroundMusic = SoundClip.Find(music),
        TransitionInSound = SoundClip.Find("sounds/shared/sting-numbers"),
        NarratorData = new CountingGalaxyNarratorData(name),
    };
}
