namespace Zudadezadar.Gameplay.Police;

public static class PoliceData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.Professions_Police,
        DisplayName = "Police",
        Scene = Scenes.Professions_Police,
        ActivityIcon = Art.Icons.Professions_Police,
        AccentColor = Color.Hex("#58B5F0"),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Town"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-role-play"),
        },
    };
}
