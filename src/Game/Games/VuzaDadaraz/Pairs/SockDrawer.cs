using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>Equal socks are pulled onto each other, fold, and fly into the drawer.</summary>
public sealed class SockDrawer : Component
{
    private const float ColumnStep = 4.32f;
    private const float UpperRow = -0.75f;
    private const float LowerRow = -3.57f;
    private const float SockScale = 1;
    private const float PairScale = 0.68f;
    private const float PairHeight = 1.5f;
    private const int MostPairsInARow = 4; // on the stage at the end; more lie in piles
    private const float FirstPlace = -4.82f;
    private const float LastPlace = 4.82f;
    private const float PlaceY = 2.3f;
    private const float FlySeconds = 0.8f;
    private const float LookAround = 5; // who looks in hides what lies to the right of this
    private const float PeepSeconds = 0.5f;
    private const float LeapSeconds = 0.35f;
    private const float DrawerY = -0.7f; // the buttons lie above all that is in it
    private const float InviteSeconds = 0.25f;
    private const int MostShuffles = 200;
    private const int SockOrder = 10;
    private const int PairOrder = 4;

    private static readonly Vector3 peeping = new(8.1f, -8, 0);
    private static readonly Vector3 hidden = new(8.1f, -14, 0); // on a 4:3 screen, too
    private static readonly Vector3 before = new(0, -7.2f, 0); // the bed is seen from above: nobody can stand on it
    private static readonly Vector3 atDrawer = new(0, -1.4f, 0);

    private readonly List<Sock> socks = [];
    private readonly List<Node> pairs = [];
    private Sock? invited;
    private Tween inviteTween;
    private Tween peepTween;
    private int folded;
    private bool isPeeping;
    private bool isCelebrating;

    public required Node Drawer { get; init; }

    /// <summary>The designs of each round.</summary>
    public required IReadOnlyList<string[]> Rounds { get; init; }

    public required int Total { get; init; }

    public required WumbleNPCAnimator Wumble { get; init; }

    public IEnumerable<Chore> Chores =>
        from sock in socks
        where sock is { IsInteractive: true, IsIdle: true }
        from partner in socks
        where IsPartner(partner, sock)
        select new Chore(sock.Node, partner.Node);

    /// <summary>Of the pairs that lie in the drawer.</summary>
    public float Share => pairs.Count / (float)Total;

    /// <summary>A sock was pulled onto another one.</summary>
    public event Action? Erred;

    public static SockDrawer Add(Node scene, WumbleSkins skin, IReadOnlyList<string[]> rounds)
    {
        var room = scene.Add("Bed");
        room.AddBackdrop(BgBed);
        var drawer = room.Add("Drawer", new(0, DrawerY, 0));
        drawer.Add("Back", new(0, 5.4f, 0)).Add(new SpriteRenderer { Sprite = DrawerBack, Order = 2 });
        drawer.Add("Front", new(0, 1.94f, 0)).Add(new SpriteRenderer { Sprite = DrawerFront, Order = 8 });
        var wumble = room.AddWumbleNpc("Wumble", skin, hidden, 6, order: 20);
        KeepsCompany.Let(wumble);
        room.Add(new LaterPictures { Sprites = [SockGlow, SockShadow, WornSockLeft, WornSockRight, .. rounds.SelectMany(static round => round).SelectMany(static design => (Sprite[])[SockDesigns.Sock(design), SockDesigns.Pair(design)])] });
        return room.Add(new SockDrawer { Drawer = drawer, Rounds = rounds, Total = rounds.Sum(static round => round.Length), Wumble = wumble });
    }

    public IEnumerator<Wait?> MatchAll()
    {
        var wanted = 0;
        foreach (var designs in Rounds)
        {
            LayOut(designs);
            wanted += designs.Length;
            yield return Wait.Until(() => pairs.Count == wanted);
        }
    }

