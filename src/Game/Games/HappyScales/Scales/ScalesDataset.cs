/*
 * Builds the two kinds of scale as node trees and finds the builder for a type. A caller gets the
 * builder from TryGetScalePrefab and runs it on a parent node; AddDigital or AddBalance then sets
 * up pictures, plates, face and touch area, and adds the controller last, once the parts it
 * requires exist. Draw orders, offsets and parents have to fit together, as the controllers and
 * ScalePlate move these nodes later.
 */
using Activities.Toolkit;
using System.Diagnostics.CodeAnalysis;
using static Wumbles.Art.Games.HappyScales;

namespace Activities.HappyScales;

/// <summary>Builds each kind of scale. Behind the things that it carries lies one part of a plate, before them the other.</summary>
public static class ScalesDataset
{
    private const int BackOrder = 10;
    /// <summary>
    /// ScalePlate draws its row behind at this order and its front row one higher, so 14 and 15
    /// must both stay between BackOrder and FrontOrder.
    /// </summary>
    private const int ItemsOrder = 14;
    private const int FrontOrder = 18;
    private const float Sky = 9; // above everything

    private static readonly ScaleData[] scalesData =
    [
        new(ScaleType.DigitalScale, static parent => AddDigital(parent.Add("Kitchen scale"))),
        new(ScaleType.BalancingScale, static parent => AddBalance(parent.Add("Balance"))),
    ];

    public static bool TryGetScalePrefab(ScaleType type, [NotNullWhen(true)] out Func<Node, AbstractScaleController>? prefab)
    {
        // With no match, Find gives a default ScaleData. Its ScaleType would read as DigitalScale,
        // which is 0, so only the null ScalePrefab tells that nothing was found.
        prefab = Array.Find(scalesData, data => data.ScaleType == type).ScalePrefab;
        if (prefab == null)
            Log.Error($"Scale Prefab for Scale Type {type} not found in Scales Dataset");
        return prefab != null;
    }

    private static DigitalScaleController AddDigital(Node node)
    {
        var shadow = node.Add("Shadow", new(0, -3, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(8.6f, 1), Order = BackOrder - 1 });
        shadow.Alpha = 0.8f;
        var body = node.Add("Body", new(0, -0.9f, 0)).AddParts(DigitalScale, BackOrder + 2);
        var screen = node.Add("Screen", new(0, -1.48f, 0)).Add(new SpriteRenderer { Sprite = DigitalScreenDefault, Order = BackOrder + 3 });
        var text = node.AddWorldCanvas("Number", new(340, 160), new(0, -1.52f, 0), BackOrder + 4).AddUiFill("Text").Add(new Label { Text = "0", Size = 128, Weight = 130 });
        var plate = node.Add("Plate", new(0, 0.9f, 0));
        AddHalves(plate, new(0, 0.48f, 0), DigitalPlate);
        // A half width of 3.4 gives (int)(6.8 / 1.2) = 5 places in the front row. The glow hangs
        // from the scale, not from the plate, so it stays put when the plate sinks under a
        // landing.
        var catches = AddPlate(plate, new()
        {
            HalfWidth = 3.4f,
            FloorOffset = new(0, 0.34f),
            Order = ItemsOrder,
            Throw = (1, 0.25f),
            Glow = AddGlow(node, new(0, -0.9f, 0), ScaleGlow),
        }, [new(-3.9f, Sky), new(3.9f, Sky), new(3.9f, 0), new(3.8f, -4.1f), new(-3.8f, -4.1f), new(-3.9f, 0)]);
        return node.Add(new DigitalScaleController
        {
            ScalePlates = [catches],
            ParticlesLocation = node.Add("Fireworks", new(0, 3.2f, 0)),
            Face = node.Add(new ScaleFace { Parts = body }),
            Touch = AddTouch(body, new BoxCollider { Size = new(7.4f, 4.4f) }),
            ScaleText = text,
            ScaleScreen = screen,
            ScreenDefaultSprite = DigitalScreenDefault,
            ScreenCorrectSprite = DigitalScreenCorrect,
            ScreenIncorrectSprite = DigitalScreenIncorrect,
        });
    }

