namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Drops into the place of its own colour, from however high above.</summary>
public sealed class Crystal : DraggableToTargetObject
{
    private const float HalfPlace = 0.85f;
    private const float Lowest = -1; // from its place: below that one is beside the box

    public bool IsOver(Node place, float halfWidth)
    {
        var way = Aim.Middle - place.WorldPosition.XY();
        return MathF.Abs(way.X) <= halfWidth && way.Y > Lowest;
    }

    protected override bool TryDetectDraggedToTarget() => IsOver(Target.Node, HalfPlace);
}
