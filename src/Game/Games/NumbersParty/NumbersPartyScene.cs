/*
 * Puts the scene together: frame, parts controller, activity manager and place, then the parts.
 * The order counts, because the manager needs the controller, the current level is read from the
 * manager, and the parts are made from that level's settings.
 */
namespace Activities.NumbersParty;

public static class NumbersPartyScene
{
    public static void Build(Node scene)
    {
        var frame = ActivityFrame.Add(scene);
        var parts = scene.Add("Parts");
        var controller = parts.Add(new NumbersPartyPartsController
        {
            ItemBehaviourDataContainer = AddWays(scene.Add("Ways")),
            CountingPartPrefab = AddPart,
            CountThemeDataset = new(),
            Skins = [.. Enum.GetValues<WumbleSkins>().Except(PartyPlace.HardToSee)],
        });
        var activity = scene.Add("Activity").Add(new NumbersPartyActivityManager { Frame = frame, PartsController = controller, ActivityData = NumbersPartyData.Create() });
        PartyPlace.For(activity.CurrentLevel).Add(scene);
        // CreateParts reads these settings right away, so they have to be there before it.
        controller.PartSettings = Parties.For(activity.CurrentLevel);
        controller.CreateParts();

        static CountingPart AddPart(Node parent)
        {
            var node = parent.Add("Part");
            // The component sits on the parent and gets the new node as its PartObject, so that
            // node can be switched off without the component.
            return parent.Add(new CountingPart { PartObject = node, CatchItemsParent = node.Add("Items") });
        }
    }

    /// <summary>
    /// The curves begin and end at 0, so a rise neither starts nor ends with a jump sideways. The
    /// order of the ways matters too, because a part with few guests is offered only the first
    /// ones. Way shifts each x by 200 to the left, so 1515 is placed at 1315.
    /// </summary>
    private static ItemBehaviourDataContainer AddWays(Node node)
    {
        return node.Add(new ItemBehaviourDataContainer
        {
            FloatingMovementCurves =
            [
                Curve.Through((0, 0), (0.25f, 0.5f), (0.5f, 0), (0.75f, -0.5f), (1, 0)),
                Curve.Through((0, 0), (0.3f, -0.4f), (0.7f, 0.4f), (1, 0)),
            ],
            // All on one side, so that no rope runs through buttons, level and bar. The last two hang below the first two.
            SidedMovingItemsData = [new(Direction.Right, [Way(1515, 270), Way(1770, 270), Way(1643, 500), Way(1770, 760), Way(1515, 760)])],
        });

        // The container moves them outwards on wide screens.
        MovingItemData Way(float x, float y) => new(node.Add("Way", Props.At(x - 200, y)), Direction.Up);
    }
}
