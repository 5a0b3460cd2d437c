/*
 * Runs the pairing of socks, round by round, above an open drawer. Tell takes a round from the
 * queue, spawns its pairs and waits until all of them lie in the drawer; with no round left, the
 * drawer moves away. Drops come in through HandleSockSort and taps through HandleTap. Both end in
 * HandleFoldedSock, which sends the pair to its place, or in Refuse, which shakes the socks and
 * notes a mistake. Two counters, places given out and pairs landed, tell whether a pair is still
 * flying; the end of a round and the Wumble's visits both depend on them.
 */
using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>Equal socks are pulled onto each other, or tapped one after the other; they fold, and fly into the drawer.</summary>
public sealed class DrawerSockPart_VuzaDadaraz : PartBase_VuzaDadaraz
{
    private const float PairSize = 0.68f;
    private const float SockSortMoveDuration = 1;
    private const float DrawerMoveAwayDuration = 1;
    private const float LookAround = 5; // who looks in hides what lies to the right of this
    private const float PeepSeconds = 0.5f;
    private const float DrawerY = -0.7f; // the buttons lie above all that is in it
    private const int DefaultSortingOrderValue = 10;
    /// <summary>
    /// Above the loose socks at 10 and the Wumble at 20, so a folded pair flies in front of both.
    /// </summary>
    private const int FoldedOrder = 30;
    /// <summary>
    /// Between the drawer's back at 2 and its front at 8, so the pair looks as if it lay inside.
    /// </summary>
    private const int SockInDrawerSortingOrder = 4;

    private static readonly Vector3 sockCenterPivot = new(0, -2.16f, 0);
    private static readonly Vector3 drawerSockStartLocation = new(-4.82f, 2.3f, 0);
    private static readonly Vector3 drawerSockEndLocation = new(4.82f, 2.3f, 0);
    private static readonly Vector3 drawerMoveAwayLocation = new(0, 12, 0);
    private static readonly Vector3 peeping = new(8.3f, -6.9f, 0);
    private static readonly Vector3 hidden = new(8.1f, -14, 0); // on a 4:3 screen, too

    private readonly List<SockPair> sockPairsInAction = [];
    private Sock_VuzaDadaraz? markedSock;
    private Tween peepTween;
    /// <summary>
    /// Places given out so far. It goes up when a pair folds, a good second before
    /// sockPairsInDrawer does.
    /// </summary>
    private int drawerSockLocationIndex;
    /// <summary>
    /// Pairs that have landed. It never passes drawerSockLocationIndex, and the two are equal just
    /// when no pair is on its way.
    /// </summary>
    private int sockPairsInDrawer;
    private bool isPeeping;

    public DrawerSockPart_VuzaDadaraz() => PartType = PartName_VuzaDadaraz.BasketSort;

    public required Node DrawerMainTransform { get; init; }

    /// <summary>In the drawer. Folded pairs have size 1 there.</summary>
    public required Node SockPositionParent { get; init; }

    /// <summary>The rounds that are still to come.</summary>
    public required Queue<DrawerSockSequence_VuzaDadaraz> DrawerSockSequences { get; init; }

    public required IReadOnlyList<Vector3> DrawerSockLocations { get; init; }

    public required WumbleNPCAnimator Wumble { get; init; }

    public override IEnumerable<Node> ObjectsToReveal => [Node];

    public static DrawerSockPart_VuzaDadaraz Add(Node scene, WumbleSkins skin, IReadOnlyList<IReadOnlyList<NormalAndFoldedSock_VuzaDadaraz>> rounds, int topic)
    {
        var room = scene.Add("Bed");
        room.AddBackdrop(BgBed);
        var drawer = room.Add("Drawer", new(0, DrawerY, 0));
        drawer.Add("Back", new(0, 5.4f, 0)).Add(new SpriteRenderer { Sprite = DrawerBack, Order = 2 });
        drawer.Add("Front", new(0, 1.94f, 0)).Add(new SpriteRenderer { Sprite = DrawerFront, Order = 8 });
        var inDrawer = drawer.Add("Pairs");
        inDrawer.Scale = new(PairSize);
        var wumble = room.AddWumbleNpc("Wumble", skin, hidden, 6, order: 20);
        KeepsCompany.Let(wumble);
        // Counted over all rounds, because pairs from earlier rounds stay in the drawer. Each pair
        // takes one place, so GetDrawerPosition doesn't run out.
        var totalSockPairs = rounds.Sum(static round => round.Count);
        room.Add(new LaterPictures { Sprites = [SockGlow, SockShadow, .. rounds.SelectMany(static round => round).SelectMany(static design => (Sprite[])[design.NormalSockSprite, design.FoldedSockSprite])] });
        return room.Add(new DrawerSockPart_VuzaDadaraz
        {
            Topic = topic,
            DrawerMainTransform = drawer,
            SockPositionParent = inDrawer,
            DrawerSockSequences = new(rounds.Select(CalculateDrawerSockLocations)),
            DrawerSockLocations = SockPositionCalculatorUtil_VuzaDadaraz.CalculateSockPositionsInDrawer(totalSockPairs, drawerSockStartLocation, drawerSockEndLocation),
            Wumble = wumble,
        });
    }

