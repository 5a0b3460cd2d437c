namespace Zudadezadar.Gameplay.Baker;

public static class BakerData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.Professions_Baker,
        DisplayName = "Baker",
        Scene = Scenes.Professions_Baker,
        ActivityIcon = Art.Icons.Professions_Baker,
        AccentColor = Color.Hex("#FF9A3C"),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Kitchen"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-role-play"),
        },
    };
}
