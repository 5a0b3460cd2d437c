using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>When these particles fly.</summary>
public enum DragForSecondsParticleType
{
    /// <summary>While the tool moves.</summary>
    EmitOnlyWhileDragging,

    /// <summary>As long as the step goes on.</summary>
    EmitDuringAction,

    /// <summary>While a finger holds the tool.</summary>
    EmitOnPickup,

    /// <summary>While it works.</summary>
    EmitWhenActiveAreasCollide,
}

public readonly record struct DragForSecondsParticles(ParticlesPlayer ParticlesPlayer, DragForSecondsParticleType InteractionType);

/// <summary>Done when a tool has been rubbed over a place for some seconds.</summary>
public sealed class DragForSeconds : ChildsTurnAction, IShowsByHand
{
    private const float DragThreshold = 0.01f;
    private const float ParticleHoldTime = 0.2f;
    private const float TurnSeconds = 0.4f;
    private const float ShownStroke = 0.9f; // to each side: shorter ones look like a hand that trembles

    private readonly ObjectRotationFunctionality objectRotator = new();
    private AudioForTimePlayer? audio;
    private bool isInteracting;
    private bool isMoving;
    private bool hasMoved; // since the step before
    private Vector2 latestTip;
    private double lastMoveTime;
    private float held;

    public required DraggableObject DraggableObject { get; init; }

    public float HoldDuration { get; init; } = 2;

    /// <summary>Where the tool's tip has to be. Left out, it works everywhere.</summary>
    public Collider? InteractionDetectorCollider { get; init; }

    /// <summary>Heard while it works.</summary>
    public AudioPlayerFunctionality? DuringInteractionAudioPlayer { get; init; }

    public AudioPlayerFunctionality? PickupAudioPlayer { get; init; } = "role-play/PickUp";

    public IReadOnlyList<DragForSecondsParticles> OnDragParticlesPlayers { get; init; } = [];

    /// <summary>Goes as the work gets on.</summary>
    public SpriteRenderer? FadeOutSpriteRenderer { get; init; }

    /// <summary>Comes meanwhile.</summary>
    public SpriteRenderer? FadeInSpriteRenderer { get; init; }

    /// <summary>How visible they are by how much is done, from 0 to 1.</summary>
    public Func<float, float> FadeOutCurve { get; init; } = static done => 1 - done;

    /// <inheritdoc cref="FadeOutCurve"/>
    public Func<float, float> FadeInCurve { get; init; } = static done => done;

    /// <summary>They change their pictures while the tool is held, each one ahead of the one before.</summary>
    public IReadOnlyList<SpriteRenderer> RenderersToAnimate { get; init; } = [];

    public IReadOnlyList<Sprite> AnimatedSprites { get; init; } = [];

    /// <summary>Seconds of each picture.</summary>
    public float AnimationDuration { get; init; } = 0.1f;

    /// <summary>How the tool lies in the hand, in degrees.</summary>
    public float AngleOnPickup { get; init; }

    /// <summary>It turns only where it works.</summary>
    public bool RotateOnlyOnActiveAreaHit { get; init; }

    private ChangingPictures pictures => field ??= new(RenderersToAnimate, AnimatedSprites, AnimationDuration);

    /// <summary>The tool begins to work, or ends.</summary>
    public event Action<bool>? InteractionChanged;

    /// <summary>In each step in which it works, with how much is done from 0 to 1.</summary>
    public event Action<float>? Interacted;

    public override IEnumerable<Chance> Chances => [new(DraggableObject.Node, InteractionDetectorCollider?.Node ?? DraggableObject.Node)];

    public override void StartAction()
    {
        base.StartAction();
        held = 0;
        DraggableObject.OnDragStarted += DragStarted;
        DraggableObject.OnDragEnded += DragEnded;
        DraggableObject.OnDragMoved += DragMoved;
        DraggableObject.SetIsDraggingAllowed(true);
        Emit(DragForSecondsParticleType.EmitDuringAction, true);
    }

    public override void StopAction()
    {
        base.StopAction();
        PutToolAway();
    }

