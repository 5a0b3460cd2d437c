using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>
/// A nozzle between a Wumble's paws. The arms that hold it take the place of its own, hang on its body, and turn to where the water
/// goes; it leans against the water.
/// </summary>
public sealed class HoseInHands : Component
{
    private const float NozzleAngle = 30; // as it is drawn
    private const float MostUp = 32;
    private const float MostDown = -20;
    private const float Lean = 3;

    private static readonly Vector2 joint = new(300, 470); // in the Wumble's drawing

    private SkeletonRenderer figure = null!;
    private Bone body = null!;
    private float turn;

    public required WumbleNPCAnimator Wumble { get; init; }

    public required WaterJet Jet { get; init; }

    /// <summary>Where the hose begins.</summary>
    public required Node Back { get; init; }

    /// <summary>Of the nozzle, in the world.</summary>
    public float Angle => Node.WorldAngle + NozzleAngle;

    /// <summary>It looks worried until the first of them is out.</summary>
    public IReadOnlyList<FireToolTarget> Fires { get; set; } = [];

    private bool IsAnyOut
    {
        get
        {
            for (var i = 0; i < Fires.Count; i++)
            {
                if (Fires[i].IsCompleted)
                    return true;
            }
            return false;
        }
    }

    public static HoseInHands Add(Node place, WumbleNPCAnimator wumble, int order)
    {
        var node = place.Put(HoseHold, 960, 540, 1, order, joint - new Vector2(0, 300)); // its sheet begins there
        return node.Add(new HoseInHands { Wumble = wumble, Jet = WaterJet.Add(node, new(2.34f, 0.7f, 0), order + 1), Back = place.Add("Back of the nozzle") });
    }

    protected override void OnEnabled()
    {
        figure = Wumble.Get<SkeletonRenderer>()!;
        body = figure.Skeleton.FindBone("body")!;
        figure.Skeleton.Cover(true, "arm-left", "arm-right");
        figure.Posed += Follow;
    }

    protected override void OnDisabled()
    {
        figure.Skeleton.Cover(false, "arm-left", "arm-right");
        figure.Posed -= Follow;
        Wumble.Node.Angle = 0;
    }

    protected override void OnStep()
    {
        Faces.Show(Wumble, IsAnyOut ? null : Faces.Worried);
        var isOn = Jet.Aim != null;
        Wumble.Node.Angle += ((isOn ? Lean : 0) - Wumble.Node.Angle) * 0.15f;
        if (isOn)
            turn += (Math.Clamp(Jet.StartAngle - NozzleAngle, MostDown, MostUp) - turn) * 0.3f;
    }

    private void Follow()
    {
        Node.WorldPosition = figure.Node.ToWorld(Vector2.Transform(Vector2.Transform(joint, body.Matrix), figure.DrawingToLocal).WithZ(0));
        Node.Scale = figure.Node.WorldScale;
        Node.WorldAngle = figure.Node.WorldAngle - MathF.Atan2(body.Matrix.M12, body.Matrix.M11) / Maths.DegreesToRadians + turn;
        Back.WorldPosition = Node.ToWorld(new(0.55f, -0.2f, 0));
    }
}
