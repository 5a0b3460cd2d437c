namespace Activities.JumpAndSpell;

/// <summary>The Wumble that the child steers from platform to platform.</summary>
public sealed class JumperWumble : Component
{
    public const float SizeBesideAnimal = 1.35f;

    private const float JumpSeconds = 0.28f;
    private const float JumpHeight = 1.1f;
    private const float FallSeconds = 2;
    private const float AppearSeconds = 0.5f;
    private const float UmbrellaAt = 0.2f; // of the fall
    private const float BelowView = 14;
    private const float SwayWidth = 0.5f;

    private Tween moveTween;
    private Tween squashTween;
    private Tween shadowTween;

    public required WumbleWorldSpineController SpineController { get; init; }

    /// <summary>On what it stands on.</summary>
    public required Node Shadow { get; init; }

    /// <summary>In the air: it listens to nobody.</summary>
    public bool IsBusy { get; private set; }

    /// <param name="platform">It may sink meanwhile.</param>
    public void JumpToPlatform(Direction side, Node platform, Action onLanded, float size = 1)
    {
        Node.ScaleTo(size, JumpSeconds * 0.8f, Ease.OutSine).Play();
        LeaveGround();
        AudioController.TryPlaySound(Session.Random.Pick(SoundClip.Recordings("sounds/JumpAndSpell/JumpSound")));
        SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.JumpMix, loop: true);
        Node.TurnTo(side == Direction.Left ? 6 : side == Direction.Right ? -6 : 0, 0.1f, Ease.OutQuad).Play();
        Node.HopTo(() => platform.WorldPosition, JumpHeight, JumpSeconds, Ease.Linear).Play(ref moveTween, () => Land(onLanded));
    }

    /// <summary>Where nothing is, it sails down under its umbrella and comes up again.</summary>
    public void FallDown(Direction side, Node platform, Action onBack)
    {
        LeaveGround();
        AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/FallSound"));
        SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.JumpMix, loop: true);
        var start = Node.WorldPosition;
        var way = side == Direction.Left ? -1 : 1;
        var hasUmbrella = false;
        Motion.Of(FallSeconds, Ease.Linear, t =>
        {
            if (t >= UmbrellaAt && !hasUmbrella)
            {
                hasUmbrella = true;
                SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.FallUmbrellaStart, loop: false, () =>
                    SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.FallUmbrellaMix, loop: true));
            }
            // A short hop, then down, swaying.
            var x = way * (1.9f * MathF.Min(1, t * 2.5f) + SwayWidth * MathF.Sin(t * 11));
            Node.WorldPosition = start + new Vector3(x, 3 * t - BelowView * t * t, 0);
        }, Node).Play(ref moveTween, () =>
        {
            SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.JumpMix, loop: true);
            Node.HopTo(() => platform.WorldPosition, 3, AppearSeconds, Ease.Linear).Play(ref moveTween, () => Land(onBack));
        });
    }

    public void PlayHappyAnimation() => SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.HappyMix, loop: false, Idle);

    private void LeaveGround()
    {
        IsBusy = true;
        Shadow.ScaleTo(0, 0.08f, Ease.OutSine).Play(ref shadowTween);
    }

    private void Land(Action then)
    {
        IsBusy = false;
        Shadow.ScaleTo(1, 0.1f, Ease.OutSine).Play(ref shadowTween);
        Node.TurnTo(0, 0.1f, Ease.OutQuad).Play();
        squashTween.Complete();
        squashTween = Node.PunchScale(new(0.15f, -0.15f, 0), 0.25f, 6).Play();
        Idle();
        then();
    }

    private void Idle() => SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.IdleStandingMix, loop: true);
}
