using Activities.Scenery;
using static Activities.VuzaDadaraz.PartName_VuzaDadaraz;

namespace Activities.VuzaDadaraz;

public static class VuzaDadarazScene
{
    private const float NearWasher = 1.08f;

    private static readonly Vector2 besideBasket = new(-630, -60); // the Wumble, in virtual pixels
    private static readonly Vector3 towardsWasher = new(-0.6f, NearWasher, 0);
    private static readonly Vector3 towardsDryer = new(1.8f, NearWasher, 0);

    public static void Build(Node scene)
    {
        var parts = scene.Add("Parts").Add(new VuzaDadarazPartsController());
        var activity = scene.Add("Activity").Add(new VuzaDadarazActivityManager { Frame = ActivityFrame.Add(scene), PartsController = parts, ActivityData = VuzaDadarazData.Create() });
        activity.Frame.EndScreen!.Invite(WumbleSkins.FlowerFluff);
        var level = (VuzaDadarazDifficultyData)activity.ChosenDifficulty!;
        var laundry = LaundryRoom.Add(scene);
        var sorting = SortingRoom.Add(scene, level.BasketSockAmount);
        var drawer = SockDrawer.Add(scene, level.DrawerSockPairs);
        sorting.Node.Active = drawer.Node.Active = false;
        var iris = IrisTransition.Add(scene, activity.ActivityData!.AccentColor);

        Add(WasherDryer, laundry.SocksArrive);
        Add(WasherDryer, laundry.PutSocksInWasher);
        Add(WasherDryer, laundry.PourDetergent, towardsWasher);
        Add(WasherDryer, () => laundry.TurnOn(laundry.Washer), towardsWasher);
        Add(PartName_VuzaDadaraz.Timer, () => laundry.WatchTheClock(laundry.Washer));
        Add(WasherDryer, laundry.PutSocksInDryer);
        Add(WasherDryer, () => laundry.TurnOn(laundry.Dryer), towardsDryer);
        Add(PartName_VuzaDadaraz.Timer, () => laundry.WatchTheClock(laundry.Dryer));
        Add(WasherDryer, laundry.TakeOutSocks);
        Add(TransitionPart, () => ChangePlace(laundry.Node, sorting.Node, besideBasket));
        Add(BasketSort, sorting.Sort);
        Add(TransitionPart, () => ChangePlace(sorting.Node, drawer.Node, default));
        Add(BasketSort, drawer.MatchAll);
        Add(HappyWumble, () => drawer.Celebrate(activity.Frame.EndScreen!));

        void Add(PartName_VuzaDadaraz name, Func<IEnumerator<Wait?>> story, Vector3 camera = default) => parts.ActivityParts.Add(parts.Node.Add(new StoryPart<PartName_VuzaDadaraz>
        {
            PartType = name,
            Story = story,
            Chore = () => laundry.Node.Active ? laundry.Chore : sorting.Node.Active ? sorting.Chore : drawer.Chore,
            CameraOffset = camera,
            AdditionalCameraZoom = camera == default ? 0 : NearWasher,
        }));

        IEnumerator<Wait?> ChangePlace(Node from, Node to, Vector2 around) => iris.Play(around, () => (from.Active, to.Active) = (false, true));
    }
}
