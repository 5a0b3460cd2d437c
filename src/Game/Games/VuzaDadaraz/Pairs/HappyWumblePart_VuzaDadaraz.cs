using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>All pairs are seen once more, then the Wumble closes the drawer with its belly. It wears clean socks now.</summary>
public sealed class HappyWumblePart_VuzaDadaraz : PartBase_VuzaDadaraz
{
    private const float PairHeight = 1.5f;
    private const int MostPairsInARow = 4; // on the stage at the end; more lie in piles
    private const float LeapSeconds = 0.35f;
    private const float DrawerMoveAwayDuration = 0.6f;

    private static readonly Vector3 drawerMoveAwayLocation = new(0, 12, 0);
    private static readonly Vector3 before = new(0, -7.2f, 0); // the bed is seen from above: nobody can stand on it
    private static readonly Vector3 atDrawer = new(0, -1.4f, 0);
    private static readonly Vector3 below = new(0, -14, 0);

    private Tween moveTween;

    public HappyWumblePart_VuzaDadaraz() => (PartType, Steps) = (PartName_VuzaDadaraz.HappyWumble, 0);

    public required DrawerSockPart_VuzaDadaraz Drawer { get; init; }

    public required EndScreen EndScreen { get; init; }

    protected override IEnumerator<Wait?> Tell()
    {
        var (wumble, pairs) = (Drawer.Wumble, Drawer.SockPairsInDrawer);
        SoundType_VuzaDadaraz.MatchingCompleted.Play();
        wumble.SpineController.SkeletonAnimation.PutOn("foot-left", WornSockLeft, new(84, 528, 186, 112)).PutOn("foot-right", WornSockRight, new(242, 528, 186, 112));
        EndScreen.Invite(wumble);
        wumble.Node.HopTo(before, 2, 0.7f, Ease.Linear).Play(ref moveTween);
        wumble.PlayReaction(NPCResponseType.Success, loopReaction: true);
        for (var i = 0; i < pairs.Count; i++)
            pairs[i].PunchPosition(new(0, 0.74f, 0), 0.7f, 3).Play(0.3f + i * 0.12f);
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, new(0, 0, 0));
        yield return Wait.Seconds(2);
        var high = pairs.Count > MostPairsInARow ? 2 : 1;
        var piles = EndScreen.MakeRoom((pairs.Count + high - 1) / high, 230, 1);
        foreach (var (i, pair) in pairs.Index())
            piles[i / high].Add("Pair", new(0, 0.9f + i % high * PairHeight, 0)).Add(new TreeCopy { Of = pair });
        wumble.Node.MoveTo(atDrawer, LeapSeconds, Ease.OutQuad).Play(ref moveTween);
        yield return Wait.Seconds(LeapSeconds);
        SoundType_VuzaDadaraz.SockMatchingDrawerClosed.Play();
        wumble.Node.PunchScale(new(0.08f, -0.06f, 0), 0.3f, 3).Play();
        Drawer.DrawerMainTransform.MoveTo(drawerMoveAwayLocation, DrawerMoveAwayDuration, Ease.OutQuad).Play();
        yield return Wait.Seconds(0.1f);
        wumble.Node.MoveTo(below, 2 * LeapSeconds, Ease.InQuad).Play(ref moveTween); // or its face would shine through the stage
        yield return Wait.Seconds(0.8f);
    }
}
