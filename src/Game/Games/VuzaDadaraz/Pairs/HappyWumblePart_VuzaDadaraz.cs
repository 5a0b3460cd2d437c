namespace Activities.VuzaDadaraz;

/// <summary>All pairs are seen once more. The Wumble wears the one that was found last, and shuts the drawer with its belly: that opens the stage.</summary>
public sealed class HappyWumblePart_VuzaDadaraz : PartBase_VuzaDadaraz
{
    private const float FirstHopSeconds = 0.2f;
    private const float HopStepSeconds = 0.12f;
    private const float FinishActivityDelay = 1; // from the last pair's hop
    private const float LeapSeconds = 0.5f;
    private const float DrawerMoveAwayDuration = 1;

    private static readonly Vector3 drawerMoveAwayLocation = new(0, 12, 0);
    private static readonly Vector3 atDrawer = new(0, -2.2f, 0);
    private static readonly Vector3 below = new(0, -14, 0);

    private Tween moveTween;

    public HappyWumblePart_VuzaDadaraz() => PartType = PartName_VuzaDadaraz.HappyWumble;

    public required DrawerSockPart_VuzaDadaraz Drawer { get; init; }

    public required EndScreen EndScreen { get; init; }

    protected override IEnumerator<Wait?> Tell()
    {
        var (wumble, pairs) = (Drawer.Wumble, Drawer.SockPairsInDrawer);
        SoundType_VuzaDadaraz.MatchingCompleted.PlayClip();
        PutOn(wumble, pairs[^1].Pair!.Design);
        EndScreen.Invite(wumble);
        wumble.PlayReaction(NPCResponseType.Success, loopReaction: true);
        for (var i = 0; i < pairs.Count; i++)
            pairs[i].Node.PunchPosition(new(0, 0.74f, 0), 0.7f, 3).Play(FirstHopSeconds + i * HopStepSeconds);
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Vector3.Zero);
        yield return Wait.Seconds(FirstHopSeconds + pairs.Count * HopStepSeconds + FinishActivityDelay);
        var shadow = wumble.Node.Add("Shadow", new(0.5f, 1.4f, 0)); // one looks down at the floor
        shadow.Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(5.4f, 4.6f), Order = 19 });
        wumble.Node.HopTo(atDrawer, 1.2f, LeapSeconds, Ease.InSine).Play(ref moveTween);
        yield return Wait.Seconds(LeapSeconds);
        SoundType_VuzaDadaraz.SockMatchingDrawerClosed.PlayClip();
        wumble.Node.PunchScale(new(0.08f, -0.06f, 0), 0.3f, 3).Play();
        Drawer.DrawerMainTransform.MoveTo(drawerMoveAwayLocation, DrawerMoveAwayDuration, Ease.InQuad).Play();
        Motion.Sequence(Motion.Pause(0.1f), wumble.Node.MoveTo(below, 0.7f, Ease.InQuad)).Play(ref moveTween); // or its face would shine through the stage
    }

    private static void PutOn(WumbleNPCAnimator wumble, NormalAndFoldedSock_VuzaDadaraz socks) => wumble.SpineController.SkeletonAnimation
        .PutOn("foot-left", socks.WornLeftSprite, new(84, 528, 186, 112))
        .PutOn("foot-right", socks.WornRightSprite, new(242, 528, 186, 112));
}
