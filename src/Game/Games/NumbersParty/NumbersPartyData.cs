namespace Activities.NumbersParty;

public static class NumbersPartyData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.NumbersParty,
        DisplayName = "Numbers Party",
        Scene = Scenes.NumbersParty,
        AccentColor = Palette.Plum,
        SkillsCategory = SkillCategoryName.Math,
        Practises = "Counting one by one, and knowing the numeral",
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
