/*
 * Runs the end of a letter: an egg hovers, lands at the first tap, cracks further with more taps
 * and gives way to its prize. Init hands over the sound and the closing callback, and StartFlyIn
 * puts the same egg back to its beginning for another letter. Taps and the beam both lead to
 * Break, which shows the crack for the current clickCount or starts Hatch. Hatch is a routine that
 * shows the prize, lets the narration play in turn, then switches the node off and reports the
 * end.
 */
namespace Activities.RozivedArad;

/// <summary>The big egg at a letter's end: five taps open it, and its prize says the letter's word.</summary>
public sealed class RozivedAradBossEgg : RozivedAradEggBase
{
    public const float Size = 2;

    /// <summary>How far below its middle it stands on the ground.</summary>
    public const float Foot = 2.8f;

    private const int MaxClicksToHatch = 5;
    private const int Order = 12;
    private const float EggCenteringDuration = 1;
    private const float LandingSeconds = 0.45f;
    private const float LetterAnnouncingDelay = 0.5f;
    private const float WordLikeNarrationDelay = 0.25f;
    private const float LetterWordAnnouncementDelay = 0.15f;
    private const float AfterNarratorDelay = 1;
    private const float EggHatchScaleDownDuration = 0.1f;
    private const float EggScaleDownFinalValue = 0.5f;
    private const float EggDisappearDuration = 0.25f;
    private const float RibbonFadeDuration = 0.5f;
    private const float RibbonFadeStartDelay = 0.3f;
    private const float RibbonFlyUpDuration = 0.8f;
    private const float RibbonTurn = 25;

    private const float ScratchSeconds = 1.7f;
    private const float MoreLight = 0.13f; // with each crack

    /// <summary>It floats over the middle until it is touched, then it stands on the meadow.</summary>
    private static readonly Vector3 eggCenteredPosition = new(0, 0.4f, 0);
    private static readonly Vector3 standingPlace = new(0, -0.26f, 0);

    private static readonly Vector3 ribbonStartPos = new(0, 1.36f, 0);
    private static readonly Vector3 ribbonAside = new(-1.6f, 1.15f, 0); // above is the progress bar
    /// <summary>
    /// One crack for each tap before the last: taps 1 to 4 use indexes 0 to 3, and the fifth
    /// hatches. A larger MaxClicksToHatch needs more pictures here and more numbered crack sounds.
    /// </summary>
    private static readonly DrawingName[] cracks = [Art.Games.RozivedArad.Crack1, Art.Games.RozivedArad.Crack2, Art.Games.RozivedArad.Crack3, Art.Games.RozivedArad.Crack4];

    private RozivedAradGameplaySettings settings = null!;
    private SoundClip? wordLikeAudioClip;
    private Action onEggCompleted = null!;
    private Action? onFirstEggClick;
    private int clickCount;
    /// <summary>
    /// Holds the flight to the middle as well as the landing, which takes its place at the first
    /// tap.
    /// </summary>
    private Tween centeringTween;
    /// <summary>
    /// Shared by the jump, the scratching wobble and the shrinking at the end, as they all move the
    /// same shape. Scratch looks at it to keep out of a running jump.
    /// </summary>
    private Tween squash;
    private Tween ribbonFlight;
    private Routine? scratching;

    public required SpriteRenderer Crack { get; init; }

    public required SpriteRenderer RibbonSpriteRenderer { get; init; }

    public required HatchedPrize Prize { get; init; }

    /// <summary>On the meadow, once it stands there.</summary>
    public required Node Shadow { get; init; }

    public Action? Cracked { get; set; }

    public Action? Hatched { get; set; }

    private Node Wings => Body.Shape.Part("Wings");

    public bool CanBeClicked => clickCount < MaxClicksToHatch;

    public static IEnumerable<Sprite> Pictures =>
    [
        .. cracks.Select(crack => (Sprite)crack),
        .. RozivedAradScrollMenuItemStyleDataset.ScrollMenuItemThemeDataList.SelectMany(style => (Sprite[])[style.EggSprite, style.RibbonSprite]),
    ];

