/*
 * Builds the laundry game under one scene node and lists its parts in playing order. Topics 0 to 8
 * wash and dry in one room, sharing the same laundry and Wumble references; 9 and 11 are
 * transitions, 10 is the basket sorting, 12 the drawer and 13 the happy ending. The activity
 * manager must exist before the level is read, and the level before the baskets and the drawer are
 * made, as it sets their sock numbers.
 */
using Activities.Scenery;

namespace Activities.VuzaDadaraz;

public static class VuzaDadarazScene
{
    private const float AtTrayZoom = 1.16f;
    private const float AtMachineZoom = 1.5f;
    private const float AtBothZoom = 1.1f;

    private static readonly Vector3 atTray = new(-1.47f, 1.57f, 0);
    private static readonly Vector3 atBoth = new(1.7f, 0.49f, 0);
    private static readonly WumbleSkins[] helpers = [WumbleSkins.FlowerFluff, WumbleSkins.LightningFluff, WumbleSkins.CloverFluff, WumbleSkins.FireworkFluff]; // seen well before machines and bottle

    public static void Build(Node scene)
    {
        var parts = scene.Add("Parts").Add(new PartsController_VuzaDadaraz());
        var data = ActivityData_VuzaDadaraz.Create();
        var activity = scene.Add("Activity").Add(new ActivityManager_VuzaDadaraz { Frame = ActivityFrame.Add(scene), PartsController = parts, ActivityData = data });
        // Picked once and handed to all three rooms, so that the same Wumble helps from start to
        // end.
        var helper = scene.Session.Random.Pick(helpers);
        // The cast throws here if the activity was set up with another kind of level data.
        var level = (DifficultyData_VuzaDadaraz)activity.ChosenDifficulty!;
        var transition = IrisTransition.Add(scene, new TransitionController_VuzaDadaraz(), data.AccentColor);
        var laundry = SorterReferences_VuzaDadaraz.Add(scene);
        var wumble = WumbleReferences_VuzaDadaraz.Add(laundry, helper);
        Add(new SocksArriveWasherDryerPart_SockSorter { Topic = 0, SorterReferences = laundry, WumbleReferences = wumble });
        Add(new PutSocksWasherDryerPart_SockSorter { Topic = 1, SorterReferences = laundry, WumbleReferences = wumble });
        Add(new PourFluidSocksWasherDryerPart_SockSorter { Topic = 2, SorterReferences = laundry, WumbleReferences = wumble, CameraPositionModifier = atTray, CameraZoom = AtTrayZoom });
        // The same kind of part serves the washer here and the dryer at topic 6. Only Machine and
        // the camera values differ.
        Add(new TurnOnWasherDryerPart_SockSorter { Topic = 3, SorterReferences = laundry, WumbleReferences = wumble, Machine = laundry.Washer, CameraPositionModifier = atTray, CameraZoom = AtTrayZoom });
        Add(new TimerPart_VuzaDadaraz { Topic = 4, SorterReferences = laundry, WumbleReferences = wumble, Machine = laundry.Washer, CameraPositionModifier = Before(laundry.Washer), CameraZoom = AtMachineZoom });
        Add(new PutToDryWasherDryerPart_SockSorter { Topic = 5, SorterReferences = laundry, WumbleReferences = wumble, CameraPositionModifier = atBoth, CameraZoom = AtBothZoom });
        Add(new TurnOnWasherDryerPart_SockSorter { Topic = 6, SorterReferences = laundry, WumbleReferences = wumble, Machine = laundry.Dryer, CameraPositionModifier = atBoth, CameraZoom = AtBothZoom });
        Add(new TimerPart_VuzaDadaraz { Topic = 7, SorterReferences = laundry, WumbleReferences = wumble, Machine = laundry.Dryer, CameraPositionModifier = Before(laundry.Dryer), CameraZoom = AtMachineZoom });
        Add(new TakeOutSocksWasherDryerPart_SockSorter { Topic = 8, SorterReferences = laundry, WumbleReferences = wumble });
        Add(new TransitionScreenPart_VuzaDadaraz { Topic = 9, TransitionController = transition, PartsController = parts, WumbleReferences = wumble });
        // This room comes with a node of its own, so it goes straight into ActivityParts. The
        // local Add would put the component on the Parts node as well.
        var baskets = BasketSortPart_VuzaDadaraz.Add(scene, helper, data, level.BasketSockAmount, topic: 10);
        // Hidden at first, as the laundry room is played before it. The transition at topic 9
        // switches on what the next part names to be revealed.
        baskets.Node.Active = false;
        parts.ActivityParts.Add(baskets);
        Add(new TransitionScreenPart_VuzaDadaraz { Topic = 11, TransitionController = transition, PartsController = parts });
        var drawer = DrawerSockPart_VuzaDadaraz.Add(scene, helper, SockDesigns.Deal(data.NormalAndFoldedSockSpritePairs, level.DrawerSockPairs), topic: 12);
        drawer.Node.Active = false;
        parts.ActivityParts.Add(drawer);
        Add(new HappyWumblePart_VuzaDadaraz { Topic = 13, Drawer = drawer, EndScreen = activity.Frame.EndScreen! });

        // Puts the part on the Parts node and at the end of the list. The transitions ask the
        // controller for the previous and the next sock part, so keep these calls in the order of
        // the topics.
        void Add(PartBase_VuzaDadaraz part) => parts.ActivityParts.Add(parts.Node.Add(part));
    }

    /// <summary>
    /// The camera's place for a machine, 2.01 to the left of its X: a machine at 5 gives 2.99. X is
    /// read while the scene is built, so moving the machine later does not move this place.
    /// </summary>
    private static Vector3 Before(Machine machine) => new(machine.Node.X - 2.01f, -0.15f, 0);
}
