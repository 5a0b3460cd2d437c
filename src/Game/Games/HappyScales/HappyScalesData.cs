using static Activities.HappyScales.WeighItemName;

namespace Activities.HappyScales;

public static class HappyScalesData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.HappyScales,
        DisplayName = "Happy Scales",
        Scene = Scenes.HappyScales,
        AccentColor = Palette.Lagoon,
        SkillsCategory = SkillCategoryName.Math,
        Practises = "Comparing weights: a kitchen scale, then a balance",
        DifficultyDataset = new(
            // Count, and stop at the number.
            Step(DifficultyRating.Beginner, fromLevel: 1, things: 4, toWeigh: 1, weights: (1, 1), new(DottedBlock, 2), new(WumbleBlob, 1), new(WumbleBlobEgg, 1), new(Wumble, 1)),
            // One thing can count for three.
            Step(DifficultyRating.Easy, fromLevel: 3, things: 4, toWeigh: 1, weights: (1, 3), new(DottedBlock, 3), new(Number, 1)),
            // No sign on it: weigh, and remember.
            Step(DifficultyRating.Normal, fromLevel: 5, things: 5, toWeigh: 2, weights: (1, 4), new(StoreItem, 3), new(DottedBlock, 1)),
            // Nothing small fills up: choose first.
            Step(DifficultyRating.Hard, fromLevel: 7, things: 4, toWeigh: 2, weights: (3, 6), new(Number, 2), new(StoreItem, 1)),
            // Too much: which one comes off? Those who live tell their weight by their size.
            Step(DifficultyRating.VeryHard, fromLevel: 9, things: 5, toWeigh: 2, weights: (2, 6), new(Number, 2), new(StoreItem, 1), new(DottedBlock, 1), new(WumbleBlob, 1), new(WumbleBlobEgg, 1), new(Wumble, 1))),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Seesaw"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-numbers"),
            NarratorData = new HappyScalesNarratorData(),
        },
    };

    private static HappyScalesDifficultyData Step(DifficultyRating rating, int fromLevel, int things, int toWeigh, (int Min, int Max) weights, params WeighItemType[] kinds) => new()
    {
        DifficultyRating = rating,
        CompletedLevelsThreshold = fromLevel,
        DigitalScaleItemsCount = things,
        BalancingScaleItemsToWeigh = toWeigh,
        ItemMinWeight = weights.Min,
        ItemMaxWeight = weights.Max,
        AvailableItemTypes = kinds,
    };
}
