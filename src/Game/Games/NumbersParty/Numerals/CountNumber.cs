/*
 * Runs the tappable numeral from its glide onto the screen to its burst. Initialize has to come
 * first, since it stores the resting place and makes the material that SetFill writes to; Reveal
 * then glides the numeral in. Each UpdateProgress animates the fill and ends in FinishFill, which
 * calls ActivateNumber once the target is full. From then on isActive decides what Click does: a
 * tap, or OnStep when the wait is over, bursts the numeral and switches its node off, while an
 * earlier tap only makes it giggle.
 */
using Activities.Scenery;
using Activities.Toolkit;

namespace Activities.NumbersParty;

/// <summary>
/// The big numeral of a part. It fills with a stripe for each Wumble that is caught; full, it wobbles and wants to be
/// tapped, and after a while it taps itself.
/// </summary>
public sealed class CountNumber : TouchButton
{
    private const float MoveDurationSeconds = 1;
    private const float ShadowFrom = 0.7f; // of the glide: by then the numeral stands before it
    private const float FillDurationSeconds = 0.42f;
    private const float ShakeDurationSeconds = 5;
    private const float FillSoundFadeDurationSeconds = 2;
    private const float PulsateStrengthMultiplier = 1.15f;
    private const int PulsateCycles = 4;
    private const float PulsateSeconds = 0.15f;
    private const float GiggleSeconds = 0.7f;
    private const float ScaleStrengthMultiplier = 0.1f;
    private const float ShakeAngle = 1.5f;
    private const float AmplitudeMin = 1.5f;
    private const float AmplitudeMax = 2.5f;
    private const float AutoClickThreshold = 4;
    private const float BurstParticlesScaleMultiplier = 2;
    private const float BurstZOffset = -0.25f;
    private const int MaxFillColors = 20;
    private const float BackgroundVolume = 0.5f; // the narrator speaks meanwhile
    private const float WhisperVolume = 0.2f; // right within the number's word

    // What the stripes' shader is told.
    private const string ColorCount = "_NumStripes";
    private const string StripeColors = "_StripeColors";
    private const string FillAmount = "_FillProgress";

    private static readonly Color burstColor = new(1, 235 / 255f, 4 / 255f);

    /// <summary>
    /// Slot i holds the loop of FillSounds[i]. PlayFillSounds sizes the array on first use.
    /// </summary>
    private AudioObject?[] currentPlayingSounds = [];
    private AudioObject? wobbleSound;
    private Material? fillMaterial;
    private Vector3 initialPosition;
    /// <summary>
    /// Follows the fill in mid-animation too, so a catch that comes during a fill goes on from
    /// there instead of jumping.
    /// </summary>
    private float currentFillProgress;
    /// <summary>
    /// Seconds spent full and untapped; OnStep adds to it only while isActive is set.
    /// </summary>
    private float activeTime;
    private bool isActive;
    private Tween moveTween;
    private Tween fillTween;
    private Tween giggle;

    public required NumberName NumberValue { get; init; }

    /// <summary>From the top stripe to the lowest.</summary>
    public required IReadOnlyList<Color> FillColors { get; init; }

    public required SpriteRenderer FillRenderer { get; init; }

    public required ShadowFollow Shadow { get; init; }

    /// <summary>How high each stripe reaches, from the lowest, in shares of the whole. Each has the same surface.</summary>
    public required IReadOnlyList<float> StripeTops { get; init; }

    /// <summary>How far away it begins to glide in.</summary>
    public float StartYDistance { get; init; } = 11;

    public Direction StartMoveDirection { get; init; } = Direction.Up; // from above it would cross the progress bar

    public IReadOnlyList<Curve> MovementCurves { get; init; } = [];

    public GenericSoundName BurstSound { get; init; } = GenericSoundName.Sparkles01;

    public ParticleTemplate? ExplosionParticles { get; init; } = PartyEffects.NumeralBurst;

    public ParticleTemplate? BurstParticles { get; init; } = PartyEffects.FillBurst;

    public IReadOnlyList<FillSound> FillSounds { get; init; } =
    [
        new(0, SoundClip.Find("sounds/NumbersParty/party-loop-1")), new(0.5f, SoundClip.Find("sounds/NumbersParty/party-loop-2")), new(0.9f, SoundClip.Find("sounds/NumbersParty/party-loop-3")),
    ];

    /// <summary>None here: the progress bar already plays it.</summary>
    public SoundClip? FillBopSound { get; init; }

    /// <summary>It is full, and wants to be tapped.</summary>
    public event Action<Node>? OnNumberActivated;

    /// <summary>Tapped before it was full.</summary>
    public event Action? OnClickedTooEarly;

    public int TargetNumber => (int)NumberValue;

    /// <summary>It is full and waits for a tap.</summary>
    public bool IsWaitingForTap => isActive;