    public static RozivedAradBossEgg Add(Node scene)
    {
        // Crack and ribbon hang on the shape, so they jump, shrink and vanish with it. Prize and
        // shadow hang on the node and stay when Hatch switches the shape off.
        var node = scene.Add("BossEgg");
        node.Active = false;
        var shadow = node.Add("Shadow", new(0, -Foot, 0));
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Order = Order, Size = new(4.6f, 0.7f) });
        var body = EggBody.Add(node, Size, Order);
        body.Glow.Order = HatchedPrize.LightOrder;
        return node.Add(new RozivedAradBossEgg
        {
            Body = body,
            Crack = body.Shape.Add("Crack").Add(new SpriteRenderer { Order = Order }),
            RibbonSpriteRenderer = body.Shape.Add("Ribbon").Add(new SpriteRenderer { Order = Order }),
            Prize = HatchedPrize.Add(node, Order),
            Shadow = shadow,
        });
    }

    /// <param name="onEggComplete">The prize was admired, and the level is over.</param>
    public void Init(SoundClip? wordLikeAudioClip, Action onEggComplete) => (this.wordLikeAudioClip, onEggCompleted) = (wordLikeAudioClip, onEggComplete);

    /// <summary>
    /// Undoes what the last hatching left behind: the node shrunk to 0, the shape hidden and half
    /// as large, the wings folded, the ribbon turned and faded. Anything new that Hatch or the
    /// landing changes must be put back here, too.
    /// </summary>
    public void StartFlyIn(RozivedAradGameplaySettings settings, Action onClick)
    {
        (this.settings, onFirstEggClick, clickCount) = (settings, onClick, 0);
        Node.Scale = Vector3.One;
        SetDefaultEggShell();
        SetEggShellLook(settings.BossEggShellSprite);
        SetEggLetter(settings.Letter, settings.BossEggLetterColor);
        Prize.Node.Active = Shadow.Active = false;
        Crack.Node.Active = false;
        Body.Shape.Active = true;
        Wings.Scale = Vector3.One;
        Body.Shape.Scale = new(Size, Size, 1);
        RibbonSpriteRenderer.Sprite = settings.BossEggRibbonSprite is { } ribbon ? Session.Get<Drawings>().Part(ribbon, "ribbon") : null;
        RibbonSpriteRenderer.Node.Position = ribbonStartPos;
        RibbonSpriteRenderer.Node.Angle = 0;
        RibbonSpriteRenderer.Node.Scale = new(0.65f);
        RibbonSpriteRenderer.Alpha = 1;
        StartFloating();
    }

    public void CenterTheEggPosition()
    {
        // Only an untouched egg goes to the middle. After the first tap the same tween field
        // belongs to the landing, which must not be overridden.
        if (clickCount == 0 && !centeringTween.IsRunning)
            centeringTween = Node.MoveWorldTo(eggCenteredPosition, EggCenteringDuration, Ease.InOutSine).Play();
    }

    /// <summary>
    /// Besides ending the bobbing, this lands the egg. The part holder may have been stopped
    /// anywhere in its swing, so it glides back to 0 while the node moves to the meadow and the
    /// shadow grows beneath it.
    /// </summary>
    public override void TryStoppingEggFloating()
    {
        base.TryStoppingEggFloating();
        Shadow.Active = true;
        Shadow.Scale = new(0.3f);
        Motion.Together(
            Node.MoveWorldTo(standingPlace, LandingSeconds, Ease.InOutSine),
            Body.EggPartHolder.MoveYTo(0, LandingSeconds, Ease.InOutSine),
            Wings.ScaleTo(0, LandingSeconds, Ease.InBack),
            Shadow.ScaleTo(1, LandingSeconds, Ease.InSine)).Play(ref centeringTween);
        scratching = Run(Scratch());
    }

    /// <summary>
    /// Needs at least one tap before it, since Break picks the crack at clickCount - 1. If further
    /// taps came before the beam, the crack they have reached is shown again.
    /// </summary>
    public override void OnLaserHit()
    {
        EnableGlowSkin();
        Motion.Together(
            RibbonSpriteRenderer.Node.MoveTo(ribbonAside, RibbonFlyUpDuration, Ease.OutSine),
            RibbonSpriteRenderer.Node.TurnTo(RibbonTurn, RibbonFlyUpDuration, Ease.OutSine),
            Motion.Sequence(Motion.Pause(RibbonFadeStartDelay), RibbonSpriteRenderer.FadeTo(0, RibbonFadeDuration, Ease.OutSine))).Play(ref ribbonFlight);
        Break();
    }

    protected override void OnPointerClick()
    {
        if (!CanBeClicked)
            return;
        // Must come before the count goes up, so that landing and scratching begin just once for
        // each letter.
        if (clickCount == 0)
            TryStoppingEggFloating();
        clickCount++;
        // The first tap only calls the callback and cracks nothing; its crack comes with
        // OnLaserHit. Later taps break the shell at once.
        if (clickCount == 1)
            onFirstEggClick?.Invoke();
        else
            Break();
    }

    // Whatever is said about this egg and its prize ends with it.
    protected override void OnDisabled()
    {
        // The base version is called on purpose: the override here would start the landing and the
        // scratching on an egg that is going away.
        base.TryStoppingEggFloating();
        centeringTween.Stop();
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
        // The first sound has no number, the next ones are CrackSound-2 to CrackSound-4.
        AudioController.TryPlaySound(SoundClip.Find(clickCount == 1 ? "sounds/RozivedArad/CrackSound" : $"sounds/RozivedArad/CrackSound-{clickCount}"));
        Crack.Sprite = cracks[clickCount - 1];
        Crack.Node.Active = true;
        // The glow grows from 0.88 at the first crack to 1.27 at the fourth.
        Body.Glow.Node.ScaleTo(0.75f + MoreLight * clickCount, 0.2f, Ease.OutBack).Play();
        Cracked?.Invoke();
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, HitPoint);
        Jump();
        NarrationRequests.AnnounceLetterPhonetics(settings.Letter, withDelay: true, LetterAnnouncingDelay, RandomPitch());
    }

    private void Jump()
    {
        var shape = Body.Shape;
        // A quick tap can cut off the jump before it, so each one starts from full size and from
        // the ground. Otherwise the egg would set off squashed or in the air.
        shape.Scale = new(Size, Size, 1);
        shape.Y = 0;
        // Flattened to 2.2 by 1.8, stretched to 1.9 by 2.12 while rising 0.4, then back to 2 by 2:
        // 0.36 seconds in all.
        Motion.Sequence(
            shape.ScaleTo(new Vector3(1.1f * Size, 0.9f * Size, 1), 0.07f, Ease.OutSine),
            Motion.Together(shape.ScaleTo(new Vector3(0.95f * Size, 1.06f * Size, 1), 0.13f, Ease.OutSine), shape.MoveYTo(0.4f, 0.13f, Ease.OutSine)),
            Motion.Call(() => AudioController.TryPlaySound(SoundClip.Find("sounds/RozivedArad/JumpSound"))),
            Motion.Together(shape.ScaleTo(new Vector3(Size, Size, 1), 0.16f, Ease.InSine), shape.MoveYTo(0, 0.16f, Ease.InSine))).Play(ref squash);
    }

    /// <summary>Somebody wants to come out.</summary>
    private IEnumerator<Wait?> Scratch()
    {
        while (true)
        {
            yield return Wait.Seconds(ScratchSeconds);
            // Skipping leads back to the wait, so a busy moment costs a whole 1.7 seconds and not
            // just a frame. The loop has no end of its own; Hatch stops it.
            if (squash.IsRunning || NarratorPlayer.IsAnyoneSpeaking)
                continue;
            AudioController.TryPlaySound(SoundClip.Find("sounds/RozivedArad/ScratchSound"), pitch: Session.Random.Range(0.9f, 1.15f));
            Body.Shape.PunchAngles(new(0, 0, 3), 0.5f, 12).Play(ref squash);
        }
    }

    private IEnumerator<Wait?> Hatch()
    {
        // An active prize is also the sign for Break that hatching has begun, so a late beam
        // changes nothing.
        Prize.Node.Active = true;
        Prize.Hide();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.PopSparcles);
        AudioController.TryPlaySound(SoundClip.Find("sounds/RozivedArad/OpenSound"));
        // Shrinking about the middle would lift the egg off the ground. At half size its foot is
        // only 1.4 below the middle, so the shape sinks by 2.8 * 0.5 = 1.4 to stay standing.
        Motion.Together(
            Body.Shape.ScaleTo(EggScaleDownFinalValue * Size, EggHatchScaleDownDuration, Ease.InBack),
            Body.Shape.MoveYTo(-Foot * (1 - EggScaleDownFinalValue), EggHatchScaleDownDuration, Ease.InBack)).Play(ref squash);
        yield return Wait.Seconds(EggHatchScaleDownDuration);
        Body.Shape.Active = false;
        scratching?.Stop();
        // The prize is given the scale at which the shell vanished, 0.5 * 2 = 1, so that it can
        // take over from there.
        Prize.PopOut(settings, EggScaleDownFinalValue * Size);
        Hatched?.Invoke();
        // The letter's sound from the last crack may still be playing and would run into the
        // prize's own narration.
        NarrationRequests.StopCurrentVoiceOver();
        NarrationRequests.StopCurrentNarration();
        // Each step waits for the narration to call done: first the letter's sound, then the clip
        // given to Init, then the letter's word. The level ends only after the last of them.
        yield return Wait.Call(done => NarrationRequests.AnnounceLetterPhonetics(settings.Letter, withDelay: true, LetterAnnouncingDelay, onComplete: done));
        yield return Wait.Call(done => NarrationRequests.RequestDelayedNarration(wordLikeAudioClip, forcePlay: false, WordLikeNarrationDelay, done));
        Prize.Words.Pulse();
        yield return Wait.Call(done => NarrationRequests.AnnounceLetterPhoneticsWord(settings.Letter, withDelay: true, LetterWordAnnouncementDelay, done));
        yield return Wait.Seconds(AfterNarratorDelay);
        Node.ScaleTo(0, EggDisappearDuration, Ease.OutSine).Play();
        yield return Wait.Seconds(EggDisappearDuration);
        // The node goes off before the callback, so OnDisabled cannot silence or stop what the
        // callback starts.
        Node.Active = false;
        onEggCompleted();
    }
}
