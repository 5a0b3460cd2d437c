namespace Activities.NumbersParty;

public static class NumbersPartyScene
{
    public static void Build(Node scene)
    {
        var frame = ActivityFrame.Add(scene);
        var parts = scene.Add("Parts");
        var ground = scene.Add("Ground").Add(new GroundManager());
        List<WumbleSkins> skins = [.. Enum.GetValues<WumbleSkins>()];
        PartyCake cake = null!;
        var controller = parts.Add(new NumbersPartyPartsController
        {
            ItemBehaviourDataContainer = AddWays(scene.Add("Ways")),
            CountingPartPrefab = AddPart,
            CountThemeDataset = new(),
            Skins = skins,
            Question = PartyQuestion.Add(scene, skins, frame.Narrator, () => cake),
        });
        var activity = scene.Add("Activity").Add(new NumbersPartyActivityManager { Frame = frame, PartsController = controller, ActivityData = NumbersPartyData.Create() });
        PartyPlace.For(activity.CurrentLevel).Add(scene);
        var party = Parties.For(activity.CurrentLevel);
        cake = PartyCake.Add(scene, party.InPairs);
        controller.PartSettings = party.Rounds;
        controller.CreateParts();

        CountingPart AddPart(Node parent)
        {
            var node = parent.Add("Part");
            return parent.Add(new CountingPart { PartObject = node, CatchItemsParent = node.Add("Items"), Ground = ground, Cake = cake });
        }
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
                new(Direction.Left, [Way(370, 270), Way(610, 270), Way(840, 240)]),
                new(Direction.Right, [Way(1560, 270), Way(1800, 270)]),
            ],
        });

        // The container spreads them over wide screens.
        MovingItemData Way(float x, float y) => new(node.Add("Way", Props.At(x + (x < 960 ? 200 : -200), y)), Direction.Up);
    }
}
