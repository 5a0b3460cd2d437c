using Wumbles.Engine.Testing;

namespace Activities.LogicLink;

/// <summary>Brings the remote control with its big button, and later pushes the robots out.</summary>
public sealed class LinkWumble : WumbleWorldSpineController, IOffersTouches
{
    private const int Order = 20;
    private const float Height = 7.3f;
    private const float RemoteMoveDuration = 0.8f;
    private const float RemoteClickWindow = 14;
    private const float PushScale = 0.72f;
    private const float PushSpeed = 9; // world units a second
    private const float HandsReach = 2;
    private const float BeyondView = 3;
    private const float PushY = -4.15f;

    private static readonly Vector3 showPosition = new(0, -4.8f, 0);

    private Action<bool>? onRemoteClicked;
    private Routine? remoteTimer;
    private Tween moving;

    public required AnimatableButton RemoteButton { get; init; }

    /// <summary>A ring of light that beckons.</summary>
    public required Node Beacon { get; init; }

    /// <summary>How far its hands have come.</summary>
    public float HandsX => Node.ActiveInTree ? Node.X + HandsReach : float.MinValue;

    private Rect View => Session.MainCamera!.WideView;

    private float HiddenY => View.Y - Height;

    public static LinkWumble Add(Node scene, WumbleSkins skin)
    {
        var node = scene.Add("Wumble");
        node.Active = false;
        node.Add(new LaterPictures { Sprites = [Art.Games.LogicLink.Remote, Art.Games.LogicLink.RemotePressed], Effects = [LinkEffects.Connection] });
        var button = node.Add("Remote", new(0, 1.35f, 0));
        button.Add(new BoxCollider { Size = new(4.4f, 3.4f) });
        var beacon = button.Add("Beacon");
        beacon.Add(new SpriteRenderer { Sprite = Art.Particles.Ring, Color = Color.Hex("#FFF0A8"), Order = Order + 1 });
        return node.PutWumble(skin, Height, Order, (skeleton, skins, attachments) => new LinkWumble
        {
            AnimationsDataset = Session.Current.Get<WumbleAnimationsDataset>(),
            SkeletonAnimation = skeleton,
            BoneName = WumbleFigure.LookBone,
            SkinsSetter = skins,
            AttachmentsSetter = attachments,
            RemoteButton = button.Add(new AnimatableButton { ScaleOnPointerDown = false, ClickSound = GenericSoundName.ClickStart }),
            Beacon = beacon,
        });
    }

    /// <param name="onRemoteClicked">False when nobody has touched the button and it went off by itself.</param>
    public void StartRemoteScenario(Action<bool> onRemoteClicked)
    {
        this.onRemoteClicked = onRemoteClicked;
        Node.Active = true;
        Node.Position = showPosition with { Y = HiddenY };
        SetAttachments(WumbleAttachmentsGroupName.MazeItemsBox, Art.Games.LogicLink.Remote);
        PlayAnimation(WumbleSpineAnimationName.Hold01, loop: true);
        Node.MoveTo(showPosition, RemoteMoveDuration, Ease.OutBack).Play(ref moving, () => HintHandManager.HintTap(RemoteButton.Node.WorldPosition, times: -1));
        remoteTimer = Run(WaitForClick());
    }

    public void StartPushScenario()
    {
        RemoteButton.Node.Active = false;
        Node.Active = true;
        Node.Scale = new(PushScale);
        Node.Position = new(View.X - BeyondView, PushY, 0);
        RemoveAttachments(WumbleAttachmentsGroupName.MazeItemsBox);
        PlayRandomAnimation(WumbleSpineAnimationsMixType.PushRight, loop: true);
        var goal = View.Right + 2 * BeyondView + HandsReach;
        Node.MoveXTo(goal, (goal - Node.X) / PushSpeed, Ease.Linear).Play(ref moving, () => Node.Active = false);
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (remoteTimer is { IsRunning: true })
            touches.Add(RobotTouch.Tap(RemoteButton.Node));
    }

    protected override void OnCreated() => RemoteButton.OnClick += () => FinishRemoteScenario(isRemoteClicked: true);

    private IEnumerator<Wait?> WaitForClick()
    {
        for (var time = 0f; time < RemoteClickWindow; time += Time.Delta)
        {
            var wave = time % 1.1f / 1.1f;
            Beacon.Scale = new(1 + 0.8f * wave);
            Beacon.Get<SpriteRenderer>()!.Alpha = 0.8f * (1 - wave);
            yield return null;
        }
        FinishRemoteScenario(isRemoteClicked: false);
    }

    private void FinishRemoteScenario(bool isRemoteClicked)
    {
        if (remoteTimer is not { IsRunning: true })
            return;
        remoteTimer.Stop();
        HintHandManager.HideAllHints();
        RemoteButton.Node.Active = false;
        SetAttachments(WumbleAttachmentsGroupName.MazeItemsBox, Art.Games.LogicLink.RemotePressed);
        ParticlesPlayer.PlayParticlesSimple(LinkEffects.Connection, RemoteButton.Node.WorldPosition);
        Motion.Sequence(
            Node.PunchScale(new(0.04f, -0.04f, 0), 0.3f, 7),
            Node.MoveYTo(HiddenY, RemoteMoveDuration, Ease.InBack)).Play(ref moving, () => Node.Active = false);
        onRemoteClicked?.Invoke(isRemoteClicked);
    }
}
