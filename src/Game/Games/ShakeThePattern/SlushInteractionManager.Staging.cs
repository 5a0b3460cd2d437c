/*
 * Moves the bar, the cup, the guests and the camera between one drink and the next, in coroutines
 * that run side by side. For a new guest the bar flies in while the guest runs up; for a show the
 * bar leaves and the camera comes nearer; after a refused or discarded drink the cup and the wish
 * come back while the bar stays. The coroutines share isInWumbleAnimation, and Open holds back the
 * controls until it is cleared. Their waits are tuned to each other, so a change to one needs a
 * look at the others.
 */
namespace Activities.ShakeThePattern;

/// <summary>How the bar and its guests come and go.</summary>
public sealed partial class SlushInteractionManager
{
    private const float CameraOrthoSizeDifferenceZoomedIn = 0.5f;
    private const int ActiveWumbleOrder = -4; // behind the counter
    private const int AnimationWumbleOrder = 0;
    private const int NotActiveWumbleOrder = -10;
    /// <summary>
    /// The camera's size goes from 5.4 to 4.9, and 4.9 / 5.4 is about 0.907, so the scaled guest
    /// keeps nearly the size it had on screen.
    /// </summary>
    private const float ShowScale = 0.905f; // the camera comes as much nearer
    private const float BarLeavesSeconds = 1;
    private const float CupWidth = 3;
    private const float BarAway = 48; // counter and machines leave to the right as one piece, out of sight in wide windows, too

    private static readonly Vector3 tableMoveAwayPosition = new(BarAway, 0, 0);
    private static readonly Vector3 cameraMoveToPosition = new(-2, -0.4f, 0);

    private Tween tableTween;
    private Tween zoomTween;
    private Tween cameraTween;
    private ParticleSystem? beforeRunParticles;

    public required Node Table { get; init; }

    public required Bin Bin { get; init; }

    /// <summary>The left one, then the right one.</summary>
    public required IReadOnlyList<Node> Palms { get; init; }

    public required Camera MainCamera { get; init; }

    public required Vector3 WumbleInitialLocation { get; init; }

    private Vector3 CupAppearsFrom => new(MainCamera.Outside(Direction.Left, CupWidth), -3.1f, 0);

    public void PlayIntroAnimations()
    {
        Run(WumbleComeInAnimation());
        Run(PlayAppearFromInteractions(0, 0));
    }

    /// <summary>Nothing is there yet but the beach.</summary>
    public void HideAll()
    {
        // The same places to which PlayHideAllInteractions glides, but taken at once, so that the
        // intro can bring the bar in from there.
        Table.Position = tableMoveAwayPosition;
        foreach (var dispenser in Dispensers)
            dispenser.Node.X = BarAway;
    }

    private IEnumerator<Wait?> WumbleComeInAnimation()
    {
        var node = Wumble.Node;
        node.Active = true;
        Wumble.Order = NotActiveWumbleOrder;
        Wumble.PlayRunRightAnimation();
        node.Position = WumbleInitialLocation - new Vector3(16, 0, 0);
        node.MoveXTo(WumbleInitialLocation.X, 1, Ease.OutCirc).Play();
        yield return Wait.Seconds(0.99f);
        // Dust from the guest before; there is none when the first one comes.
        beforeRunParticles?.Stop();
        Wumble.Order = ActiveWumbleOrder;
        Wumble.BeginFollowingWithBone(CupSlushHolder.Node);
        // Lets Open, which waits for this, hand the cup and the machines to the child.
        isInWumbleAnimation = false;
    }

    /// <summary>Its legs spin on the spot first.</summary>
    private IEnumerator<Wait?> WumbleRunAwayAnimation()
    {
        Wumble.PlayRunRightAnimation();
        yield return Wait.Seconds(0.5f);
        Wumble.Order = ActiveWumbleOrder; // the bar comes before it
        Wumble.Node.MoveXTo(WumbleInitialLocation.X + 25, 0.5f, Ease.InCirc).Play();
        yield return Wait.Seconds(0.5f);
        Wumble.Node.Active = false;
    }

    private IEnumerator<Wait?> WumbleRunAndAppearAnimation()
    {
        // The leaving guest has to be hidden first, because HardRestart makes Wumble mean the next
        // one.
        yield return Wait.For(WumbleRunAwayAnimation());
        HardRestart();
        yield return Wait.Seconds(0.5f);
        Run(WumbleComeInAnimation());
    }

