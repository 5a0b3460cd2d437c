using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>White socks go into one basket, colourful ones into the other. The Wumble's long arms show it first.</summary>
public sealed class BasketSortPart_VuzaDadaraz : Component
{
    private const float SockScale = 0.66f;
    private const float HeldScale = 0.86f;
    private const float StretchSeconds = 0.5f;
    private const float LookSeconds = 0.3f;
    private const float SnapSeconds = 0.35f;
    private const float Spread = 0.2f;
    private const float BasketX = 6.6f;
    private const float BasketY = -4.72f;
    private const int SockOrder = 5;
    private const int ArmOrder = 40;

    private static readonly Vector3[] places = [new(-2.8f, -3.3f, 0), new(-0.95f, -3.3f, 0), new(0.95f, -3.3f, 0), new(2.8f, -3.3f, 0), new(-2, -4.25f, 0), new(0, -4.25f, 0), new(2, -4.25f, 0)];
    private static readonly Vector3 overBasket = new(0.28f, 4.73f, 0);
    private static readonly Vector3 belowPaw = new(0.24f, -0.81f, 0); // the paw holds its cuff

    private bool isShown;
    private int sorted;

    public required IReadOnlyList<Sock_VuzaDadaraz> Socks { get; init; }

    public required Basket_VuzaDadaraz White { get; init; }

    public required Basket_VuzaDadaraz Colorful { get; init; }

    public required WumbleNPCAnimator Wumble { get; init; }

    /// <summary>The two that it holds and sorts first.</summary>
    public required IReadOnlyList<HoldingArm> Paws { get; init; }

    /// <summary>First the sock that lies on top, as it might hide others.</summary>
    public IEnumerable<Chore> Chores => isShown
        ? Socks.Reverse().Where(static sock => sock is { IsInteractive: true, IsIdle: true }).Select(sock => new Chore(sock.Node, BasketFor(sock).Node))
        : [];

    /// <summary>Of the socks that are sorted.</summary>
    public float Share => sorted / (float)Socks.Count;

    /// <summary>A sock was brought to the wrong basket.</summary>
    public event Action? Erred;

    public static BasketSortPart_VuzaDadaraz Add(Node scene, WumbleSkins skin, int amount)
    {
        var room = scene.Add("Nursery");
        room.AddBackdrop(BgNursery);
        var designs = SockDesigns.White.Shuffled().Concat(SockDesigns.White.Shuffled()).Take(amount / 2).Concat(SockDesigns.Colourful.Shuffled().Take(amount - amount / 2)).Shuffled();
        var random = scene.Session.Random;
        var free = places.Shuffled();
        var socks = designs.Select((design, i) =>
        {
            var at = free[i % free.Count] + new Vector3(random.Range(-Spread, Spread), random.Range(-Spread, Spread), 0);
            var sock = Sock_VuzaDadaraz.Add(room, design, at, SockScale, SockOrder + i, random.Range(-180f, 180f));
            sock.IsInteractive = false;
            return sock;
        }).ToArray();
        room.Add("Shadow", new(0, -2.3f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(5, 0.64f), Order = 1 });
        var wumble = room.AddWumbleNpc("Wumble", skin, new(0, -2.3f, 0), 5.5f, order: 2);
        var whiteSide = random.Pick([-1, 1]);
        return room.Add(new BasketSortPart_VuzaDadaraz
        {
            Socks = socks,
            White = Basket_VuzaDadaraz.Add(room, takesWhite: true, BasketWhiteBack, BasketWhiteFront, new(whiteSide * BasketX, BasketY)),
            Colorful = Basket_VuzaDadaraz.Add(room, takesWhite: false, BasketRainbowBack, BasketRainbowFront, new(-whiteSide * BasketX, BasketY)),
            Wumble = wumble,
            Paws = [Give(socks.First(sock => sock.IsWhite == (whiteSide < 0)), isLeft: true), Give(socks.First(sock => sock.IsWhite == (whiteSide > 0)), isLeft: false)],
        });

        HoldingArm Give(Sock_VuzaDadaraz sock, bool isLeft)
        {
            var paw = room.Add("Paw", wumble.LocalPosition + new Vector3(isLeft ? -2 : 2, 1.4f, 0));
            sock.Node.SetParent(paw);
            (sock.Node.Position, sock.Node.Angle, sock.Node.Scale) = (belowPaw, 0, new(HeldScale));
            sock.Shadow.Active = false;
            sock.Picture.Order = ArmOrder + 1;
            return wumble.Node.Add("Arm").Add(new HoldingArm
            {
                Wumble = wumble.SpineController,
                Thing = paw,
                Order = ArmOrder,
                IsLeft = isLeft,
                Home = new(256 + (isLeft ? -226 : 226), 470),
                Longest = 1000,
                ReachSeconds = SnapSeconds,
                BendsUp = true,
            });
        }
    }

