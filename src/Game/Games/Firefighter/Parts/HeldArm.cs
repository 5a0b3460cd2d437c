namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Keeps a Wumble's arm where it holds something, whatever the rest of it does.</summary>
public sealed class HeldArm : Component
{
    private Skeleton skeleton = null!;
    private Bone arm = null!;

    /// <summary>As the viewer sees it.</summary>
    public bool IsLeft { get; init; }

    /// <summary>From hanging down; degrees, clockwise.</summary>
    public float Angle { get; set; }

    protected override void OnEnabled()
    {
        skeleton = Get<SkeletonRenderer>()!.Skeleton;
        arm = skeleton.FindBone(IsLeft ? "arm-left" : "arm-right")!;
        skeleton.Posed += Hold;
    }

    protected override void OnDisabled() => skeleton.Posed -= Hold;

    private void Hold(Skeleton posed) => (arm.Angle, arm.Move, arm.Scale) = (Angle, default, Vector2.One);
}
