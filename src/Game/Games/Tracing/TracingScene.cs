/*
 * Builds the whole tracing scene in code, for letters as well as numbers. Build reads the chosen
 * activity data, creates the nodes and parts that others depend on, and at last hands them to one
 * TracingActivityManager. AddPlaces makes the backgrounds, and WhatComesLater gathers the pictures
 * and effects that appear only in the course of play. What differs between letters and numbers is
 * decided by the data, and the controllers that don't apply stay null.
 */
namespace Activities.Tracing;

public static class TracingScene
{
    /// <summary>
    /// TracingController remembers this position as its home and puts the letter back there before
    /// each tracing.
    /// </summary>
    private static readonly Vector3 letterPlace = new(0, -0.09f, 0);

    public static void Build(Node scene)
    {
        var camera = scene.Add("Camera").Add(new Camera { ShowsSurroundings = true });
        var frame = new ActivityFrame(camera, BaseActivityUI.Add(scene), scene.Add("Narrator").Add(new NarratorPlayer()), EndScreen: null);
        // Without tracing data for the current activity, the scene falls back to the letters.
        var data = PersistentActivityData.TryConvertCurrentActivityData(out TracingActivityData? chosen) ? chosen : TracingActivityData.Letters();
        var progress = scene.Add("Progress").Add(new MenuDrivenActivityProgressSaver());
        var letter = scene.Add("Letter", letterPlace);
        var ground = scene.Add("Ground", new(0, 0, 40));
        scene.Add("Later").Add(WhatComesLater(data));
        ground.Add(new BoxCollider { Size = new(40, 20) });
        // Pressing the ground gives sparkles but no sound and no shrinking; the number controller
        // gets the same button as its floor.
        var floor = ground.Add(new AnimatableButton { ScaleOnPointerDown = false, PointerDownParticles = Effects.Sparkle, ClickSound = GenericSoundName.None });
        // The follower hangs below the letter's node, so it moves and scales with it. It has to
        // exist before the TracingController, which requires it at creation.
        var follower = TracingFollower.Add(letter, data.WumbleSkin);
        var ui = TracingUI.Add(frame.UI, scene, data.CollectionSelectionButtonSprite, (data.AudioData.NarratorData as TracingNarratorData)?.WordLike);
        scene.Add("Activity").Add(new TracingActivityManager
        {
            Frame = frame,
            ActivityData = data,
            ProgressSaver = progress,
            UIController = ui,
            TracingController = letter.Add(new TracingController { DraggingObj = follower, SplineDataSet = data.CollectionDataset }),
            ScrollMenuPanel = TracingScrollMenuPanelController.Add(scene, data.ScrollItemData, progress),
            BackgroundController = ground.Add(new TracingBackgroundController
            {
                ClickCounter = ground.Add(new SpriteTapCounter()),
                Places = [.. AddPlaces(ground, data)],
            }),
            NumberSpineController = data.UsingLetterTheme ? null : scene.Add("Number").Add(new TracingNumberWorldSpineController { Friends = DancingFriends.Add(scene), Floor = floor }),
            ActivityLetterSoundController = data.TracingAudioData is TracingLetterAmbienceSoundDataset letterSounds
                ? scene.Add("LetterSounds").Add(new TracingLetterAmbienceSoundController { AmbienceSoundDataset = letterSounds }) : null,
            ActivityNumberSoundController = data.TracingAudioData is TracingNumberAmbienceSoundDataset numberSounds
                ? scene.Add("NumberSounds").Add(new TracingNumberSoundController { SoundDataset = numberSounds }) : null,
        });
    }

    /// <summary>One for each theme that a letter or number of this card has.</summary>
    private static IEnumerable<TracingBackground> AddPlaces(Node ground, TracingActivityData data)
    {
        // Letters get a place for each theme in the dataset, whichever letters the card has. The
        // query is lazy: places are added as it is read, so reading it twice would add them twice.
        if (data.UsingLetterTheme)
            return TracingLetterBackgroundDataset.Themes.Select(theme => TracingBackground.Add(ground, theme.Theme, theme.Ground, theme.Furnish));
        var numbers = data.CollectionDataset.BaseDataCollections.OfType<TracingNumberCollectionData>();
        // Distinct keeps one place per theme: the numbers 1 to 9 need eight, as 1 and 9 share
        // theirs.
        return numbers.Select(number => number.Theme).Distinct().Select(TracingNumbersBackgroundDataset.GetBackgroundData)
            .Select(theme => TracingBackground.Add(ground, theme.BackgroundTheme, theme.Ground, theme.Furnish));
    }

    private static LaterPictures WhatComesLater(TracingActivityData data)
    {
        var letters = data.CollectionDataset.BaseDataCollections.OfType<TracingLetterCollectionData>().ToList();
        // Each text is split into its characters, so 10 to 20 come down to the ten digits, each
        // listed once.
        var digits = data.CollectionDataset.BaseDataCollections.OfType<TracingNumberCollectionData>().SelectMany(number => number.Text).Distinct();
        // Letters without a card drop out through OfType, which skips nulls, and cards shared by
        // several letters are listed once. For numbers the letter list is empty and adds nothing.
        return new()
        {
            Sprites =
            [
                .. letters.Select(letter => (Sprite)letter.WordData.Picture),
                .. letters.Select(letter => FillColor.Of(letter.Text[0]).Card).OfType<DrawingName>().Distinct().Select(card => (Sprite)card),
                .. data.UsingLetterTheme ? [] : NumberFigure.Pictures(digits),
                .. TracingScrollMenuItem.Pictures,
                Art.Games.Tracing.PlaceSeam,
            ],
            Effects =
            [
                Effects.Confetti, Effects.Dust, TracingEffects.StrokeStars, TracingEffects.LetterSparkles, TracingEffects.Notes,
                .. letters.Select(letter => letter.WordData.Act.Effect).Distinct(),
            ],
        };
    }
}
