namespace Activities.ShakeThePattern;

/// <summary>The figure of a guest, with arms that can hold a cup.</summary>
public sealed class SlushieWumbleWorldSpineController : WumbleWorldSpineController
{
    private const float HugSeconds = 0.25f;
    private const int ArmsOrder = 7; // before the cup

    private Tween hugging;
    private float hug; // how far its arms are around the cup, from 0 to 1

    /// <summary>Goes along with its belly.</summary>
    public required Node Lap { get; init; }

    /// <summary>Goes along with its right hand.</summary>
    public required Node Hand { get; init; }

    public required SlotsInFront Arms { get; init; }

    public static SlushieWumbleWorldSpineController Add(Node parent, WumbleSkins skin, Vector3 at, float height)
    {
        var node = parent.Add(skin.ToString(), at);
        return node.PutWumble(skin, height, order: 0, (skeleton, skins, attachments) => new SlushieWumbleWorldSpineController
        {
            AnimationsDataset = Session.Current.Get<WumbleAnimationsDataset>(),
            SkeletonAnimation = skeleton,
            BoneName = WumbleFigure.LookBone,
            SkinsSetter = skins,
            AttachmentsSetter = attachments,
            Lap = Follower(skeleton, "belly"),
            Hand = Follower(skeleton, "hand-right"),
            Arms = node.Add(new SlotsInFront("arm-left", "arm-right") { Figure = skeleton, Order = ArmsOrder, IsEnabled = false }),
        });

        Node Follower(SkeletonRenderer skeleton, string bone)
        {
            var follower = node.Add(bone);
            follower.Add(new BoneFollower { Figure = skeleton, Bone = bone, Turns = true });
            return follower;
        }
    }

    /// <summary>Lays its arms around the cup, or takes them away.</summary>
    public void SetSlushieCupActivity(bool isActive)
    {
        Arms.IsEnabled = true;
        Motion.Value(hug, isActive ? 1 : 0, HugSeconds, Ease.InOutSine, value => hug = value, Node).Play(ref hugging, () => Arms.IsEnabled = hug > 0);
    }

    public void SetGlassesActivity(bool isActive)
    {
        if (isActive)
            SetAttachments(WumbleAttachmentsGroupName.HeartDude);
        else
            RemoveAttachments(WumbleAttachmentsGroupName.HeartDude);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        AddAnimationUpdateLocalDelegate(PoseArms);
    }

    private void PoseArms(Skeleton skeleton)
    {
        if (hug == 0)
            return;
        Pose("arm-left", -50, 1.3f, default);
        Pose("arm-right", 66, 1.5f, new(-22, 0));

        void Pose(string name, float angle, float stretch, Vector2 move)
        {
            var bone = skeleton.FindBone(name)!;
            bone.Angle = Maths.Lerp(bone.Angle, angle, hug);
            bone.Scale = Vector2.Lerp(bone.Scale, new(1, stretch), hug);
            bone.Move = Vector2.Lerp(bone.Move, move, hug);
        }
    }
}
