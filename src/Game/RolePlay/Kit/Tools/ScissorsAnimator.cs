namespace Zudadezadar.Gameplay.Shared;

/// <summary>Something that cuts.</summary>
public interface ICutter
{
    event Action? OnCutted;
}

/// <summary>Two blades that open in the hand, snap at each cut, and close when they are put down.</summary>
public sealed class ScissorsAnimator : Component
{
    private const float AnimationDuration = 0.1f;

    private Tween tween;
    private float closed1;
    private float closed2;

    public required DraggableObject Scissors { get; init; }

    public required ICutter Cutter { get; init; }

    public required Node FirstPart { get; init; }

    public required Node SecondPart { get; init; }

    /// <summary>Between the blades; each turns by half of it.</summary>
    public float OpenAngle { get; init; } = 30;

    protected override void OnCreated()
    {
        (closed1, closed2) = (FirstPart.Angle, SecondPart.Angle);
        Scissors.OnDragStarted += () => Turn(1).Play(ref tween);
        Scissors.OnDragEnded += () => Turn(0).Play(ref tween);
        Cutter.OnCutted += () => Motion.Sequence(Turn(0), Turn(Scissors.IsDragging ? 1 : 0)).Play(ref tween);
    }

    private Motion Turn(float share) => Motion.Together(
        FirstPart.TurnTo(closed1 + share * OpenAngle / 2, AnimationDuration, Ease.InOutSine),
        SecondPart.TurnTo(closed2 - share * OpenAngle / 2, AnimationDuration, Ease.InOutSine));
}
