namespace Activities.JumpAndSpell;

/// <summary>The Wumble that the child steers from platform to platform.</summary>
public sealed class JumperWumble : Component
{
    public const float SizeBesideAnimal = 1.7f;

    /// <summary>From its feet to the tip of its curl.</summary>
    public const float Height = 2.6f;

    public const int Order = 30;

    private const float JumpDurationSeconds = 0.28f;
    private const float HeightOfSecond = 3.9f; // the longer a jump takes, the higher it goes
    private const float FallDurationSeconds = 2;
    private const float AppearDurationSeconds = 0.5f;
    private const float JumpProgressThreshold = 0.2f; // of the fall
    private const float HopBeforeFall = 3;
    private const float FallHorizontalOffset = 1.1f; // beside the outermost platforms the buttons begin
    private const float SwayWidth = 0.3f;
    private const float CatchSeconds = 0.25f;
    private const float JoyHeight = 0.5f;

    private static readonly ArmPose welcoming = new(62, 1.1f, default);
    private static readonly ArmPose holdingUp = new(163, 2.5f, new(6, -62));

    private Tween moveTween;
    private Tween squashTween;
    private Tween shadowTween;
    private Tween armsTween;
    private ArmPose arms;
    private float armsShare; // 0: they do what the clip says

    public required WumbleWorldSpineController SpineController { get; init; }

    /// <summary>On what it stands on.</summary>
    public required Node Shadow { get; init; }

    /// <summary>Once more in front of what it holds up.</summary>
    public required SlotsInFront ArmsInFront { get; init; }

    /// <summary>In the air: it listens to nobody.</summary>
    public bool IsBusy { get; private set; }

    /// <param name="platform">It may sink meanwhile.</param>
    public void JumpToPlatform(Direction side, Node platform, Action onLanded, float size = 1, float seconds = JumpDurationSeconds)
    {
        Node.ScaleTo(size, seconds * 0.8f, Ease.OutSine).Play();
        LeaveGround();
        AudioController.TryPlaySound(Session.Random.Pick(SoundClip.Recordings("sounds/JumpAndSpell/JumpSound")));
        SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.JumpMix, loop: true);
        Node.TurnTo(side == Direction.Left ? 6 : side == Direction.Right ? -6 : 0, 0.1f, Ease.OutQuad).Play();
        Node.HopTo(() => platform.WorldPosition, HeightOfSecond * seconds, seconds, Ease.Linear).Play(ref moveTween, () => LandJumpOnPlatform(onLanded));
    }

    /// <summary>Where nothing is, it sails down under its umbrella and comes up again.</summary>
    public void FallDown(Direction side, Node platform, Action onUmbrella, Action onBack)
    {
        LeaveGround();
        AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/FallSound"));
        SpineController.PlayAnimation(WumbleSpineAnimationName.Surprised, loop: false);
        var start = Node.WorldPosition;
        var way = side == Direction.Left ? -1 : 1;
        var depth = HopBeforeFall + start.Y - Session.MainCamera!.View.Y + Height; // it is out of sight in the end, and not sooner
        var hasUmbrella = false;
        Motion.Of(FallDurationSeconds, Ease.Linear, t =>
        {
            if (t >= JumpProgressThreshold && !hasUmbrella)
            {
                hasUmbrella = true;
                onUmbrella();
                SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.FallUmbrellaStart, loop: false, () =>
                    SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.FallUmbrellaMix, loop: true));
            }
            // A short hop, then down, swaying.
            var x = way * (FallHorizontalOffset * MathF.Min(1, t * 2.5f) + SwayWidth * MathF.Sin(t * 11));
            Node.WorldPosition = start + new Vector3(x, HopBeforeFall * t - depth * t * t, 0);
        }, Node).Play(ref moveTween, () =>
        {
            SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.JumpMix, loop: true);
            Node.HopTo(() => platform.WorldPosition, 3, AppearDurationSeconds, Ease.Linear).Play(ref moveTween, () => LandJumpOnPlatform(onBack));
        });
    }

    /// <summary>The letter hops into its paws, above its hat.</summary>
    public void HoldUp(Node letter)
    {
        letter.SetParent(Node);
        letter.Angle = 0;
        letter.Child("Character")!.Get<Label>()!.Order = Order + 1;
        ArmsInFront.IsEnabled = true;
        letter.MoveTo(new(0, Height + 0.0055f * WorldPlatform.LetterSize, 0), CatchSeconds, Ease.OutBack).Play();
        MoveArms(holdingUp, 1, CatchSeconds);
    }

    public void LetGo()
    {
        ArmsInFront.IsEnabled = false;
        RestArms();
    }

    /// <summary>Which way? It leaves that to the child.</summary>
    public void OpenArms() => MoveArms(welcoming, 1, 0.2f);

    public void RestArms() => MoveArms(arms, 0, 0.15f);

    /// <summary>About to jump.</summary>
    public void Crouch() => Squash(-0.1f);

    /// <summary>Unless it is on its way already.</summary>
    public void JumpForJoy()
    {
        if (IsBusy)
            return;
        Node.HopTo(Node.WorldPosition, JoyHeight, JumpDurationSeconds, Ease.Linear).Play(ref moveTween);
        PlayHappyAnimation();
    }

    public void PlayHappyAnimation() => SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.HappyMix, loop: false, PlayRandomIdleAnimation);

    protected override void OnEnabled() => SpineController.AddAnimationUpdateLocalDelegate(PoseArms);

    protected override void OnDisabled() => SpineController.RemoveAnimationUpdateLocalDelegate(PoseArms);

    private void LeaveGround()
    {
        IsBusy = true;
        RestArms();
        Shadow.ScaleTo(0, 0.08f, Ease.OutSine).Play(ref shadowTween);
    }

    private void LandJumpOnPlatform(Action then)
    {
        IsBusy = false;
        Shadow.ScaleTo(1, 0.1f, Ease.OutSine).Play(ref shadowTween);
        Node.TurnTo(0, 0.1f, Ease.OutQuad).Play();
        Squash(-0.15f);
        PlayRandomIdleAnimation();
        then();
    }

    private void Squash(float strength)
    {
        squashTween.Complete();
        squashTween = Node.PunchScale(new(-strength, strength, 0), 0.25f, 6).Play();
    }

    private void PlayRandomIdleAnimation() => SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.IdleStandingMix, loop: true);

    private void MoveArms(ArmPose pose, float share, float seconds)
    {
        arms = pose;
        NodeMotions.Between(this, seconds, Ease.OutSine, () => armsShare, share, value => armsShare = value).Play(ref armsTween);
    }

    private void PoseArms(Skeleton skeleton)
    {
        if (armsShare <= 0)
            return;
        Pose(skeleton.FindBone("arm-left")!, 1);
        Pose(skeleton.FindBone("arm-right")!, -1);

        void Pose(Bone arm, float side)
        {
            arm.Angle = Maths.Lerp(arm.Angle, side * arms.Angle, armsShare);
            arm.Scale = Vector2.Lerp(arm.Scale, new(1, arms.Length), armsShare);
            arm.Move = Vector2.Lerp(arm.Move, arms.Move * new Vector2(side, 1), armsShare);
        }
    }

    /// <param name="Angle">Of the left arm as one sees it, outwards from rest.</param>
    /// <param name="Length">In shares of its own.</param>
    /// <param name="Move">Of the shoulder, in units of the drawing.</param>
    private readonly record struct ArmPose(float Angle, float Length, Vector2 Move);
}
