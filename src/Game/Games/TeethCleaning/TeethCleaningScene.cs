using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

public static class TeethCleaningScene
{
    private const float ZoomAtFirst = 4.6f;

    private static readonly (string Fur, WumbleSkins Skin)[] patients =
        [("lagoon", WumbleSkins.FlowerFluff), ("sky", WumbleSkins.BubbleFluff), ("plum", WumbleSkins.LightningFluff), ("tangerine", WumbleSkins.OrangeFluff)];

    public static void Build(Node scene)
    {
        var frame = ActivityFrame.Add(scene);
        var (fur, skin) = scene.Session.Random.Pick(patients);
        var bathroom = Bathroom.Add(scene, skin, fur);
        var mouth = ActivityPartsMouth.Add(scene, fur);
        var tools = ToolsController.Add(bathroom, mouth, fur);
        var parts = scene.Add("Parts").Add(new TeethCleaningPartsController
        {
            Mouth = mouth,
            ToolsController = tools,
            MagnifyingGlass = MagnifyingGlass.Add(scene, mouth.Node, bathroom.Node),
            Wumble = bathroom.Wumble,
            ProgressBar = CleaningProgressBar.Add(frame.UI.ProgressBarObject!),
        });
        parts.Add(new FlossingPart { PartsController = parts, PartType = TeethCleaningPartName.Floss, MouthState = MouthState.ShowingTeeth, Icons = (StepFloss, StepFlossDone), Reminder = Reminder(0) });
        parts.Add(new TappingBacteriaPart { PartsController = parts, PartType = TeethCleaningPartName.BacteriaTap, MouthState = MouthState.ShowingMouth, Icons = (StepGerms, StepGermsDone), Reminder = Reminder(1) });
        parts.Add(new TeethBrushingPart { PartsController = parts, PartType = TeethCleaningPartName.BrushingTeeth, MouthState = MouthState.ShowingTeeth, Icons = (StepBrush, StepBrushDone), Reminder = Reminder(2), SpriteOverlay = TeethBrushingPart.AddOverlay(mouth) });
        parts.Add(new ScrapeTonguePart { PartsController = parts, PartType = TeethCleaningPartName.TongueScrape, MouthState = MouthState.ShowingTongue, Icons = (StepTongue, StepTongueDone), Reminder = Reminder(3) });
        parts.Add(new MouthwashPart { PartsController = parts, PartType = TeethCleaningPartName.Mouthwash, MouthState = MouthState.None, Icons = (StepRinse, StepRinseDone), Reminder = Reminder(4) });
        parts.Add(new TeethInspectingPart { PartsController = parts, PartType = TeethCleaningPartName.InspectingTeeth, MouthState = MouthState.ShowingShinyTeeth, Icons = (StepShine, StepShineDone) });

        var intro = scene.Add("Intro");
        scene.Add("Activity").Add(new TeethCleaningController
        {
            Frame = frame,
            PartsController = parts,
            ActivityData = TeethCleaningData.Create(),
            IntroSequence = intro.Add(new IntroSequence { SequenceElements = [intro.Add(new IntroElementCameraZoom { Camera = frame.Camera, InitSize = ZoomAtFirst })] }),
            ToolsController = tools,
            WumbleAnimator = bathroom.Wumble,
        });

        frame.EndScreen!.Invite(skin);
        Grin.AddOnCanvas(frame.EndScreen.Wumbles[0].SpineController.SkeletonGraphic);
    }

    private static SpokenLine Reminder(int part) => new(ActivityName.TeethCleaning, $"Part{part}Reminder");
}
