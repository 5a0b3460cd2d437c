using Audio;

namespace Utility;

/// <summary>
/// What every touchable thing of the app is or derives from: it gives way under the finger, sounds, sparkles, and
/// clicks unless the finger wanders off. Needs an area on its object: a collider in the world, an image on a canvas.
/// </summary>
public class AnimatableButton : Component, IPressHandler, IReleaseHandler, IClickHandler, IUsesPictures
{
    private const float PressSeconds = 0.15f;
    private const float Reached = 1e-10f; // squared

    private float delayTimer;
    private Vector3 initScale;
    private Node? scaleTarget;
    private Tween scaleTween;

    public virtual bool IsInteractive { get; set; } = true;

    /// <summary>How far, in virtual pixels, a finger may wander before its press is given up.</summary>
    public float ClickCancelThreshPixels { get; init; } = InputRouter.DragThreshold;

    /// <summary>Seconds after a click in which wandering off is forgiven.</summary>
    public float ClickDelay { get; init; }

    public bool ScaleOnPointerDown { get; init; } = true;

    /// <summary>The pressed size in shares of the rest size.</summary>
    public float ScaleDownMultiplier { get; init; } = 0.9f;

    /// <summary>Seconds of the spring back.</summary>
    public float ScaleDuration { get; init; } = 0.15f;

    /// <summary>Squared: a size this near counts as reached.</summary>
    public float ScaleToleranceSqr { get; init; } = 0.01f;

    public GenericSoundName PointerDownSound { get; init; } = GenericSoundName.None;

    public GenericSoundName PointerUpSound { get; init; } = GenericSoundName.None;

    public GenericSoundName ClickSound { get; init; } = GenericSoundName.Click;

    public ParticleTemplate? PointerDownParticles { get; init; }

    public ParticleTemplate? PointerUpParticles { get; init; }

    public ParticleTemplate? ClickParticles { get; init; }

    /// <summary>Added to the depth of all bursts.</summary>
    public float ParticlesZOffset { get; init; }

    public event Action? OnClick;

    public event Action<AnimatableButton>? OnClickSpecific;

    public bool IsPointerDown { get; private set; }

    /// <summary>A click is accepted only after a press that was not given up.</summary>
    public bool CanClick { get; set; }

    public Vector2 LastPointerDownScreenPos { get; private set; }
    public Vector3 LastPointerDownWorldPos { get; private set; }
    public Vector2 LastPointerUpScreenPos { get; private set; }
    public Vector3 LastPointerUpWorldPos { get; private set; }
    public Vector2 LastClickScreenPos { get; private set; }
    public Vector3 LastClickWorldPos { get; private set; }
    public Vector2 LastClickScreenPosValid { get; private set; }
    public Vector3 LastClickWorldPosValid { get; private set; }

    /// <summary>The rest size, to which every movement returns. Setting it does not change the size now.</summary>
    public Vector3 InitScale
    {
        get => initScale;
        set
        {
            initScale = value;
            HasInitScale = true;
        }
    }

    private bool HasInitScale { get; set; }

    /// <summary>The first label on the button, in the world or on a canvas.</summary>
    protected Label? TextLabel => textLabel.Exists() ? textLabel : textLabel = Node.GetBelow<Label>();

    private Label? textLabel;

    public virtual string ButtonText
    {
        get => TextLabel?.Text ?? "";
        set
        {
            if (TextLabel is { } label)
                label.Text = value;
        }
    }

    /// <summary>The object that gives way: the button's own, unless another was set.</summary>
    public Node ScaleTarget
    {
        get
        {
            if (!scaleTarget.Exists())
                SetScaleTarget(Node);
            return scaleTarget!;
        }
    }

    public bool IsPointerOutOfBounds =>
        InputProvider.TryGetTouchScreenPos(out Vector2 finger)
        && Vector2.DistanceSquared(finger, LastPointerDownScreenPos) > ClickCancelThreshPixels * ClickCancelThreshPixels;

    public void AddTriggerAction(Action callback) => OnClick += callback;

    public void RemoveTriggerAction(Action action) => OnClick -= action;

