namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Let go anywhere in or over the box, it slides to the place of its own colour.</summary>
public sealed class Crystal : DraggableToTargetObject
{
    public required Renderer Box { get; init; }

    protected override bool TryDetectDraggedToTarget()
    {
        var box = Box.WorldBounds.Grow(Aim.FingersWidth);
        return Aim.Middle.X > box.X && Aim.Middle.X < box.Right && Aim.Middle.Y > box.Y;
    }
}