    public IEnumerator<Wait?> Sort()
    {
        foreach (var basket in (Basket_VuzaDadaraz[])[White, Colorful])
        {
            basket.Node.Add(new DropTarget
            {
                Accepts = thing => thing is Sock_VuzaDadaraz sock && sock.IsWhite == basket.TakesWhite,
                Dropped = thing => Take(basket, (Sock_VuzaDadaraz)thing),
                Refused = _ =>
                {
                    basket.Refuse();
                    Wumble.PlayReaction(NPCResponseType.BadChoice);
                    Erred?.Invoke();
                },
            });
        }
        yield return Wait.Seconds(0.5f);
        yield return Wait.For(ShowHow());
        foreach (var sock in Socks)
            sock.IsInteractive = !sock.IsSorted;
        isShown = true;
        KeepsCompany.Let(Wumble);
        yield return Wait.Until(() => sorted == Socks.Count);
        SoundData_VuzaDadaraz.Play("SortingCompleted");
        Wumble.PlayReaction(NPCResponseType.Success);
        yield return Wait.Seconds(1);
    }

    private static Sock_VuzaDadaraz Held(HoldingArm paw) => paw.Thing.Children[0].Get<Sock_VuzaDadaraz>()!;

    private Basket_VuzaDadaraz BasketFor(HoldingArm paw) => BasketFor(Held(paw));

    private Basket_VuzaDadaraz BasketFor(Sock_VuzaDadaraz sock) => sock.IsWhite ? White : Colorful;

    private void Take(Basket_VuzaDadaraz basket, Sock_VuzaDadaraz sock)
    {
        sorted++;
        basket.Take(sock);
        if (isShown)
            Wumble.PlayReaction(NPCResponseType.GoodChoice);
    }

    private IEnumerator<Wait?> ShowHow()
    {
        foreach (var paw in Paws)
        {
            paw.IsCarried = true;
            paw.Thing.TurnTo(0, StretchSeconds, Ease.OutSine).Play();
            paw.Thing.MoveTo(BasketFor(paw).Node.Position + overBasket * new Vector3(paw.IsLeft ? 1 : -1, 1, 1), StretchSeconds, Ease.OutBack).Play();
        }
        Wumble.BeginFollowingWithBone(Paws[0].Thing);
        yield return Wait.Seconds(StretchSeconds);
        Wumble.StopFollowingWithBone();
        Wumble.BeginFollowingWithBone(Paws[1].Thing);
        yield return Wait.Seconds(LookSeconds);
        foreach (var paw in Paws)
        {
            Take(BasketFor(paw), Held(paw));
            paw.LetsGo = true;
        }
        yield return Wait.Seconds(SnapSeconds);
        foreach (var paw in Paws)
            paw.IsEnabled = false;
        Wumble.StopFollowingWithBone();
        Wumble.PlayReaction(NPCResponseType.GoodChoice);
        yield return Wait.Seconds(0.2f);
    }
}
