namespace Activities.TeethCleaning;

public static class TeethCleaningData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.TeethCleaning,
        DisplayName = "Clean Teeth",
        Scene = Scenes.TeethCleaning,
        AccentColor = Palette.LagoonShade,
        SkillsCategory = SkillCategoryName.Hygiene,
        Practises = "The steps of cleaning teeth, one after the other",
        DifficultyDataset = new(new BaseDifficultyData()),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Care"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-everyday"),
            NarratorData = new(ActivityName.TeethCleaning),
        },
    };
}
