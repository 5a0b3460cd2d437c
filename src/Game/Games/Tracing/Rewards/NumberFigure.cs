using Mix = Activities.Tracing.TracingNumberSpineAnimationsMixType;
using Name = Activities.Tracing.TracingNumberSpineAnimationName;

namespace Activities.Tracing;

/// <summary>
/// A digit with a face, arms and legs. It sleeps until its number is done, and then dances as only that one does. Its
/// object is the ground between its feet.
/// </summary>
public sealed class NumberFigure : WorldSpineAnimationsPlayer<Mix, Name>
{
    public const float PairSize = 0.75f;
    private const int Main = (int)SpineAnimationTrack.Main;
    private const int Emotion = (int)SpineAnimationTrack.Emotion;
    private const float Height = 7.6f;
    private const float PeekSeconds = 0.8f;
    private const float BeatSeconds = 0.75f; // of the music

    /// <summary>From shoulder to shoulder.</summary>
    private const float HandToHand = 1.53f;

    /// <summary>From the shoulder to the middle of the hand, in the drawing's units.</summary>
    private const float ArmLength = 122;

    /// <summary>The right arm's, at rest.</summary>
    private const float ArmAngle = 55;

    private (Bone Bone, Vector2 Way)[] joints = [];
    private NumberFigure? partner;
    private Bone? hand; // holds the partner's
    private Routine? peeking;

    public required FigureShape Shape { get; init; }

    public bool IsAwake => Skeleton.Shows(Skeleton.Figure.SlotIndex("face-awake"));

    public bool IsDancing { get; private set; }

    public static IEnumerable<Sprite> Pictures(IEnumerable<char> digits)
    {
        var limbs = Figures.Get("number").DefaultSkin.Entries.Select(static entry => entry.Attachment).OfType<DrawnAttachment>().First().Sheet.Picture;
        return [new(limbs, limbs.RestingSize), .. digits.Select(static digit => (Sprite)FigureShape.Of(digit).Drawing)];
    }

    /// <summary>A number, its digits hand in hand.</summary>
    public static void AddAll(Node parent, string digits)
    {
        if (digits.Length == 1)
        {
            Add(parent.Add("Digit"), FigureShape.Of(digits[0]));
            return;
        }
        var right = FigureShape.Of(digits[1]);
        var left = FigureShape.Of(digits[0]).HandInHandWith(right);
        var distance = HandToHand + PairSize * (left.ArmRight.X - right.ArmLeft.X) / Sprite.PixelsPerUnit; // a one is slim: two of them stand closer together
        var (first, second) = (AddHalf(left, -1), AddHalf(right, 1));
        (first.partner, first.hand) = (second, first.Skeleton.FindBone("arm-right"));
        (second.partner, second.hand) = (first, second.Skeleton.FindBone("arm-left"));

        NumberFigure AddHalf(FigureShape shape, int side)
        {
            var place = parent.Add("Digit", new(side * distance / 2, 0, 0));
            place.Scale = new(PairSize);
            return Add(place, shape);
        }
    }

    private static NumberFigure Add(Node place, FigureShape shape)
    {
        var node = place.Add("Figure");
        var figure = node.Add(new NumberFigure
        {
            Shape = shape,
            SkeletonAnimation = node.Add(new SkeletonRenderer { Figure = Figures.Get("number"), Height = Height, Clip = nameof(Name.Static) }).PutOn("digit", shape.Drawing),
            AnimationsDataset = Session.Current.Get<TracingNumberAnimationsDataset>(),
        });
        figure.Initialize();
        return figure;
    }

    public override void Initialize()
    {
        base.Initialize();
        joints = [.. Shape.Joints.Select(joint => (Skeleton.FindBone(joint.Bone)!, joint.Joint - Skeleton.FindBone(joint.Bone)!.At))];
    }

    public void WakeUp() => AnimationState.Set(Emotion, "Awake", loop: true).MixSeconds = 0;

    /// <summary>Something is going on, so it looks up for a moment and sleeps on.</summary>
    public void Peek()
    {
        if (IsDancing)
            return;
        peeking?.Stop();
        peeking = Run(LookUp());
    }

    /// <param name="dance">Of the whole number. Its second digit dances a beat later.</param>
    public void Dance(Name dance)
    {
        IsDancing = true;
        PlayAnimation(dance, loop: true);
        if (hand?.Name == "arm-left" && AnimationState[Main] is { Clip: { } clip } playing)
            playing.Time = clip.Seconds - BeatSeconds;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        AddAnimationUpdateLocalDelegate(Pose);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        RemoveAnimationUpdateLocalDelegate(Pose);
    }

    private IEnumerator<Wait?> LookUp()
    {
        WakeUp();
        yield return Wait.Seconds(PeekSeconds);
        SetEmptyAnimation(Emotion, MIX_DURATION);
    }

    private void Pose(Skeleton skeleton)
    {
        foreach (var (bone, way) in joints)
            bone.Move += way;
        if (hand != null && partner is { hand: { } other })
            Reach(hand, SkeletonAnimation.ToDrawing(partner.SkeletonAnimation.PlaceOf(other)));
    }

    /// <summary>Two arms of one length meet below the middle between their shoulders.</summary>
    private static void Reach(Bone arm, Vector2 otherShoulder)
    {
        var way = (otherShoulder - arm.Place) / 2;
        var down = new Vector2(-way.Y, way.X) * MathF.Sign(way.X) / way.Length();
        var meeting = arm.Place + way + down * MathF.Sqrt(MathF.Max(ArmLength * ArmLength - way.LengthSquared(), 0));
        if (!Matrix3x2.Invert(arm.Parent!.Matrix, out var toBody))
            return;
        var reach = Vector2.Transform(meeting, toBody) - arm.At - arm.Move;
        arm.Angle = MathF.Atan2(reach.Y, reach.X) / Maths.DegreesToRadians - (way.X > 0 ? ArmAngle : 180 - ArmAngle);
    }
}