    public void MoveWumble(Vector3 place, Ease ease) => Wumble.Node.MoveTo(place, PeepSeconds, ease).Play(ref peepTween);

    protected override IEnumerator<Wait?> Tell()
    {
        while (TrySpawnSockPairs())
            yield return Wait.Until(CheckForSortCompletion);
        SoundType_VuzaDadaraz.MatchingCompleted.PlayClip();
        SoundType_VuzaDadaraz.SockMatchingDrawerClosed.PlayClip();
        DrawerMainTransform.MoveTo(drawerMoveAwayLocation, DrawerMoveAwayDuration, Ease.InQuad).Play();
        yield return Wait.Seconds(DrawerMoveAwayDuration);
    }

    /// <summary>
    /// Two chores for each idle pair, as either sock can be brought to the other.
    /// </summary>
    protected override IEnumerable<Chore> FindChores() =>
        from pair in sockPairsInAction
        where pair.IsIdle
        from sock in (Sock_VuzaDadaraz[])[pair.First, pair.Second]
        select new Chore(sock.Node, pair.GetOtherSock(sock).Node);

    protected override void OnStep()
    {
        if (InProgress)
            LookIn(HasRoomToLookIn());
    }

    /// <summary>
    /// Two places for each pair, in mixed order, so that twins don't simply lie side by side.
    /// </summary>
    private static DrawerSockSequence_VuzaDadaraz CalculateDrawerSockLocations(IReadOnlyList<NormalAndFoldedSock_VuzaDadaraz> round) =>
        new(round, SockPositionCalculatorUtil_VuzaDadaraz.GetCenteredGridPositions(2 * round.Count, sockCenterPivot).Shuffled());

    private bool TrySpawnSockPairs()
    {
        if (!DrawerSockSequences.TryDequeue(out var round))
            return false;
        for (var i = 0; i < round.SockPairCount; i++)
        {
            var pair = GetSpawnedSockPair(round.Designs[i]);
            // Pair 0 takes places 0 and 1, pair 1 takes 2 and 3, and so on. The places are
            // shuffled already, so taking neighbours from the list is fine.
            pair.SetSockPositions(round.SockLocations[2 * i], round.SockLocations[2 * i + 1]);
            pair.CacheSockPositions();
            pair.AnimateToDefaultScales(delay: i * 0.16f);
            sockPairsInAction.Add(pair);
        }
        return true;
    }

    private SockPair GetSpawnedSockPair(NormalAndFoldedSock_VuzaDadaraz design)
    {
        var pair = new SockPair(Sock_VuzaDadaraz.Add(Node, design, sockCenterPivot, DefaultSortingOrderValue), Sock_VuzaDadaraz.Add(Node, design, sockCenterPivot, DefaultSortingOrderValue), design);
        pair.InitializePair(HandleSockSort);
        foreach (var sock in (Sock_VuzaDadaraz[])[pair.First, pair.Second])
        {
            sock.OnClick += () => HandleTap(sock);
            // A drag ends a choice begun by tapping, or the marked sock would count as the first
            // of two at the next tap.
            sock.OnDragStart += _ => Unmark();
        }
        return pair;
    }

    /// <summary>
    /// The first tap marks a sock. A second tap on its twin sends the marked one over to fold, and
    /// on any other sock it moves the mark there. Tapping the marked sock again leaves it marked.
    /// </summary>
    private void HandleTap(Sock_VuzaDadaraz sock)
    {
        var other = markedSock == sock ? null : markedSock;
        if (other != null)
            Unmark();
        // With nothing marked the left side is null, so this relies on a sock having its Pair
        // before it can be tapped.
        if (other?.Pair == sock.Pair)
        {
            other!.FlyTo(sock, () => HandleFoldedSock(other, sock));
            return;
        }
        markedSock = sock;
        sock.Mark();
        if (other != null && SockDesigns.Difference(other.Design, sock.Design) != null)
            Refuse(other, sock); // perhaps the child takes them for twins
    }

