namespace Activities.VuzaDadaraz;

/// <summary>An arm of the Wumble's. It puts the first sock into its basket, to show how. Its own point is the paw.</summary>
public sealed class TutorialArm_VuzaDadaraz : Component
{
    public const float MoveDuration = 0.5f;
    public const float MoveBackDuration = 0.35f;

    private const float SockSize = 0.86f;
    private const int Order = 40;

    private static readonly Vector3 cuff = new(0.28f, -0.94f, 0); // by which the paw holds it
    private static readonly Vector3 overPlace = new(0.2f, 1.7f, 0);

    public required HoldingArm Arm { get; init; }

    public required Sock_VuzaDadaraz Sock { get; init; }

    public static TutorialArm_VuzaDadaraz Add(Node room, WumbleNPCAnimator wumble, bool isLeft, Sock_VuzaDadaraz sock)
    {
        var paw = room.Add("Paw", wumble.LocalPosition + new Vector3(isLeft ? -2 : 2, 1.4f, 0));
        paw.Scale = new(SockSize);
        sock.Node.SetParent(paw);
        (sock.Node.Position, sock.Node.Angle, sock.Node.Scale) = (cuff, 0, Vector3.One);
        sock.Shadow.Node.Active = false;
        sock.SetNewSortingOrder(Order + 1);
        return paw.Add(new TutorialArm_VuzaDadaraz
        {
            Sock = sock,
            Arm = wumble.Node.Add("Arm").Add(new HoldingArm
            {
                Wumble = wumble.SpineController,
                Thing = paw,
                Order = Order,
                IsLeft = isLeft,
                Home = new(256 + (isLeft ? -226 : 226), 470),
                ReachSeconds = MoveBackDuration,
            }),
        });
    }

    /// <param name="slot">The sock is held above it.</param>
    public void MoveHandToLocation(Node slot)
    {
        Arm.IsCarried = true;
        Node.TurnTo(0, MoveDuration, Ease.OutSine).Play();
        Node.MoveWorldTo(slot.WorldPosition + overPlace * new Vector3(Arm.IsLeft ? 1 : -1, 1, 1), MoveDuration, Ease.OutBack).Play();
    }

    /// <summary>The sock falls.</summary>
    public void MoveHandBackToDefaultLocation()
    {
        Sock.ManualEndDraggingInvoke();
        Arm.LetsGo = true;
    }
}