    public virtual void ResetCallbacks() => OnClick = null;

    public void SetScaleTarget(Node target)
    {
        scaleTarget = target;
        TakeScale(target.Scale);
    }

    public bool TryGetWidth(out float width)
    {
        width = Node.Rect?.Size.X ?? 0;
        return Node.Rect != null;
    }

    public virtual void ListPictures(PictureNeeds needs)
    {
        PointerDownParticles?.Effect.ListPictures(needs);
        PointerUpParticles?.Effect.ListPictures(needs);
        ClickParticles?.Effect.ListPictures(needs);
    }

    protected override void OnCreated()
    {
        if (!HasInitScale)
            TakeScale(Node.Scale);
        scaleTarget ??= Node;
    }

    // A button that is hidden at size zero when it is met would otherwise rest at zero and vanish at the next press.
    private void TakeScale(Vector3 scale) => InitScale = scale.LengthSquared() < 1e-4f ? HasInitScale ? initScale : Vector3.One : scale;

    protected override void OnEnabled() => CanClick = false;

    protected override void OnDisabled()
    {
        CanClick = true;
        if (!IsPointerDown)
            return;
        // The release will not come: hidden under the finger, it must not come back small.
        IsPointerDown = false;
        CancelScaleTween();
        ScaleTarget.Scale = InitScale;
    }

    protected override void OnDestroyed() => ResetCallbacks();

    protected override void OnStep()
    {
        if (delayTimer > 0)
        {
            delayTimer -= Time.Delta;
        }
        else if (IsPointerDown && IsPointerOutOfBounds)
        {
            IsPointerDown = false;
            CanClick = false;
            PlayPointerUpEffects();
        }
    }

    public virtual void OnPressed(PointerEvent pointer)
    {
        if (!IsInteractive)
            return;
        LastPointerDownScreenPos = pointer.Position;
        LastPointerDownWorldPos = WorldPlace(pointer.Position);
        IsPointerDown = true;
        CanClick = true;
        if (ScaleOnPointerDown)
            ScaleAnimatedEase(InitScale * ScaleDownMultiplier, PressSeconds, ease: Ease.OutBack);
        PlayPointerDownParticles();
        PlayPointerDownSound();
    }

    public virtual void OnReleased(PointerEvent pointer)
    {
        var wasDown = IsPointerDown;
        IsPointerDown = false;
        if (!IsInteractive)
        {
            // Switched off under the finger, it must not stay small for ever.
            if (wasDown && ScaleOnPointerDown)
                ScaleToInit(Ease.OutBack);
            return;
        }
        LastPointerUpScreenPos = pointer.Position;
        LastPointerUpWorldPos = WorldPlace(pointer.Position);
        PlayPointerUpEffects();
    }

    public virtual void OnClicked(PointerEvent pointer)
    {
        LastClickScreenPos = pointer.Position;
        LastClickWorldPos = WorldPlace(pointer.Position);
        if (IsInteractive && CanClick)
            Click();
    }

    public virtual void Click()
    {
        delayTimer = ClickDelay;
        LastClickScreenPosValid = LastClickScreenPos;
        LastClickWorldPosValid = LastClickWorldPos;
        PlayClickParticles();
        PlayClickSound();
        OnClick?.Invoke();
        OnClickSpecific?.Invoke(this);
    }

    // ---- Feedback

    public void PlayPointerUpEffects()
    {
        if (ScaleOnPointerDown)
            ScaleToInit(Ease.OutBack);
        PlayPointerUpParticles();
        PlayPointerUpSound();
    }

    public virtual void PlayPointerDownSound() => PlaySound(PointerDownSound);

    public virtual void PlayPointerUpSound() => PlaySound(PointerUpSound);

    public virtual void PlayClickSound() => PlaySound(ClickSound);

    public virtual void PlayPointerDownParticles() => PlayParticles(PointerDownParticles, LastPointerDownWorldPos);

    public virtual void PlayPointerUpParticles() => PlayParticles(PointerUpParticles, LastPointerUpWorldPos);

