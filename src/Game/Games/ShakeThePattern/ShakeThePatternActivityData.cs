namespace Activities.ShakeThePattern;

public sealed class ShakeThePatternActivityData : BaseActivityData
{
    public required MapData MapData { get; init; }

    public static ShakeThePatternActivityData Create() => new()
    {
        MapData = MapData.Beach,
        ActivityName = ActivityName.ShakeThePattern,
        DisplayName = "Slushie Bar",
        Scene = Scenes.ShakeThePattern,
        AccentColor = Color.Hex("#3EA6D8"),
        SkillsCategory = SkillCategoryName.Sorting,
        Practises = "Looking at a row of colours and repeating it in order",
        DifficultyDataset = new(
            new ShakeThePatternDifficultyData(2) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new ShakeThePatternDifficultyData(3) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Beach"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-patterns"),
            NarratorData = new(ActivityName.ShakeThePattern),
        },
    };
}
