/*
 * Describes the mechanic activity, with its scene, icon, colour and sounds, as a new object at
 * each call; MechanicScene.Build takes its data from its own CreateData instead.
 */
namespace Zudadezadar.Gameplay.Mechanic;

public static class MechanicData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.Professions_Mechanic,
        DisplayName = "Mechanic",
        Scene = Scenes.Professions_Mechanic,
        ActivityIcon = Art.Icons.Professions_Mechanic,
        AccentColor = Color.Hex("#3EBFB0"),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Town"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-role-play"),
        },
    };
}
