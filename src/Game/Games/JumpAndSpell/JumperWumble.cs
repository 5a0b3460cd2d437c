using Activities.Toolkit;

namespace Activities.JumpAndSpell;

/// <summary>The Wumble that the child steers from platform to platform.</summary>
public sealed class JumperWumble : Component
{
    private enum WumbleState
    {
        Idle = 0,
        Jumping = 1,
        Falling = 2,
        Appearing = 3,
    }

    public const float SizeBesideAnimal = 1.7f;

    /// <summary>From its feet to the tip of its curl.</summary>
    public const float Height = 2.6f;

    private const int Order = 30;
    private const int OrderBehindGround = -82;
    private const float JumpDurationSeconds = 0.28f;
    private const float HeightOfSecond = 3.9f; // the longer a jump takes, the higher it goes
    private const float FallDurationSeconds = 2;
    private const float AppearDurationSeconds = 0.5f;
    private const float AppearHeight = 3;
    private const float HighestWhenAppearing = 0.75f; // of the way; its feet are above the ground's edge then
    private const float IdleTime = 5;
    private const float JumpProgressThreshold = 0.2f; // of the fall, when the umbrella opens
    private const float HopBeforeFall = 8.5f; // it comes down behind the ground, not through it
    private const float FallHorizontalOffset = 1; // beside the outermost platforms the buttons begin
    private const float FallVerticalOffset = 3; // below the window it is out of sight
    private const float SwayWidth = 0.3f;
    private const float JoyHeight = 0.5f;
    private const float OpenArmAngle = 62; // outwards from rest
    private const float OpenArmLength = 1.1f; // in shares of its own
    private const float Lean = 6;
    private const float LeanSeconds = 0.1f;

    private JumperThemeData theme = null!;
    private WumbleState currentState;
    private Direction fallDirection;
    private float idleTime = IdleTime;
    private Tween moveTween;
    private Tween squashTween;
    private Tween shadowTween;
    private Tween armsTween;
    private Tween orderTween;
    private float armsShare; // 0: they do what the clip says, 1: they are open

    public required WumbleWorldSpineController SpineController { get; init; }

    /// <summary>On what it stands on.</summary>
    public required Node Shadow { get; init; }

    /// <summary>Whoever touches it says hello, and doesn't want it to jump to a side.</summary>
    public required TouchButton Touch { get; init; }

    /// <summary>It is out of sight.</summary>
    public event Action? OnFallFinished;

    /// <summary>In the air: it listens to nobody.</summary>
    public bool IsBusy => currentState != WumbleState.Idle;

