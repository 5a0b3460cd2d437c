/*
 * Runs the big Wumble before the belt through its two appearances. In the first,
 * StartRemoteScenario brings it up from below with the remote control, and either a click or the
 * end of a timer leads to FinishRemoteScenario, which throws the remote, tells the caller and
 * sends the Wumble down again. In the second, StartPushScenario lets it cross the view from left
 * to right, with IsPushing and HandsX showing how far it has come. Both share the node and the
 * tween "moving", and the node is inactive outside them.
 */
using Wumbles.Engine.Testing;

namespace Activities.LogicLink;

/// <summary>Brings the remote control, and at the end of each round pushes the robots out.</summary>
public sealed class LinkWumble : WumbleWorldSpineController, IOffersTouches
{
    private const int FrontOrder = 20;
    private const float Height = 6.27f;
    private const float ComeSeconds = 0.8f;
    /// <summary>
    /// Counted from the start of the scenario, with the reminder and the way up included.
    /// </summary>
    private const float RemoteClickWindow = 14;
    private const float ReminderSeconds = 7;
    private const float PushSpeed = 9; // world units a second
    private const float HandsReach = 2.3f;
    private const float BeyondView = 1.9f;

    private static readonly Vector3 beltPlace = new(0, -4.1f, 0);

    private Action<bool>? onRemoteClicked;
    /// <summary>
    /// Its running state also tells whether the remote control still waits for a click.
    /// </summary>
    private Routine? remoteTimer;
    private Tween moving;

    public LinkRemote Remote { get; private set; } = null!;

    public AnimatableButton RemoteButton => Remote.Button;

    /// <summary>The robots, until it is out of sight itself.</summary>
    public bool IsPushing { get; private set; }

    /// <summary>How far its hands have come while it pushes.</summary>
    public float HandsX => Node.X + HandsReach;

    private Rect View => Session.MainCamera!.WideView;

    /// <summary>
    /// A whole height under the lower edge of the view, so that nothing of it shows.
    /// </summary>
    private Vector3 BelowView => beltPlace with { Y = View.Y - Height };

    public static LinkWumble Add(Node scene, LinkThemeData theme)
    {
        var node = scene.Add("Wumble");
        node.Add(new LaterPictures { Sprites = [Art.Particles.Ring], Effects = [LinkEffects.Connection, Effects.Dust] });
        var wumble = node.PutWumble(theme.WumbleSkin, Height, FrontOrder, (skeleton, skins, attachments) => new LinkWumble
        {
            AnimationsDataset = Session.Current.Get<WumbleAnimationsDataset>(),
            SkeletonAnimation = skeleton,
            BoneName = WumbleFigure.LookBone,
            SkinsSetter = skins,
            AttachmentsSetter = attachments,
        });
        // Only possible now, as the remote control measures the finished skeleton and hangs on the
        // Wumble's node.
        wumble.Remote = LinkRemote.Add(scene, wumble, FrontOrder);
        node.Active = false;
        return wumble;
    }

    /// <param name="onRemoteClicked">False when nobody has touched the button and it went off by itself.</param>
    public void StartRemoteScenario(Action<bool> onRemoteClicked)
    {
        this.onRemoteClicked = onRemoteClicked;
        Initialize();
        Node.Active = true;
        Node.Position = BelowView;
        Remote.EnableRemote();
        PlayAnimation(WumbleSpineAnimationName.Hold01, loop: true);
        // The hint waits for the arrival, so the hand does not point at a button that is still
        // moving.
        Node.MoveTo(beltPlace, ComeSeconds, Ease.OutSine).Play(ref moving, ShowHint);
        remoteTimer = Run(TryFinishRemoteScenario());
    }

    public void StartPushScenario()
    {
        // Set together and cleared together when the Wumble is out of sight on the right.
        IsPushing = Node.Active = true;
        Node.Position = beltPlace with { X = View.X - BeyondView };
        PlayRandomAnimation(WumbleSpineAnimationsMixType.PushRight, loop: true);
        // Time follows from distance, so the speed stays 9 in a view of any width: 18 wide makes
        // 21.8 units to go, about 2.4 seconds.
        var goal = View.Right + BeyondView;
        Node.MoveXTo(goal, (goal - Node.X) / PushSpeed, Ease.Linear).Play(ref moving, () => IsPushing = Node.Active = false);
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        // Offered only while a tap would still have an effect.
        if (remoteTimer is { IsRunning: true })
            touches.Add(RobotTouch.Tap(RemoteButton.Node));
    }

    /// <summary>
    /// Reads Remote, which Add fills in after PutWumble has returned, so it must not run before
    /// that.
    /// </summary>
    protected override void OnCreated() => RemoteButton.OnClick += FinishRemoteScenarioAfterClick;

    private IEnumerator<Wait?> TryFinishRemoteScenario()
    {
        yield return Wait.Seconds(ReminderSeconds);
        // Leaves out the reminder, without putting it off, if someone is speaking at that moment.
        if (!NarratorPlayer.IsAnyoneSpeaking)
            NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.LogicLink_Easy, "IntroductionReminder"));
        // The remaining 7 of the 14 seconds.
        yield return Wait.Seconds(RemoteClickWindow - ReminderSeconds);
        FinishRemoteScenarioAfterTimeWindow();
    }

    private void FinishRemoteScenarioAfterClick() => FinishRemoteScenario(isRemoteClicked: true);

    private void FinishRemoteScenarioAfterTimeWindow() => FinishRemoteScenario(isRemoteClicked: false);

    private void FinishRemoteScenario(bool isRemoteClicked)
    {
        // Click and timer both end here, and the first one wins: it stops the timer, so a later
        // call returns at once and the parts cannot be started twice.
        if (remoteTimer is not { IsRunning: true })
            return;
        remoteTimer.Stop();
        HintHandManager.HideAllHints();
        Remote.DisableRemote();
        // The caller is told before the Wumble has gone, so the first magnets may come while it
        // sinks.
        onRemoteClicked?.Invoke(isRemoteClicked);
        Node.MoveTo(BelowView, ComeSeconds, Ease.OutSine).Play(ref moving, () => Node.Active = false);
    }

    private void ShowHint() => HintHandManager.HintTap(Remote.Face, times: -1);
}
