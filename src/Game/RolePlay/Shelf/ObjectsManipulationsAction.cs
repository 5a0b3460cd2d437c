/*
 * Builds up to three motions for one node, a move, a scaling and a turn, and hands them to the
 * base class. A motion whose target is null is left out, and a node that no longer exists gets
 * none. The change of parent comes first, so the motions are made for the node in its new place in
 * the tree.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Moves, sizes and turns an object, all at the same time.</summary>
public sealed class ObjectsManipulationsAction : MotionAction
{
    public required Node ObjectToManipulate { get; init; }

    /// <summary>Where it goes.</summary>
    public Node? MovementTarget { get; set; }

    /// <summary>Keeps its height.</summary>
    public bool OnlyX { get; init; }

    public float MovementDuration { get; init; } = 0.5f;

    public Ease MovementEase { get; init; } = Ease.OutQuad;

    public Vector3? TargetScale { get; init; }

    public float ScaleDuration { get; init; } = 0.5f;

    public Ease ScaleEase { get; init; } = Ease.OutQuad;

    public float? RotationTarget { get; init; }

    public float RotationDuration { get; init; } = 0.5f;

    public Ease RotationEase { get; init; } = Ease.OutQuad;

    /// <summary>It belongs to this from now on.</summary>
    public Node? NewParent { get; set; }

    protected override IEnumerable<Motion> MakeMotions()
    {
        var thing = ObjectToManipulate;
        if (!thing.Exists())
            yield break;
        if (NewParent != null)
        {
            thing.SetParent(NewParent);
            // Asks for the highest place among its new siblings.
            thing.Index = int.MaxValue;
        }
        // The target's place is read once, when this motion is made, so a target that moves later
        // is not followed. With OnlyX, an object at (1, 2) and a target at (5, 7) give (5, 2).
        if (MovementTarget is { WorldPosition: var place })
            yield return thing.MoveWorldTo(OnlyX ? thing.WorldPosition with { X = place.X } : place, MovementDuration, MovementEase);
        if (TargetScale is { } scale)
            yield return thing.ScaleTo(scale, ScaleDuration, ScaleEase);
        if (RotationTarget is { } angle)
            yield return thing.TurnTo(angle, RotationDuration, RotationEase);
    }
}
