using Activities.Scenery;
using static Activities.VuzaDadaraz.PartName_VuzaDadaraz;

namespace Activities.VuzaDadaraz;

public static class VuzaDadarazScene
{
    private const float HalfHeight = 5.4f;

    private static readonly View room = new(default, 1);
    private static readonly View atBoth = new(new(1.7f, 0.49f, 0), 1.1f);
    private static readonly WumbleSkins[] helpers = [WumbleSkins.FlowerFluff, WumbleSkins.LightningFluff, WumbleSkins.CloverFluff, WumbleSkins.FireworkFluff]; // seen well before machines and bottle

    public static void Build(Node scene)
    {
        var parts = scene.Add("Parts").Add(new VuzaDadarazPartsController());
        var activity = scene.Add("Activity").Add(new VuzaDadarazActivityManager { Frame = ActivityFrame.Add(scene), PartsController = parts, ActivityData = VuzaDadarazData.Create() });
        var helper = scene.Session.Random.Pick(helpers);
        var level = (VuzaDadarazDifficultyData)activity.ChosenDifficulty!;
        var day = LaundryDay.Of(activity.CurrentLevel, level.IsWholeDay);
        var laundry = day.Washes || day.Dries ? LaundryRoom.Add(scene, helper) : null;
        var sorting = day.Sorts ? SortingRoom.Add(scene, helper, level.BasketSockAmount) : null;
        var drawer = SockDrawer.Add(scene, helper, SockDesigns.Deal(level.DrawerSockPairs, level.Likeness));
        var iris = IrisTransition.Add(scene, new IrisTransition(), activity.ActivityData!.AccentColor);
        if (laundry != null)
        {
            var atTray = new View(laundry.IsWasherFar ? new(1.6f, 1.85f, 0) : new(-1.47f, 1.57f, 0), 1.16f); // a longer arm comes in a higher bow
            View atWasher = Before(laundry.Washer), atDryer = Before(laundry.Dryer);
            if (day.Washes)
            {
                Add(0, WasherDryer, room, laundry.SocksArrive);
                Add(1, WasherDryer, room, laundry.PutSocksInWasher);
                Add(2, WasherDryer, atTray, laundry.PourDetergent);
                Add(3, WasherDryer, atTray, () => laundry.TurnOn(laundry.Washer));
                Add(4, PartName_VuzaDadaraz.Timer, atWasher, () => laundry.Watch(laundry.Washer));
            }
            if (day.Dries)
            {
                Add(5, WasherDryer, atBoth, day.Washes ? laundry.PutSocksInDryer : laundry.FindSocksWashed);
                Add(6, WasherDryer, atBoth, () => laundry.TurnOn(laundry.Dryer));
                Add(7, PartName_VuzaDadaraz.Timer, atDryer, () => laundry.Watch(laundry.Dryer));
                Add(8, WasherDryer, room, laundry.TakeOutSocks);
            }
            Add(9, TransitionPart, room, () => ChangePlace(laundry.Node, sorting?.Node ?? drawer.Node, laundry.Helper.Face));
        }
        if (sorting != null)
        {
            sorting.Node.Active = laundry == null;
            sorting.Erred += Help;
            Add(10, BasketSort, room, sorting.Sort, () => sorting.Share);
            Add(11, TransitionPart, room, () => ChangePlace(sorting.Node, drawer.Node, default));
        }
        drawer.Node.Active = false;
        drawer.Erred += Help;
        Add(12, BasketSort, room, drawer.MatchAll, () => drawer.Share, steps: drawer.Total);
        Add(13, HappyWumble, room, () => drawer.Celebrate(activity.Frame.EndScreen!), steps: 0);

        void Add(int topic, PartName_VuzaDadaraz name, View view, Func<IEnumerator<Wait?>> story, Func<float>? share = null, int steps = 1) => parts.ActivityParts.Add(parts.Node.Add(new StoryPart<PartName_VuzaDadaraz>
        {
            PartType = name,
            Topic = topic,
            Story = story,
            Share = share,
            Steps = steps,
            Chores = () => laundry is { Node.Active: true } ? Chore.Only(laundry.Chore) : sorting is { Node.Active: true } ? sorting.Chores : drawer.Chores,
            Reminder = new(ActivityName.VuzaDadaraz, $"Part{topic}Reminder"),
            CameraOffset = view.Middle,
            AdditionalCameraZoom = HalfHeight - HalfHeight / view.Zoom,
            ResetCameraZoomOnComplete = false, // the next part begins at once
        }));

        void Help() => parts.CurrentSelectedPart?.Hint.NoteMistake();

        IEnumerator<Wait?> ChangePlace(Node from, Node to, Vector2 around) => iris.StartTransition(around, () => (from.Active, to.Active) = (false, true));
    }

    private static View Before(Machine machine) => new(new(machine.Node.X - 2.01f, -0.15f, 0), 1.5f);

    /// <param name="Middle">Of what is seen, from the middle of the room.</param>
    private readonly record struct View(Vector3 Middle, float Zoom);
}
