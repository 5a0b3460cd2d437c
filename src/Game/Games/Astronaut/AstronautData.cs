namespace Zudadezadar.Gameplay.Astronaut;

public static class AstronautData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.Professions_Astronaut,
        DisplayName = "Astronaut",
        Scene = Scenes.Professions_Astronaut,
        ActivityIcon = Art.Icons.Professions_Astronaut,
        AccentColor = Color.Hex("#3A53B4"),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Stars"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-role-play"),
        },
    };
}
