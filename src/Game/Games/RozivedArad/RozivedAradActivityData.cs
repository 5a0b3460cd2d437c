/*
 * Describes the activity as data: name, scene, accent colour, skills and sounds, all put together
 * by Create. The two clips declared here are played by RozivedAradActivityManager together with
 * the background music, the rainbow one at volume 0 until RozivedAradGameplayController fades it
 * in.
 */
namespace Activities.RozivedArad;

public sealed class RozivedAradActivityData : BaseActivityData
{
    /// <summary>Once, before the usual music.</summary>
    public SoundClip? IntroAudioClip { get; init; } = SoundClip.Find("music/TakeOff");

    /// <summary>Plays along unheard until the rainbow comes.</summary>
    public SoundClip? RainbowModeLoopingAudioClip { get; init; } = SoundClip.Find("music/Hatch");

    /// <summary>
    /// Builds a new object at each call.
    /// </summary>
    public static RozivedAradActivityData Create() => new()
    {
        ActivityName = ActivityName.RozivedArad,
        DisplayName = "Letter Eggs",
        Scene = Scenes.RozivedArad,
        AccentColor = Palette.Sky,
        SkillsCategory = SkillCategoryName.Letters,
        Practises = "Finding a letter among others, and hearing its sound",
        DifficultyDataset = new(new BaseDifficultyData()),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Flying"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-letters"),
            NarratorData = new RozivedAradNarratorData(),
        },
    };
}
