/*
 * Sets up the activity's name, scene, sounds and five difficulty levels in one object, made anew
 * by each call of Create.
 */
namespace Activities.ShoppingList;

public static class ShoppingListData
{
    /// <summary>
    /// The list draws one number from 1 to 9 for all its products and cuts it to what the shelves
    /// hold. With two of each, one draw in nine asks for one and the other eight for two.
    /// </summary>
    private const int MostlyTwo = 9; // one number is drawn up to it, and a shelf has two of each

    /// <summary>
    /// The list has five products at each level; what varies is the number wanted of each, the
    /// shelves and where things that look alike stand.
    /// </summary>
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.ShoppingList,
        DisplayName = "Shopping List",
        Scene = Scenes.ShoppingList,
        AccentColor = Palette.Rose,
        SkillsCategory = SkillCategoryName.Attention,
        Practises = "Keeping a list in mind and finding what is on it",
        DifficultyDataset = new(
            new ShoppingListDifficultyData(5, 1, 2) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new ShoppingListDifficultyData(5, 1, 3) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new ShoppingListDifficultyData(5, MostlyTwo, 3) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new ShoppingListDifficultyData(5, MostlyTwo, 3, AlikeEvery: 1) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 7 },
            new ShoppingListDifficultyData(5, MostlyTwo, 4, AlikeEvery: 2) { DifficultyRating = DifficultyRating.VeryHard, CompletedLevelsThreshold = 9 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Meadow"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-patterns"),
            NarratorData = new(ActivityName.ShoppingList),
        },
    };
}
