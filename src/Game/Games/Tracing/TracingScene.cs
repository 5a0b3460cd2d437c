namespace Activities.Tracing;

public static class TracingScene
{
    private static readonly Vector3 letterPlace = new(0, -0.09f, 0);

    public static void Build(Node scene)
    {
        var camera = scene.Add("Camera").Add(new Camera { ShowsSurroundings = true });
        var frame = new ActivityFrame(camera, BaseActivityUI.Add(scene), scene.Add("Narrator").Add(new NarratorPlayer()), EndScreen: null);
        var data = PersistentActivityData.TryConvertCurrentActivityData(out TracingActivityData? chosen) ? chosen : TracingActivityData.Letters();
        var hasNumbers = data.Collections[0] is TracingNumberCollectionData;
        var progress = scene.Add("Progress").Add(new MenuDrivenActivityProgressSaver());
        var letter = scene.Add("Letter", letterPlace);
        var ground = scene.Add("Ground", new(0, 0, 40));
        scene.Add("Later").Add(WhatComesLater(data));
        ground.Add(new BoxCollider { Size = new(40, 20) });
        var floor = ground.Add(new AnimatableButton { ScaleOnPointerDown = false, PointerDownParticles = Effects.Sparkle, ClickSound = GenericSoundName.None });
        var ui = TracingUI.Add(frame.UI);
        var bar = TracingBar.Add(ui.ProgressBar, data.Collections, collection => progress.IsCollectionCompleted(collection.CollectionName));
        var follower = TracingFollower.Add(letter, data.WumbleSkin);
        scene.Add("Activity").Add(new TracingActivityManager
        {
            Frame = frame,
            ActivityData = data,
            ProgressSaver = progress,
            UIController = ui,
            Bar = bar,
            Party = scene.Add("Party").Add(new RowParty { Bar = bar }),
            TracingController = letter.Add(new TracingController { DraggingObj = follower }),
            ScrollMenuPanel = TracingScrollMenuPanelController.Add(scene, data.Collections, progress),
            BackgroundController = ground.Add(new TracingBackgroundController
            {
                ClickCounter = ground.Add(new SpriteTapCounter()),
                Places = hasNumbers ? TracingPlaces.AddForNumbers(ground) : TracingPlaces.AddForLetters(ground),
            }),
            WordController = AnimatableWordController.Add(scene, follower.ObjectAnimator.Wumble, ui.SelectionMenuButton.Node, (data.AudioData.NarratorData as TracingNarratorData)?.WordLike),
            NumberSpineController = hasNumbers ? scene.Add("Number").Add(new TracingNumberWorldSpineController { Friends = DancingFriends.Add(scene), Floor = floor }) : null,
            ActivityLetterSoundController = scene.Add("LetterSounds").Add(new TracingLetterAmbienceSoundController()),
            ActivityNumberSoundController = scene.Add("NumberSounds").Add(new TracingNumberSoundController()),
        });
    }

    private static LaterPictures WhatComesLater(TracingActivityData data) => new()
    {
        Sprites =
        [
            .. data.Collections.OfType<TracingLetterCollectionData>().Select(letter => (Sprite)letter.WordData.Picture),
            .. data.Collections.OfType<TracingLetterCollectionData>().Select(letter => FillColor.Of(letter.Text[0]).Card).OfType<DrawingName>().Distinct().Select(card => (Sprite)card),
            .. data.Collections.OfType<TracingNumberCollectionData>().SelectMany(number => number.Text).Distinct().SelectMany(digit => NumberFigure.Pictures(digit - '0')),
            .. TracingScrollMenuItem.Pictures,
        ],
        Effects =
        [
            Effects.Confetti, Effects.Dust, TracingEffects.StrokeStars, TracingEffects.LetterSparkles, TracingEffects.Notes,
            .. data.Collections.OfType<TracingLetterCollectionData>().Select(letter => letter.WordData.Act.Effect).Distinct(),
        ],
    };
}
