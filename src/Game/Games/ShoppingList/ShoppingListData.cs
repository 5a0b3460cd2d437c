namespace Activities.ShoppingList;

/// <param name="ShoppingListLength">How many different products are wanted.</param>
/// <param name="ItemsNeededMax">Of each. Beginners see one wish at a time: there it is 1.</param>
public sealed record ShoppingListDifficultyData(int ShoppingListLength, int ItemsNeededMax, int ShelvesCount) : BaseDifficultyData;

public static class ShoppingListData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.ShoppingList,
        DisplayName = "Shopping List",
        Scene = Scenes.ShoppingList,
        ActivityIcon = Wumbles.Art.Icons.ShoppingList,
        AccentColor = Color.Hex("#FF8FB0"),
        SkillsCategory = SkillCategoryName.Attention,
        Practises = "Keeping a list in mind and finding what is on it",
        DifficultyDataset = new(
            new ShoppingListDifficultyData(8, 1, 3) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new ShoppingListDifficultyData(4, 2, 4) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new ShoppingListDifficultyData(4, 2, 5) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new ShoppingListDifficultyData(5, 2, 6) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Meadow"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-patterns"),
            NarratorData = new(ActivityName.ShoppingList),
        },
    };
}
