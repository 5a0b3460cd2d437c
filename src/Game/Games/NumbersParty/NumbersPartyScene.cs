namespace Activities.NumbersParty;

public static class NumbersPartyScene
{
    public static void Build(Node scene)
    {
        var frame = ActivityFrame.Add(scene);
        var ground = scene.Add("Ground", new(0, -5.35f, 0));
        var controller = scene.Add("Parts").Add(new NumbersPartyPartsController
        {
            GroundManager = ground.Add(new GroundManager { GroundCollider = ground.Add(new BoxCollider { Size = new(10, 4), CatchesTouches = false }) }),
            ItemBehaviourDataContainer = AddWays(scene.Add("Ways")),
            CountingPartPrefab = AddPart,
            CountThemeDataset = new(),
        });
        var activity = scene.Add("Activity").Add(new NumbersPartyActivityManager { Frame = frame, PartsController = controller, ActivityData = NumbersPartyData.Create() });
        PartyPlace.For(activity.CurrentLevel).Add(scene);
        controller.PartSettings = Parties.For(activity.CurrentLevel);
        controller.CreateParts();
    }

    private static CountingPart AddPart(Node parent)
    {
        var node = parent.Add("Part");
        return parent.Add(new CountingPart { PartObject = node, CatchItemsParent = node.Add("Items") });
    }

    private static ItemBehaviourDataContainer AddWays(Node node)
    {
        return node.Add(new ItemBehaviourDataContainer
        {
            FloatingMovementCurves =
            [
                Curve.Through((0, 0), (0.25f, 0.5f), (0.5f, 0), (0.75f, -0.5f), (1, 0)),
                Curve.Through((0, 0), (0.3f, -0.4f), (0.7f, 0.4f), (1, 0)),
            ],
            // None below the menu button: a hasty finger would leave the game.
            SidedMovingItemsData =
            [
                new(Direction.Left, [Way(-1.9f, -3.65f, 0.7f), Way(-4.1f, -3.1f, 3.3f)]),
                new(Direction.Right, [Way(1.9f, -3.65f, 3.6f), Way(3.8f, -3.1f, 0), Way(5.6f, -3.65f, 3.9f)]),
            ],
        });

        MovingItemData Way(float x, float y, float height) => new(node.Add("Way", new(x, y, y)), Direction.Up) { HangingHeight = height };
    }
}
