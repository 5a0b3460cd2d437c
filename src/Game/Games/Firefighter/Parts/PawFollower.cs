namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Keeps its object in a Wumble's paw, whatever that does.</summary>
public sealed class PawFollower : Component
{
    private static readonly Vector2 paw = new(464, 484); // the right one, in the Wumble's drawing

    public required SkeletonRenderer Figure { get; init; }

    /// <summary>As the viewer sees it.</summary>
    public bool IsLeft { get; init; }

    /// <summary>In the world.</summary>
    public static Vector3 PlaceOf(SkeletonRenderer figure, bool isLeft)
    {
        var place = paw with { X = isLeft ? figure.Figure.Size.X - paw.X : paw.X };
        var arm = figure.Skeleton.FindBone(isLeft ? "arm-left" : "arm-right")!;
        return figure.Node.ToWorld(Vector2.Transform(Vector2.Transform(place, arm.Matrix), figure.DrawingToLocal).WithZ(0));
    }

    protected override void OnLateStep() => Node.WorldPosition = PlaceOf(Figure, IsLeft) with { Z = Node.WorldPosition.Z };
}
