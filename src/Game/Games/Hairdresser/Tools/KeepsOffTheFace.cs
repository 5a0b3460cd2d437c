namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>No blade points at an eye. The finger may go on: they wait at the edge of the face.</summary>
public sealed class KeepsOffTheFace : DraggableMovementBlockerBase
{
    /// <summary>The tips stay outside of this, half as wide as the face between the side locks, on the guest's sheet.</summary>
    private const float FaceWidth = 1.19f;

    /// <summary>But over the forehead they may come in, as far down as this.</summary>
    private const float Forehead = -1.8f;

    private bool isOverForehead;

    public required SalonTool Tool { get; init; }

    protected override void DraggableMoved(float movementDelta)
    {
        var head = Tool.Salon.Head;
        var arm = Tool.Arm(Node.WorldPosition.X);
        var tip = head.ToLocal(Node.WorldPosition + arm);
        var side = Node.WorldPosition.X < 0 ? -1 : 1;
        var inwards = FaceWidth - side * (tip.X - Salon.MiddleOfSheet);
        isOverForehead = inwards > 0 && (isOverForehead || tip.Y >= Forehead);
        if (isOverForehead)
            tip = new(tip.X + side * MathF.Max(0, inwards - FaceWidth), MathF.Max(tip.Y, Forehead), tip.Z); // no further than its middle, or the grips would hide the eyes
        else
            tip.X += side * MathF.Max(0, inwards);
        Node.WorldPosition = head.ToWorld(tip) - arm;
    }
}