    public override void ListPictures(PictureNeeds needs)
    {
        base.ListPictures(needs);
        ExplosionParticles?.Effect.ListPictures(needs);
        BurstParticles?.Effect.ListPictures(needs);
    }

    /// <summary>
    /// Offset from the resting place, chosen by the way it will move: with the default distance Up
    /// starts 11 units below, Down 11 above, and a sideways direction gives no offset.
    /// </summary>
    private float StartYPosition => StartMoveDirection switch
    {
        Direction.Up => -StartYDistance,
        Direction.Down => StartYDistance,
        _ => 0,
    };

    /// <summary>
    /// Call it once: a second call would take the shifted start for the resting place and add
    /// another click handler. The position is read before the node is moved, and the material is
    /// made before TryAnimateProgress, which writes to it at once.
    /// </summary>
    public void Initialize(Action onNumberClick, Action<Node>? onNumberActivated)
    {
        OnNumberActivated = onNumberActivated;
        initialPosition = Node.WorldPosition;
        Shadow.Init(Node, new(Vector3.One, HeightRange: 5));
        fillMaterial = FillRenderer.OwnMaterial("Stripes");
        OnClick += onNumberClick;
        Node.WorldPosition = initialPosition + new Vector3(0, StartYPosition, 0);
        Shadow.Node.Active = false;
        ApplyStripeColors(fillMaterial);
        TryAnimateProgress(0);
    }

