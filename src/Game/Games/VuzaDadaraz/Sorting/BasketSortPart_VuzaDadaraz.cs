/*
 * Builds a nursery with heaps of socks between two baskets and plays the sorting through. Add lays
 * out the room and gives one sock of each kind to an arm, Initialize ties each basket to the list
 * of its own socks, and Tell runs the demonstration, frees the remaining socks and waits until the
 * count is full. A drop reaches HandleSort through the basket's drop target; there the sock leaves
 * its list, goes into the basket and raises sortedSockAmount. The lists therefore hold just the
 * unsorted socks, and acceptance, chores and the choice of basket all read them.
 */
using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>White socks go into one basket, colourful ones into the other. The Wumble hops to each and shows it first.</summary>
public sealed class BasketSortPart_VuzaDadaraz : PartBase_VuzaDadaraz
{
    private const float SockSize = 0.66f;
    private const float SockSizeInBasket = 0.68f;
    private const float LookSeconds = 0.15f;
    private const float SockClusterPositionOffsetRange = 1;
    private const int Throws = 12; // of each sock: the one that lies freest counts
    private const float FarthestSock = 2.9f; // from the middle: what overlaps its basket is in, also if it was only touched
    private const float HandlePartTransitionDuration = 0.75f;
    private const float BasketX = 6.6f;
    private const float BesideBasket = 3.7f;
    private const float HopSeconds = 0.45f;
    private const float BasketY = -4.72f;
    private const float BasketScale = 1.04f;
    private const int BasketFrontOrder = 30;
    private const int SockOrder = 5;
    private const int TutorialSockIndex = 0; // of each kind: the one for an arm
    private const float HintHoldSeconds = 0.5f;

    /// <summary>
    /// The Wumble's place in the middle. Hop replaces only X, so it lands at the same height
    /// wherever it goes.
    /// </summary>
    private static readonly Vector3 home = new(0, -2.3f, 0);
    /// <summary>
    /// A basket's node lies at its foot and the places in it are 2.5 to 3 higher, so the hand has
    /// to aim above the node.
    /// </summary>
    private static readonly Vector3 overBasket = new(0, 3, 0);

    /// <summary>
    /// Centres of the heaps in room units; a sock lies up to 1 away from its centre on each axis.
    /// Up to seven socks use just the first centres, so four leave the lower row at -4.4 empty.
    /// </summary>
    private static readonly Vector3[] sockTransformClusters = [new(-3.1f, -3.25f, 0), new(-1.05f, -3.5f, 0), new(1.05f, -3.5f, 0), new(3.1f, -3.25f, 0), new(-2.4f, -4.4f, 0), new(0, -4.4f, 0), new(2.4f, -4.4f, 0)];

    private static readonly (float X, float Y, float Angle)[] placesInBasket =
        [(-0.08f, 2.98f, 4), (-0.96f, 2.9f, 18), (0.84f, 2.9f, -14), (-1.26f, 2.52f, 28), (1.18f, 2.54f, -26), (-0.04f, 2.52f, -6)];

    /// <summary>
    /// Counts both baskets together, with the socks that arrive during the demonstration.
    /// </summary>
    private int sortedSockAmount;
    /// <summary>
    /// False while the arms show the way. Until it is set there are no chores, and single socks get
    /// no reaction from the Wumble.
    /// </summary>
    private bool isShown;

    public BasketSortPart_VuzaDadaraz() => PartType = PartName_VuzaDadaraz.BasketSort;

    public required Basket_VuzaDadaraz WhiteSockBasket { get; init; }

    public required Basket_VuzaDadaraz ColouredSockBasket { get; init; }

    /// <summary>Those that aren't sorted yet, as are the next.</summary>
    public required List<Sock_VuzaDadaraz> WhiteSocks { get; init; }

    public required List<Sock_VuzaDadaraz> ColouredSocks { get; init; }

    /// <summary>
    /// Has to match the length of both lists at the start. The lists shrink as socks are sorted, so
    /// they can't serve for Progress or for the end.
    /// </summary>
    public required int TotalSockAmount { get; init; }

    public required WumbleNPCAnimator Wumble { get; init; }

    public required TutorialArm_VuzaDadaraz TutorialArmLeft { get; init; }

