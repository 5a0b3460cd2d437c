/*
 * Rings and swings an alarm by looping four motions, for bell, clapper, the node itself and the
 * light, beside a looped sound. OnCreated finds the parts and records their resting pose, so it
 * has to run before PlayAnimation or StopAnimation, which both read it. StopAnimation is reached
 * by a click, by disabling or by a caller; it puts the pose back and raises OnAnimationCompleted
 * if the alarm was playing.
 */
namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Bell and clapper swing against each other, and ring, until somebody comes. It sits on the parts of the bell's drawing.</summary>
public sealed class AlarmAnimation : Component, IPlayerAnimation
{
    private const float BellRotationDuration = 0.08f;
    private const float BellRotationAngle = 10;
    private const float ClapperRotationDuration = 0.08f;
    private const float ClapperRotationAngle = -15;
    private const float ParentScaleDuration = 0.18f;
    private const float BlinkDuration = 0.25f;
    private const float LightHeight = 7.5f;

    /// <summary>
    /// Multiplied into the node's own scale: a node at scale 2 swells to 2.1 in width and shrinks
    /// to 1.9 in height.
    /// </summary>
    private static readonly Vector3 parentScale = new(1.05f, 0.95f, 1);

    private readonly AudioPlayerFunctionality sound = new([SoundClip.Get("sounds/Firefighter/Bell")], volume: 0.5f);
    /// <summary>
    /// One for each entry of motions in PlayAnimation, matched by index; a fifth motion needs a
    /// fifth holder.
    /// </summary>
    private readonly TweenHolder[] tweenHolders = [new(), new(), new(), new()];
    private Node bell = null!;
    private Node clapper = null!;
    private float originalBellRotation;
    private float originalClapperRotation;
    private Vector3 originalParentScale;
    private Vector3 lightSize;

    /// <summary>Blinks behind the bell.</summary>
    public required Node Light { get; init; }

    /// <summary>A touch there ends it.</summary>
    public InteractionDetector? StopAfterClick { get; init; }

    public bool IsPlaying { get; private set; }

    public event Action<IPlayerAnimation>? OnAnimationCompleted;

    public void PlayAnimation()
    {
        StopTweens();
        // At rest its scale is zero, so it is shown at full size first and then blinks down to
        // three quarters of that.
        Light.Scale = lightSize;
        Motion[] motions =
        [
            bell.TurnTo(BellRotationAngle, BellRotationDuration, Ease.InOutSine),
            clapper.TurnTo(ClapperRotationAngle, ClapperRotationDuration, Ease.InOutSine),
            Node.ScaleTo(originalParentScale * parentScale, ParentScaleDuration, Ease.InOutQuad),
            Light.ScaleTo(0.75f * lightSize, BlinkDuration, Ease.InOutSine),
        ];
        for (var i = 0; i < motions.Length; i++)
            tweenHolders[i].SetTweenToHold(motions[i].Loop(Cycle.Yoyo));
        IsPlaying = true;
        sound.PlayLooped();
    }

    public void StopAnimation()
    {
        StopTweens();
        (bell.Angle, clapper.Angle, Node.Scale, Light.Scale) = (originalBellRotation, originalClapperRotation, originalParentScale, Vector3.Zero);
        // The pose is restored in any case, but sound and event belong to a running alarm.
        // IsPlaying is cleared before the event, so a handler that stops it again does not raise
        // it twice.
        if (!IsPlaying)
            return;
        IsPlaying = false;
        sound.Stop();
        OnAnimationCompleted?.Invoke(this);
    }

    protected override void OnCreated()
    {
        (bell, clapper) = (Node.Part("bell"), Node.Part("clapper"));
        (originalBellRotation, originalClapperRotation, originalParentScale) = (bell.Angle, clapper.Angle, Node.Scale);
        lightSize = new(LightHeight / Light.Get<SpriteRenderer>()!.Bounds.Height);
        Light.Scale = Vector3.Zero;
        StopAfterClick?.OnClick += StopAnimation;
    }

    protected override void OnDisabled() => StopAnimation();

    private void StopTweens()
    {
        foreach (var holder in tweenHolders)
            holder.StopTween();
    }
}
