/*
 * Builds the description of the activity that the scene hands to its manager: name, look, skill,
 * sounds and difficulty steps. The steps come from Parties, which the scene also asks for the part
 * settings of the current level.
 */
namespace Activities.NumbersParty;

public static class NumbersPartyData
{
    /// <summary>
    /// Makes a new object at each call, so callers do not share one.
    /// </summary>
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.NumbersParty,
        DisplayName = "Number Party",
        Scene = Scenes.NumbersParty,
        AccentColor = Palette.Plum,
        SkillsCategory = SkillCategoryName.Math,
        Practises = "Counting one by one, and recognising the number",
        DifficultyDataset = Parties.Steps,
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/NumbersParty"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-numbers"),
            NarratorData = new(ActivityName.NumbersParty),
        },
    };
}