    private IEnumerator<Wait?> PlayAppearFromInteractions(float initialDelay, float notificationDelay)
    {
        yield return Wait.Seconds(initialDelay);
        SoundType.GameResetTableTreeFlyIn.Play(Node);
        Table.MoveTo(default, 0.5f, Ease.OutQuad).Play(ref tableTween);
        foreach (var dispenser in Dispensers)
        {
            dispenser.AnimateInactive();
            dispenser.Node.MoveXTo(0, 0.5f, Ease.OutQuad).Play();
        }
        foreach (var palm in Palms)
            palm.MoveTo(default, 0.5f, Ease.OutQuad).Play();
        // After a show this wait ends at 0.51 + 0.5 = 1.01 seconds, and HardRestart has reset the
        // cup at about 1.0. With a shorter initial delay the cup would slide in first and then be
        // reset under way.
        yield return Wait.Seconds(0.5f); // the next guest has a cup of its own by now
        CupSlushHolder.SlideIn(0.5f);
        yield return Wait.Seconds(0.3f);
        yield return Wait.For(Open(notificationDelay));
    }

    private IEnumerator<Wait?> PlayHideAllInteractions()
    {
        NotificationCupSlushHolder.Hide();
        Table.MoveTo(tableMoveAwayPosition, BarLeavesSeconds, Ease.InQuad).Play(ref tableTween);
        foreach (var palm in Palms)
            palm.MoveTo(new(palm == Palms[0] ? -15 : 15, 0, 0), 0.5f, Ease.InQuad).Play();
        foreach (var dispenser in Dispensers)
            dispenser.Node.MoveXTo(BarAway, BarLeavesSeconds, Ease.InQuad).Play();
        yield return Wait.Seconds(BarLeavesSeconds);
        // Only now, since order 0 lies before the counter's guest place at -4: any earlier, the
        // guest would jump forward while the bar is still passing.
        Wumble.Order = AnimationWumbleOrder;
    }

    private void PlayHideCupOnly()
    {
        NotificationCupSlushHolder.Hide();
        foreach (var dispenser in Dispensers)
            dispenser.AnimateDisabled();
    }

    private IEnumerator<Wait?> PlayAppearCupOnly()
    {
        yield return Wait.Seconds(0.3f);
        CupSlushHolder.SlideIn(0.5f);
        yield return Wait.Seconds(0.5f);
        // Has to come before Open, which would otherwise wait without end, as no guest runs in
        // here to clear it.
        isInWumbleAnimation = false;
        yield return Wait.For(Open(0));
    }

    private IEnumerator<Wait?> Open(float notificationDelay)
    {
        NotificationCupSlushHolder.Show(notificationDelay);
        NotificationCupSlushHolder.Cup.SpineAnimationPlayer.PlayIdleAnimation(SlushieLocationType.Bottom, notificationDelay + NextLayerDelay); // the lowest one comes first
        yield return Wait.Seconds(0.2f);
        foreach (var dispenser in Dispensers)
            dispenser.AnimateBackToActive();
        // In the intro the bar needs about 0.5 + 0.3 + 0.2 = 1 second to get here and the guest
        // 0.99, so either may be first. After a show the guest is the later one.
        while (isInWumbleAnimation)
            yield return null; // until somebody is there to drink it
        CupSlushHolder.IsInteractive = true;
        yield return Wait.Seconds(0.16f);
        foreach (var dispenser in Dispensers)
            dispenser.IsInteractive = true;
    }

    private void PlayCameraZoomIn(float seconds)
    {
        Zoom(-CameraOrthoSizeDifferenceZoomedIn, cameraMoveToPosition, seconds);
        Wumble.Node.ScaleTo(ShowScale, seconds, Ease.OutCubic).Play();
    }

    /// <summary>
    /// Only the camera goes back. The guest that was scaled is on its way out, and the next is
    /// another one.
    /// </summary>
    private void PlayCameraZoomOut(float seconds) => Zoom(0, default, seconds);

    private void Zoom(float difference, Vector3 place, float seconds)
    {
        const float OriginalCameraProjectionSize = 5.4f;
        NodeMotions.Between(MainCamera, seconds, Ease.OutCubic, () => MainCamera.Size, OriginalCameraProjectionSize + difference, size => MainCamera.Size = size).Play(ref zoomTween);
        MainCamera.Node.MoveTo(place, seconds, Ease.OutCubic).Play(ref cameraTween);
    }

    /// <summary>
    /// Handed to the show, which calls it before it finishes, while Wumble is still the guest about
    /// to run. The result is kept for WumbleComeInAnimation to stop.
    /// </summary>
    private void StartRunParticles() => beforeRunParticles = ParticlesPlayer.PlayParticlesSimple(
        Effects.Dust with { Order = 5, Effect = Effects.Dust.Effect with { Duration = 0.6f, Rate = 30 } }, Wumble.WorldPosition);
}
