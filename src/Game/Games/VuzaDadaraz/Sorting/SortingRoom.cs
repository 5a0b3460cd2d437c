/*
 * Sets up a nursery with scattered socks and two baskets, and runs the sorting as a coroutine. Add
 * builds everything with the socks locked; Sort then adds the drop targets, lets two arms bring
 * one sock of each kind, unlocks the others and waits until all are sorted. Dropped socks go
 * through Take, those from the arms straight to the basket. Chore offers a hint only once the arms
 * are done.
 */
using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>White socks go into one basket, colourful ones into the other. Two arms show it first.</summary>
public sealed class SortingRoom : Component
{
    private const float SockScale = 0.66f;
    private const float ArmSeconds = 0.8f;
    private const float Spread = 0.9f;
    private const int SockOrder = 5;

    public static readonly string[] WhiteDesigns = ["white-frill", "white-lines", "white-plain", "white-ribs"];
    public static readonly string[] ColorfulDesigns = ["bee", "clouds", "daisies", "dots", "hearts", "night", "rainbow", "stars", "stripes", "zigzag"];

    private static readonly Vector3[] heaps = [new(-2.2f, -2.8f, 0), new(0, -3.2f, 0), new(2.1f, -2.8f, 0)];

    /// <summary>
    /// Set after the socks are unlocked; until then Chore is null.
    /// </summary>
    private bool isShown;

    /// <summary>
    /// From bottom to top, as Add raises the order with the index. Chore relies on this when it
    /// takes the last match.
    /// </summary>
    public required IReadOnlyList<Sock> Socks { get; init; }

    public required SockBasket White { get; init; }

    public required SockBasket Colorful { get; init; }

    public required WumbleNPCAnimator Wumble { get; init; }

    /// <summary>The sock that lies on top, as another might hide one below.</summary>
    public Chore? Chore => isShown && Socks.LastOrDefault(sock => sock is { IsInteractive: true, IsIdle: true }) is { } sock ? new(sock.Node, BasketFor(sock).Node) : null;

    public static SortingRoom Add(Node scene, int amount)
    {
        var room = scene.Add("Nursery");
        room.AddBackdrop(BgNursery);
        room.Add(new LaterPictures { Sprites = [Wumbles.Art.Games.CountingBites.ArmLagoon] });
        // The four white designs come in two shuffled rounds, so none comes a third time and at
        // most 8 are white; colourful ones don't repeat. An amount of 10 gives five white, one
        // design of them twice, and five colourful. The last shuffle mixes both kinds over the
        // heaps.
        var designs = WhiteDesigns.Shuffled().Concat(WhiteDesigns.Shuffled()).Take(amount / 2).Concat(ColorfulDesigns.Shuffled().Take(amount - amount / 2)).Shuffled();
        var random = scene.Session.Random;
        // The array at the end matters: a lazy query would add new socks to the room each time it
        // was walked through.
        var socks = designs.Select((design, i) =>
        {
            var at = heaps[i % heaps.Length] + new Vector3(random.Range(-Spread, Spread), random.Range(-Spread, Spread), 0);
            // The order rises with the index, so a later sock covers an earlier one in the same
            // heap.
            var sock = Sock.Add(room, design, at, SockScale, SockOrder + i, random.Range(-180f, 180f));
            sock.IsInteractive = false;
            return sock;
        }).ToArray();
        var wumble = room.AddWumbleNpc("Wumble", WumbleSkins.FlowerFluff, new(0, -1.3f, 0), 4, order: 2);
        KeepsCompany.Let(wumble);
        return room.Add(new SortingRoom
        {
            Socks = socks,
            White = SockBasket.Add(room, takesWhite: true, BasketWhiteBack, BasketWhiteFront, new(-6.6f, -4.7f)),
            Colorful = SockBasket.Add(room, takesWhite: false, BasketRainbowBack, BasketRainbowFront, new(6.6f, -4.74f)),
            Wumble = wumble,
        });
    }

    /// <summary>
    /// Does nothing until it is stepped through. It may run only once for a room, as each run adds
    /// another drop target to both baskets.
    /// </summary>
    public IEnumerator<Wait?> Sort()
    {
        foreach (var basket in (SockBasket[])[White, Colorful])
        {
            basket.Node.Add(new DropTarget
            {
                Accepts = thing => thing is Sock sock && sock.IsWhite == basket.TakesWhite,
                Dropped = thing => Take(basket, (Sock)thing),
                Refused = _ =>
                {
                    basket.Refuse();
                    Wumble.PlayReaction(NPCResponseType.BadChoice);
                },
            });
        }
        yield return Wait.Seconds(0.5f);
        // First throws if there is no sock of that kind, so the room needs at least one white and
        // one colourful sock.
        ShowWith(White, Socks.First(sock => sock.IsWhite));
        ShowWith(Colorful, Socks.First(sock => !sock.IsWhite));
        // One arm takes 0.8 seconds down and 0.8 up, so 1.6 seconds cover both, which move at the
        // same time.
        yield return Wait.Seconds(2 * ArmSeconds);
        // Leaves out the two socks that the arms have put away, or they could be taken out again.
        foreach (var sock in Socks.Where(sock => !sock.IsSorted))
            sock.IsInteractive = true;
        isShown = true;
        yield return Wait.Until(() => Socks.All(sock => sock.IsSorted));
        LaundrySounds.Play("SortingCompleted");
        Wumble.PlayReaction(NPCResponseType.Success);
        yield return Wait.Seconds(1);
    }

    private SockBasket BasketFor(Sock sock) => sock.IsWhite ? White : Colorful;

    /// <summary>
    /// Only for socks dropped by hand. The arms call the basket directly, so the Wumble doesn't
    /// react to theirs.
    /// </summary>
    private void Take(SockBasket basket, Sock sock)
    {
        basket.Take(sock);
        Wumble.PlayReaction(NPCResponseType.GoodChoice);
    }

    /// <summary>An arm comes from above and drops the sock where it belongs.</summary>
    private void ShowWith(SockBasket basket, Sock sock)
    {
        // The arm starts 8 above this point, stops here to let go, and leaves to 14 above it.
        var over = basket.Node.WorldPosition + new Vector3(0, 4, 0);
        var arm = Node.Add("Arm", over + new Vector3(0, 8, 0));
        var picture = arm.Add("Picture", new(0, 6.2f, 0));
        picture.Angle = -90; // drawn pointing to the right
        picture.Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.CountingBites.ArmLagoon, Order = 50 });
        // Comes before position and angle, which are then measured from the arm: the sock hangs
        // upright, 0.6 below it.
        sock.Node.SetParent(arm);
        sock.Node.Position = new(0, -0.6f, 0);
        sock.Node.Angle = 0;
        sock.Shadow.Active = false;
        // The sock is handed over at the lowest point, between the two moves. If it still hung on
        // the arm afterwards, it would be carried up again.
        Motion.Sequence(
            arm.MoveTo(over, ArmSeconds, Ease.OutSine),
            Motion.Call(() => basket.Take(sock)),
            arm.MoveTo(over + new Vector3(0, 14, 0), ArmSeconds, Ease.InSine)).Play(() => arm.Active = false);
    }
}