    private static BalancingScaleController AddBalance(Node node)
    {
        var middle = new Vector3(0, 2.1f, 0);
        node.Add("Shadow", new(0, -2.75f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(6, 0.8f), Order = BackOrder - 6 });
        node.Add("Stand", middle + new Vector3(0, -2.15f, 0)).Add(new SpriteRenderer { Sprite = BalanceStand, Order = BackOrder - 5 });
        // Only the beam's picture is a child of the arm and turns with it. Head and hooks are
        // siblings, so the face stays upright and the controller has to carry the hooks along.
        var arm = node.Add("Arm", middle);
        var beam = arm.Add("Picture", new(0, -0.46f, 0)).AddParts(BalanceBeam, BackOrder - 4);
        var head = node.Add("Head", middle).AddParts(BalanceHead, FrontOrder + 1);
        var (left, leftPlate) = AddPan(node, Direction.Left, BalancePanLeft);
        var (right, rightPlate) = AddPan(node, Direction.Right, BalancePanRight);
        // OnLateStep matches plates and hooks by index, so both lists need the same order. With
        // the arm level, the hooks come to x = -3.3 and 3.3 at y = 2.1.
        return node.Add(new BalancingScaleController
        {
            ScalePlates = [leftPlate, rightPlate],
            Hooks = [left, right],
            ArmLength = 3.3f,
            BalancingArm = arm,
            Pointer = beam.Part("pointer"),
            Beam = (beam.Part("beam"), beam.Part("beam-level")),
            HintSprite = HintBalance,
            ParticlesLocation = node.Add("Fireworks", new(0, 3.4f, 0)),
            Face = node.Add(new ScaleFace { Parts = head }),
            Touch = AddTouch(head, new CircleCollider { Radius = 1 }),
        });
    }

    private static (Node Hook, ScalePlate Plate) AddPan(Node parent, Direction side, DrawingName drawing)
    {
        // Two nodes, as two things move: the controller sets the hook's position in each late
        // step, while the plate dips the pan under a landing. On a single node they would
        // overwrite each other.
        var hook = parent.Add($"{side} hook");
        var pan = hook.Add("Pan");
        AddHalves(pan, new(0, -1.505f, 0), drawing);
        return (hook, AddPlate(pan, new()
        {
            Side = side,
            HalfWidth = 1.8f,
            FloorOffset = new(0, -2.24f),
            Order = ItemsOrder,
            Throw = (0.75f, 0.18f), // over the rim
            Glow = AddGlow(pan, new(0, -1.505f, 0), PanGlow),
        }, [new(-2.3f, Sky), new(2.3f, Sky), new(2.3f, -2.2f), new(1.5f, -3.35f), new(-1.5f, -3.35f), new(-2.3f, -2.2f)]));
    }

    /// <param name="area">All of the scale, and what lies above it: whatever is let go there comes to lie on the plate.</param>
    private static ScalePlate AddPlate(Node node, ScalePlate plate, Vector2[] area)
    {
        // The points count from the plate's node: the digital scale's lowest, -4.1, lies at 0.9 -
        // 4.1 = -3.2 on the scale, just below its shadow at -3.
        node.Add(new PolygonCollider { Points = area, CatchesTouches = false });
        node.Add(plate.ItemDetector);
        return node.Add(plate);
    }

    private static TouchButton AddTouch(Node face, Collider area)
    {
        face.Add(area);
        return face.Add(new TouchButton { ClickSound = GenericSoundName.None });
    }

    /// <summary>
    /// Starts unseen, with Alpha 0; the plate fades it in while an accepted thing is held over it.
    /// </summary>
    private static SpriteRenderer AddGlow(Node parent, Vector3 at, DrawingName drawing) =>
        parent.Add("Glow", at).Add(new SpriteRenderer { Sprite = drawing, Order = BackOrder - 1, Alpha = 0 });

    private static void AddHalves(Node plate, Vector3 at, DrawingName drawing)
    {
        plate.Add("Back", at).AddParts(drawing, BackOrder, "back");
        plate.Add(ScalePlate.FrontName, at).AddParts(drawing, FrontOrder, "front");
    }
}
