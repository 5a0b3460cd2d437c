namespace Activities.RozivedArad;

/// <summary>A Wumble flies it, the letter is painted on it, and its lamp hits what the child touches.</summary>
public sealed class RozivedAradPlane : Component
{
    private const float EngineAudioFadeDuration = 0.3f;
    private const float FlyInDuration = 1.3f;
    private const float FlyOutDuration = 2.25f;
    private const float FlyOutDelay = 0.16f;
    private const float HiddenPlaneScaleStart = 0.6f;
    private const float HiddenPlaneScaleEnd = 0.6f;
    private const float BeyondView = 5;
    private const float AboveView = 3;
    private const float ClimbSeconds = 1.35f;
    private const float NoseUp = 50;
    private const float LowestWithoutShadow = 6;
    private const float LookReach = 40;
    private const float MeadowY = -4.4f;

    private const int Face = (int)SpineAnimationTrack.Emotion;
    private const float BesideBigEggSize = 0.85f;
    private const float StepAsideSeconds = 1;

    private static readonly Vector3 gameplayDefaultPos = new(-6.12f, -0.2f, 0);

    /// <summary>Clear of the big egg's wing.</summary>
    private static readonly Vector3 besideBigEgg = new(-6.4f, 0.3f, 0);

    private AudioObject? engineAudioObject;
    private Tween flight;
    private Tween scaling;
    private Vector3 lookingAt;
    private bool isLeaving;

    /// <summary>All but the shadow.</summary>
    public required Node Body { get; init; }

    public required Label Letter { get; init; }

    /// <summary>It stays on the meadow, however high and far the plane is.</summary>
    public required Node Shadow { get; init; }

    public required RozivedAradLaserPooler LaserController { get; init; }

    public required WumbleWorldSpineController Wumble { get; init; }

    public required PlaneLamp Lamp { get; init; }

    public required Propeller Propeller { get; init; }

    public required ParticleSystem FlyingParticles { get; init; }

    /// <summary>Rays and a trail, shown in rainbow mode.</summary>
    public required Node LightRaysObj { get; init; }

    public required ParticleSystem RainbowParticles { get; init; }

    private Vector3 StartHiddenPos => gameplayDefaultPos with { X = Session.MainCamera!.WideView.X - BeyondView };

    private Vector3 EndHiddenPos => new(Session.MainCamera!.WideView.Right + BeyondView, Session.MainCamera.WideView.Top + AboveView, 0);

    public void StartLevel(LetterName letter)
    {
        Letter.Text = letter.ToString();
        LaserController.HideAllLasers();
        lookingAt = default;
        isLeaving = false;
        Hide();
        Node.MoveTo(gameplayDefaultPos, FlyInDuration, Ease.OutBack).Play(ref flight);
        Node.ScaleTo(1, FlyInDuration, Ease.OutBack).Play(ref scaling);
        FlyingParticles.RateMultiplier = 1;
        FlyingParticles.Play();
        engineAudioObject?.StopSound(EngineAudioFadeDuration);
        engineAudioObject = AudioController.TryPlaySound(SoundClip.Find("sounds/RozivedArad/EngineSound"), loop: true, fadeInTime: EngineAudioFadeDuration);
    }

    /// <param name="onLaserCompleted">The beam has reached the egg.</param>
    public void ShootLaser(RozivedAradEggBase egg, Action onLaserCompleted, bool isBossEgg = false)
    {
        lookingAt = egg.HitPoint;
        var muzzle = Lamp.PointAt(egg.HitPoint);
        var way = egg.HitPoint - muzzle;
        var length = MathF.Max(way.Length(), 0.1f);
        LaserController.Shoot(Lamp.Muzzle, muzzle + way * (MathF.Max(length - egg.Body.Radius * 0.85f, 0.3f) / length), onLaserCompleted);
        if (isBossEgg)
            Wumble.PlayAnimation(WumbleSpineAnimationName.Surprised, loop: false, Idle);
    }

