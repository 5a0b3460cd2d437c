/*
 * Shows a number from 0 to 99 with digit sprites under one node, which is moved, scaled and shaken
 * as a whole. The two callers' methods, for the wanted count and for the running count, set a
 * resting place and size and then go through ShowNumber, which picks the sprites and lets the
 * number either drop in or grow where it is. That choice rests on lastShownNumber and isHidden.
 * Initialize has to come first, as it records the home of the running count. OnStep takes the
 * number away after a pause if it was shown with autoHide.
 */
namespace Activities.CountingBites;

/// <summary>The big number that counts along: it grows and wobbles more with every bite, and bursts at the end.</summary>
public sealed class PoppingNumbers : Component, IUsesPictures
{
    private const float IdleTimeMax = 1.75f;
    private const float ScaleUpAnimDurationMin = 0.6f;
    private const float ScaleUpAnimDurationMax = 1.2f;
    private const float ShakeFrequencyMin = 10;
    private const float ShakeFrequencyMax = 50;
    private const float ShakeRotationMultiplierMin = 1.1f;
    private const float ShakeRotationMultiplierMax = 8;
    private const float DropHeight = 1.35f;
    private const float LandingFoot = -1.2f;
    private const float LandingShare = 0.7f; // of the fall, until it first touches the ground
    private const float MaxScale = 2;
    private const float PopDelay = 0.4f; // it swells before it bursts
    private const int MaxSupportedNumber = 99;
    /// <summary>
    /// A float, so that the division in CurrentStepFrac keeps its fraction. From 10 on the
    /// movements no longer get stronger.
    /// </summary>
    private const float ScaleUpAnimSteps = 10;

    private bool isAutoHideEnabled;
    /// <summary>
    /// Becomes true as soon as the number starts to leave, not when it is gone, so that a number
    /// arriving meanwhile drops in afresh.
    /// </summary>
    private bool isHidden = true;
    /// <summary>
    /// Decides whether a new number is a repeat, a step up or a step down, and sets the strength of
    /// the movements.
    /// </summary>
    private int lastShownNumber;
    private float currentIdleTime;
    private Vector3 initPos;
    /// <summary>
    /// Where the number comes to rest: the showcase for the wanted count, initPos for the running
    /// one.
    /// </summary>
    private Vector3 animationReadyPosition;
    private float animationReadyScale = 1;
    /// <summary>
    /// The one handle for all movements of the number; CanAutoHide and ResetNumberScale rely on it.
    /// </summary>
    private Tween animationSequence;

    /// <summary>Where the wanted count is shown, and how large. Beside the count of what was eaten it would look like counting down.</summary>
    public required Node TargetNumberShowcasePosition { get; init; }

    /// <summary>Moved, scaled and turned.</summary>
    public required Node ScaleParentTransform { get; init; }

    public required SpriteRenderer SingleDigitSpriteRenderer { get; init; }

    public required TwoDigitNumberSprites TwoDigitNumberSprites { get; init; }

    /// <summary>From 0 to 9.</summary>
    public required IReadOnlyList<Sprite> SingleDigitSprites { get; init; }

    public ParticleTemplate ExplosionParticles { get; init; } = Effects.Stars with
    {
        Effect = Effects.Stars.Effect with { Sprites = [Art.Particles.StarShaded], Burst = 26, Size = (0.3f, 0.75f), Shape = EmitterShape.Circle, EmitterSize = new(0.8f, 0.8f), FliesApart = true },
    };

    public ParticleTemplate DropParticles { get; init; } = Effects.Dust with { Order = 59 }; // behind the digits

    /// <summary>How far the counting has come, from 0 to 1; every movement grows with it.</summary>
    private float CurrentStepFrac => Math.Clamp(lastShownNumber / ScaleUpAnimSteps, 0, 1);

    /// <summary>
    /// With 5 as the last number the share is 0.5, which gives 0.9 seconds here, a turn of 4.55 and
    /// a shake frequency of 30.
    /// </summary>
    private float CurrentAnimScaleDurationStep => Maths.Lerp(ScaleUpAnimDurationMin, ScaleUpAnimDurationMax, CurrentStepFrac);

