namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>No blade points at an eye. The finger may go on: they wait at the edge of the face.</summary>
public sealed class KeepsOffTheFace : HeldByTip
{
    /// <summary>The tips stay outside of this, half as wide as the face between the side locks, on the guest's sheet.</summary>
    private const float FaceWidth = 1.19f;

    /// <summary>But over the forehead they may come in, as far down as this.</summary>
    private const float Forehead = -1.8f;

    private bool isOverForehead;

    public required SalonTool Tool { get; init; }

    protected override Vector2 PlaceFor(Vector2 finger)
    {
        var tip = Tool.Salon.Wumble.Face.ToLocal(finger.WithZ(0));
        var inwards = FaceWidth - Tool.Side * (tip.X - Salon.MiddleOfSheet);
        isOverForehead = inwards > 0 && (isOverForehead || tip.Y >= Forehead);
        if (isOverForehead)
            tip.Y = MathF.Max(tip.Y, Forehead);
        else
            tip.X += Tool.Side * MathF.Max(0, inwards);
        return Tool.Salon.Wumble.Face.ToWorld(tip).XY();
    }
}
