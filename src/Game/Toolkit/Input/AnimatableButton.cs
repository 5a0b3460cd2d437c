namespace Utility;

/// <summary>
/// What every touchable thing of the app is or derives from: it gives way under the finger, sounds, sparkles, and
/// clicks unless the finger wanders off. Needs an area on its object: a collider in the world, an image on a canvas.
/// </summary>
public partial class AnimatableButton : Component, IPressHandler, IReleaseHandler, IClickHandler, IUsesPictures
{
    /// <summary>Small fingers slide while they tap: so far, in virtual pixels.</summary>
    public const float SlidingTap = 100;

    private float delayTimer;
    private int fingerId;
    private Tween headshake;
    private Label? textLabel;

    public virtual bool IsInteractive { get; set; } = true;

    /// <summary>How far, in virtual pixels, a finger may wander before its press is given up.</summary>
    public float ClickCancelThreshPixels { get; init; } = InputRouter.DragThreshold;

    /// <summary>Seconds after a click in which wandering off is forgiven.</summary>
    public float ClickDelay { get; init; }

    public GenericSoundName PointerDownSound { get; init; } = GenericSoundName.None;

    public GenericSoundName PointerUpSound { get; init; } = GenericSoundName.None;

    public GenericSoundName ClickSound { get; set; } = GenericSoundName.Click;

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

    /// <summary>The first label on the button, in the world or on a canvas.</summary>
    protected Label? TextLabel => textLabel.Exists() ? textLabel : textLabel = Node.GetBelow<Label>();

    public virtual string ButtonText
    {
        get => TextLabel?.Text ?? "";
        set
        {
            if (TextLabel is { } label)
                label.Text = value;
        }
    }

    public bool IsPointerOutOfBounds =>
        TryGetFinger(out var finger)
        && Vector2.DistanceSquared(finger, LastPointerDownScreenPos) > ClickCancelThreshPixels * ClickCancelThreshPixels;

    /// <summary>Where the finger is that pressed this. Others come and go meanwhile.</summary>
    protected bool TryGetFinger(out Vector2 place)
    {
        foreach (var touch in Session.Input.Touches)
        {
            if (touch.Id != fingerId || !touch.IsDown)
                continue;
            place = touch.Position;
            return true;
        }
        place = default;
        return false;
    }

    public void AddTriggerAction(Action callback) => OnClick += callback;

    public void RemoveTriggerAction(Action action) => OnClick -= action;

    public virtual void ResetCallbacks() => OnClick = null;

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

    /// <summary>From now on this finger moves it, though it came down beside it.</summary>
    protected void Follow(in Touch finger) => (fingerId, LastPointerDownScreenPos) = (finger.Id, finger.Position);

    protected override void OnCreated()
    {
        if (initScale == null)
            TakeScale(Node.Scale);
        scaleTarget ??= Node;
    }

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
        fingerId = pointer.Id;
        LastPointerDownScreenPos = pointer.Position;
        LastPointerDownWorldPos = WorldPlace(pointer.Position);
        IsPointerDown = true;
        CanClick = true;
        if (ScaleOnPointerDown)
            GiveWay();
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
                ScaleToInit(ReleaseEase);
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

    public void PlayPointerUpEffects()
    {
        if (ScaleOnPointerDown)
            ScaleToInit(ReleaseEase);
        PlayPointerUpParticles();
        PlayPointerUpSound();
    }

    public virtual void PlayPointerDownSound() => PlaySound(PointerDownSound);

    public virtual void PlayPointerUpSound() => PlaySound(PointerUpSound);

    public virtual void PlayClickSound() => PlaySound(ClickSound);

    public virtual void PlayPointerDownParticles() => PlayParticles(PointerDownParticles, LastPointerDownWorldPos);

    public virtual void PlayPointerUpParticles() => PlayParticles(PointerUpParticles, LastPointerUpWorldPos);

    public virtual void PlayClickParticles() => PlayParticles(ClickParticles, LastClickWorldPosValid);

    /// <summary>The answer of something that can't be opened.</summary>
    public void ShakeHead()
    {
        headshake.Complete(); // small children tap in bursts: begun in mid-swing, the next one would leave it tilted
        headshake = Node.PunchAngles(new(0, 0, 4), 0.5f, 5).Play();
    }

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
}
