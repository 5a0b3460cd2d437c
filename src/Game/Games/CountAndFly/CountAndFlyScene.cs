namespace Activities.CountAndFly;

public static class CountAndFlyScene
{
    private const int MinNumberGuessRows = 1; // on the ground
    private const int MaxNumberGuessRows = 3;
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
        var level = (CountAndFlyDifficultyData)activity.ChosenDifficulty!;
        var path = CountAndFlyMapGenerator.GetEquationPath(level.EquationData, random);
        var colors = SimpleColors.All.Shuffled();
        if (map.CountAndFlyMapType == CountAndFlyMapType.Space)
        {
            colors.Remove(SimpleColorType.Blue);
            colors.Insert(0, SimpleColorType.Blue);
        }
        var skins = passengers.Where(skin => skin != map.MainWumbleSkin).Shuffled();
        frame.EndScreen!.Invite(map.MainWumbleSkin, skins[0], skins[1]);

        var generator = CountAndFlyMapGenerator.Add(scene, frame.Camera, map, path);
        var positions = generator.GetEquationObjectPositions();
        var rowsParent = scene.Add("Rows");
        var rows = path.Select((equation, i) => CountAndFlyRowInstance.Add(rowsParent, i, positions[i], equation, map, colors,
            Choices(equation, generator.ValidNumberRanges, i == CountAndFlyEquationController.LandRowIndex ? MinNumberGuessRows : MaxNumberGuessRows, level.HasNearAnswers))).ToArray();
        var heads = rowsParent.Add(new HeadCount());
        var spawned = 0;
        foreach (var row in rows)
        {
            row.Left.PutWumblesInTheBoundsInstant(SpawnWumbles(row.Equation.Left));
            row.Right?.PutWumblesInTheBoundsInstant(SpawnWumbles(row.Equation.Right));
        }

        activity.EquationController = rowsParent.Add(new CountAndFlyEquationController
        {
            ActivityName = name,
            Rows = rows,
            Colors = colors,
            MapGenerator = generator,
            AnimatedImageFillSpawner = AddPips(frame.UI, path.Count),
        });
        activity.GameplayController = scene.Add("Gameplay").Add(new CountAndFlyGameplayController
        {
            Camera = frame.Camera,
            EquationController = activity.EquationController,
            EndReward = CountAndFlyEndResultObject.Add(rowsParent, positions[^1] + new Vector3(-1.8f, -0.63f, 0), map),
            Stops = positions,
        });
        var friends = rows[0].Left.CarriedWumbles.Concat(rows[0].Right!.CarriedWumbles).Take(2).ToArray();
        activity.IntroController = CountAndFlyIntroController.Add(scene, frame.Camera, map, name, friends, activity.EquationController.HandleEquationsIntroAnimation);
        scene.Add(new LaterPictures { Sprites = [.. ListLaterPictures(map, colors)] });

        Passenger[] SpawnWumbles(int count)
        {
            var wumbles = new Passenger[count];
            for (var i = 0; i < count; i++)
            {
                wumbles[i] = Passenger.Add(rowsParent, spawned == 0 ? map.MainWumbleSkin : skins[(spawned - 1) % skins.Count], heads);
                if (spawned++ > 0)
                    wumbles[i].Wumble.Mute(); // one is heard, all would be a din
            }
            return wumbles;
        }
    }

    /// <param name="areNear">More wrong ones are drawn than needed, and those nearest to the right one stay: they can't be ruled out at a glance.</param>
    private static int[] Choices(CountAndFlyEquation equation, (int Lowest, int Highest) validNumberRange, int count, bool areNear)
    {
        const int Drawn = 5;
        var wrong = CountAndFlyMathUtils.GetDistinctWrongAnswers(areNear ? Drawn : count - 1, validNumberRange.Lowest, validNumberRange.Highest, equation.Result);
        return [.. wrong.OrderBy(number => areNear ? Math.Abs(number - equation.Result) : 0).Take(count - 1).Append(equation.Result).Shuffled()];
    }

    /// <summary>A star for each sum, in place of the bar.</summary>
    private static AnimatedImageFillSpawner AddPips(BaseActivityUI ui, int count)
    {
        ui.ProgressBarFill!.Node.Active = false;
        ui.ProgressBar!.Star.Active = false;
        var added = 0;
        return ui.ProgressBarObject!.Add(new AnimatedImageFillSpawner
        {
            AnimatedImageFillPrefab = parent =>
            {
                var pip = parent.AddUi("Pip", new(96, 96), at: new(PipsWidth * (added++ / (count - 1f) - 0.5f), 7));
                return pip.Add(new AnimatedImageFill
                {
                    EmptyImageToFill = pip.AddUiFill("Empty").Add(new UiImage { Sprite = Art.Games.CountAndFly.PipEmpty, CatchesTouches = false }),
                    FillImage = pip.AddUiFill("Full").Add(new UiImage { Sprite = Art.Games.CountAndFly.PipFull, CatchesTouches = false }),
                });
            },
        });
    }

    /// <summary>What comes after a wrong answer: another colour, a shorter board.</summary>
    private static IEnumerable<Sprite> ListLaterPictures(CountAndFlyMapData map, IReadOnlyList<SimpleColorType> colors)
    {
        var drawings = Session.Current.Get<Drawings>();
        foreach (var color in colors.Take(3))
        {
            foreach (var group in (string[])["back", "bench", "front"])
                yield return drawings.Part(color.Drawing(map.Vehicle.Name), group);
            foreach (var group in (string[])["lip", "face"])
                yield return drawings.Part(CountAndFlyColorBorderData.GetSpriteByType(color), group);
        }
        foreach (var board in (DrawingName[])[Art.Games.CountAndFly.Tray1, Art.Games.CountAndFly.Tray2])
        {
            yield return drawings.Part(board, "ropes");
            yield return drawings.Part(board, "board");
        }
    }
}
