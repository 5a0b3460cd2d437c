namespace Activities.TeethCleaning;

public static class TeethCleaningScene
{
    private static readonly (string Fur, WumbleSkins Skin)[] patients =
        [("lagoon", WumbleSkins.FlowerFluff), ("sky", WumbleSkins.BubbleFluff), ("plum", WumbleSkins.LightningFluff), ("tangerine", WumbleSkins.OrangeFluff)];

    public static void Build(Node scene)
    {
        var frame = ActivityFrame.Add(scene);
        var parts = scene.Add("Parts").Add(new TeethCleaningPartsController { ProgressBar = CleaningProgressBar.Add(frame.UI.ProgressBarObject!) });
        var activity = scene.Add("Activity").Add(new TeethCleaningController { Frame = frame, PartsController = parts, ActivityData = TeethCleaningData.Create() });
        var (fur, skin) = scene.Session.Random.Pick(patients);
        frame.EndScreen!.Invite(skin);
        var bathroom = Bathroom.Add(scene, skin, fur);
        var room = frame.EndScreen.MakeRoom(2, 240, 0.52f);
        room[0].Add(new TreeCopy { Of = bathroom.Rinsing.Bottle.Node });
        room[1].Add("Tumbler", new(0, 1.3f, 0)).Add(new TreeCopy { Of = bathroom.Node.Part("Tumbler") });
        Grin.AddOnCanvas(frame.EndScreen.Wumbles[0].SpineController.SkeletonGraphic);
        var mouth = CloseUpMouth.Add(scene, fur, (TeethCleaningDifficultyData)activity.ChosenDifficulty!);
        var magnifyingGlass = MagnifyingGlass.Add(scene, mouth.Node);
        (activity.GreetThePlayer, activity.Farewell) = (bathroom.Greet, bathroom.WaveGoodbye);

        Add(TeethCleaningPartName.Floss, () => After(GoNear(), mouth.Floss));
        Add(TeethCleaningPartName.BacteriaTap, mouth.TapGerms);
        Add(TeethCleaningPartName.BrushingTeeth, mouth.Brush);
        Add(TeethCleaningPartName.TongueScrape, mouth.ScrapeTongue);
        Add(TeethCleaningPartName.Mouthwash, () => After(GoAway(look: null), bathroom.Rinsing.Rinse));
        Add(TeethCleaningPartName.InspectingTeeth, () => After(GoNear(), () => After(mouth.Inspect(), () => GoAway(bathroom.AdmireTeeth))));

        void Add(TeethCleaningPartName name, Func<IEnumerator<Wait?>> story) => parts.ActivityParts.Add(parts.Node.Add(new StoryPart<TeethCleaningPartName>
        {
            PartType = name,
            Story = story,
            Reminder = new(ActivityName.TeethCleaning, $"Part{parts.PartsCount}Reminder"),
            Chores = () => Chore.Only(bathroom.Node.Active ? bathroom.Chore : mouth.Chore),
        }));

        IEnumerator<Wait?> GoNear()
        {
            bathroom.ShutEyes(true);
            return magnifyingGlass.Appear(bathroom.Node);
        }

        IEnumerator<Wait?> GoAway(Func<IEnumerator<Wait?>>? look)
        {
            yield return Wait.For(magnifyingGlass.Disappear(bathroom.Node, look));
            bathroom.ShutEyes(false);
        }
    }

    private static IEnumerator<Wait?> After(IEnumerator<Wait?> first, Func<IEnumerator<Wait?>> then)
    {
        yield return Wait.For(first);
        yield return Wait.For(then());
    }
}
