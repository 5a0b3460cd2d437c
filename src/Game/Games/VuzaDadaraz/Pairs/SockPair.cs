namespace Activities.VuzaDadaraz;

/// <summary>Two equal socks. Each is taken by the other one alone.</summary>
public sealed class SockPair
{
    public SockPair(Sock_VuzaDadaraz first, Sock_VuzaDadaraz second, NormalAndFoldedSock_VuzaDadaraz design)
    {
        (First, Second, ResultSprite) = (first, second, design.FoldedSockSprite);
        first.Pair = second.Pair = this;
    }

    public Sock_VuzaDadaraz First { get; }

    public Sock_VuzaDadaraz Second { get; }

    /// <summary>Both, folded.</summary>
    public DrawingName ResultSprite { get; }

    /// <summary>Nobody carries one, and none is on its way to the other.</summary>
    public bool IsIdle => First is { IsIdle: true, IsInteractive: true } && Second is { IsIdle: true, IsInteractive: true };

    public Sock_VuzaDadaraz GetOtherSock(Sock_VuzaDadaraz sock) => sock == First ? Second : First;

    /// <param name="sortHandler">Told which sock was dropped onto which, also when they don't match.</param>
    public void InitializePair(Action<Sock_VuzaDadaraz, Sock_VuzaDadaraz> sortHandler)
    {
        Open(First, Second, sortHandler);
        Open(Second, First, sortHandler);
    }

    public void SetSockPositions(Vector3 first, Vector3 second) => (First.Node.WorldPosition, Second.Node.WorldPosition) = (first, second);

    /// <summary>They come back there.</summary>
    public void CacheSockPositions()
    {
        First.CacheInitPosition();
        Second.CacheInitPosition();
    }

    public void AnimateToDefaultScales(float delay)
    {
        First.AnimateToDefaultScale(delay);
        Second.AnimateToDefaultScale(delay + 0.08f);
    }

    /// <summary>Both light up as soon as one would take the other, and no sooner: that would tell where it is.</summary>
    private static void Open(Sock_VuzaDadaraz sock, Sock_VuzaDadaraz partner, Action<Sock_VuzaDadaraz, Sock_VuzaDadaraz> sortHandler)
    {
        var target = sock.SortObject;
        target.Accepts = thing => thing == partner;
        target.Dropped = target.Refused = thing => sortHandler((Sock_VuzaDadaraz)thing, sock);
        target.Entered = (_, isAccepted) =>
        {
            if (!isAccepted)
                return;
            sock.StartHover(partner);
            partner.SpriteHoverFade.HoverEnter();
        };
        target.Left = _ =>
        {
            sock.StopHover();
            partner.SpriteHoverFade.HoverExit();
        };
        target.IsEnabled = true;
    }
}
