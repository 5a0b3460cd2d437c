using Activities.Toolkit;
using Wumbles.Engine.Testing;

namespace Activities.LogicLink;

/// <summary>
/// Brings the remote control, leaps onto its podium and takes part from there, and at the end of each round pushes the robots out.
/// </summary>
public sealed class LinkWumble : WumbleWorldSpineController, IOffersTouches
{
    private const int FrontOrder = 20;
    private const int PodiumOrder = 1;
    private const float Height = 6.27f;
    private const float PodiumScale = 0.633f;
    private const float ComeSeconds = 0.8f;
    private const float LeapSeconds = 0.7f;
    private const float LeapHeight = 2.4f;
    private const float RemoteClickWindow = 14;
    private const float ReminderSeconds = 7;
    private const float PushSpeed = 9; // world units a second
    private const float HandsReach = 2.3f; // of its full size
    private const float BeyondView = 1.9f; // nearly at once it is seen again
    private const float Lean = -7;
    private const float LeanSpeed = 8;

    private static readonly Vector3 beltPlace = new(0, -4.1f, 0);

    private Action<bool>? onRemoteClicked;
    private Routine? remoteTimer;
    private Tween moving;
    private Tween scaling;
    private bool isAwaited; // on the podium, while it is still on its way out

    public LinkRemote Remote { get; private set; } = null!;

    public AnimatableButton RemoteButton => Remote.Button;

    /// <summary>While it stands on its podium it idles, looks after the boxes and answers.</summary>
    public WumbleNPCAnimator Company { get; private set; } = null!;

    public required LinkPodium Podium { get; init; }

    /// <summary>Partners reach out for each other, and it leans forward with them.</summary>
    public bool IsExcited { get; set; }

    /// <summary>It was touched on its podium.</summary>
    public Action? Asked { get; set; }

    /// <summary>The robots, until it is out of sight itself.</summary>
    public bool IsPushing { get; private set; }

    /// <summary>How far its hands have come while it pushes.</summary>
    public float HandsX => Node.X + HandsReach * Node.Scale.X;

    private bool IsOnPodium { get => TouchArea.IsEnabled; set => TouchArea.IsEnabled = value; }

    private BoxCollider TouchArea { get; set; } = null!;

    private Rect View => Session.MainCamera!.WideView;

    public static LinkWumble Add(Node scene, LinkThemeData theme)
    {
        var podium = LinkPodium.Add(scene, theme.Podium);
        var node = scene.Add("Wumble");
        node.Add(new LaterPictures { Sprites = [Art.Particles.Ring], Effects = [LinkEffects.Connection, Effects.Dust] });
        var wumble = node.PutWumble(theme.WumbleSkin, Height, FrontOrder, (skeleton, skins, attachments) => new LinkWumble
        {
            AnimationsDataset = Session.Current.Get<WumbleAnimationsDataset>(),
            SkeletonAnimation = skeleton,
            BoneName = WumbleFigure.LookBone,
            SkinsSetter = skins,
            AttachmentsSetter = attachments,
            Podium = podium,
        });
        wumble.Remote = LinkRemote.Add(scene, wumble, FrontOrder);
        wumble.Company = node.Add(new WumbleNPCAnimator
        {
            SpineController = wumble,
            IdleOnInitialize = false,
            ResponseAnimations = new Dictionary<NPCResponseType, WumbleSpineAnimationsMixType>
            {
                [NPCResponseType.Success] = WumbleSpineAnimationsMixType.HappyMix,
                [NPCResponseType.GoodChoice] = WumbleSpineAnimationsMixType.GoodChoice,
                [NPCResponseType.BadChoice] = WumbleSpineAnimationsMixType.ShrugMix, // it never blames
            },
        });
        node.Add(new KeepsCompany { Wumble = wumble.Company });
        wumble.TouchArea = node.Add(new BoxCollider { Offset = new(0, 2.6f), Size = new(3.6f, 5), IsEnabled = false });
        node.Add(new PodiumTouch()).OnClick += () => wumble.Asked?.Invoke();
        node.Active = false;
        return wumble;
    }

