using Activities.Scenery;
using static Activities.VuzaDadaraz.PartName_VuzaDadaraz;

namespace Activities.VuzaDadaraz;

public static class VuzaDadarazScene
{
    private const float HalfHeight = 5.4f;

    private static readonly Vector2 besideBasket = new(-630, -60); // the Wumble, in virtual pixels
    private static readonly View room = new(default, 1);
    private static readonly View atBoth = new(new(1.7f, 0.14f, 0), 1.1f);
    private static readonly WumbleSkins[] helpers = [WumbleSkins.FlowerFluff, WumbleSkins.LightningFluff, WumbleSkins.CloverFluff, WumbleSkins.FireworkFluff]; // seen well before machines and bottle

    public static void Build(Node scene)
    {
        var parts = scene.Add("Parts").Add(new VuzaDadarazPartsController());
        var activity = scene.Add("Activity").Add(new VuzaDadarazActivityManager { Frame = ActivityFrame.Add(scene), PartsController = parts, ActivityData = VuzaDadarazData.Create() });
        var helper = scene.Session.Random.Pick(helpers);
        activity.Frame.EndScreen!.Invite(helper);
        var level = (VuzaDadarazDifficultyData)activity.ChosenDifficulty!;
        var laundry = LaundryRoom.Add(scene, helper);
        var sorting = SortingRoom.Add(scene, helper, level.BasketSockAmount);
        var drawer = SockDrawer.Add(scene, helper, SockDesigns.Deal(level.DrawerSockPairs, level.Likeness));
        sorting.Node.Active = drawer.Node.Active = false;
        sorting.Erred += Help;
        drawer.Erred += Help;
        var atTray = new View(new(MathF.Min(laundry.Washer.Node.X - 1.72f, 2.4f), 1.57f, 0), 1.16f);
        View atWasher = Before(laundry.Washer), atDryer = Before(laundry.Dryer);
        var iris = IrisTransition.Add(scene, activity.ActivityData!.AccentColor);

        Add(WasherDryer, room, laundry.SocksArrive);
        Add(WasherDryer, room, laundry.PutSocksInWasher);
        Add(WasherDryer, atTray, laundry.PourDetergent);
        Add(WasherDryer, atTray, () => laundry.TurnOn(laundry.Washer));
        Add(PartName_VuzaDadaraz.Timer, atWasher, () => laundry.Watch(laundry.Washer));
        Add(WasherDryer, atBoth, laundry.PutSocksInDryer);
        Add(WasherDryer, atBoth, () => laundry.TurnOn(laundry.Dryer));
        Add(PartName_VuzaDadaraz.Timer, atDryer, () => laundry.Watch(laundry.Dryer));
        Add(WasherDryer, room, laundry.TakeOutSocks);
        Add(TransitionPart, room, () => ChangePlace(laundry.Node, sorting.Node, besideBasket));
        Add(BasketSort, room, sorting.Sort, () => sorting.Share);
        Add(TransitionPart, room, () => ChangePlace(sorting.Node, drawer.Node, default));
        Add(BasketSort, room, drawer.MatchAll, () => drawer.Share);
        Add(HappyWumble, room, () => drawer.Celebrate(activity.Frame.EndScreen!));

        void Add(PartName_VuzaDadaraz name, View view, Func<IEnumerator<Wait?>> story, Func<float>? share = null) => parts.ActivityParts.Add(parts.Node.Add(new StoryPart<PartName_VuzaDadaraz>
        {
            PartType = name,
            Story = story,
            Share = share,
            Chores = () => laundry.Node.Active ? Chore.Only(laundry.Chore) : sorting.Node.Active ? sorting.Chores : drawer.Chores,
            Reminder = new(ActivityName.VuzaDadaraz, $"Part{parts.PartsCount}Reminder"),
            IsStep = name != HappyWumble,
            CameraOffset = view.Middle,
            AdditionalCameraZoom = HalfHeight - HalfHeight / view.Zoom,
            ResetCameraZoomOnComplete = false, // the next part begins at once
        }));

        void Help() => parts.CurrentSelectedPart?.Hint.NoteMistake();

        IEnumerator<Wait?> ChangePlace(Node from, Node to, Vector2 around) => iris.Play(around, () => (from.Active, to.Active) = (false, true));
    }

    private static View Before(Machine machine) => new(new(machine.Node.X - 2.01f, -0.15f, 0), 1.5f);

    /// <param name="Middle">Of what is seen, from the middle of the room.</param>
    private readonly record struct View(Vector3 Middle, float Zoom);
}
