namespace Activities.RozivedArad;

/// <summary>The big egg at a letter's end: five taps open it, and its prize says the letter's word.</summary>
public sealed class RozivedAradBossEgg : RozivedAradEggBase
{
    private const int MaxClicksToHatch = 5;
    private const int Order = 12;
    private const float Size = 1.75f;
    private const float EggCenteringDuration = 1;
    private const float LetterAnnouncingDelay = 0.5f;
    private const float WordLikeNarrationDelay = 0.25f;
    private const float LetterWordAnnouncementDelay = 0.15f;
    private const float AfterNarratorDelay = 1;
    private const float EggHatchScaleDownDuration = 0.1f;
    private const float EggDisappearDuration = 0.25f;
    private const float RibbonFadeDuration = 0.5f;
    private const float RibbonFadeStartDelay = 0.3f;
    private const float RibbonFlyUpOffsetY = 0.75f;
    private const float RibbonFlyUpDuration = 0.8f;

    private static readonly Color cream = Color.Hex("#FFF6E6");
    private static readonly Vector3 ribbonPlace = new(0, 1.36f, 0);
    private static readonly DrawingName[] cracks = [Art.Games.RozivedArad.Crack1, Art.Games.RozivedArad.Crack2, Art.Games.RozivedArad.Crack3, Art.Games.RozivedArad.Crack4];

    private RozivedAradLevelData level = RozivedAradLevelDataset.Levels[0];
    private Action? onFirstEggClick;
    private int clickCount;
    private Tween centering;
    private Tween squash;
    private Tween ribbonFlight;

    public required SpriteRenderer Crack { get; init; }

    public required SpriteRenderer Ribbon { get; init; }

    public required HatchedPrize Prize { get; init; }

    /// <summary>Between the letter's sound and its word: "t", "as in", "tiger".</summary>
    public SoundClip? WordLikeAudioClip { get; init; }

    /// <summary>The prize was admired, and the level is over.</summary>
    public Action? OnEggCompleted { get; set; }

    public Vector3 EggCenteredPosition { get; set; }

    public bool CanBeClicked => clickCount < MaxClicksToHatch;

    public static IEnumerable<Sprite> Pictures => [.. cracks.Select(crack => (Sprite)crack), .. RozivedAradBigEggLook.All.SelectMany(look => (Sprite[])[look.Egg, look.Ribbon])];

    public static RozivedAradBossEgg Add(Node scene, SoundClip? wordLike)
    {
        var node = scene.Add("BossEgg");
        node.Active = false;
        var body = EggBody.Add(node, Size, Order);
        return node.Add(new RozivedAradBossEgg
        {
            Body = body,
            Crack = body.Shape.Add("Crack").Add(new SpriteRenderer { Order = Order }),
            Ribbon = body.Shape.Add("Ribbon").Add(new SpriteRenderer { Order = Order }),
            Prize = HatchedPrize.Add(node, Size, Order),
            WordLikeAudioClip = wordLike,
        });
    }

    /// <param name="completedBefore">An egg that was won before wears no ribbon.</param>
    public void StartFlyIn(RozivedAradLevelData level, bool completedBefore, Action onFirstClick)
    {
        (this.level, onFirstEggClick, clickCount) = (level, onFirstClick, 0);
        var look = new RozivedAradBigEggLook(level.EggColor);
        Node.Scale = Vector3.One;
        StopGlowing();
        Prize.Node.Active = false;
        Crack.Node.Active = false;
        Body.Shape.Active = true;
        Body.Shape.Scale = new(Size, Size, 1);
        Body.Shell.Sprite = look.Egg;
        Body.Letter.Write(level.Letter, cream);
        Ribbon.Sprite = Session.Get<Drawings>().Part(look.Ribbon, "ribbon");
        Ribbon.Node.Active = !completedBefore;
        Ribbon.Node.Position = ribbonPlace;
        Ribbon.Node.Scale = new(0.65f);
        Ribbon.Alpha = 1;
        StartFloating();
    }

    public void CenterTheEggPosition()
    {
        if (!centering.IsRunning)
            centering = Node.MoveWorldTo(EggCenteredPosition, EggCenteringDuration, Ease.InOutSine).Play();
    }

