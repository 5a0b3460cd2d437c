/*
 * Builds the node tree of the party activity in code: background, frame, ground, parts and
 * activity manager. The parts controller gets the settings, the ground, the ways and AddPart as
 * its part factory, and creates its parts before the activity manager receives it.
 */
using Wumbles;

namespace Activities.NumbersParty;

public static class NumbersPartyScene
{
    /// <summary>
    /// Three appears twice with different themes, so a number alone doesn't identify a part.
    /// </summary>
    private static readonly PartSettings[] parts =
    [
        new(NumberName.Two, CountThemeName.Bubbles),
        new(NumberName.Three, CountThemeName.Balloons),
        new(NumberName.Three, CountThemeName.Pinata),
        new(NumberName.Four, CountThemeName.Bubbles),
        new(NumberName.Five, CountThemeName.Balloons),
    ];

    public static void Build(Node scene)
    {
        scene.Add("Background", new(0, 0, 50)).Add(new SpriteRenderer { Sprite = Art.Games.BgParty, Order = -10 });
        var frame = ActivityFrame.Add(scene);
        var ground = scene.Add("Ground", new(0, -5.35f, 0));
        // The collider's width of 10 is only a start: GroundManager.Initialize replaces X from the
        // camera's extents and keeps the height of 4.
        var controller = scene.Add("Parts").Add(new NumbersPartyPartsController
        {
            PartSettings = parts,
            GroundManager = ground.Add(new GroundManager { GroundCollider = ground.Add(new BoxCollider { Size = new(10, 4), CatchesTouches = false }) }),
            ItemBehaviourDataContainer = AddWays(scene.Add("Ways")),
            CountingPartPrefab = AddPart,
            CountThemeDataset = new(),
        });
        controller.CreateParts();
        scene.Add("Activity").Add(new NumbersPartyActivityManager { Frame = frame, PartsController = controller, ActivityData = NumbersPartyData.Create() });
    }

    private static CountingPart AddPart(Node parent)
    {
        // The CountingPart component sits on the parent, while its PartObject is this child node.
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
            SidedMovingItemsData =
            [
                new(Direction.Left, [Way(-1.5f, -3.2f), Way(-3.7f, -3.45f), Way(-5.7f, -3.2f)]),
                new(Direction.Right, [Way(1.5f, -3.45f), Way(3.7f, -3.2f), Way(5.7f, -3.45f)]),
            ],
        });

        // Adds a node for one resting place below the given node, six in all; heights alternate
        // between -3.2 and -3.45, in opposite order on the two sides.
        MovingItemData Way(float x, float y) => new(node.Add("Way", new(x, y, 0)), Direction.Up);
    }
}
