namespace Activities.JumpAndSpell;

/// <param name="MinAnimalNameLength">In letters, as the other one.</param>
/// <param name="LooksAhead">Letters stand where there are two ways.</param>
public sealed record JumpAndSpellDifficultyData(int MinAnimalNameLength, int MaxAnimalNameLength, bool LooksAhead = true) : BaseDifficultyData;

public sealed class JumpAndSpellActivityData : BaseActivityData
{
    public required ThemeType JumperTheme { get; init; }

    public static IEnumerable<JumpAndSpellActivityData> CreateAll() =>
    [
        Create(ActivityName.JumpAndSpell_Plains, ThemeType.Plains, "Jump and Spell", Palette.Leaf),
        Create(ActivityName.JumpAndSpell_Desert, ThemeType.Desert, "Desert Words", Color.Hex("#EE8C4C")),
        Create(ActivityName.JumpAndSpell_Space, ThemeType.Space, "Space Words", Palette.Night),
        Create(ActivityName.JumpAndSpell_LushHills, ThemeType.LushHills, "Hill Words", Palette.LagoonShade),
        Create(ActivityName.JumpAndSpell_Underwater, ThemeType.Underwater, "Sea Words", Color.Hex("#2FA3D8")),
    ];

    private static JumpAndSpellActivityData Create(ActivityName name, ThemeType theme, string title, Color color) => new()
    {
        ActivityName = name,
        JumperTheme = theme,
        DisplayName = title,
        Scene = Scenes.JumpAndSpell,
        AccentColor = color,
        SkillsCategory = SkillCategoryName.Letters,
        Practises = "Spelling animal names, letter by letter",
        DifficultyDataset = new(
            new JumpAndSpellDifficultyData(3, 4, LooksAhead: false) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new JumpAndSpellDifficultyData(4, 6) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 4 },
            new JumpAndSpellDifficultyData(6, 9) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 7 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find(theme == ThemeType.Underwater ? "music/Bubbles" : "music/Adventure"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-letters"),
            NarratorData = new(name),
        },
    };
}
