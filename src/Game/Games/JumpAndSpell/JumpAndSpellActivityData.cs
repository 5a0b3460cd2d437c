/*
 * Defines the five worlds of the spelling game and the settings that they share. CreateAll lists
 * what differs from world to world, and Create adds the scene, the three ranges of name length and
 * the sounds. The activity manager takes the theme, the animals and the chosen range from here
 * when it builds its world. The narrator data at the end gives all five the same two intro lines.
 */
namespace Activities.JumpAndSpell;

/// <param name="MinAnimalNameLength">In letters, as the other one.</param>
public sealed record JumpAndSpellDifficultyData(int MinAnimalNameLength, int MaxAnimalNameLength) : BaseDifficultyData;

public sealed class JumpAndSpellActivityData : BaseActivityData
{
    /// <summary>
    /// The key under which the activity manager looks up the world's pictures and colours in
    /// JumperThemesDataset.All.
    /// </summary>
    public required ThemeType JumperTheme { get; init; }

    /// <summary>Who lives in this world.</summary>
    public required JumperAnimalsDataset ThemeAnimalsDataset { get; init; }

    /// <summary>
    /// Builds new data on each call. Keep names of short, middle and long length in each list, as
    /// AddWorld throws when its search by length finds nobody: Lion is the only desert name with
    /// fewer than five letters.
    /// </summary>
    public static IEnumerable<JumpAndSpellActivityData> CreateAll() =>
    [
        Create(ActivityName.JumpAndSpell_Plains, ThemeType.Plains, "Jump and Spell", Palette.Leaf,
            AnimalName.Chicken, AnimalName.Cow, AnimalName.Duck, AnimalName.Goat, AnimalName.Horse, AnimalName.Pig, AnimalName.Rooster, AnimalName.Sheep),
        Create(ActivityName.JumpAndSpell_Desert, ThemeType.Desert, "Desert Words", Color.Hex("#EE8C4C"),
            AnimalName.Elephant, AnimalName.Giraffe, AnimalName.Kangaroo, AnimalName.Lion, AnimalName.Monkey, AnimalName.Spider, AnimalName.Tiger, AnimalName.Zebra),
        Create(ActivityName.JumpAndSpell_Space, ThemeType.Space, "Space Words", Palette.Night,
            AnimalName.Bear, AnimalName.Cat, AnimalName.Dog, AnimalName.Fox, AnimalName.Mouse, AnimalName.Penguin, AnimalName.Rabbit, AnimalName.Wolf),
        Create(ActivityName.JumpAndSpell_LushHills, ThemeType.LushHills, "Hill Words", Palette.LagoonShade,
            AnimalName.Ant, AnimalName.Bee, AnimalName.Bird, AnimalName.Butterfly, AnimalName.Frog, AnimalName.Ladybug, AnimalName.Snail, AnimalName.Turtle),
        Create(ActivityName.JumpAndSpell_Underwater, ThemeType.Underwater, "Sea Words", Color.Hex("#2FA3D8"),
            AnimalName.Crab, AnimalName.Dolphin, AnimalName.Fish, AnimalName.Jellyfish, AnimalName.Octopus, AnimalName.Shark, AnimalName.Starfish, AnimalName.Whale),
    ];

    /// <summary>
    /// The ranges meet at their ends: Duck with 4 letters lies within the first two, Monkey with 6
    /// within the last two. Butterfly and Jellyfish reach the upper limit of 9, so a longer name
    /// would need a wider last range.
    /// </summary>
    private static JumpAndSpellActivityData Create(ActivityName name, ThemeType theme, string title, Color color, params AnimalName[] animals) => new()
    {
        ActivityName = name,
        JumperTheme = theme,
        ThemeAnimalsDataset = JumperAnimalsDataset.Of(animals),
        DisplayName = title,
        Scene = Scenes.JumpAndSpell,
        AccentColor = color,
        SkillsCategory = SkillCategoryName.Letters,
        Practises = "Spelling animal names, letter by letter",
        DifficultyDataset = new(
            new JumpAndSpellDifficultyData(3, 4) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new JumpAndSpellDifficultyData(4, 6) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 4 },
            new JumpAndSpellDifficultyData(6, 9) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 7 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find(theme == ThemeType.Underwater ? "music/Bubbles" : "music/Adventure"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-letters"),
            NarratorData = new JumpAndSpellNarratorData(name),
        },
    };
}

/// <summary>
/// Each property passes its own name as the key of its line, so renaming one also changes what is
/// looked up. A line can be null.
/// </summary>
public sealed class JumpAndSpellNarratorData(ActivityName activity) : BaseNarratorData(activity)
{
    private const ActivityName Shared = ActivityName.JumpAndSpell_Plains; // any of the five finds the lines that all have

    /// <summary>The animal is still there, with its name.</summary>
    public SoundClip? IntroWaitSound => Line(Shared, nameof(IntroWaitSound));

    /// <summary>The name has flown off.</summary>
    public SoundClip? IntroLettersScatteredSound => Line(Shared, nameof(IntroLettersScatteredSound));
}
