namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>A forearm, on the left as the viewer sees it, on which something sits. It lies before that, and so holds it.</summary>
public sealed class ForearmSeat : Component
{
    private const float ArmOut = 78; // degrees

    private static readonly Vector2 forearm = new(52, 488); // in the Wumble's drawing, while the arm hangs down

    private readonly SkeletonRenderer figure;
    private readonly Component[] parts;
    private readonly Bone arm;

    private ForearmSeat(WumbleNPCAnimator wumble, int order)
    {
        figure = wumble.Get<SkeletonRenderer>()!;
        arm = figure.Skeleton.FindBone("arm-left")!;
        parts = [wumble.Node.Add(new HeldArm { IsLeft = true, Angle = ArmOut, IsEnabled = false }), wumble.Node.Add(new SlotsInFront("arm-left") { Figure = figure, Order = order, IsEnabled = false })];
    }

    public Node? Sitting { get; private set; }

    /// <summary>In the world.</summary>
    public Vector3 Place => figure.Node.ToWorld(Vector2.Transform(Vector2.Transform(forearm, arm.Matrix), figure.DrawingToLocal).WithZ(0));

    /// <param name="order">Above what will sit there.</param>
    public static ForearmSeat Add(WumbleNPCAnimator wumble, int order) => wumble.Node.Add(new ForearmSeat(wumble, order));

    public void StretchOut()
    {
        foreach (var part in parts)
            part.IsEnabled = true;
    }

    /// <summary>From now on it goes along.</summary>
    public void Seat(Node thing) => Sitting = thing;

    protected override void OnLateStep()
    {
        if (Sitting.Exists())
            Sitting.WorldPosition = Place with { Z = Sitting.WorldPosition.Z };
    }
}