    /// <summary>It rubs there: who only brings the tool would wait in vain.</summary>
    public IHintHandController? ShowByHand()
    {
        var place = Middle(InteractionDetectorCollider?.Node ?? DraggableObject.Node);
        Vector3 left = place - new Vector3(ShownStroke, 0, 0), right = place + new Vector3(ShownStroke, 0, 0);
        return HintHandManager.HintAlong([Middle(DraggableObject.Node), left, right, left, right, left, right], DraggableObject.Node);
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsWorking)
            touches.Add(HoldAt(DraggableObject, InteractionDetectorCollider?.Node ?? DraggableObject.Node, HoldDuration + 0.6f));
    }

    protected override void OnCreated()
    {
        DraggableObject.SetIsDraggingAllowed(false); // until its turn
        if (DuringInteractionAudioPlayer != null)
            audio = new() { AudioToPlay = DuringInteractionAudioPlayer, DisableAudioAfterTime = ParticleHoldTime };
    }

    protected override void OnStep()
    {
        audio?.TryDisableAudio();
        if (!IsWorking || !DraggableObject.IsDragging)
            return;
        if (Time.Now - lastMoveTime > ParticleHoldTime)
            SetMoving(false);
        var tip = DraggableObject.Aim.Tip;
        hasMoved |= Vector2.Distance(tip, latestTip) > DragThreshold; // it may come after a quick finger that rests already
        latestTip = tip;
        SetInteracting(InteractionDetectorCollider?.IsUnder(tip) != false);
        pictures.Step();
        if (isInteracting && hasMoved)
            GetOn();
        hasMoved = false;
    }

    protected override void OnDisabled() => audio?.ForceDisableAudio();

    private void GetOn()
    {
        held += Time.Delta;
        audio?.PlayAudio();
        var done = Math.Clamp(held / HoldDuration, 0, 1);
        FadeOutSpriteRenderer?.Alpha = FadeOutCurve(done);
        FadeInSpriteRenderer?.Alpha = FadeInCurve(done);
        Interacted?.Invoke(done);
        NoteProgress();
        if (held < HoldDuration)
            return;
        PutToolAway();
        ActionCompleted();
    }

    private void DragStarted()
    {
        PickupAudioPlayer?.Play();
        if (!RotateOnlyOnActiveAreaHit)
            Turn(AngleOnPickup);
        Emit(DragForSecondsParticleType.EmitOnPickup, true);
    }

    private void DragMoved(float way)
    {
        if (way <= DragThreshold)
            return;
        lastMoveTime = Time.Now;
        hasMoved = true;
        SetMoving(true);
    }

    private void DragEnded()
    {
        SetInteracting(false);
        SetMoving(false);
        Turn(0);
        Emit(DragForSecondsParticleType.EmitOnPickup, false);
    }

    private void SetMoving(bool moves)
    {
        if (isMoving == moves)
            return;
        isMoving = moves;
        Emit(DragForSecondsParticleType.EmitOnlyWhileDragging, moves);
    }

    private void SetInteracting(bool interacts)
    {
        if (isInteracting == interacts)
            return;
        isInteracting = interacts;
        InteractionChanged?.Invoke(interacts);
        Emit(DragForSecondsParticleType.EmitWhenActiveAreasCollide, interacts);
        if (RotateOnlyOnActiveAreaHit)
            Turn(interacts ? AngleOnPickup : 0);
    }

    private void Turn(float angle)
    {
        if (AngleOnPickup != 0)
            objectRotator.RotateToAngle(DraggableObject.Node, angle, TurnSeconds, Ease.OutQuad);
    }

    private void PutToolAway()
    {
        DraggableObject.SetIsDraggingAllowed(false); // and it flies home
        DraggableObject.OnDragStarted -= DragStarted;
        DraggableObject.OnDragEnded -= DragEnded;
        DraggableObject.OnDragMoved -= DragMoved;
        Emit(DragForSecondsParticleType.EmitDuringAction, false);
    }

    private void Emit(DragForSecondsParticleType type, bool isOn)
    {
        foreach (var (particles, when) in OnDragParticlesPlayers)
        {
            if (when != type)
                continue;
            if (isOn)
                particles.Play();
            else
                particles.Stop();
        }
    }
}
