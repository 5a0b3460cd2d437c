namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Brings a draggable thing to life: it shakes itself now and then while it waits for a hand, swells when it is taken, and leans
/// against its way.
/// </summary>
public sealed class DraggingStartAnimator : DraggableObjectEventsListenerBase
{
    private const float MostLean = 14;
    private const float LeanSpeed = 0.2f;
    private const float GrowSeconds = 0.25f;

    private readonly PulsateAnimation grabAnimation = new();
    private readonly ObjectScaleFunctionality growing = new();
    private IDraggableIdleAnimation draggableIdleAnimation = null!;
    private Vector3 size;
    private float lean;
    private float latestX;

    /// <summary>Seen only while it is carried, such as water.</summary>
    public Node? SeenDuringDragging { get; init; }

    /// <summary>How far it leans against its way; 0 for things that must stay upright.</summary>
    public float Lean { get; init; } = 1;

    /// <summary>Times its size at rest, for clothes that hang smaller than they are worn.</summary>
    public float SizeWhenCarried { get; init; } = 1;

    protected override void OnCreated()
    {
        base.OnCreated();
        size = Node.Scale;
        draggableIdleAnimation = Get<IDraggableIdleAnimation>() ?? Node.Add(new IdleRotateAnimation { AutoStart = false, RotationAngle = 4, RotationDuration = 0.6f, PauseDuration = 2.4f });
        DraggableObject.OnDragAllowed += SetIdleAnimationState;
        if (SeenDuringDragging != null)
            SeenDuringDragging.Active = false;
        Node.GetOrAdd<SpriteRendererOutlineCreator>();
    }

    protected override void OnEnabled() => SetIdleAnimationState(DraggableObject.IsDraggingAllowed);

    protected override void OnStep()
    {
        var speed = (Node.WorldPosition.X - latestX) / Time.Delta;
        latestX = Node.WorldPosition.X;
        var aim = DraggableObject.IsDragging ? Math.Clamp(-speed * 1.5f, -MostLean, MostLean) * Lean : 0;
        var change = (aim - lean) * LeanSpeed;
        lean += change;
        Node.Angle += change; // others may turn it, too
    }

    protected override void OnDisabled() => draggableIdleAnimation.StopAnimation();

    protected override void OnDragStarted()
    {
        if (SeenDuringDragging != null)
            SeenDuringDragging.Active = true;
        PlayGrabEffect();
    }

    protected override void OnDragEnded()
    {
        if (SeenDuringDragging != null)
            SeenDuringDragging.Active = false;
        OnDragEndTryEnableIdleAnimations();
    }

    private void PlayGrabEffect()
    {
        SetIdleAnimationState(false);
        if (SizeWhenCarried != 1)
        {
            growing.ScaleToSize(Node, size * SizeWhenCarried, GrowSeconds, Ease.OutBack);
            return;
        }
        Node.Scale = size; // it may still be coming into sight
        grabAnimation.PlayAnimation(Node);
    }

    /// <summary>What has found its place lies still.</summary>
    private void OnDragEndTryEnableIdleAnimations()
    {
        grabAnimation.StopAnimation();
        if (DraggableObject is DraggableToTargetObject { IsDraggedToTarget: true })
            return;
        SetIdleAnimationState(DraggableObject.IsDraggingAllowed);
        if (SizeWhenCarried != 1)
            growing.ScaleToSize(Node, size, GrowSeconds, Ease.OutSine);
    }

    // The next step may begin while the hand still has it.
    private void SetIdleAnimationState(bool plays)
    {
        if (plays && IsActiveAndEnabled && !DraggableObject.IsDragging)
            draggableIdleAnimation.PlayAnimation();
        else
            draggableIdleAnimation.StopAnimation();
    }
}
