/*
 * Plays a PictureAct on a robot's skeleton by adding offsets to its bones after they are posed.
 * Play sets time to 0, OnStep moves it on and sets off the effect, and Pose reads it to work out
 * where root, wheels and both pictures are. Once time reaches PictureAct.Seconds both do nothing,
 * and the plain animation is seen again.
 */
namespace Activities.LogicLink;

/// <summary>Lets a robot do what its pair does: its pictures leave their windows for a moment, and it moves along.</summary>
public sealed class RobotActor : Component
{
    private const float PictureSize = 126; // in the drawing
    private const float MeetingSize = 1.55f; // where both pictures come together, there is room for more
    private const float EffectHeight = 5; // of a robot for which the effects are made

    private static readonly Vector2 aboveFace = new(0, 45);

    private Bone root = null!;
    private Bone antenna = null!;
    private Bone leftWheel = null!;
    private Bone rightWheel = null!;
    private Bone picture = null!;
    private Bone partner = null!;
    /// <summary>
    /// Starts at the end, so that nothing acts before Play.
    /// </summary>
    private float time = PictureAct.Seconds;

    public required SkeletonRenderer Figure { get; init; }

    public required PictureAct Act { get; init; }

    private bool IsActing => time < PictureAct.Seconds;

    private Vector2 Middle => (picture.At + partner.At) / 2;

    public void Play(float volume = 1)
    {
        time = 0;
        Act.PlaySound(volume);
    }

    /// <summary>
    /// Pose uses these bones without asking whether they were found, so the skeleton must have all
    /// six.
    /// </summary>
    protected override void OnCreated()
    {
        var skeleton = Figure.Skeleton;
        (root, antenna, picture, partner) = (skeleton.FindBone("root")!, skeleton.FindBone("antenna")!, skeleton.FindBone("icon-top")!, skeleton.FindBone("icon-bottom")!);
        (leftWheel, rightWheel) = (skeleton.FindBone("wheel-left")!, skeleton.FindBone("wheel-right")!);
        skeleton.Posed += Pose;
    }

    protected override void OnStep()
    {
        const float Peak = PictureAct.Peak * PictureAct.Seconds;
        if (!IsActing)
            return;
        var before = time;
        time += Time.Delta;
        // True only in the step that crosses the peak, so the effect comes once per Play, even if
        // one long step leaps over the end as well.
        if (before >= Peak || time < Peak)
            return;
        var place = Figure.Node.ToWorld(Vector2.Transform(Act.IsOverhead ? antenna.Place - aboveFace : Middle, Figure.DrawingToLocal).WithZ(0));
        ParticlesPlayer.PlayParticlesSimple(Act.Effect, place, default, Figure.Height / EffectHeight, Node);
    }

    private void Pose(Skeleton skeleton)
    {
        if (!IsActing)
            return;
        var share = time / PictureAct.Seconds;
        var way = Act.CarrierMove(share);
        Move(root, way);
        // The root's way in the drawing, divided by the radius, gives radians. For way.X = 1 that
        // is 126 / 36 = 3.5, about 200 degrees.
        var turn = way.X * PictureSize / MagnetRobot.WheelRadius / Maths.DegreesToRadians;
        leftWheel.Angle += turn;
        rightWheel.Angle += turn;
        Move(picture, Act.Move(share));
        Move(partner, Act.PartnerMove(share));
        if (!Act.GoesToPartner)
            return;
        var closeness = PictureAct.Away(share);
        ComeCloser(picture, closeness);
        ComeCloser(partner, closeness);
    }

    /// <summary>
    /// Adds to what the animation has set instead of replacing it. Y and angle change their sign,
    /// as the pose counts them the other way round than the bones.
    /// </summary>
    private static void Move(Bone bone, in PicturePose pose)
    {
        bone.Move += new Vector2(pose.X, -pose.Y) * PictureSize;
        bone.Angle -= pose.Angle;
        bone.Scale *= new Vector2(1 + pose.Wider, 1 + pose.Higher);
    }

    /// <summary>As if one looked at the partner through a glass, which lies in the middle.</summary>
    private void ComeCloser(Bone bone, float share)
    {
        // Measures how far the bone now is from the partner's place, stretches that by MeetingSize
        // and sets it off from the middle: 100 away becomes 155 away, and a bone right at that
        // place comes to the middle. It reads bone.Move, so Move has to run first. At share 0
        // nothing changes.
        var large = Middle + (bone.At + bone.Move - partner.At) * MeetingSize - bone.At;
        bone.Move = Vector2.Lerp(bone.Move, large, share);
        bone.Scale *= Maths.Lerp(1, MeetingSize, share);
    }
}