    /// <summary>It stands on the ground beside the animal first, nearer to us than later.</summary>
    public static JumperWumble Add(Node scene, JumperThemeData theme)
    {
        var controller = scene.AddWumble("Wumble", theme.WumbleSkinName, new(-3.3f, -6, 0), Height, Order);
        controller.Node.Scale = new(SizeBesideAnimal);
        TryAddHelmetSkin(controller, theme);
        var shadow = controller.Node.Add("Shadow", new(0, 0.02f, 0));
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.8f, 0.32f), Order = 25 });
        if (theme.ThemeName == ThemeType.Space) // the umbrella is held outside the helmet
            controller.Node.Add(new SlotsInFront("arm-left", "umbrella", "arm-right") { Figure = controller.SkeletonAnimation, Order = Order + 1 });
        controller.Node.Add(new BoxCollider { Offset = new(0, Height * 0.4f), Size = new(Height * 0.55f, Height * 0.75f) });
        var touch = controller.Node.Add(new TouchButton { ClickSound = GenericSoundName.None, IsInteractive = false });
        return controller.Node.Add(new JumperWumble { theme = theme, SpineController = controller, Shadow = shadow, Touch = touch });
    }

    /// <summary>What one wears in this world: a helmet, a snorkel, a hat, or nothing.</summary>
    public static void TryAddHelmetSkin(WumbleWorldSpineController wumble, JumperThemeData theme)
    {
        if (theme.ThemeName == ThemeType.Space)
            wumble.SkeletonAnimation.PutOn("helmet", Art.Games.Shared.HelmetEars, new(-44, -40, 600, 520)); // with room for ears
        if (theme.Mask is { } mask)
            wumble.SetAttachments(WumbleAttachmentsGroupName.HeartDude, mask);
        if (theme.Hat is not { } hat)
            return;
        wumble.SkeletonAnimation.TakeOff("tuft").TakeOff("top");
        wumble.SetAttachments(theme.Mask == null ? WumbleAttachmentsGroupName.RainbowDude : WumbleAttachmentsGroupName.Astronaut, hat); // a snorkel is as large as a helmet
    }

    /// <param name="platform">It may sink meanwhile.</param>
    public void JumpToPlatform(Direction side, Node platform, Action onPlatformJumpFinished, float size = 1, float seconds = JumpDurationSeconds)
    {
        ChangeState(WumbleState.Jumping);
        Node.ScaleTo(size, seconds * 0.8f, Ease.OutSine).Play();
        AudioController.TryPlayRandomSound(SoundClip.Recordings("sounds/JumpAndSpell/JumpSound"));
        PlayDirectionAnimation(side);
        JumpToTargetPosition(platform, HeightOfSecond * seconds, seconds, onPlatformJumpFinished);
    }

    /// <summary>Where nothing is, it sails down under its umbrella. It stays below until it shall <see cref="Appear"/>.</summary>
    /// <param name="isGroundInSight">Then it sinks behind that.</param>
    public void FallDown(Direction side, bool isGroundInSight)
    {
        ChangeState(WumbleState.Falling);
        fallDirection = side;
        PlayDirectionAnimation(side);
        AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/FallSound"));
        BeginFallDown(isGroundInSight);
    }

    /// <summary>It comes up again where it went down: from behind the ground, if it sank there.</summary>
    public void Appear(Node platform, Action onPlatformJumpFinished)
    {
        ChangeState(WumbleState.Appearing);
        PlayDirectionAnimation(fallDirection == Direction.Left ? Direction.Right : Direction.Left);
        Motion.Pause(AppearDurationSeconds * HighestWhenAppearing).Play(ref orderTween, () => SetOrder(Order));
        JumpToTargetPosition(platform, AppearHeight, AppearDurationSeconds, onPlatformJumpFinished);
    }

    public void OpenArms() => MoveArms(1, 0.2f);

    /// <summary>About to jump.</summary>
    public void Crouch() => Squash(-0.1f);

    /// <summary>Unless it is on its way already.</summary>
    public void JumpForJoy()
    {
        if (IsBusy || moveTween.IsRunning)
            return;
        Node.HopTo(Node.WorldPosition, JoyHeight, JumpDurationSeconds, Ease.Linear).Play(ref moveTween);
        PlayHappyAnimation();
    }

    public void PlayHappyAnimation()
    {
        idleTime = IdleTime;
        SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.HappyMix, loop: false, PlayRandomIdleAnimation);
    }

    protected override void OnCreated() => Touch.OnClick += () =>
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Hop"));
        JumpForJoy();
    };

    /// <summary>While the child thinks, it doesn't do the same all the time.</summary>
    protected override void OnStep()
    {
        if (!IsBusy && (idleTime -= Time.Delta) <= 0)
            PlayRandomIdleAnimation();
    }

    protected override void OnEnabled() => SpineController.AddAnimationUpdateLocalDelegate(PoseArms);

    protected override void OnDisabled() => SpineController.RemoveAnimationUpdateLocalDelegate(PoseArms);

    private void JumpToTargetPosition(Node platform, float height, float seconds, Action onPlatformJumpFinished) =>
        Node.HopTo(() => platform.WorldPosition, height, seconds, Ease.Linear).Play(ref moveTween, () => LandJumpOnPlatform(onPlatformJumpFinished));

    /// <summary>A short hop, then down, swaying.</summary>
    private void BeginFallDown(bool isGroundInSight)
    {
        var start = Node.WorldPosition;
        var way = fallDirection == Direction.Left ? -1 : 1;
        var depth = HopBeforeFall + start.Y - Session.MainCamera!.View.Y + FallVerticalOffset;
        var hasUmbrella = false;
        Motion.Of(FallDurationSeconds, Ease.Linear, t =>
        {
            if (t >= JumpProgressThreshold && !hasUmbrella)
            {
                hasUmbrella = true;
                if (isGroundInSight)
                    SetOrder(OrderBehindGround);
                PlayFallStartAnimation();
            }
            var x = way * (FallHorizontalOffset * MathF.Min(1, t * 2.5f) + SwayWidth * MathF.Sin(t * 11));
            Node.WorldPosition = start + new Vector3(x, HopBeforeFall * t - depth * t * t, 0);
        }, Node).Play(ref moveTween, () => OnFallFinished?.Invoke());
    }

    private void ChangeState(WumbleState state)
    {
        if (!IsBusy)
        {
            MoveArms(0, 0.15f);
            Shadow.ScaleTo(0, 0.08f, Ease.OutSine).Play(ref shadowTween);
        }
        currentState = state;
        if (IsBusy)
        {
            PlayJumpAnimation();
            return;
        }
        SpineController.SetEmptyAnimation((int)SpineAnimationTrack.Direction, WumbleWorldSpineController.MIX_DURATION);
        Node.TurnTo(0, LeanSeconds, Ease.OutQuad).Play();
        PlayRandomIdleAnimation();
    }

    private void LandJumpOnPlatform(Action then)
    {
        ChangeState(WumbleState.Idle);
        Shadow.ScaleTo(1, 0.1f, Ease.OutSine).Play(ref shadowTween);
        Squash(-0.15f);
        then();
    }

    /// <summary>It looks and leans the way that it jumps.</summary>
    private void PlayDirectionAnimation(Direction side)
    {
        if (side == Direction.None)
            return;
        SpineController.PlayAnimation(side == Direction.Left ? WumbleSpineAnimationName.LeftDirectionStanding : WumbleSpineAnimationName.RightDirectionStanding, loop: true);
        Node.TurnTo(side == Direction.Left ? Lean : -Lean, LeanSeconds, Ease.OutQuad).Play();
    }

    private void PlayJumpAnimation() => SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.JumpMix, loop: true);

    private void PlayFallAnimation() => SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.FallUmbrellaMix, loop: true);

    private void PlayFallStartAnimation()
    {
        SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.FallUmbrellaStart, loop: false, PlayFallAnimation);
        if (theme.FallTrail is { } trail)
            ParticlesPlayer.PlayParticlesSimple(trail with { Order = SpineController.SkeletonAnimation.Order + 1 }, Node.WorldPosition, Node);
    }

    /// <summary>With all that it wears and holds.</summary>
    private void SetOrder(int order)
    {
        var shift = order - SpineController.SkeletonAnimation.Order;
        foreach (var renderer in Node.AllBelow<Renderer>())
            renderer.Order += shift;
    }

    private void PlayRandomIdleAnimation()
    {
        idleTime = IdleTime;
        SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.IdleStandingMix, loop: true);
    }

    private void Squash(float strength)
    {
        squashTween.Complete();
        squashTween = Node.PunchScale(new(-strength, strength, 0), 0.25f, 6).Play();
    }

    private void MoveArms(float share, float seconds) =>
        NodeMotions.Between(this, seconds, Ease.OutSine, () => armsShare, share, value => armsShare = value).Play(ref armsTween);

    private void PoseArms(Skeleton skeleton)
    {
        if (armsShare <= 0)
            return;
        Pose(skeleton.FindBone("arm-left")!, 1);
        Pose(skeleton.FindBone("arm-right")!, -1);

        void Pose(Bone arm, float side)
        {
            arm.Angle = Maths.Lerp(arm.Angle, side * OpenArmAngle, armsShare);
            arm.Scale = Vector2.Lerp(arm.Scale, new(1, OpenArmLength), armsShare);
        }
    }
}
