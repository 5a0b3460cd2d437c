/*
 * Turns the arrow of a card's back button by looking up one of four angles, which OnCreated
 * derives from the arrow's drawn pose. RotateArrow plays a turn, while ResetRotation stops it and
 * sets the InitialDirection at once. Until OnCreated has filled the table, neither changes the
 * arrow's angles.
 */
namespace MVC_PortraitNavigation.Base;

/// <summary>A card's way back. Its arrow turns to the side to which the card leaves.</summary>
public class BackButton : AnimatableButton
{
    private readonly Dictionary<Direction, Vector3> rotationAngles = [];
    private Direction currentDirection;
    private Tween rotationTween;

    /// <summary>Drawn so that it points to the left.</summary>
    public required Node ArrowTransform { get; init; }

    public float RotationDuration { get; init; } = 0.5f;

    public Direction InitialDirection { get; init; } = Direction.Right;

    protected override void OnCreated()
    {
        base.OnCreated();
        currentDirection = InitialDirection;
        var left = ArrowTransform.Angles;
        // The drawn pose counts as left, and the others are turned on from it around Z: 90 degrees
        // take left to down, 180 to right, 270 to up.
        rotationAngles[Direction.Left] = left;
        rotationAngles[Direction.Right] = left + new Vector3(0, 0, 180);
        rotationAngles[Direction.Up] = left + new Vector3(0, 0, 270);
        rotationAngles[Direction.Down] = left + new Vector3(0, 0, 90);
    }

    public void RotateArrow(Direction direction)
    {
        if (direction == currentDirection || !rotationAngles.TryGetValue(direction, out var angles))
            return;
        ArrowTransform.TurnTo(angles, RotationDuration, Ease.OutSine).Play(ref rotationTween);
    }

    public void ResetRotation()
    {
        rotationTween.Stop();
        currentDirection = InitialDirection;
        if (rotationAngles.TryGetValue(InitialDirection, out var angles))
            ArrowTransform.Angles = angles;
    }
}
