using Activities.Scenery;
using static Activities.VuzaDadaraz.PartName_VuzaDadaraz;

namespace Activities.VuzaDadaraz;

public static class VuzaDadarazScene
{
    private const float HalfHeight = 5.4f;

    private static readonly Vector2 besideBasket = new(-630, -60); // the Wumble, in virtual pixels
    private static readonly View room = new(default, 1);
    private static readonly View atTray = new(new(-1.47f, 1.57f, 0), 1.16f);
    private static readonly View atWasher = new(new(-1.76f, -0.15f, 0), 1.5f);
    private static readonly View atBoth = new(new(1.7f, 0.14f, 0), 1.1f);
    private static readonly View atDryer = new(new(4.29f, -0.15f, 0), 1.5f);

    public static void Build(Node scene)
    {
        var parts = scene.Add("Parts").Add(new VuzaDadarazPartsController());
        var activity = scene.Add("Activity").Add(new VuzaDadarazActivityManager { Frame = ActivityFrame.Add(scene), PartsController = parts, ActivityData = VuzaDadarazData.Create() });
        activity.Frame.EndScreen!.Invite(WumbleSkins.FlowerFluff);
        var level = (VuzaDadarazDifficultyData)activity.ChosenDifficulty!;
        var laundry = LaundryRoom.Add(scene);
        var sorting = SortingRoom.Add(scene, level.BasketSockAmount);
        var drawer = SockDrawer.Add(scene, SockDesigns.Deal(level.DrawerSockPairs, level.Likeness));
        sorting.Node.Active = drawer.Node.Active = false;
        sorting.Erred += Help;
        drawer.Erred += Help;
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
            Chore = () => laundry.Node.Active ? laundry.Chore : sorting.Node.Active ? sorting.Chore : drawer.Chore,
            Reminder = new(ActivityName.VuzaDadaraz, $"Part{parts.PartsCount}Reminder"),
            IsStep = name != HappyWumble,
            CameraOffset = view.Middle,
            AdditionalCameraZoom = HalfHeight - HalfHeight / view.Zoom,
            ResetCameraZoomOnComplete = false, // the next part begins at once
        }));

        void Help() => parts.CurrentSelectedPart?.Hint.NoteMistake();

        IEnumerator<Wait?> ChangePlace(Node from, Node to, Vector2 around) => iris.Play(around, () => (from.Active, to.Active) = (false, true));
    }

    /// <param name="Middle">Of what is seen, from the middle of the room.</param>
    private readonly record struct View(Vector3 Middle, float Zoom);
}