    public virtual void PlayClickParticles() => PlayParticles(ClickParticles, LastClickWorldPosValid);

    private static void PlaySound(GenericSoundName sound)
    {
        if (sound != GenericSoundName.None)
            AudioController.TryPlayGenericSoundByName(sound);
    }

    private void PlayParticles(ParticleTemplate? template, Vector3 place)
    {
        if (template == null)
            return;
        var canvas = Node.Rect == null ? null : Node.GetAbove<Canvas>()?.Node;
        ParticlesPlayer.PlayParticlesSimple(canvas == null ? template : template.OnCanvas(), place + new Vector3(0, 0, ParticlesZOffset), canvas);
    }

    private Vector3 WorldPlace(Vector2 screen) =>
        Node.Rect == null && Session.MainCamera is { } camera ? camera.ScreenToWorld(screen, Node.WorldPosition.Z) : screen.WithZ(0);

    // ---- Size

    /// <summary>Grows from whatever size it has to the rest size.</summary>
    public virtual void Show(float time, float delay = 0, Ease ease = Ease.OutBack, Action? onShowCompleted = null) =>
        ScaleOrSet(InitScale, time, delay, ease, onShowCompleted);

    public virtual void Hide(float time, Ease ease = Ease.InBack, Action? onHideCompleted = null) =>
        ScaleOrSet(Vector3.Zero, time, 0, ease, onHideCompleted);

    /// <param name="cycles">Legs out or back: an even number ends at the rest size.</param>
    public void Pulsate(float strength, int cycles, float duration)
    {
        if (!scaleTween.IsRunning)
            ScaleAnimatedEase(InitScale * strength, duration, ease: Ease.OutSine, cycles: cycles, mode: Cycle.Yoyo);
    }

    public virtual void ScaleToInit(Ease ease) => ScaleExactly(InitScale, ScaleDuration, 0, ease, null);

    /// <summary>On a hidden or switched-off button it only calls back, so that nobody waits for ever.</summary>
    public void ScaleAnimatedEase(Vector3 targetScale, float time, float delay = 0, Ease ease = Ease.OutQuad, int cycles = 1, Cycle mode = Cycle.Restart, Action? onScaleCompleted = null)
    {
        if (IsActiveAndEnabled)
            ScaleAnimated(targetScale, time, delay, ease, cycles, mode, ScaleToleranceSqr, onScaleCompleted);
        else
            onScaleCompleted?.Invoke();
    }

    /// <summary>On a hidden or switched-off button it does nothing at all.</summary>
    public virtual void ScaleAnimatedCurve(Vector3 targetScale, float time, float delay, Curve curve, int cycles = 1, Cycle mode = Cycle.Restart, Action? onScaleCompleted = null)
    {
        if (IsActiveAndEnabled)
            ScaleAnimated(targetScale, time, delay, curve, cycles, mode, Reached, onScaleCompleted);
    }

    public void CancelScaleTween() => scaleTween.Stop();

    // Without the tolerance: a movement that is cut short near its end would leave a button a little too small for good.
    private void ScaleExactly(Vector3 scale, float time, float delay, Ease ease, Action? onDone)
    {
        if (IsActiveAndEnabled)
            ScaleAnimated(scale, time, delay, ease, 1, Cycle.Restart, Reached, onDone);
        else
            onDone?.Invoke();
    }

    private void ScaleAnimated(Vector3 to, float time, float delay, Easing easing, int cycles, Cycle mode, float tolerance, Action? onDone)
    {
        CancelScaleTween();
        if (Vector3.DistanceSquared(ScaleTarget.Scale, to) < tolerance)
            onDone?.Invoke();
        else
            scaleTween = ScaleTarget.ScaleTo(to, time, easing).Play(delay, cycles, mode, onDone);
    }

    private void ScaleOrSet(Vector3 scale, float time, float delay, Ease ease, Action? onDone)
    {
        if (time != 0)
        {
            ScaleExactly(scale, time, delay, ease, onDone);
            return;
        }
        CancelScaleTween();
        ScaleTarget.Scale = scale;
        onDone?.Invoke();
    }
}
