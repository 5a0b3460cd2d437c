namespace Activities.VuzaDadaraz;

/// <summary>All is tidy, and the Wumble cheers.</summary>
public sealed class HappyWumblePart_VuzaDadaraz : PartBase_VuzaDadaraz
{
    private const float EndScreenWumbleAnimationDuration = 2.5f;

    private static readonly Vector3 onBed = new(0, -6.4f, 0);
    private static readonly Vector3 below = new(0, -14, 0);

    public HappyWumblePart_VuzaDadaraz() => PartType = PartName_VuzaDadaraz.HappyWumble;

    public required DrawerSockPart_VuzaDadaraz Drawer { get; init; }

    public required EndScreen EndScreen { get; init; }

    protected override IEnumerator<Wait?> Tell()
    {
        EndScreen.Invite(Drawer.Wumble);
        Drawer.Wumble.PlayReaction(NPCResponseType.Success, loopReaction: true, idleAfterPlaying: false);
        Drawer.MoveWumble(onBed, Ease.OutBack);
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Vector3.Zero);
        yield return Wait.Seconds(EndScreenWumbleAnimationDuration);
        Motion.Pause(ActivityManager_VuzaDadaraz.FinishActivityDelay).Play(() => Drawer.MoveWumble(below, Ease.InQuad)); // or its face would shine through the stage
    }
}