    private void Unmark()
    {
        markedSock?.StopHover();
        markedSock = null;
    }

    /// <summary>
    /// Both halves are needed. In a round of three, the third fold empties the list while only two
    /// pairs have landed, so 2 == 3 holds the round open. At its start the counters are equal, and
    /// the list keeps it open.
    /// </summary>
    private bool CheckForSortCompletion() => sockPairsInDrawer == drawerSockLocationIndex && sockPairsInAction.Count == 0;

    private void HandleSockSort(Sock_VuzaDadaraz dropped, Sock_VuzaDadaraz other)
    {
        if (dropped.Pair == other.Pair)
            HandleFoldedSock(dropped, other);
        else
            Refuse(dropped, other);
    }

    private void Refuse(Sock_VuzaDadaraz dropped, Sock_VuzaDadaraz other)
    {
        SoundType_VuzaDadaraz.SortingSocksWrong.PlayClip();
        foreach (var sock in (Sock_VuzaDadaraz[])[dropped, other])
            sock.ScalePivot.PunchAngles(new(0, 0, 14), 0.6f, 8).Play();
        Wumble.PlayReaction(NPCResponseType.BadChoice);
        // The narrator speaks only if there is a line for the difference. The mistake is noted
        // either way.
        if (SockDesigns.Difference(dropped.Design, other.Design) is { } line)
            NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.VuzaDadaraz, line));
        Hint.NoteMistake();
    }

    private void HandleFoldedSock(Sock_VuzaDadaraz dropped, Sock_VuzaDadaraz folded)
    {
        // Off the list at once, so it is no chore any more and its old places no longer keep the
        // Wumble away.
        sockPairsInAction.Remove(folded.Pair!);
        dropped.Settle();
        // From here one sock stands for the pair: the dropped one vanishes, and the other takes
        // the folded look.
        dropped.Node.Active = false;
        folded.Fold(FoldedOrder);
        Wumble.PlayReaction(NPCResponseType.GoodChoice);
        SoundType_VuzaDadaraz.SockMatchingDrawerPairFound.PlayClip();
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, folded.Node.WorldPosition);
        // Grows for 0.2 seconds, then flies and shrinks for one. GetDrawerPosition is called while
        // this is put together, so the place is taken before the flight begins.
        Motion.Sequence(
            folded.Node.ScaleTo(1.2f, 0.2f, Ease.OutBack),
            Motion.Together(
                folded.Node.HopTo(GetDrawerPosition(), 1, SockSortMoveDuration, Ease.InOutSine),
                folded.Node.ScaleTo(PairSize, SockSortMoveDuration, Ease.InOutSine))).Play(() =>
        {
            folded.SetNewSortingOrder(SockInDrawerSortingOrder);
            // Only after landing, so that the pair leaves together with the drawer. The parent has
            // the scale 0.68 that the flight ended with.
            folded.Node.SetParent(SockPositionParent);
            sockPairsInDrawer++;
            // The share of all rounds, not of this one: with two rounds of three pairs, the first
            // round ends at 0.5.
            Progress = sockPairsInDrawer / (float)DrawerSockLocations.Count;
        });
    }

    /// <summary>The next free place.</summary>
    private Vector3 GetDrawerPosition() => DrawerSockLocations[drawerSockLocationIndex++];

    /// <summary>The Wumble comes as soon as it hides nothing, also no pair on its way to the drawer.</summary>
    private bool HasRoomToLookIn()
    {
        // A flying pair keeps the Wumble from coming, but doesn't send it away once it is there.
        // Loose socks in its corner do both.
        var isFree = isPeeping || sockPairsInDrawer == drawerSockLocationIndex;
        foreach (var pair in sockPairsInAction)
            isFree &= IsBesideIt(pair.First) && IsBesideIt(pair.Second);
        return isFree;
    }

    private void LookIn(bool isFree)
    {
        // Asked at each step, so only a change may start a move; otherwise the tween would begin
        // anew each time.
        if (isFree == isPeeping)
            return;
        isPeeping = isFree;
        MoveWumble(isFree ? peeping : hidden, isFree ? Ease.OutBack : Ease.InBack);
    }

    /// <summary>
    /// Only the lower right corner is in the way: a sock at home at (6, -3) would be hidden, while
    /// (4, -3) and (6, 0) are not.
    /// </summary>
    private static bool IsBesideIt(Sock_VuzaDadaraz sock) => sock.Home.X < LookAround || sock.Home.Y > sockCenterPivot.Y;
}