    public void Rejoice()
    {
        Smile();
        Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.GoodChoice, loop: false, Idle);
    }

    /// <summary>There was no letter: nothing bad, but nothing to be glad of either.</summary>
    public void Shrug()
    {
        Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.ShrugMix, loop: false, Idle);
        Wumble.AnimationState.Set(Face, "LooksUp", loop: true); // with a smile it would look like joy
    }

    /// <summary>The big egg needs the middle.</summary>
    public void StepAside()
    {
        if (isLeaving)
            return; // quick fingers hit the big egg before it had arrived
        Node.MoveTo(besideBigEgg, StepAsideSeconds, Ease.InOutSine).Play(ref flight);
        Node.ScaleTo(BesideBigEggSize, StepAsideSeconds, Ease.InOutSine).Play(ref scaling);
    }

    /// <summary>Steeply up and over the big egg: quick fingers have opened it by then, and the middle belongs to the prize.</summary>
    public void FlyAway()
    {
        isLeaving = true;
        scaling.Stop();
        var away = EndHiddenPos;
        Motion.Sequence(
            Motion.Pause(FlyOutDelay),
            Motion.Together(
                Node.MoveXTo(away.X, FlyOutDuration, Ease.InCubic),
                Node.MoveYTo(away.Y, ClimbSeconds, Ease.InQuad),
                Node.ScaleTo(HiddenPlaneScaleEnd, ClimbSeconds, Ease.InQuad),
                Body.TurnTo(NoseUp, ClimbSeconds, Ease.OutSine))).Play(ref flight, Rest);
    }

    public void SetSpeed(float newSpeed) => Propeller.Speed = FlyingParticles.RateMultiplier = newSpeed;

    public void SetGameMode(RozivedAradGameMode mode)
    {
        var isRainbow = mode == RozivedAradGameMode.RainbowMode;
        LightRaysObj.Active = isRainbow;
        if (isRainbow)
        {
            RainbowParticles.Play();
            Rejoice();
            Wumble.RemoveAttachments(WumbleAttachmentsGroupName.Astronaut);
            Wumble.SetAttachments(WumbleAttachmentsGroupName.RainbowDude);
        }
        else
        {
            RainbowParticles.Stop();
            Wumble.RemoveAttachments(WumbleAttachmentsGroupName.RainbowDude);
            PutOnGoggles(Wumble);
        }
    }

    public static void Dress(WumbleWorldSpineController pilot)
    {
        pilot.SkeletonAnimation.TakeOff("top"); // a slice of lemon would stick out above goggles and hat
        PutOnGoggles(pilot);
    }

    /// <summary>Worn like a helmet, which covers just this part of the Wumble's drawing.</summary>
    private static void PutOnGoggles(WumbleWorldSpineController wumble)
    {
        Sprite whole = Art.Games.RozivedArad.PilotGoggles;
        var helmet = new Rect(26, 0, 460, 468);
        wumble.SetAttachments(WumbleAttachmentsGroupName.Astronaut, whole with
        {
            Size = helmet.Size,
            Uv = new(helmet.X / whole.Size.X, 0, helmet.Width / whole.Size.X, helmet.Height / whole.Size.Y),
        });
    }

    protected override void OnCreated()
    {
        Wumble.AddAnimationUpdateLocalDelegate(Look);
        Idle();
        Hide(); // the scene is seen a moment before the first level begins
    }

    protected override void OnLateStep()
    {
        Shadow.Y = (MeadowY - Node.Y) / Node.Scale.Y;
        Shadow.Scale = new(Math.Clamp((LowestWithoutShadow - Node.Y) / 5, 0, 1));
    }

    protected override void OnDisabled() => engineAudioObject?.StopSound();

    private void Hide()
    {
        Node.Position = StartHiddenPos;
        Node.Scale = new(HiddenPlaneScaleStart);
        Body.Angle = 0;
    }

    private void Idle()
    {
        Smile();
        Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.FloatMix, loop: true);
    }

    private void Smile() => Wumble.SetEmptyAnimation(Face, 0.15f);

    private void Rest()
    {
        FlyingParticles.Stop();
        engineAudioObject?.StopSound(EngineAudioFadeDuration);
        engineAudioObject = null;
    }

    /// <summary>At the egg that was hit last, otherwise ahead.</summary>
    private void Look(Skeleton skeleton)
    {
        if (Wumble.Bone is not { } look)
            return;
        var way = lookingAt.XY() - Node.WorldPosition.XY();
        if (way != default)
            look.Move = Vector2.Normalize(way) * new Vector2(LookReach, -LookReach); // drawings count downwards
    }
}
