namespace Activities.Tracing;

public static class TracingScene
{
    private static readonly Vector3 letterPlace = new(0, -0.09f, 0);
    private static readonly Vector3 wordPlace = new(3.55f, 0, 0);
    private const int WordOrder = 20;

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
        ground.Add(new AnimatableButton { ScaleOnPointerDown = false, PointerDownParticles = Effects.Sparkle, ClickSound = GenericSoundName.None });
        scene.Add("Activity").Add(new TracingActivityManager
        {
            Frame = frame,
            ActivityData = data,
            ProgressSaver = progress,
            UIController = TracingUI.Add(frame.UI),
            TracingController = letter.Add(new TracingController { DraggingObj = TracingFollower.Add(letter, data.WumbleSkin) }),
            ScrollMenuPanel = TracingScrollMenuPanelController.Add(scene, data.Collections, progress),
            BackgroundController = ground.Add(new TracingBackgroundController
            {
                ClickCounter = ground.Add(new SpriteTapCounter()),
                Places = hasNumbers ? TracingPlaces.AddForNumbers(ground) : TracingPlaces.AddForLetters(ground),
            }),
            WordController = AddWord(scene, data),
            NumberSpineController = hasNumbers ? scene.Add("Number").Add(new TracingNumberWorldSpineController { Friends = DancingFriends.Add(scene) }) : null,
            LetterSoundController = scene.Add("LetterSounds").Add(new TracingLetterAmbienceSoundController()),
            NumberSoundController = scene.Add("NumberSounds").Add(new TracingNumberSoundController()),
        });
    }

    private static LaterPictures WhatComesLater(TracingActivityData data) => new()
    {
        Sprites =
        [
            .. data.Collections.OfType<TracingLetterCollectionData>().Select(letter => (Sprite)letter.WordData.Picture),
            .. data.Collections.OfType<TracingNumberCollectionData>().SelectMany(number => number.Text).Distinct().SelectMany(digit => NumberFigure.Pictures(digit - '0')),
            .. TracingScrollMenuItem.Pictures,
        ],
        Effects = [Effects.Confetti, Effects.Dust, TracingEffects.StrokeStars, TracingEffects.LetterSparkles, TracingEffects.Notes],
    };

    private static AnimatableWordController AddWord(Node scene, TracingActivityData data)
    {
        var word = scene.Add("Word", wordPlace);
        word.Active = false;
        var shadow = word.Add("Shadow", new(0, -1.45f, 0));
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(3, 0.5f), Order = WordOrder - 1 });
        return word.Add(new AnimatableWordController
        {
            WordLike = (data.AudioData.NarratorData as TracingNarratorData)?.WordLike,
            Shadow = shadow,
            Picture = word.Add("PicturePlace", new(0, 1, 0)).Add("Picture").Add(new SpriteRenderer { Order = WordOrder }),
            Text = word.Add("Text", new(0, -3.1f, 0)).Add(new Label
            {
                Order = WordOrder,
                Size = 310,
                MinSize = 120,
                Frame = new(780, 400),
                Wraps = false,
                Weight = 150,
                OutlineColor = Color.White,
                OutlineWidth = 90,
                ShadowColor = Color.Hex("#6C50B8"),
                ShadowOffset = new(0, -16),
            }),
        });
    }
}
