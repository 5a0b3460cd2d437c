/*
 * Describes one writing game as data: what it is called, what is written in it, how it sounds and
 * who is led over the strokes. Three factories give only what sets their card apart, and Create
 * derives the rest from whether the theme is that of the letters. TracingActivityManager reads the
 * result while it runs.
 */
namespace Activities.Tracing;

/// <summary>Three cards share one scene: letters, numbers, big numbers.</summary>
public sealed class TracingActivityData : BaseActivityData
{
    public required TracingActivityTheme Theme { get; init; }

    /// <summary>
    /// The order of its collections counts: the saved progress takes its keys in this order, the
    /// first is the one a newcomer begins with, and the manager compares places in it to choose the
    /// side from which a new scene comes in.
    /// </summary>
    public required TracingCollectionDatasetBase CollectionDataset { get; init; }

    /// <summary>How its places sound: a <see cref="TracingLetterAmbienceSoundDataset"/> or a <see cref="TracingNumberAmbienceSoundDataset"/>.</summary>
    public required object TracingAudioData { get; init; }

    /// <summary>On the button that opens the collection.</summary>
    public Sprite CollectionSelectionButtonSprite { get; init; } = Art.Games.Shared.ButtonCollection;

    /// <summary>Who is led over the letters.</summary>
    public required WumbleSkins WumbleSkin { get; init; }

    public bool UsingLetterTheme => Theme == TracingActivityTheme.Letters;

    /// <summary>Keys of the saved progress, in the order of the collection.</summary>
    public IReadOnlyList<string> CollectionEntryNames => [.. CollectionDataset.BaseDataCollections.Select(collection => collection.CollectionName)];

    public IReadOnlyList<TracingScrollMenuItemData> ScrollItemData => CollectionDataset.GetScrollData();

    public static TracingActivityData Letters() =>
        Create(ActivityName.Tracing_Letters, "Write Letters", TracingActivityTheme.Letters, Palette.SkyShade, new TracingLetterCollectionDataset(), WumbleSkins.LightningFluff);

    public static TracingActivityData Numbers() =>
        Create(ActivityName.Tracing_NumbersSingles, "Write Numbers", TracingActivityTheme.Numbers1, Palette.Tomato, new TracingNumberCollectionDataset(1, 9), WumbleSkins.MidnightFluff);

    public static TracingActivityData BigNumbers() =>
        Create(ActivityName.Tracing_NumbersPairs, "Write Big Numbers", TracingActivityTheme.Numbers2, Palette.LeafShade, new TracingNumberCollectionDataset(10, 20), WumbleSkins.SpaceFluff);

    /// <summary>
    /// Category, description, ambience and opening sting follow from the theme alone, so the
    /// collections given must be of the same kind: nothing here compares the two.
    /// </summary>
    private static TracingActivityData Create(
        ActivityName name, string title, TracingActivityTheme theme, Color color, TracingCollectionDatasetBase collections, WumbleSkins wumble)
    {
        // Numbers1 and Numbers2 both come out false and share all that belongs to numbers. A
        // further theme would be treated as numbers too.
        var hasLetters = theme == TracingActivityTheme.Letters;
        // The narrator data has to be a TracingNarratorData, since the manager casts to that type
        // and finds neither explanation nor reminder in another.
        return new()
        {
            ActivityName = name,
            DisplayName = title,
            Scene = Scenes.Tracing,
            AccentColor = color,
            SkillsCategory = hasLetters ? SkillCategoryName.Letters : SkillCategoryName.Math,
            Practises = hasLetters ? "Writing letters, stroke by stroke" : "Writing numbers, stroke by stroke",
            DifficultyDataset = new(new BaseDifficultyData()),
            Theme = theme,
            CollectionDataset = collections,
            TracingAudioData = hasLetters ? new TracingLetterAmbienceSoundDataset() : new TracingNumberAmbienceSoundDataset(),
            WumbleSkin = wumble,
            AudioData = new()
            {
                MixerSnapshot = MixerSnapshot.Default,
                BackgroundMusic = SoundClip.Find("music/Crayon"),
                TransitionInSound = SoundClip.Find(hasLetters ? "sounds/shared/sting-letters" : "sounds/shared/sting-numbers"),
                NarratorData = new TracingNarratorData(name),
            },
        };
    }
}
