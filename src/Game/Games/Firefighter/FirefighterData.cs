/*
 * Describes the firefighter activity in one data object: its name, scene, icon, colour and sounds.
 */
namespace Zudadezadar.Gameplay.Firefighter;

public static class FirefighterData
{
    /// <summary>
    /// Each call builds a new object and looks the two sounds up again by their paths.
    /// </summary>
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.Professions_Firefighter,
        DisplayName = "Firefighter",
        Scene = Scenes.Professions_Firefighter,
        ActivityIcon = Art.Icons.Professions_Firefighter,
        AccentColor = Color.Hex("#F2604F"),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Rescue"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-role-play"),
        },
    };
}
