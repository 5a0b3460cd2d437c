/*
 * Puts the whole activity together in one pass. Build picks the level, draws a path of sums from
 * it, and hands map, colours, Wumbles and progress stars to the equation controller. TryInit has
 * to run before the rest, because the intro borrows its friends from the first row. The gameplay
 * controller comes next, since the intro controller needs it. The helpers below make the hidden
 * Wumbles, the stars and the list of pictures that are needed later.
 */
namespace Activities.CountAndFly;

public static class CountAndFlyScene
{
    private const float PipsWidth = 580;

    /// <summary>Enough for the longest sum, so that nobody flies twice.</summary>
    private static readonly WumbleSkins[] passengers =
    [
        WumbleSkins.OrangeFluff, WumbleSkins.CloverFluff, WumbleSkins.StarlightFluff, WumbleSkins.BubbleFluff, WumbleSkins.PinkyHeart, WumbleSkins.SunnyBear,
        WumbleSkins.BatFluff, WumbleSkins.BeeFluff, WumbleSkins.FrostFluff, WumbleSkins.StrawberryFluff, WumbleSkins.CandyFluff,
    ];

    public static void Build(Node scene)
    {
        var random = scene.Session.Random;
        var activity = scene.Add("Activity").Add(new CountAndFlyActivityManager { Frame = ActivityFrame.Add(scene), ActivityData = CountAndFlyActivityData.CreateAll().First() });
        var frame = activity.Frame;
        var map = activity.ActivityData!.Map;
        var name = activity.ActivityData.ActivityName;
        // The difficulty must be chosen by now and be of this type, or the cast or the next line
        // throws.
        var level = (CountAndFlyDifficultyData)activity.ChosenDifficulty!;
        // Made before anything is placed, since the generator works from it and the number of
        // stars is its length.
        var path = CountAndFlyMapGenerator.GetEquationPath(level.EquationData, random);
        // The letter's colour is put first and not shuffled, as a row with index 0 takes the first
        // colour for its vehicle.
        List<SimpleColorType> colors = [map.LetterColor, .. SimpleColors.All.Where(color => color != map.LetterColor).Shuffled()];
        // The main Wumble is left out here because AddWumbles puts it first by itself; otherwise
        // it could appear twice.
        var skins = passengers.Where(skin => skin != map.MainWumbleSkin).Shuffled();
        frame.EndScreen!.Invite(map.MainWumbleSkin, skins[0], skins[1]);

        var generator = CountAndFlyMapGenerator.Add(scene, frame.Camera, map, path);
        var positions = generator.GetEquationObjectPositions();
        var rows = scene.Add("Rows");
        activity.EquationController = rows.Add(new CountAndFlyEquationController
        {
            ActivityName = name,
            MapGenerator = generator,
            ObjectFactory = scene.Add("Factory").Add(new CountAndFlyObjectFactory()),
            Colors = colors,
            Wumbles = AddWumbles(rows, generator.SelectedTargetValue, map.MainWumbleSkin, skins),
            AnimatedImageFillSpawner = AddPips(frame.UI, path.Count),
        });
        activity.EquationController.TryInit();
        activity.GameplayController = scene.Add("Gameplay").Add(new CountAndFlyGameplayController
        {
            Camera = frame.Camera,
            EquationController = activity.EquationController,
            EndReward = CountAndFlyEndResultObject.Add(rows, positions[^1] + new Vector3(-1.8f, -0.63f, 0), map),
            Stops = positions,
        });
        var first = activity.EquationController.Rows[0];
        // Left's Wumbles come first: with one on the left and three on the right, each side gives
        // one friend, but with two or more on the left both come from there. Right is there
        // because the first sum stands on the ground.
        var friends = first.Left.CarriedWumbles.Concat(first.Right!.CarriedWumbles).Take(2).ToArray();
        activity.IntroController = CountAndFlyIntroController.Add(scene, frame.Camera, map, name, friends, activity.GameplayController);
        scene.Add(new LaterPictures { Sprites = [.. ListLaterPictures(map)] });
    }

    /// <summary>They wait unseen for their turn.</summary>
    private static Queue<Passenger> AddWumbles(Node rows, int count, WumbleSkins mainSkin, List<WumbleSkins> skins)
    {
        // A queue, so the Wumbles come out in the order they are made, with the main one at the
        // head.
        Queue<Passenger> wumbles = [];
        var heads = rows.Add(new HeadCount());
        for (var i = 0; i < count; i++)
        {
            // Goes round when the skins run out: with 10 of them, number 10 gets the last and
            // number 11 the first again.
            var wumble = Passenger.Add(rows, i == 0 ? mainSkin : skins[(i - 1) % skins.Count], heads);
            if (i > 1)
                wumble.Wumble.Mute(); // one on each side of the first plus is heard, all would be a din
            wumble.Node.Active = false;
            wumbles.Enqueue(wumble);
        }
        return wumbles;
    }

    /// <summary>A star for each sum, in place of the bar.</summary>
    private static AnimatedImageFillSpawner AddPips(BaseActivityUI ui, int count)
    {
        // Hides only the bar's fill and star; the bar's object stays active, as the spawner is
        // added to it.
        ui.ProgressBarFill!.Node.Active = false;
        ui.ProgressBar!.Star.Active = false;
        // Shared by all calls of the prefab function below, so each new star moves one place on.
        var added = 0;
        return ui.ProgressBarObject!.Add(new AnimatedImageFillSpawner
        {
            AnimatedImageFillPrefab = parent =>
            {
                // Spreads the stars evenly about the middle: with 5 sums they are at -290, -145,
                // 0, 145 and 290.
                var pip = parent.AddUi("Pip", new(96, 96), at: new(PipsWidth * (added++ / (count - 1f) - 0.5f), 7));
                return pip.Add(new AnimatedImageFill
                {
                    EmptyImageToFill = pip.AddUiFill("Empty").Add(new UiImage { Sprite = Art.Games.CountAndFly.PipEmpty, CatchesTouches = false }),
                    FillImage = pip.AddUiFill("Full").Add(new UiImage { Sprite = Art.Games.CountAndFly.PipFull, CatchesTouches = false }),
                });
            },
        });
    }

    /// <summary>What the parts of a sum look like when they are lent again.</summary>
    private static IEnumerable<Sprite> ListLaterPictures(CountAndFlyMapData map)
    {
        // Each vehicle gives two drawings, its body and the border of its number's colour; the
        // seats and trays are added, and every drawing is then split into the sprites of its
        // parts.
        var drawings = Session.Current.Get<Drawings>();
        return map.CountAndFlyFlyingCarryObjects.SelectMany(static vehicle => (DrawingName[])[vehicle.SkinName, CountAndFlyColorBorderData.GetSpriteByType(vehicle.SimpleColorType)])
            .Concat(map.CountAndFlySpaceSprites.Select(static seat => seat.Sprite))
            .Concat([Art.Games.CountAndFly.Tray1, Art.Games.CountAndFly.Tray2])
            .SelectMany(drawing => drawings.Groups(drawing).Select(group => drawings.Part(drawing, group)));
    }
}