    private float CurrentAnimRotationStep => Maths.Lerp(ShakeRotationMultiplierMin, ShakeRotationMultiplierMax, CurrentStepFrac);

    private float CurrentAnimShakeStep => Maths.Lerp(ShakeFrequencyMin, ShakeFrequencyMax, CurrentStepFrac);

    private bool CanAutoHide => isAutoHideEnabled && !isHidden && !animationSequence.IsRunning;

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var digit in SingleDigitSprites)
            needs.Add(digit);
        ExplosionParticles.Effect.ListPictures(needs);
        DropParticles.Effect.ListPictures(needs);
    }

    public void Initialize()
    {
        ScaleParentTransform.Scale = Vector3.Zero;
        // Read before any animation moves the node, or the running count would come to rest in the
        // wrong place.
        initPos = ScaleParentTransform.WorldPosition;
        lastShownNumber = 0;
        isHidden = true;
    }

    /// <summary>Shows how many are wanted, and stays.</summary>
    public void HintCurrentIngredientsCount(int count)
    {
        // Forgets the last number, so that the same count as before is not turned away as a
        // repeat.
        lastShownNumber = 0;
        animationReadyPosition = TargetNumberShowcasePosition.WorldPosition;
        animationReadyScale = TargetNumberShowcasePosition.Scale.X;
        ShowNumber(count, autoHide: false);
    }

    /// <summary>Shows how many were found, and goes after a while.</summary>
    public void ShowNumberIncrementAnim(int count)
    {
        // After a hint of 3, a first bite is a step down from 3 to 1 and so drops in at the home
        // place; the second bite then grows there.
        animationReadyPosition = initPos;
        animationReadyScale = 1;
        ShowNumber(count, autoHide: true);
    }

    public void PopCurrentNumber()
    {
        // Also when it is already on its way out: the burst belongs to the last bite.
        if (ScaleParentTransform.Scale.X > 0)
            AnimateNumberPop();
    }

    public void ShowNumber(int input, bool autoHide)
    {
        // A repeat ends here and leaves picture, animation and autoHide as they were. Straight
        // after Initialize that holds for 0 too.
        if (!IsNumberValid(input, out var number))
            return;
        isAutoHideEnabled = autoHide;
        if (number < lastShownNumber)
            ResetNumberScale();
        if (number > 9)
            ShowTwoDigitNumber(number);
        else
            ShowSingleDigitNumber(number);
        // Has to run before lastShownNumber changes, since it compares the two. The strength
        // therefore comes from the number before: going from 4 to 5, it grows to 1.4.
        AnimateNumberIncrement(number);
        lastShownNumber = number;
    }

    /// <returns>False when that number is shown already.</returns>
    public bool IsNumberValid(int input, out int number)
    {
        if (input < 0)
            Log.Error($"Number {input} is negative! Using zero instead.");
        else if (input > MaxSupportedNumber)
            Log.Error($"Number {input} is out of range! Using max number instead.");
        // Clamped before the comparison, so 120 counts as 99 and is a repeat if 99 is shown. The
        // error is only logged, and the clamped number can still be shown.
        number = Math.Clamp(input, 0, MaxSupportedNumber);
        return number != lastShownNumber;
    }

    protected override void OnStep()
    {
        // The idle time does not run while an animation plays, nor for a wanted count, which is
        // shown without autoHide.
        if (!CanAutoHide)
            return;
        currentIdleTime += Time.Delta;
        if (currentIdleTime >= IdleTimeMax)
            AnimateNumberShrink();
    }

    private void ResetNumberScale()
    {
        // Stops the old movement first, or it would go on changing the scale that is set next.
        animationSequence.Stop();
        ScaleParentTransform.Scale = Vector3.One;
    }

    private void ShowSingleDigitNumber(int number)
    {
        SingleDigitSpriteRenderer.Node.Active = true;
        TwoDigitNumberSprites.SetActive(false);
        SingleDigitSpriteRenderer.Sprite = SingleDigitSprites[number];
    }

    private void ShowTwoDigitNumber(int number)
    {
        SingleDigitSpriteRenderer.Node.Active = false;
        TwoDigitNumberSprites.SetActive(true);
        // 42 gives 4 by division and 2 as the remainder.
        TwoDigitNumberSprites.FirstDigit.Sprite = SingleDigitSprites[number / 10];
        TwoDigitNumberSprites.SecondDigit.Sprite = SingleDigitSprites[number % 10];
    }

    private void AnimateNumberIncrement(int target)
    {
        // A smaller number starts a new count, and a hidden one has nothing to grow from: both
        // drop in. The rest grow in place.
        if (target < lastShownNumber || isHidden)
            AnimateNumberAppear();
        else
            AnimateNumberExpand();
        isHidden = false;
    }

    private void AnimateNumberAppear()
    {
        var duration = CurrentAnimScaleDurationStep;
        // The height of the fall follows the resting size: 1.35 for the running count, 0.81 for a
        // wanted one at scale 0.6.
        ScaleParentTransform.WorldPosition = animationReadyPosition + new Vector3(0, DropHeight * animationReadyScale, 0);
        ScaleParentTransform.Scale = Vector3.Zero;
        ScaleParentTransform.Angle = 0;
        Play(Motion.Together(
            ScaleParentTransform.MoveWorldTo(animationReadyPosition, duration, Ease.OutBounce),
            ScaleParentTransform.ScaleTo(animationReadyScale, duration, Ease.OutBack),
            Motion.Sequence(Motion.Pause(LandingShare * duration), Motion.Call(() => Burst(DropParticles, LandingFoot * animationReadyScale)))));
        AudioController.TryPlaySound(SoundClip.Find("sounds/CountingBites/number-drop"));
    }

    private void AnimateNumberExpand()
    {
        // Place and angle are set outright, because an interrupted drop or shake may have left
        // them halfway.
        ScaleParentTransform.WorldPosition = animationReadyPosition;
        ScaleParentTransform.Angle = 0;
        Play(Motion.Together(
            ScaleParentTransform.ScaleTo(1 + CurrentStepFrac, CurrentAnimScaleDurationStep, Ease.OutBack),
            ScaleParentTransform.ShakeAngles(new(0, 0, CurrentAnimRotationStep), CurrentAnimScaleDurationStep, CurrentAnimShakeStep)));
    }

    private void AnimateNumberShrink()
    {
        // Cleared for the next number. Setting isHidden also makes CanAutoHide false, so OnStep
        // does not start the shrinking twice.
        currentIdleTime = 0;
        isHidden = true;
        // Goes in two stages: back to normal size first, and from there to nothing once that is
        // done.
        Play(ScaleParentTransform.ScaleTo(1, CurrentAnimScaleDurationStep, Ease.OutQuad), AnimateNumberDisappear);
    }

    private void AnimateNumberDisappear() => Play(ScaleParentTransform.ScaleTo(0, CurrentAnimScaleDurationStep, Ease.InBack));

    private void AnimateNumberPop()
    {
        // Set before the swelling starts, which keeps OnStep from shrinking the number meanwhile.
        isHidden = true;
        Play(Motion.Sequence(
            Motion.Together(
                ScaleParentTransform.ShakeAngles(new(0, 0, CurrentAnimRotationStep), PopDelay, CurrentAnimShakeStep, fades: false, Ease.OutBack),
                ScaleParentTransform.ScaleTo(MaxScale, PopDelay, Ease.InBack)),
            Motion.Call(Disappear)));
    }

    private void Disappear()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/CountingBites/number-pop"));
        Burst(ExplosionParticles);
        // Besides hiding the digits, a scale of 0 makes a further PopCurrentNumber do nothing.
        ScaleParentTransform.Scale = Vector3.Zero;
    }

    private void Play(Motion motion, Action? onDone = null)
    {
        // Every animation passes through here, so the handle stands for the one started last.
        motion.Play(ref animationSequence, onDone);
    }

    /// <summary>
    /// The offset is added in world units, so a caller has to scale it to the number's size itself,
    /// as the landing dust does.
    /// </summary>
    private void Burst(ParticleTemplate particles, float y = 0) => ParticlesPlayer.PlayParticlesSimple(particles, ScaleParentTransform.WorldPosition + new Vector3(0, y, 0));
}