    public void Reveal()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/NumbersParty/numeral-rise"), volume: BackgroundVolume);
        MoveNumber(initialPosition, MoveDurationSeconds, Ease.OutSine);
    }

    /// <summary>
    /// Expects the total caught so far, not just the newest: 2 of 5 gives a target of 0.4. The
    /// total must not pass TargetNumber, because SetFill looks up its stripes by this share.
    /// </summary>
    public void UpdateProgress(int itemsCaughtCount)
    {
        var target = (float)itemsCaughtCount / TargetNumber;
        TryAnimateProgress(target, FillDurationSeconds);
        Pulsate(PulsateStrengthMultiplier, PulsateCycles, PulsateSeconds);
        AudioController.TryPlaySound(FillBopSound, loop: true)?.UpdateSoundPitch(target, FillDurationSeconds);
    }

    /// <summary>Before it is full it is only tickled, and reminds of the guests.</summary>
    public override void Click()
    {
        if (!isActive)
        {
            Giggle();
            OnClickedTooEarly?.Invoke();
            return;
        }
        // Cleared first, so that OnStep can't tap it again and a further Click takes the giggling
        // path.
        isActive = false;
        AudioController.TryPlaySound(SoundClip.Find("sounds/NumbersParty/numeral-burst"));
        base.Click();
        // Hung two levels above the numeral, because the numeral's own node is switched off below.
        ParticlesPlayer.PlayParticlesSimple(ExplosionParticles, Node.WorldPosition, Node.Parent?.Parent);
        Shadow.DeactivateShadow();
        Node.Active = false;
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (!isActive)
            return;
        activeTime += Time.Delta;
        if (activeTime < AutoClickThreshold)
            return;
        // No finger went down here, so the sound of the press is played by hand.
        PlayPointerDownSound();
        Click();
    }

    /// <summary>
    /// The wobble and the fill sounds are loops and would not end by themselves. With the array
    /// emptied, PlayFillSounds makes new slots if the numeral is filled again.
    /// </summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        wobbleSound?.StopSound();
        wobbleSound = null;
        foreach (var sound in currentPlayingSounds)
            sound?.StopSound();
        currentPlayingSounds = [];
    }

    // The largest thing on the screen must not be dead to a finger.
    private void Giggle()
    {
        // Quick taps overlap; finishing the last punch first keeps the new one from starting at a
        // tilted angle.
        giggle.Complete();
        giggle = Node.PunchAngles(new(0, 0, 5), GiggleSeconds, 5).Play();
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Laugh"), volume: BackgroundVolume);
    }

    /// <summary>
    /// Glides from the present place, with a randomly picked curve added to X: a curve value of 0.5
    /// at amplitude 2 shifts it by 1 unit. A curve has to be 0 at its end, or the numeral comes to
    /// rest beside the target. Without curves the path is straight, and Z stays as it was.
    /// </summary>
    private void MoveNumber(Vector3 target, float duration, Ease ease)
    {
        var start = Node.WorldPosition;
        var curve = MovementCurves.Count == 0 ? null : Session.Random.Pick(MovementCurves);
        var amplitude = Session.Random.Range(AmplitudeMin, AmplitudeMax);
        moveTween.Stop();
        moveTween = Motion.Of(duration, ease, t =>
        {
            Node.WorldPosition = new(Maths.Lerp(start.X, target.X, t) + (curve?.At(t) ?? 0) * amplitude, Maths.Lerp(start.Y, target.Y, t), start.Z);
            Shadow.Node.Active = t > ShadowFrom;
        }, Node).Play();
    }

    /// <summary>
    /// Turns FillColors round, as the stripes are numbered from the lowest: with 5 colours, slot 0
    /// gets FillColors[4]. Both arrays have a fixed length of 20, and the count tells how many
    /// slots are in use. StripeTops needs at least that many entries.
    /// </summary>
    private void ApplyStripeColors(Material material)
    {
        var count = Math.Min(FillColors.Count, MaxFillColors);
        var stripeColors = new Vector4[MaxFillColors];
        for (var i = 0; i < count; i++)
            stripeColors[i] = FillColors[count - 1 - i].ToVector();
        material.Set(ColorCount, count);
        material.Set(StripeColors, stripeColors);
        var tops = new float[MaxFillColors];
        for (var i = 0; i < count; i++)
            tops[i] = StripeTops[i];
        material.Set("_StripeTops", tops);
    }

    /// <summary>Without a duration it is filled so far at once, and nobody hears it.</summary>
    private void TryAnimateProgress(float target, float duration = 0)
    {
        if (duration <= 0)
        {
            // A fill still under way would write over the value set here.
            fillTween.Stop();
            SetFill(target);
        }
        else
            Motion.Value(currentFillProgress, target, duration, Ease.InSine, SetFill, Node).Play(ref fillTween, () => FinishFill(target));
    }

    /// <summary>
    /// Turns a share of stripes into a height, since stripes differ in height. With 5 stripes, 0.5
    /// gives 2.5: two are full, and the height lies halfway between StripeTops[1] and
    /// StripeTops[2]. Progress above 1 by a whole stripe would read past the end of the list.
    /// </summary>
    private void SetFill(float progress)
    {
        currentFillProgress = progress;
        var stripes = progress * StripeTops.Count;
        // The small addition keeps a product such as 2.9999998 from counting as 2 full stripes.
        // The remainder can then fall just below 0, which is why it is clamped further down.
        var full = (int)(stripes + 1e-3f);
        var height = full == 0 ? 0 : StripeTops[full - 1];
        if (full < StripeTops.Count)
            height = Maths.Lerp(height, StripeTops[full], MathF.Max(stripes - full, 0));
        fillMaterial!.Set(FillAmount, height);
    }

    /// <summary>
    /// Judges by the target the animation was started with. The last catch divides a number by
    /// itself, which gives exactly 1, so it activates the numeral.
    /// </summary>
    private void FinishFill(float target)
    {
        ParticlesPlayer.PlayParticlesSimple(BurstParticles, Node.WorldPosition + new Vector3(0, 0, BurstZOffset), burstColor, BurstParticlesScaleMultiplier, Node.Parent);
        AudioController.TryPlayGenericSoundByName(BurstSound, volume: WhisperVolume);
        PlayFillSounds(target);
        if (target >= 1)
            ActivateNumber();
    }

    /// <summary>
    /// Loops pile up as the fill grows. The threshold itself is not enough: at 2 of 4 the loop for
    /// 0.5 stays silent, and it joins at 3 of 4. A loop that still plays is left alone; an empty
    /// slot or one that has stopped is started.
    /// </summary>
    private void PlayFillSounds(float progress)
    {
        if (currentPlayingSounds.Length < FillSounds.Count)
            currentPlayingSounds = new AudioObject?[FillSounds.Count];
        for (var i = 0; i < FillSounds.Count; i++)
        {
            if (progress > FillSounds[i].FillThreshold && currentPlayingSounds[i] is not { IsPlaying: true })
                currentPlayingSounds[i] = AudioController.TryPlaySound(FillSounds[i].FillClip, loop: true, fadeInTime: FillSoundFadeDurationSeconds);
        }
    }

    private void ActivateNumber()
    {
        isActive = true;
        // The shake turns the same angles, so a giggle must be over before it begins.
        giggle.Complete();
        ShakeNumber(ShakeDurationSeconds, Ease.OutSine);
        wobbleSound = AudioController.TryPlaySound(SoundClip.Find("sounds/NumbersParty/wobble"), loop: true, volume: BackgroundVolume);
        OnNumberActivated?.Invoke(Node);
    }

    private void ShakeNumber(float duration, Ease ease)
    {
        // A pulse from the last catch may still be scaling the node; without this reset the
        // endless shake would start from a wrong size.
        CancelScaleTween();
        Node.Scale = InitScale;
        Node.ShakeAngles(new(0, 0, ShakeAngle), duration, ease: ease).Loop();
        Node.ShakeScale(new(ScaleStrengthMultiplier), duration, ease: ease).Loop();
    }
}
