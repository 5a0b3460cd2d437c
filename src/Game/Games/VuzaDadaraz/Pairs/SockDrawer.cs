using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>Equal socks are pulled onto each other, fold, and fly into the drawer.</summary>
public sealed class SockDrawer : Component
{
    private const float ColumnStep = 4.32f;
    private const float UpperRow = -0.33f;
    private const float LowerRow = -3.57f;
    private const float SockScale = 1.05f;
    private const float PairScale = 0.68f;
    private const float FirstPlace = -4.82f;
    private const float LastPlace = 4.82f;
    private const float PlaceY = 3;
    private const float FlySeconds = 0.8f;
    private const float Near = 2.6f;
    private const int SockOrder = 10;
    private const int PairOrder = 4;

    private readonly List<Sock> socks = [];
    private readonly List<Node> pairs = [];
    private Sock? invited;

    public required Node Drawer { get; init; }

    public required IReadOnlyList<int> Rounds { get; init; }

    public required WumbleNPCAnimator Wumble { get; init; }

    public required IReadOnlyList<string> Designs { get; init; }

    public Chore? Chore => socks.FirstOrDefault(sock => sock is { IsInteractive: true, IsIdle: true }) is { } sock
        && socks.FirstOrDefault(other => other != sock && other.Design == sock.Design && !other.IsSorted) is { } partner ? new(sock.Node, partner.Node) : null;

    public static SockDrawer Add(Node scene, IReadOnlyList<int> rounds)
    {
        var room = scene.Add("Bed");
        room.AddBackdrop(BgBed);
        var drawer = room.Add("Drawer");
        drawer.Add("Back", new(0, 5.4f, 0)).Add(new SpriteRenderer { Sprite = DrawerBack, Order = 2 });
        drawer.Add("Front", new(0, 1.94f, 0)).Add(new SpriteRenderer { Sprite = DrawerFront, Order = 8 });
        var designs = SortingRoom.ColorfulDesigns.Shuffled();
        var wumble = room.AddWumbleNpc("Wumble", WumbleSkins.FlowerFluff, new(-8.5f, -6.8f, 0), 5, order: 20);
        KeepsCompany.Let(wumble);
        wumble.Node.Active = rounds.Max() <= 3;
        var drawers = room.Add(new SockDrawer { Drawer = drawer, Rounds = rounds, Wumble = wumble, Designs = designs });
        room.Add(new LaterPictures { Sprites = [SockGlow, SockShadow, .. designs.SelectMany(design => (Sprite[])[new DrawingName($"games/VuzaDadaraz/sock-{design}"), PairPicture(design)])] });
        return drawers;
    }

    public IEnumerator<Wait?> MatchAll()
    {
        var next = 0;
        foreach (var count in Rounds)
        {
            LayOut([.. Enumerable.Range(next, count).Select(i => Designs[i % Designs.Count])]);
            next += count;
            var wanted = next;
            yield return Wait.Until(() => pairs.Count == wanted);
        }
    }

    /// <summary>All pairs are seen once more, then the drawer closes.</summary>
    public IEnumerator<Wait?> Celebrate(EndScreen stage)
    {
        LaundrySounds.Play("MatchingCompleted");
        Wumble.Node.Active = true;
        Wumble.Node.HopTo(new Vector3(0, -4.6f, 0), 2, 0.7f, Ease.Linear).Play();
        Wumble.PlayReaction(NPCResponseType.Success, loopReaction: true);
        for (var i = 0; i < pairs.Count; i++)
            pairs[i].PunchPosition(new(0, 0.5f, 0), 0.7f, 3).Play(0.3f + i * 0.12f);
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, new(0, 0, 0));
        yield return Wait.Seconds(2.4f);
        foreach (var (pair, place) in pairs.Zip(stage.MakeRoom(pairs.Count, 150, 0.6f)))
            place.Add("Pair", new(0, 0.9f, 0)).Add(new TreeCopy { Of = pair });
        Drawer.MoveYTo(12, 0.8f, Ease.InBack).Play();
        yield return Wait.Seconds(0.6f);
        LaundrySounds.Play("SockMatchingDrawerClosed");
        yield return Wait.Seconds(0.3f);
    }

    /// <summary>A partner lights up when its like comes near, and no sooner: that would tell where it is.</summary>
    protected override void OnStep()
    {
        var partner = socks.Find(sock => sock.IsDragging) is { } held
            ? socks.Find(sock => sock != held && sock.Design == held.Design && Vector3.Distance(sock.Node.WorldPosition, held.Node.WorldPosition) < Near)
            : null;
        if (partner == invited)
            return;
        Glow(invited, false);
        Glow(partner, true);
        invited = partner;
        if (partner != null)
            LaundrySounds.Play("SockMatchingDrawerHint");
    }

    private static Sprite PairPicture(string design) => new DrawingName($"games/VuzaDadaraz/pair-{design}");

    private void LayOut(string[] designs)
    {
        socks.Clear();
        var places = Enumerable.Range(0, designs.Length).SelectMany(column => (Vector3[])
            [new((column - (designs.Length - 1) / 2f) * ColumnStep, UpperRow, 0), new((column - (designs.Length - 1) / 2f) * ColumnStep, LowerRow, 0)]).Shuffled();
        for (var i = 0; i < places.Count; i++)
        {
            var sock = Sock.Add(Node, designs[i / 2], places[i], SockScale, SockOrder);
            sock.Node.Add("Glow").Add(new SpriteRenderer { Sprite = SockGlow, Order = SockOrder - 1, Alpha = 0 });
            sock.Node.Scale = Vector3.Zero;
            sock.Node.ScaleTo(SockScale, 0.5f, Ease.OutBack).Play(i * 0.08f);
            sock.Node.Add(new DropTarget
            {
                Accepts = thing => thing is Sock other && other.Design == sock.Design && !sock.IsSorted,
                Dropped = thing => Fold((Sock)thing, sock),
                Refused = _ => LaundrySounds.Play("SortingSocksWrong"),
            });
            socks.Add(sock);
        }
    }

    private void Glow(Sock? sock, bool isLit) =>
        sock?.Node.Part("Glow").Get<SpriteRenderer>()!.FadeTo(isLit ? 1 : 0, 0.25f, Ease.OutSine).Play();

    private void Fold(Sock dropped, Sock partner)
    {
        dropped.Settle();
        partner.Settle();
        dropped.Node.Active = false;
        foreach (var child in partner.Node.Children)
            child.Active = false;
        partner.Picture.Sprite = PairPicture(partner.Design);
        partner.Picture.Order = SockOrder + 20;
        Wumble.PlayReaction(NPCResponseType.GoodChoice);
        LaundrySounds.Play("SockMatchingDrawerPairFound");
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, partner.Node.WorldPosition);
        var total = Rounds.Sum();
        var place = new Vector3(total == 1 ? FirstPlace : FirstPlace + (LastPlace - FirstPlace) * socksFolded++ / (total - 1), PlaceY, 0);
        Motion.Sequence(
            partner.Node.ScaleTo(1.2f, 0.2f, Ease.OutBack),
            Motion.Together(partner.Node.HopTo(place, 1, FlySeconds, Ease.InOutSine), partner.Node.ScaleTo(PairScale, FlySeconds, Ease.InOutSine))).Play(() =>
        {
            partner.Picture.Order = PairOrder;
            partner.Node.SetParent(Drawer);
            pairs.Add(partner.Node);
        });
    }

    private int socksFolded;
}
