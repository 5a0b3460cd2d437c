/*
 * Makes a new set of data for the town on each call, with its sounds looked up by path;
 * SandboxScene.Build takes its data from its own CreateData instead.
 */
namespace Zudadezadar.Gameplay.Sandbox;

public static class SandboxData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.Sandbox,
        DisplayName = "Little Town",
        Scene = Scenes.Sandbox,
        ActivityIcon = Art.Icons.Sandbox,
        AccentColor = Color.Hex("#58B5F0"),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Town"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-role-play"),
            NarratorData = new(ActivityName.Sandbox),
        },
    };
}