    public override void TryStoppingEggFloating()
    {
        base.TryStoppingEggFloating();
        CenterTheEggPosition();
    }

    public override void OnLaserHit()
    {
        Glow();
        Motion.Together(
            Ribbon.Node.MoveYTo(ribbonPlace.Y + RibbonFlyUpOffsetY, RibbonFlyUpDuration, Ease.OutSine),
            Motion.Sequence(Motion.Pause(RibbonFadeStartDelay), Ribbon.FadeTo(0, RibbonFadeDuration, Ease.OutSine))).Play(ref ribbonFlight);
        Break();
    }

    protected override void OnPointerClick()
    {
        if (!CanBeClicked)
            return;
        if (clickCount == 0)
            TryStoppingEggFloating();
        clickCount++;
        if (clickCount == 1)
            onFirstEggClick?.Invoke();
        else
            Break();
    }

    // Whatever is said about this egg and its prize ends with it.
    protected override void OnDisabled()
    {
        base.TryStoppingEggFloating();
        centering.Stop();
        squash.Stop();
        ribbonFlight.Stop();
        NarrationRequests.StopCurrentVoiceOver();
        NarrationRequests.StopCurrentNarration();
    }

    private void Break()
    {
        if (Prize.Node.Active)
            return; // quick fingers were faster than the beam
        if (clickCount >= MaxClicksToHatch)
        {
            Run(Hatch());
            return;
        }
        AudioController.TryPlaySound(SoundClip.Find(clickCount == 1 ? "sounds/RozivedArad/CrackSound" : $"sounds/RozivedArad/CrackSound-{clickCount}"));
        Crack.Sprite = cracks[clickCount - 1];
        Crack.Node.Active = true;
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, HitPoint);
        Jump();
        NarrationRequests.AnnounceLetterPhonetics(level.Letter, withDelay: true, LetterAnnouncingDelay, RandomPitch());
    }

    private void Jump()
    {
        var shape = Body.Shape;
        shape.Scale = new(Size, Size, 1);
        shape.Y = 0;
        Motion.Sequence(
            shape.ScaleTo(new Vector3(1.1f * Size, 0.9f * Size, 1), 0.07f, Ease.OutSine),
            Motion.Together(shape.ScaleTo(new Vector3(0.95f * Size, 1.06f * Size, 1), 0.13f, Ease.OutSine), shape.MoveYTo(0.4f, 0.13f, Ease.OutSine)),
            Motion.Call(() => AudioController.TryPlaySound(SoundClip.Find("sounds/RozivedArad/JumpSound"))),
            Motion.Together(shape.ScaleTo(new Vector3(Size, Size, 1), 0.16f, Ease.InSine), shape.MoveYTo(0, 0.16f, Ease.InSine))).Play(ref squash);
    }

    private IEnumerator<Wait?> Hatch()
    {
        Prize.Node.Active = true;
        Prize.Hide();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.PopSparcles);
        AudioController.TryPlaySound(SoundClip.Find("sounds/RozivedArad/OpenSound"));
        Body.Shape.ScaleTo(new Vector3(0.8f * Size, 0.8f * Size, 1), EggHatchScaleDownDuration, Ease.InBack).Play(ref squash);
        yield return Yielder.WaitForSeconds(EggHatchScaleDownDuration);
        Body.Shape.Active = false;
        Prize.PopOut(level);
        NarrationRequests.StopCurrentVoiceOver();
        NarrationRequests.StopCurrentNarration();
        yield return Wait.Call(done => NarrationRequests.AnnounceLetterPhonetics(level.Letter, withDelay: true, LetterAnnouncingDelay, onComplete: done));
        yield return Wait.Call(done => NarrationRequests.RequestDelayedNarration(WordLikeAudioClip, forcePlay: false, WordLikeNarrationDelay, done));
        Prize.PulseText();
        yield return Wait.Call(done => NarrationRequests.AnnounceLetterPhoneticsWord(level.Letter, withDelay: true, LetterWordAnnouncementDelay, done));
        yield return Yielder.WaitForSeconds(AfterNarratorDelay);
        Node.ScaleTo(0, EggDisappearDuration, Ease.OutSine).Play();
        yield return Yielder.WaitForSeconds(EggDisappearDuration);
        Node.Active = false;
        OnEggCompleted?.Invoke();
    }
}