    public required TutorialArm_VuzaDadaraz TutorialArmRight { get; init; }

    /// <summary>
    /// Add puts this component on the room itself, so Node takes the rug, the Wumble and the
    /// baskets with it.
    /// </summary>
    public override IEnumerable<Node> ObjectsToHide => [Node];

    public override IEnumerable<Node> ObjectsToReveal => [Node];

    public static BasketSortPart_VuzaDadaraz Add(Node scene, WumbleSkins skin, ActivityData_VuzaDadaraz data, int amount, int topic)
    {
        var room = scene.Add("Nursery");
        room.AddBackdrop(BgNursery);
        var rug = room.Add("Rug");
        // Socks keep scale 1 and the rug makes them smaller, which is why SpawnSocks divides room
        // positions by SockSize: 1.98 becomes 3 on the rug and shows at 1.98 again.
        rug.Scale = new(SockSize);
        // Two fewer places than socks, as the first of each kind goes to an arm and takes none
        // from the queue. The amount must be at least 2, or there is no white sock for the left
        // arm.
        var places = new Queue<Vector3>(BuildShuffledSockPositions(scene.Session.Random, amount - 2));
        // An odd amount gives its extra sock to the coloured ones: 7 makes 3 white and 4 coloured.
        var whiteSocks = SpawnSocks(rug, data.OnlyNormalSockSprites, amount / 2, places);
        var colouredSocks = SpawnSocks(rug, data.NormalAndFoldedSockSpritePairs, amount - amount / 2, places);
        var wumble = room.AddWumbleNpc("Wumble", skin, home, 5.5f, order: 2);
        wumble.Node.Add("Shadow").Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(5, 0.64f), Order = 1 });
        return room.Add(new BasketSortPart_VuzaDadaraz
        {
            Topic = topic,
            WhiteSockBasket = AddBasket(BasketVisualColor.Blue, -BasketX),
            ColouredSockBasket = AddBasket(BasketVisualColor.Red, BasketX),
            WhiteSocks = whiteSocks,
            ColouredSocks = colouredSocks,
            TotalSockAmount = amount,
            Wumble = wumble,
            TutorialArmLeft = TutorialArm_VuzaDadaraz.Add(room, wumble, isLeft: true, whiteSocks[TutorialSockIndex]),
            TutorialArmRight = TutorialArm_VuzaDadaraz.Add(room, wumble, isLeft: false, colouredSocks[TutorialSockIndex]),
        });

        Basket_VuzaDadaraz AddBasket(BasketVisualColor color, float x) =>
            Basket_VuzaDadaraz.Add(room, color, new(x, BasketY, 0), BasketScale, BasketFrontOrder, SockSizeInBasket, placesInBasket);
    }

    public override void Initialize()
    {
        base.Initialize();
        Open(WhiteSockBasket, WhiteSocks, HandleWhiteSort);
        Open(ColouredSockBasket, ColouredSocks, HandleColouredSort);
    }

    protected override IEnumerator<Wait?> Tell()
    {
        yield return Wait.Seconds(HandlePartTransitionDuration);
        yield return Wait.For(ShowHow());
        MakeAllUnsortedSocksInteractable();
        KeepsCompany.Let(Wumble);
        yield return Wait.Until(CheckIfAllSorted);
        SoundType_VuzaDadaraz.SortingCompleted.PlayClip();
        Wumble.PlayReaction(NPCResponseType.Success);
        yield return Wait.Seconds(1);
    }

    /// <summary>First the sock that lies on top, as it might hide others.</summary>
    protected override IEnumerable<Chore> FindChores() => isShown
        ? WhiteSocks.Concat(ColouredSocks).Where(static sock => sock.IsIdle).OrderByDescending(static sock => sock.SockSpriteRenderer.Order).Select(sock => new Chore(sock.Node, BasketFor(sock).SortObject.SortTransforms[0]))
        : [];

    /// <summary>
    /// Goes round the shuffled heaps, so an eighth place falls on the first heap again. Each place
    /// is the best of several throws: the one whose nearest neighbour so far is farthest away. For
    /// the first place there are no neighbours, each throw scores 0, and the first throw is kept.
    /// </summary>
    private static List<Vector3> BuildShuffledSockPositions(Random random, int amount)
    {
        var free = sockTransformClusters.Take(amount).Shuffled();
        List<Vector3> places = [];
        // Two white socks that lie on each other would look like one.
        for (var i = 0; i < amount; i++)
            places.Add(Enumerable.Range(0, Throws).Select(_ => PlaceIn(free[i % free.Count])).MaxBy(place => places.Select(other => Vector3.Distance(place, other)).DefaultIfEmpty().Min()));
        return places;

        // Only X is held in: a throw of +0.5 from the heap at 3.1 gives 3.6 and is pulled back to
        // 2.9.
        Vector3 PlaceIn(Vector3 heap) => new(Math.Clamp(heap.X + Offset(), -FarthestSock, FarthestSock), heap.Y + Offset(), 0);

        float Offset() => random.Range(-SockClusterPositionOffsetRange, SockClusterPositionOffsetRange);
    }

    private static List<Sock_VuzaDadaraz> SpawnSocks(Node rug, IReadOnlyList<SockDesign> designs, int sockAmount, Queue<Vector3> places)
    {
        var left = new Queue<SockDesign>();
        return [.. Enumerable.Range(0, sockAmount).Select(i =>
        {
            // Arguments are evaluated from left to right, so places.Count is read after the
            // dequeue and the order falls from sock to sock. With 10 socks the first white one
            // gets 5 + 8 = 13, the next 12, and the last coloured one 5.
            var sock = Sock_VuzaDadaraz.Add(rug, GetSockSpriteFromList(left, designs), (i == TutorialSockIndex ? default : places.Dequeue()) / SockSize, SockOrder + places.Count);
            ApplyRandomVisualVariation(sock);
            // Neither touchable nor shaking during the demonstration;
            // MakeAllUnsortedSocksInteractable undoes both.
            sock.IsInteractive = false;
            sock.IdleShake.Pause();
            return sock;
        })];
    }

    /// <summary>None comes again before all have come.</summary>
    private static SockDesign GetSockSpriteFromList(Queue<SockDesign> left, IReadOnlyList<SockDesign> all)
    {
        // A new shuffled round starts only when the last is used up, so six socks from four
        // designs show all four and then two again. The list of designs must not be empty.
        if (left.Count == 0)
            all.Shuffled().ForEach(left.Enqueue);
        return left.Dequeue();
    }

    /// <summary>They lie as they fell. However one is turned, its shadow falls the same way.</summary>
    private static void ApplyRandomVisualVariation(Sock_VuzaDadaraz sock)
    {
        sock.Node.Angle = sock.Session.Random.Range(-180f, 180f);
        var shadow = sock.Shadow.Node;
        // Turns the offset back by the sock's angle. At 90 degrees (0.12, -0.14) becomes (-0.14,
        // -0.12), which the sock's own turn brings back to (0.12, -0.14). It starts from the
        // present offset, so it may run only once for each sock.
        shadow.Position = Vector2.Transform(shadow.Position.XY(), Matrix3x2.CreateRotation(-sock.Node.Angle * Maths.DegreesToRadians)).WithZ(0);
    }

    /// <summary>
    /// Asks the list of unsorted socks, so it holds only until HandleSort has removed the sock: a
    /// sorted white one would get the coloured basket.
    /// </summary>
    private Basket_VuzaDadaraz BasketFor(Sock_VuzaDadaraz sock) => WhiteSocks.Contains(sock) ? WhiteSockBasket : ColouredSockBasket;

    private void Open(Basket_VuzaDadaraz basket, List<Sock_VuzaDadaraz> socks, Action<Sock_VuzaDadaraz, bool> sortHandler)
    {
        var target = basket.SortObject;
        // The list is read at each call, so a sock is no longer accepted once it has been removed.
        target.Accepts = thing => thing is Sock_VuzaDadaraz sock && socks.Contains(sock);
        target.Dropped = thing => sortHandler((Sock_VuzaDadaraz)thing, true);
        target.Refused = thing => sortHandler((Sock_VuzaDadaraz)thing, false);
        target.Entered = (_, isAccepted) =>
        {
            if (isAccepted)
                basket.AnimateHover();
        };
        target.Left = _ => basket.StopHoverAnimation();
    }

    private IEnumerator<Wait?> ShowHow()
    {
        foreach (var arm in (TutorialArm_VuzaDadaraz[])[TutorialArmLeft, TutorialArmRight])
        {
            var basket = BasketFor(arm.Sock);
            Hop(arm.Arm.IsLeft ? -BesideBasket : BesideBasket);
            yield return Wait.Seconds(HopSeconds * 0.7f); // or the arm would be there long before its Wumble
            Wumble.BeginFollowingWithBone(arm.Node);
            // The arm's sock hasn't been dropped yet, so the list has at least one entry. If it is
            // the only one of its kind, the hand starts from that very sock.
            PointFromHeapTo(basket, (basket == WhiteSockBasket ? WhiteSocks : ColouredSocks)[^1]);
            // Asking for a place uses it up, hence the reset below. Going back to the start is
            // right only because this basket is still empty.
            arm.MoveHandToLocation(basket.GetSockTransform());
            basket.ResetSortObjectIterator(); // the sock takes that place when it falls
            yield return Wait.Seconds(TutorialArm_VuzaDadaraz.MoveDuration + LookSeconds);
            arm.MoveHandBackToDefaultLocation();
            yield return Wait.Seconds(TutorialArm_VuzaDadaraz.MoveBackDuration);
            // The arm goes only after its way back is over, and the Wumble is let go before the
            // next hop.
            arm.Arm.IsEnabled = false;
            Wumble.StopFollowingWithBone();
        }
        Hop(home.X);
        yield return Wait.Seconds(HopSeconds);
        Wumble.PlayReaction(NPCResponseType.GoodChoice);
        yield return Wait.Seconds(0.2f);
    }

    /// <summary>The hand shows from where the others of that kind are to be brought there.</summary>
    private static void PointFromHeapTo(Basket_VuzaDadaraz basket, Sock_VuzaDadaraz other)
    {
        // Declared first because the callback captures it, and C# wants it assigned by then. The
        // callback still copes with null, in case it runs before the call has returned.
        IHintHandController? hand = null;
        hand = HintHandManager.HintSwipe(other.Node.WorldPosition, basket.Node.WorldPosition + overBasket, HintHoldSeconds, HintHoldSeconds, onComplete: () => hand?.StopAndHide(), activityName: ActivityName.VuzaDadaraz);
    }

    /// <summary>
    /// Starts the hop and returns at once; who needs the Wumble to have landed must wait
    /// HopSeconds.
    /// </summary>
    private void Hop(float x) => Wumble.Node.HopTo(home with { X = x }, 1, HopSeconds, Ease.InOutSine).Play();

    private void MakeAllUnsortedSocksInteractable()
    {
        isShown = true;
        foreach (var sock in WhiteSocks.Concat(ColouredSocks))
        {
            sock.IsInteractive = true;
            sock.IdleShake.Unpause();
        }
    }

    private void HandleWhiteSort(Sock_VuzaDadaraz sock, bool success) => HandleSort(WhiteSockBasket, WhiteSocks, sock, success);

    private void HandleColouredSort(Sock_VuzaDadaraz sock, bool success) => HandleSort(ColouredSockBasket, ColouredSocks, sock, success);

    private void HandleSort(Basket_VuzaDadaraz basket, List<Sock_VuzaDadaraz> socks, Sock_VuzaDadaraz sock, bool success)
    {
        if (!success)
        {
            // A wrong basket changes neither list nor count, so the sock can be tried again.
            SoundType_VuzaDadaraz.SortingSocksWrong.PlayClip();
            Hint.NoteMistake();
            return;
        }
        // Once off the list, the sock is neither accepted again nor offered as a chore.
        socks.Remove(sock);
        // The count is raised before it is passed on, so the first sock gets order 1 and each
        // later one a higher order, whichever basket it goes to.
        basket.Take(sock, order: ++sortedSockAmount);
        SoundType_VuzaDadaraz.SortingSocksCorrect.PlayClip();
        // Without the cast this would be whole-number division and stay 0 until the end; 3 of 10
        // gives 0.3.
        Progress = sortedSockAmount / (float)TotalSockAmount;
        if (isShown)
            Wumble.PlayReaction(NPCResponseType.GoodChoice);
    }

    private bool CheckIfAllSorted() => sortedSockAmount == TotalSockAmount;
}
