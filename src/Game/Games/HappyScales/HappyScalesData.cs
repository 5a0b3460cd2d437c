using static Activities.HappyScales.WeighItemName;

namespace Activities.HappyScales;

public static class HappyScalesData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.HappyScales,
        DisplayName = "Happy Scales",
        Scene = Scenes.HappyScales,
        ActivityIcon = Art.Icons.HappyScales,
        AccentColor = Color.Hex("#3EBFB0"),
        SkillsCategory = SkillCategoryName.Math,
        Practises = "Comparing weights, and making both sides equal",
        DifficultyDataset = new(
            Step(DifficultyRating.Beginner, fromLevel: 1, things: 4, toWeigh: 1, heaviest: 1, new(DottedBlock, 3), new(WumbleBlob, 2), new(Wumble, 1)),
            Step(DifficultyRating.Easy, fromLevel: 3, things: 4, toWeigh: 1, heaviest: 3, new(DottedBlock, 3), new(StoreItem, 3), new(WumbleBlobEgg, 1)),
            Step(DifficultyRating.Normal, fromLevel: 6, things: 5, toWeigh: 2, heaviest: 6, new(Number, 2), new(StoreItem, 1)),
            Step(DifficultyRating.Hard, fromLevel: 9, things: 6, toWeigh: 2, heaviest: 10, new(Number, 3), new(StoreItem, 1))),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Seesaw"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-numbers"),
            NarratorData = new HappyScalesNarratorData(),
        },
    };

    private static HappyScalesDifficultyData Step(DifficultyRating rating, int fromLevel, int things, int toWeigh, int heaviest, params WeighItemType[] kinds) => new()
    {
        DifficultyRating = rating,
        CompletedLevelsThreshold = fromLevel,
        DigitalScaleItemsCount = things,
        BalancingScaleItemsToWeigh = toWeigh,
        ItemMaxWeight = heaviest,
        AvailableItemTypes = kinds,
    };
}
