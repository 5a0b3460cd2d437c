namespace Activities.LogicLink;

/// <param name="ActivityPartsCount">How often new magnets come.</param>
/// <param name="MagnetsInPartCount">Pairs at a time.</param>
/// <param name="HasProPairs">Also those that take some knowledge.</param>
public sealed record LogicLinkDifficultyData(int ActivityPartsCount, int MagnetsInPartCount, bool HasProPairs = true) : BaseDifficultyData;

public sealed class LogicLinkActivityData : BaseActivityData
{
    public required LinkThemeName ThemeName { get; init; }

    public static LogicLinkActivityData Easy() => Create(
        ActivityName.LogicLink_Easy, LinkThemeName.Easy, "Magnets", "#F0A422", Art.Icons.LogicLink_Easy,
        new LogicLinkDifficultyData(2, 2, HasProPairs: false) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
        new LogicLinkDifficultyData(3, 3, HasProPairs: false) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
        new LogicLinkDifficultyData(3, 3) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 });

    public static LogicLinkActivityData Pro() => Create(
        ActivityName.LogicLink_Pro, LinkThemeName.Pro, "More Magnets", "#6C50B8", Art.Icons.LogicLink_Pro,
        new LogicLinkDifficultyData(3, 3) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 1 },
        new LogicLinkDifficultyData(3, 4) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 3 });

    private static LogicLinkActivityData Create(ActivityName name, LinkThemeName theme, string title, string color, DrawingName icon, params BaseDifficultyData[] steps) => new()
    {
        ActivityName = name,
        ThemeName = theme,
        DisplayName = title,
        Scene = Scenes.LogicLink,
        ActivityIcon = icon,
        AccentColor = Color.Hex(color),
        SkillsCategory = SkillCategoryName.Logic,
        Practises = "Finding two things that belong together, and saying why",
        DifficultyDataset = new(steps),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Puzzle"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-patterns"),
            NarratorData = new(name),
        },
    };
}