    /// <summary>All pairs are seen once more, then the Wumble closes the drawer with its belly. It wears clean socks now.</summary>
    public IEnumerator<Wait?> Celebrate(EndScreen stage)
    {
        isCelebrating = true;
        LaundrySounds.Play("MatchingCompleted");
        Wumble.SpineController.SkeletonAnimation.PutOn("foot-left", WornSockLeft, new(84, 528, 186, 112)).PutOn("foot-right", WornSockRight, new(242, 528, 186, 112));
        stage.Invite(Wumble);
        Wumble.Node.HopTo(before, 2, 0.7f, Ease.Linear).Play(ref peepTween);
        Wumble.PlayReaction(NPCResponseType.Success, loopReaction: true);
        for (var i = 0; i < pairs.Count; i++)
            pairs[i].PunchPosition(new(0, 0.5f, 0), 0.7f, 3).Play(0.3f + i * 0.12f);
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, new(0, 0, 0));
        yield return Wait.Seconds(2);
        var high = pairs.Count > MostPairsInARow ? 2 : 1;
        var piles = stage.MakeRoom((pairs.Count + high - 1) / high, 230, 1);
        foreach (var (i, pair) in pairs.Index())
            piles[i / high].Add("Pair", new(0, 0.9f + i % high * PairHeight, 0)).Add(new TreeCopy { Of = pair });
        Wumble.Node.MoveTo(atDrawer, LeapSeconds, Ease.OutQuad).Play(ref peepTween);
        yield return Wait.Seconds(LeapSeconds);
        LaundrySounds.Play("SockMatchingDrawerClosed");
        Wumble.Node.PunchScale(new(0.08f, -0.06f, 0), 0.3f, 3).Play();
        Drawer.MoveYTo(12, 0.6f, Ease.OutQuad).Play();
        yield return Wait.Seconds(0.1f);
        Wumble.Node.MoveTo(before with { Y = hidden.Y }, 2 * LeapSeconds, Ease.InQuad).Play(ref peepTween); // or its face would shine through the stage
        yield return Wait.Seconds(0.8f);
    }

    protected override void OnStep()
    {
        InvitePartner();
        if (!isCelebrating)
            LookIn();
    }

    private static bool IsPartner(Sock one, Sock other) => one != other && one.Design == other.Design && !one.IsSorted;

    /// <summary>A partner lights up as soon as it would take its like, and no sooner: that would tell where it is.</summary>
    private void InvitePartner()
    {
        Sock? held = null;
        foreach (var sock in socks)
        {
            if (sock.IsDragging)
                held = sock;
        }
        var partner = held != null && DropTarget.For(held, out var isAccepted) is { } target && isAccepted ? target.Get<Sock>() : null;
        if (partner == invited)
            return;
        if (invited is { IsSorted: false })
            Invite(invited, false);
        invited = partner;
        if (partner == null)
            return;
        Invite(partner, true, held!.Node.WorldPosition.X > partner.Node.WorldPosition.X ? -5 : 5);
        LaundrySounds.Play("SockMatchingDrawerHint");
    }

    /// <summary>The Wumble comes as soon as it hides nothing, also no pair on its way to the drawer.</summary>
    private void LookIn()
    {
        var isFree = isPeeping || pairs.Count == folded;
        foreach (var sock in socks)
            isFree &= sock.IsSorted || sock.Home.X < LookAround || sock.Home.Y > LowerRow + 1;
        if (isFree == isPeeping)
            return;
        isPeeping = isFree;
        Wumble.Node.MoveTo(isFree ? peeping : hidden, PeepSeconds, isFree ? Ease.OutBack : Ease.InBack).Play(ref peepTween);
    }

    private void LayOut(string[] designs)
    {
        socks.Clear();
        var all = Apart(designs);
        for (var i = 0; i < all.Count; i++)
        {
            var at = new Vector3((i / 2 - (designs.Length - 1) / 2f) * ColumnStep, i % 2 == 0 ? UpperRow : LowerRow, 0);
            var sock = Sock.Add(Node, all[i], at, SockScale, SockOrder);
            sock.Node.Add("Glow").Add(new SpriteRenderer { Sprite = SockGlow, Order = SockOrder - 1, Alpha = 0 });
            sock.Node.Scale = Vector3.Zero;
            sock.Node.ScaleTo(SockScale, 0.5f, Ease.OutBack).Play(i * 0.08f);
            sock.Node.Add(new DropTarget
            {
                Accepts = thing => thing is Sock other && IsPartner(sock, other),
                Dropped = thing => Fold((Sock)thing, sock),
                Refused = thing => Refuse((Sock)thing, sock),
            });
            socks.Add(sock);
        }
    }

    /// <summary>Column by column. Like ones never lie side by side, or nobody would have to look.</summary>
    private static List<string> Apart(string[] designs)
    {
        List<string> all = [.. designs, .. designs];
        for (var i = 0; i < MostShuffles; i++)
        {
            all = all.Shuffled();
            if (!all.Where((design, place) => (place % 2 == 0 && all[place + 1] == design) || (place + 2 < all.Count && all[place + 2] == design)).Any())
                break;
        }
        return all;
    }

    private void Invite(Sock sock, bool isInvited, float lean = 0) => Motion.Together(
        sock.Node.Part("Glow").Get<SpriteRenderer>()!.FadeTo(isInvited ? 1 : 0, InviteSeconds, Ease.OutSine),
        sock.Node.TurnTo(lean, InviteSeconds, Ease.OutSine),
        sock.Node.ScaleTo(SockScale * (isInvited ? 1.08f : 1), InviteSeconds, Ease.OutSine)).Play(ref inviteTween);

    private void Refuse(Sock dropped, Sock other)
    {
        LaundrySounds.Play("SortingSocksWrong");
        if (other.IsSorted)
            return;
        foreach (var sock in (Sock[])[dropped, other])
            sock.Picture.Node.PunchAngles(new(0, 0, 6), 0.3f, 8).Play();
        if (SockDesigns.Difference(dropped.Design, other.Design) is { } line)
            NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.VuzaDadaraz, line));
        Erred?.Invoke();
    }

    private void Fold(Sock dropped, Sock partner)
    {
        invited = null;
        inviteTween.Stop();
        dropped.Settle();
        partner.Settle();
        dropped.Node.Active = false;
        foreach (var child in partner.Node.Children)
            child.Active = false;
        partner.Node.Angle = 0;
        partner.Picture.Sprite = SockDesigns.Pair(partner.Design);
        partner.Picture.Order = SockOrder + 20;
        Wumble.PlayReaction(NPCResponseType.GoodChoice);
        LaundrySounds.Play("SockMatchingDrawerPairFound");
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, partner.Node.WorldPosition);
        var place = new Vector3(Total == 1 ? FirstPlace : FirstPlace + (LastPlace - FirstPlace) * folded++ / (Total - 1), PlaceY, 0);
        Motion.Sequence(
            partner.Node.ScaleTo(1.2f, 0.2f, Ease.OutBack),
            Motion.Together(partner.Node.HopTo(place, 1, FlySeconds, Ease.InOutSine), partner.Node.ScaleTo(PairScale, FlySeconds, Ease.InOutSine))).Play(() =>
        {
            partner.Picture.Order = PairOrder;
            partner.Node.SetParent(Drawer);
            pairs.Add(partner.Node);
        });
    }

}
