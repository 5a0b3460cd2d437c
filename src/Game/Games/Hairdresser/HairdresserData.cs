namespace Zudadezadar.Gameplay.Hairdresser;

public static class HairdresserData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.Professions_Hairdresser,
        DisplayName = "Hairdresser",
        Scene = Scenes.Professions_Hairdresser,
        ActivityIcon = Art.Icons.Professions_Hairdresser,
        AccentColor = Color.Hex("#B57BD8"),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Care"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-role-play"),
        },
    };
}
