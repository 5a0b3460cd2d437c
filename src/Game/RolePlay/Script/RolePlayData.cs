namespace Zudadezadar.Gameplay.Shared;

/// <summary>What menu and loading screen need to know about a place to play. Scene, card and icon have its own name.</summary>
public static class RolePlayData
{
    /// <param name="colour">The loading screen's.</param>
    /// <param name="music">Below content/music.</param>
    /// <param name="practises">For parents: see <see cref="BaseActivityData.Practises"/>.</param>
    public static BaseActivityData Create(ActivityName name, string title, Color colour, string music, string practises) => new()
    {
        ActivityName = name,
        DisplayName = title,
        Scene = Enum.Parse<Scenes>($"{name}"),
        AccentColor = colour,
        Practises = practises,
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find($"music/{music}"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-role-play"),
        },
    };
}
