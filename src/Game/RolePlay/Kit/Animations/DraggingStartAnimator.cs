
namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Brings a draggable thing to life: it wiggles while it waits for a hand, gives way when it is taken, sounds while it is carried
/// and leans against its way.
/// </summary>
public sealed class DraggingStartAnimator : Component
{
    private const float WiggleEvery = 4;
    private const float MostLean = 14;
    private const float LeanSpeed = 0.2f;

    private DraggableObject tool = null!;
    private Tween squash;
    private Vector3 size;
    private float waiting = WiggleEvery / 2;
    private float lean;
    private float restAngle;
    private float latestAngle;
    private float latestX;

    /// <summary>Heard while it is carried.</summary>
    public AudioPlayerFunctionality? AudioDuringDragging { get; init; }

    /// <summary>Seen only while it is carried, such as water.</summary>
    public Node? SeenDuringDragging { get; init; }

    /// <summary>How far it leans against its way; 0 for things that must stay upright.</summary>
    public float Lean { get; init; } = 1;

    /// <summary>Times its size at rest, for clothes that hang smaller than they are worn.</summary>
    public float SizeWhenCarried { get; init; } = 1;

    protected override void OnCreated()
    {
        (tool, size, restAngle, latestAngle) = (Get<DraggableObject>()!, Node.Scale, Node.Angle, Node.Angle);
        tool.OnDragStarted += Take;
        tool.OnDragEnded += LetGo;
        if (SeenDuringDragging != null)
            SeenDuringDragging.Active = false;
        Node.GetOrAdd<SpriteRendererOutlineCreator>();
    }

    protected override void OnStep()
    {
        var speed = (Node.WorldPosition.X - latestX) / Time.Delta;
        latestX = Node.WorldPosition.X;
        var aim = tool.IsDragging ? Math.Clamp(-speed * 1.5f, -MostLean, MostLean) * Lean : 0;
        lean += (aim - lean) * LeanSpeed;
        waiting = tool.IsDragging || !tool.IsDraggingAllowed ? WiggleEvery / 2 : waiting - Time.Delta;
        var wiggle = waiting < 0.6f ? 4 * MathF.Sin(waiting / 0.6f * MathF.Tau * 2) : 0;
        if (waiting < 0)
            waiting = WiggleEvery;
        restAngle += Node.Angle - latestAngle; // somebody else has turned it, as its target does
        Node.Angle = restAngle + lean + wiggle;
        latestAngle = Node.Angle;
    }

    protected override void OnDisabled() => AudioDuringDragging?.Stop();

    private void Take()
    {
        AudioDuringDragging?.PlayLooped();
        if (SeenDuringDragging != null)
            SeenDuringDragging.Active = true;
        var carried = size * SizeWhenCarried;
        Motion.Sequence(Node.ScaleTo(carried * new Vector3(1.08f, 0.92f, 1), 0.08f, Ease.OutSine), Node.ScaleTo(carried, 0.16f, Ease.OutBack)).Play(ref squash);
    }

    private void LetGo()
    {
        AudioDuringDragging?.Stop();
        if (SeenDuringDragging != null)
            SeenDuringDragging.Active = false;
        if (SizeWhenCarried != 1 && tool is not DraggableToTargetObject { IsDraggedToTarget: true })
            Node.ScaleTo(size, 0.3f, Ease.OutSine).Play(ref squash);
    }
}
