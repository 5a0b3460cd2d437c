/*
 * Builds the robot that a connected pair of boxes becomes, and runs it from its first jump until
 * it is pushed away. Add puts figure, shadow, chest and actor together. Enable starts a fall whose
 * end calls Land; from there ShowWhatItIs lets the chest explain and then the actor play. RollTo
 * is called from outside for each step of a push: it moves the node at once but only sums up the
 * turn in rolled, which TurnWheels puts on the bones when the animation is updated.
 */
namespace Activities.LogicLink;

/// <summary>What two boxes become.</summary>
public sealed class MagnetRobot : Component
{
    public const float WheelRadius = 36; // in the drawing

    private const float GroundLocalY = -4;
    private const float MoveDuration = 0.52f;
    private const float LeastDrop = 0.8f;
    private const float Lean = -4; // while it is pushed
    private const float LookSeconds = 0.2f; // at both pictures, before they act

    private Tween moving;
    private Tween scaling;
    private float rolled; // degrees

    public required MagnetRobotWorldSpineController Figure { get; init; }

    public required RobotChest Chest { get; init; }

    public required RobotActor Actor { get; init; }

    /// <summary>From its middle to where another one touches it, in world units.</summary>
    public float HalfWidth => Figure.SkeletonAnimation.Height * 0.34f;

    /// <param name="size">1 is the size of its drawing.</param>
    public static MagnetRobot Add(Node magnet, string skin, MagnetIconsData icons, float size, int order)
    {
        var figure = AddFigure(magnet, skin, icons, 6.4f * size, order);
        BeltShadow.Add(magnet, figure.Node, 4.2f * size, static () => true);
        return figure.Node.Add(new MagnetRobot { Figure = figure, Chest = RobotChest.Add(figure.SkeletonAnimation, icons, size), Actor = AddActor(figure, icons) });
    }

    /// <summary>
    /// Gives the bare figure with both pictures in its windows, without chest, actor or fall;
    /// RobotGallery uses it like this for its onlookers. The setter must be on the figure's node,
    /// since RobotChest.PaintOutline looks for it above the chest.
    /// </summary>
    public static MagnetRobotWorldSpineController AddFigure(Node parent, string skin, MagnetIconsData icons, float height, int order = 0)
    {
        var figure = parent.AddMagnetRobot("Robot", skin, height: height, order: order);
        var windows = figure.Node.Add(new LinkAttachmentsSetter { AttachmentsDataset = figure.Session.Get<LinkAttachmentsDataset>(), SkeletonAnimation = figure.SkeletonAnimation });
        windows.SetAttachments(Direction.Up, icons.TopIcon, useSkinsCache: false);
        windows.SetAttachments(Direction.Down, icons.BottomIcon, useSkinsCache: false);
        return figure;
    }

    public static RobotActor AddActor(MagnetRobotWorldSpineController figure, MagnetIconsData icons)
    {
        figure.Node.Add(new LaterPictures { Effects = [icons.Act.Effect] });
        return figure.Node.Add(new RobotActor { Figure = figure.SkeletonAnimation, Act = icons.Act });
    }

    /// <summary>Springs out, and lands on the belt.</summary>
    public void Enable(Vector2 feet)
    {
        Node.Active = true;
        Node.Scale = new(0.7f);
        SetLocalPosition(feet);
        Figure.PlayRandomAnimation(MagnetRobotSpineAnimationsMixType.Appear, loop: false, PlayRandomIdleAnimation);
        AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/EnableSound"));
        // Takes 0.22 seconds, while the fall takes 0.52, so it is over before Land plays its
        // squash through the same field.
        Motion.Sequence(Node.ScaleTo(1.1f, 0.12f, Ease.OutSine), Node.ScaleTo(1, 0.1f, Ease.InOutSine)).Play(ref scaling);
    }

    public void Disable() => Node.Active = false;

    public void PlayRandomIdleAnimation() => Figure.PlayRandomAnimation(MagnetRobotSpineAnimationsMixType.Idle, loop: true);

    public void PlayRandomHappyAnimation() => Figure.PlayRandomAnimation(MagnetRobotSpineAnimationsMixType.Happy, loop: true);

    public void RollTo(float x)
    {
        // Turns the distance into units of the drawing, as WheelRadius is given in them. It has to
        // be worked out before Node.X changes, or it would be 0. A way of 36 is one radian, so
        // rolled grows by about 57.3 degrees; a way to the left takes it back.
        var way = (x - Node.X) / (Node.Scale.X * Figure.SkeletonAnimation.Height / Figure.SkeletonAnimation.Figure.Size.Y);
        rolled += way / WheelRadius / Maths.DegreesToRadians;
        Node.X = x;
        Node.Angle = Lean;
    }

    protected override void OnCreated() => Figure.AddAnimationUpdateLocalDelegate(TurnWheels);

    /// <summary>From there it falls: at least a little, or one wouldn't see it.</summary>
    private void SetLocalPosition(Vector2 feet)
    {
        // The lowest start is -4 + 0.8 = -3.2: feet at -5.89 are lifted to it, feet at -1.5 stay
        // and fall further.
        Node.Position = new(feet.X, MathF.Max(feet.Y, GroundLocalY + LeastDrop), -0.5f);
        MoveToLocalGroundY();
    }

    private void MoveToLocalGroundY() => Node.MoveYTo(GroundLocalY, MoveDuration, Ease.InQuad).Play(ref moving, Land);

    private void Land()
    {
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition + new Vector3(-1, 0.1f, 0));
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition + new Vector3(1, 0.1f, 0));
        Run(ShowWhatItIs());
        Motion.Sequence(Node.ScaleTo(new Vector3(1.1f, 0.88f, 1), 0.08f, Ease.OutSine), Node.ScaleTo(1, 0.25f, Ease.OutBack)).Play(ref scaling);
    }

    private IEnumerator<Wait?> ShowWhatItIs()
    {
        // Null if the pictures need no explaining; then little more than LookSeconds passes before
        // the act.
        yield return Chest.Explain();
        yield return Wait.Seconds(LookSeconds);
        Actor.Play();
    }

    /// <summary>
    /// Adds the whole sum, not the last step, to the angle that the pose gives the wheel. A
    /// skeleton without such a bone is left as it is.
    /// </summary>
    private void TurnWheels(Skeleton skeleton)
    {
        foreach (var wheel in (ReadOnlySpan<string>)["wheel-left", "wheel-right"])
        {
            if (skeleton.FindBone(wheel) is { } bone)
                bone.Angle += rolled;
        }
    }
}