    /// <param name="onRemoteClicked">False when nobody has touched the button and it went off by itself.</param>
    public void StartRemoteScenario(Action<bool> onRemoteClicked)
    {
        this.onRemoteClicked = onRemoteClicked;
        Company.Initialize();
        Node.Active = true;
        Node.Position = beltPlace with { Y = View.Y - Height };
        Remote.EnableRemote();
        PlayAnimation(WumbleSpineAnimationName.Hold01, loop: true);
        Node.MoveTo(beltPlace, ComeSeconds, Ease.OutBack).Play(ref moving, ShowHint);
        remoteTimer = Run(TryFinishRemoteScenario());
    }

    /// <summary>From the middle, or from the left once it has left behind the robots.</summary>
    public void LeapOntoPodium()
    {
        isAwaited = IsPushing;
        if (isAwaited)
            return;
        Company.PlayJumpAnimation();
        Node.ScaleTo(PodiumScale, LeapSeconds, Ease.InOutSine).Play(ref scaling);
        Node.HopTo(Podium.StandingPlace, LeapHeight, LeapSeconds, Ease.Linear).Play(ref moving, Land);
    }

    public void StartPushScenario()
    {
        IsPushing = true;
        IsOnPodium = false;
        Node.Angle = 0;
        SkeletonAnimation.Order = FrontOrder;
        Company.PlayJumpAnimation();
        var goal = View.Right + BeyondView;
        Motion.Sequence(
            Node.HopTo(beltPlace with { X = Node.X }, LeapHeight / 3, LeapSeconds / 2, Ease.Linear),
            Motion.Call(Company.PlayPushRightAnimation),
            Node.MoveXTo(goal, (goal - Node.X) / PushSpeed, Ease.Linear)).Play(ref moving, Leave);
    }

    public void React(NPCResponseType response)
    {
        if (IsOnPodium)
            Company.PlayReaction(response);
    }

    /// <summary>Over there!</summary>
    public void Point() => PlayAnimation(WumbleSpineAnimationName.RightArmUp, loop: false, Company.PlayRandomIdleAnimation);

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (remoteTimer is { IsRunning: true })
            touches.Add(RobotTouch.Tap(RemoteButton.Node));
    }

    protected override void OnCreated() => RemoteButton.OnClick += FinishRemoteScenarioAfterClick;

    protected override void OnStep()
    {
        if (IsOnPodium)
            Node.Angle += ((IsExcited ? Lean : 0) - Node.Angle) * MathF.Min(LeanSpeed * Time.Delta, 1);
    }

    private void Leave()
    {
        IsPushing = false;
        Node.Active = isAwaited;
        if (!isAwaited)
            return;
        Node.Position = beltPlace with { X = View.X - BeyondView };
        LeapOntoPodium();
    }

    private void Land()
    {
        IsOnPodium = true;
        SkeletonAnimation.Order = PodiumOrder;
        Podium.Flash();
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Land"));
        Motion.Sequence(
            Node.ScaleTo(new Vector3(1.1f, 0.88f, 1) * PodiumScale, 0.08f, Ease.OutSine),
            Node.ScaleTo(PodiumScale, 0.25f, Ease.OutBack)).Play(ref scaling);
        Company.PlayRandomIdleAnimation();
    }

    private IEnumerator<Wait?> TryFinishRemoteScenario()
    {
        yield return Wait.Seconds(ReminderSeconds);
        if (!NarratorPlayer.IsAnyoneSpeaking)
            NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.LogicLink_Easy, "IntroductionReminder"));
        yield return Wait.Seconds(RemoteClickWindow - ReminderSeconds);
        FinishRemoteScenarioAfterTimeWindow();
    }

    private void FinishRemoteScenarioAfterClick() => FinishRemoteScenario(isRemoteClicked: true);

    private void FinishRemoteScenarioAfterTimeWindow() => FinishRemoteScenario(isRemoteClicked: false);

    private void FinishRemoteScenario(bool isRemoteClicked)
    {
        if (remoteTimer is not { IsRunning: true })
            return;
        remoteTimer.Stop();
        HintHandManager.HideAllHints();
        Remote.DisableRemote();
        onRemoteClicked?.Invoke(isRemoteClicked);
    }

    private void ShowHint() => HintHandManager.HintTap(Remote.Face, times: -1);

    private sealed class PodiumTouch : TouchButton
    {
        public PodiumTouch() => ClickSound = GenericSoundName.None;
    }
}
