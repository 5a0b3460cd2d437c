namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Hangs over the doctor's arm, and straight down again however the arm is turned.</summary>
internal sealed class HangingTowel : Component
{
    private const string Arm = "arm-right";
    private const float Swing = 0.15f; // of the way back, each step

    private static readonly Vector2 fold = new(440, 440); // on the doctor's sheet

    public static Node Add(SkeletonRenderer doctor)
    {
        Sprite drawing = Art.Games.Veterinarian.TowelOnArm;
        var arm = doctor.Node.Add("Arm with towel");
        arm.Add(new BoneFollower { Figure = doctor, Bone = Arm, Turns = true });
        var way = fold - doctor.Skeleton.FindBone(Arm)!.At;
        var towel = arm.Add("Towel", new(way.X / Sprite.PixelsPerUnit, -way.Y / Sprite.PixelsPerUnit, 0));
        towel.Add(new SpriteRenderer { Sprite = drawing with { Pivot = new(fold.X / drawing.Size.X, 1 - fold.Y / drawing.Size.Y) }, Order = Clinic.OverFront });
        towel.Add(new HangingTowel());
        towel.Active = false;
        return towel;
    }

    protected override void OnLateStep() => Node.WorldAngle -= MathF.IEEERemainder(Node.WorldAngle, 360) * Swing;
}
