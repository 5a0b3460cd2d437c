/*
 * Describes the two variants of the activity, Easy and Pro, each with a theme, a title and five
 * steps of difficulty. Both name their icon groups in small arrays, combine these into the steps
 * and leave the rest to Create, which fills in what the two have in common. In a step the numbers
 * are rounds and pairs at a time, followed by the groups it brings and those already known. Group
 * arrays are reused between steps, so a change to one reaches several levels.
 */
using Groups = Activities.LogicLink.MagnetIconGroupsDataset;

namespace Activities.LogicLink;

public sealed class LogicLinkActivityData : BaseActivityData
{
    /// <summary>
    /// Selects the entry of LinkThemesDataset, and with it the pictures and the Wumble's skin.
    /// </summary>
    public required LinkThemeName ThemeName { get; init; }

    /// <summary>
    /// Grows from two rounds of two pairs, 4 in all, to three rounds of four, 12 in all.
    /// </summary>
    public static LogicLinkActivityData Easy()
    {
        // The only groups of the first step. From the third step on they are also the outgrown
        // ones, of which at most one comes.
        MagnetIconsDataset[] first = [Groups.Hungry, Groups.AtHome];
        // New in the second step, known in the next two, and listed as new again in the last, so
        // that its guaranteed round can come from them as well.
        MagnetIconsDataset[] then = [Groups.Body, Groups.Outside, Groups.EveryDay, Groups.Sport];
        // Steps go from easy to hard with rising thresholds: 1, 3, 5, 6, 8. The first names no
        // known groups, so that list is empty.
        return Create(
            ActivityName.LogicLink_Easy, LinkThemeName.Easy, "Magnets", Palette.SunnyShade,
            new LogicLinkDifficultyData(2, 2, first) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new LogicLinkDifficultyData(3, 3, then, first) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new LogicLinkDifficultyData(3, 3, [Groups.AsManyToThree], [.. first, .. then]) { OutgrownGroups = first, DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new LogicLinkDifficultyData(3, 3, [Groups.AsManyToFive], [.. first, .. then]) { OutgrownGroups = first, DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 6 },
            new LogicLinkDifficultyData(3, 4, [.. then, Groups.AsManyToFive], first) { OutgrownGroups = first, DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 });
    }

    /// <summary>
    /// Starts at three rounds of three pairs, with a Normal rating, and moves to four pairs from
    /// the third step.
    /// </summary>
    public static LogicLinkActivityData Pro()
    {
        // New in the first step, known afterwards, and outgrown from the third step on.
        MagnetIconsDataset[] first = [Groups.Tools, Groups.Kitchen, Groups.OnTheWay];
        // What the first three steps have brought, and so the known groups of the last two.
        MagnetIconsDataset[] all = [.. first, Groups.WhereItComesFrom, Groups.WhatItBecomes];
        return Create(
            ActivityName.LogicLink_Pro, LinkThemeName.Pro, "More Magnets", Palette.PlumShade,
            new LogicLinkDifficultyData(3, 3, first) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 1 },
            new LogicLinkDifficultyData(3, 3, [Groups.WhereItComesFrom], first) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 3 },
            new LogicLinkDifficultyData(3, 4, [Groups.WhatItBecomes], [.. first, Groups.WhereItComesFrom]) { OutgrownGroups = first, DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 5 },
            new LogicLinkDifficultyData(3, 4, [Groups.Outlines, Groups.AsManyToTen], all) { OutgrownGroups = first, DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 },
            new LogicLinkDifficultyData(3, 4, [Groups.NearOutlines, Groups.AsManyToTen], all) { OutgrownGroups = first, DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 10 });
    }

    /// <summary>
    /// Takes the steps in playing order. What is set here holds for both variants, while the
    /// narrator's data follows the activity's name.
    /// </summary>
    private static LogicLinkActivityData Create(ActivityName name, LinkThemeName theme, string title, Color color, params BaseDifficultyData[] steps) => new()
    {
        ActivityName = name,
        ThemeName = theme,
        DisplayName = title,
        Scene = Scenes.LogicLink,
        AccentColor = color,
        SkillsCategory = SkillCategoryName.Logic,
        Practises = "Finding two things that belong together",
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
