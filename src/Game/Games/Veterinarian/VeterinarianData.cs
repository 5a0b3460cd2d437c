/*
 * Describes the vet activity by its name, scene, icon, accent colour and sounds, and returns a new
 * object with these settings from each call of Create.
 */
namespace Zudadezadar.Gameplay.Veterinarian;

public static class VeterinarianData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.Professions_Veterinarian,
        DisplayName = "Vet",
        Scene = Scenes.Professions_Veterinarian,
        ActivityIcon = Art.Icons.Professions_Veterinarian,
        AccentColor = Color.Hex("#3EBFB0"),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Care"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-role-play"),
        },
    };
}
